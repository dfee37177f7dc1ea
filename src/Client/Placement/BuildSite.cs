using Client.Cameras;
using Client.Views;
using Client.Widgets;
using Engine.Cameras;
using Engine.Pointing;
using Engine.Scenes;
using Simulation.Collision;
using Simulation.Localization;
using Simulation.Model.Entities;

namespace Client.Placement;

/// <summary>The common part of the road tool and the placing of buildings: the ground under the pointer, and what is in the way.</summary>
internal static class BuildSite
{
    /// <summary>The layer of previews that take the pointer.</summary>
    public const int Layer = 9;

    /// <summary>While the player builds, clicks go through all things on the map to the ground.</summary>
    public const int EventMask = 1 << Layer | 1 << Layers.Terrain;

    public static void SetEventMask(int mask) => CameraScript.Current?.MainCamera.Get<WorldHitReceiver>()?.EventMask = mask;

    /// <summary>Only the first button builds; the others move the map.</summary>
    public static bool IsBuilding(this PointerEvent e) => e.Button == PointerButton.Primary;

    /// <summary>Lets a drag that began on a preview or a handle move the map.</summary>
    public static void HandToGround(PointerEvent e)
    {
        e.DragTarget = TerrainRenderer.Current?.Object;
        TerrainRenderer.Current?.OnDragBegin(e);
    }

    public static Vector3? GroundUnder(Vector2 pixel) =>
        CameraScript.Current is { } view && TerrainRenderer.Current is { } ground && ground.Raycast(view.MainCamera.ScreenToRay(pixel), out var hit)
            ? hit.Point with { Y = 0 }
            : null;

    /// <summary>Finds the object of an obstacle; none for those that can't be seen, such as the border of an area.</summary>
    public static SceneObject? InternalGetCollidingSceneObject(SandboxDataChildEntity entity) =>
        entity.GetClientScript()?.Object ?? (entity is ColliderSandboxDataChildEntity { SceneObject: var thing } && thing.IsAlive() ? thing : null);

    /// <summary>A sentence on the first obstacle that the player can do something about.</summary>
    /// <param name="obstacles">In the order in which they were found.</param>
    /// <param name="buildingTerm">Takes the name of a building.</param>
    /// <param name="otherTerm">The sentence for obstacles that have none of their own.</param>
    public static string Explain(Dictionary<SandboxDataChildEntity, ColliderDataLayer> obstacles, string buildingTerm, string otherTerm)
    {
        foreach (var (entity, layer) in obstacles)
        {
            if (layer.HasFlag(ColliderDataLayer.Ground)) return Texts.Translate("General/BUILD_ERROR_OUT_OF_BOUNDS");
            if (layer.HasFlag(ColliderDataLayer.Roads)) return Texts.Translate("General/BUILD_INFO_ROAD_TOO_CLOSE");

            // stops and stations carry the name of their town in a line of its own
            if (IsOfBuilding(layer)) return Term.Of(buildingTerm, entity.GetNameOnOneLine()).Text;
        }

        return Texts.Translate(otherTerm);
    }

    public static bool IsOfBuilding(ColliderDataLayer layer) => (layer & ColliderDataLayer.SandboxBuildings) != 0;
}
