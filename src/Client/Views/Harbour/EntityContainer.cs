/*
 * Puts the look of an entity container into the world, along with a yard at its first road
 * connection. Create loads the template, registers the view and then places it, so Data is set
 * before any step that reads it. A tap selects nothing and only opens the tooltips of active lock
 * icons. Delete is the way to remove it, as the yard comes from a pool and has to be returned.
 */
using Client.Cameras;
using Client.Country;
using Client.Flows;
using Client.Interface.Tooltips;
using Client.Overlays;
using Client.Overlays.Labels;
using Client.Routes;
using Client.Views.Roads;
using Engine.Pointing;
using Engine.Scenes;
using Simulation.Model.Entities;
using Simulation.Places;

namespace Client.Views.Harbour;

/// <summary>Shows the ruin that becomes a seaport.</summary>
public sealed class EntityContainer : DataChildComponent
{
    [NotAuthored] public EntityContainerData Data { get; private set; } = null!;

    /// <summary>Its icons hang there, if there is one.</summary>
    [Optional] public SceneObject? OverlayAnchorGo;

    /// <summary>
    /// Assigning is silently ignored here, whereas the base setter throws.
    /// </summary>
    public override Vector3 WorldPosition { get => (OverlayAnchorGo ?? Object).Position; set { } }

    /// <summary>None without a look; the ruin itself works all the same.</summary>
    public static EntityContainer? Create(EntityContainerData container)
    {
        // Checked before anything is copied or registered, so a missing look leaves no half-made
        // object behind.
        if (container.GetObjectInfo()?.Template?.Load() is not { } template)
        {
            container.Sandbox.LogError("There is no look for the container", container.TypeInfo.Type);
            return null;
        }
        var look = template.Copy(ClientGlobalSceneObjects.EntityContainers);
        look.Name = container.ToString();
        ViewTemplates.MakeQuayTappable(look);
        var view = look.GetOrAdd<EntityContainer>();
        view.Data = container;
        container.Show(view);
        view.InitRenderers(look);
        view.UpdatePositionAndRotation();
        view.UpdateLoadingStation();
        return view;
    }

    public override SandboxDataChildEntity GetData() => Data;
    public override void PointerSelect() { }

    /// <summary>Selects nothing: what the ruin asks for, and why it is still locked, its icons tell.</summary>
    public override void OnPointerClick(PointerEvent e)
    {
        // These checks change nothing, so they come before AllowTransitionOrEscape, which may use
        // up the tap by closing a dialog.
        if (IsBlocked(RaycastFlags.Facility) || UIManager.IsPlacementActive || UIOverlayManager.Current is { BlockSelection: true }) return;
        if (HideUI.Current is { IsHidden: true } || BackButtonManager.AllowTransitionOrEscape(typeof(UIRouteCreatorPanel))) return;

        foreach (var shield in UIOverlayManager.Current?.Get(this)?.GetSubElements<UIOverlaySubLevelLocked>() ?? [])
            if (shield is { ContextActive: true }) shield.Get<UITooltipTarget>()?.DoShow();
    }

    public void UpdatePositionAndRotation() => (Object.Position, Object.Rotation) = (Data.Position, Data.Rotation);

    public void UpdateLoadingStation()
    {
        // The yard stands at connection 0, so at least one is needed; Pave relies on that too.
        if (Data.RoadConnections.Count == 0) return;
        // Returns the old yard to the pool before another is taken; otherwise it would stay in the
        // world with nothing referring to it.
        DestroyLoadingStation();
        LoadingStation = RoadLoadingStation.Take(1);
        (LoadingStation.Object.Position, LoadingStation.Object.Rotation) = (Data.RoadConnections[0].WorldPosition, Data.Rotation);
        Pave();
    }

    public void Delete()
    {
        UIOverlayManager.Current?.Remove(this);
        DestroyLoadingStation();
        Object.Destroy();
    }
}
