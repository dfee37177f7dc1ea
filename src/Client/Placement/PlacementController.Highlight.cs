/*
 * Paints the buildings that block a placement and puts their own materials back afterwards. Each
 * evaluated place ends in Highlight, which first undoes the last set and then paints the new one;
 * an empty set just undoes. The list of entities and the saved materials belong together and are
 * filled and cleared as a pair.
 */
using Client.Overlays;
using Client.Placement.Buildings;
using Client.Views;
using Engine.Drawing;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Collision;
using Simulation.Model.Entities;

namespace Client.Placement;

// Buildings that are in the way turn red.
public sealed partial class PlacementController
{
    private readonly List<SandboxDataChildEntity> _lastCollision = [];
    private readonly Dictionary<Renderer, Material> _originalMaterials = [];

    /// <summary>In place of those that were in the way before.</summary>
    public void Highlight(Dictionary<SandboxDataChildEntity, ColliderDataLayer> obstacles)
    {
        if (!HighlightColliding) return;

        // Must come before the list is refilled, or entities that are no longer in the way would
        // stay red.
        StopHighlight();
        foreach (var (entity, layer) in obstacles)
            if (BuildSite.IsOfBuilding(layer)) _lastCollision.Add(entity);
        HighlightLastCollision(true);
    }

    /// <summary>No test, whatever its name says: the player sees what is in the way.</summary>
    private void TEST_HIGHLIGHT(Placeable placeable) => Highlight(placeable.Status == PlacementStatus.Collision ? placeable.CurrentCollision : []);

    private void StopHighlight()
    {
        // Restores while both collections are still full; once they are cleared, nothing knows the
        // old materials.
        HighlightLastCollision(false);
        _originalMaterials.Clear();
        _lastCollision.Clear();
    }

    private void HighlightLastCollision(bool highlighted)
    {
        foreach (var entity in _lastCollision)
            if (BuildSite.InternalGetCollidingSceneObject(entity) is { } thing) InternalHighlight(highlighted, thing, entity.GetClientScript());
    }

    private void InternalHighlight(bool highlighted, SceneObject thing, IOverlayData? overlayData)
    {
        // TryAdd keeps the first material saved, so a renderer met twice doesn't record the red
        // one as its own. Inactive renderers are included, so one that was hidden since is
        // restored too.
        foreach (var renderer in thing.GetBelow<Renderer>(evenInactive: true))
        {
            // smoke, rings and shadows would turn into red blocks
            if (highlighted && renderer.Material.Surface == Surface.Solid && _originalMaterials.TryAdd(renderer, renderer.Material))
                renderer.Material = CollisionHighlightMaterial;
            else if (!highlighted && _originalMaterials.TryGetValue(renderer, out var original)) renderer.Material = original;
        }

        if (overlayData is null || UIOverlayManager.Current?.Get(overlayData) is not { } overlay) return;

        overlay.IsCollisionHighlighted = highlighted;
        overlay.DoHighlight();
    }
}
