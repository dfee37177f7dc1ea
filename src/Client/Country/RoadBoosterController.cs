/*
 * Keeps a list of roads with the arrow strips laid over them, so that a strip can be found by its
 * road and destroyed. Enabling adds a pair and disabling removes the road's pairs.
 */
using Client.Views.Roads;
using Engine.Drawing;
using Engine.Scenes;
using Simulation.Catalog;

namespace Client.Country;

/// <summary>Lays running arrows over roads on which everybody drives faster.</summary>
public sealed class RoadBoosterController : SceneSingleton<RoadBoosterController>
{
    private static readonly int PropInt = Shading.Inverted;

    private readonly List<(RoadSpline Road, SceneObject Strip)> _roadSpeedBoosters = [];

    private MaterialValues MaterialProperties => field ??= new();

    public void EnableSpeedBoosterSimple(RoadSpline roadSpline)
    {
        // From 0 to 1 covers the whole road. Without a template there is no strip, and nothing is
        // listed.
        if (LaneStrip.Lay(ObjectParams.Current.UIDirectedRoadSpeedBooster, roadSpline.Data, roadSpline.Object.Position, 0, 1, withMiddle: true)
            is not { } strip) return;
        MaterialProperties.Set(PropInt, 0);
        strip.Get<MeshRenderer>()!.SetValues(MaterialProperties);
        _roadSpeedBoosters.Add((roadSpline, strip));
    }

    /// <summary>Whether the road had any.</summary>
    public bool DisableSpeedBooster(RoadSpline roadSpline) => _roadSpeedBoosters.RemoveAll(booster =>
    {
        // The test also destroys the strip, so it leaves the scene and the list together.
        if (booster.Road != roadSpline) return false;
        booster.Strip.Destroy();
        return true;
    }) > 0;
}
