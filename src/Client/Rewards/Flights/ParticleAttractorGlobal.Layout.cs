/*
 * Builds the two attractors that the rest of the class flies icons with: Core in a free box on the
 * screen, World on a canvas of its own in the scene. Both get their steps from AddAttractor and
 * start out differing only in holder and spread. FaceCamera completes the world canvas later, from
 * Init, when there is a camera to turn it to.
 */
using Client.Cameras;
using Client.Widgets;
using Engine.Cameras;
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Catalog;

namespace Client.Rewards.Flights;

public sealed partial class ParticleAttractorGlobal
{
    /// <summary>Metres in a canvas unit.</summary>
    private const float WorldScale = 0.07f;

    [Screen(ScreenOrder.RewardFlights)]
    public static ParticleAttractorGlobal Create(Spot parent)
    {
        var all = Part.Box(parent, "reward flights").Filling();
        return all.Object.Add(new ParticleAttractorGlobal { Core = CreateScreenAttractor(all), World = CreateWorldAttractor() });
    }

    internal static ParticleAttractor CreateScreenAttractor(Spot parent) => AddAttractor(Part.Box(parent, "flights").Free().Object, spawnRange: 80);

    private static ParticleAttractor CreateWorldAttractor()
    {
        // At this scale a pool icon of 60 units is 60 * 0.07 = 4.2 metres wide. The world pool
        // hangs under this object and copies its layer, so both are set here, before the pool is
        // first asked for.
        var layer = new SceneObject("flights over the map") { Layer = Layers.Ui, LocalScale = Vector3.One * WorldScale };
        layer.Add<UiRect>();
        layer.Add(new UiCanvas { IsWorld = true, Order = Canvases.OrderOf(ScreenOrder.RewardFlights) });
        return AddAttractor(layer, spawnRange: 4);
    }

    /// <summary>The icons pop up one after the other, take a run-up, and shrink into their counter.</summary>
    private static ParticleAttractor AddAttractor(SceneObject holder, float spawnRange) => holder.Add(new ParticleAttractor
    {
        SpawnMode = ParticleAttractor.ParticleSpawnMode.OneFrame,
        SpawnRange = spawnRange,
        ScenarioList =
        [
            new() { ActionID = ParticleScenarioType.DoDelayInRange, RangeFloatParam = new(0, 0.4f) },
            new() { ActionID = ParticleScenarioType.DoScale, TweenEase = Ease.OutBack, VectorParam_1 = Vector3.One, DurationFloatParam = 0.2f },
            new() { ActionID = ParticleScenarioType.DoMove, TweenEase = Ease.InBack, DurationFloatParam = 0.6f },
            new() { ActionID = ParticleScenarioType.DoScale, TweenEase = Ease.InQuad, VectorParam_1 = Vector3.One * 0.5f, DurationFloatParam = 0.05f },
        ],
    });

    /// <summary>The camera comes with the country, after this scene.</summary>
    private void FaceCamera()
    {
        // Without a camera nothing changes. The rotation is copied once per call, not followed.
        if (CameraScript.Current?.OverlayCamera is { } camera) (World.Get<UiCanvas>()!.Camera, World.Object.Rotation) = (camera, camera.Object.Rotation);
    }
}
