using Client.Overlays;
using Client.Placement.Buildings;
using Client.Views;
using Engine.Drawing;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Model.Entities;

namespace Client.Placement;

// Buildings that are in the way turn red.
public sealed partial class PlacementController
{
    private readonly List<SandboxDataChildEntity> _lastCollision = [];
    private readonly Dictionary<Renderer, Material> _originalMaterials = [];

    private static void KeepInColor(SandboxDataChildEntity entity, bool isHighlighted)
    {
        if (entity.GetClientScript() is not { } view || UIOverlayManager.Current?.Get(view) is not { } overlay) return;

        overlay.IsCollisionHighlighted = isHighlighted;
        overlay.DoHighlight();
    }

    private void HighlightObstacles(Placeable placeable)
    {
        if (!HighlightColliding) return;

        StopHighlight();
        foreach (var (entity, layer) in placeable.CurrentCollision)
            if (BuildSite.IsOfBuilding(layer) && BuildSite.InternalGetCollidingSceneObject(entity) is { } thing) Highlight(entity, thing);
    }

    private void Highlight(SandboxDataChildEntity entity, SceneObject thing)
    {
        foreach (var renderer in thing.GetBelow<Renderer>(evenInactive: true))
            if (renderer.Material.Surface == Surface.Solid && _originalMaterials.TryAdd(renderer, renderer.Material))
                renderer.Material = CollisionHighlightMaterial;

        _lastCollision.Add(entity);
        KeepInColor(entity, true);
    }

    private void StopHighlight()
    {
        foreach (var (renderer, material) in _originalMaterials) renderer.Material = material;
        foreach (var entity in _lastCollision) KeepInColor(entity, false);
        _originalMaterials.Clear();
        _lastCollision.Clear();
    }
}
