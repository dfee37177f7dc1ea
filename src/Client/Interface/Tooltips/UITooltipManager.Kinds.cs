/*
 * Opens the tooltips that have a view of their own, with pictures, grids or data, beside the plain
 * text one. The static Show methods pass their arguments to the current manager and do nothing
 * without one. The Set methods then call Open, which closes the view before, ties the new one to
 * its target and takes the settings. Only when Open returns true do they fill the view, since
 * appearing clears its main text. AddKinds makes the views once, and they are used again for each
 * target.
 */
using Client.Garage;
using Client.LiveEvents.Objectives;
using Client.Routes.Tooltips;
using Client.Shopping.Subscriptions;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Simulation.Configuration;
using Simulation.Vehicles;

namespace Client.Interface.Tooltips;

// The tooltips that show more than a text.
public sealed partial class UITooltipManager
{
    /// <summary>
    /// These six are null until AddKinds has run, which Create sees to before the manager is added
    /// to its object.
    /// </summary>
    public UIResourceTooltip ResourceTooltip = null!;
    public UIEventObjectiveTooltip ObjectiveTooltip = null!;
    public UIVehicleTooltip VehicleTooltip = null!;
    public UIRouteStatusTooltip RouteStatusTooltip = null!;
    public UIRemoveRouteTooltip RemoveRouteTooltip = null!;
    public UISubscriptionTooltip SubscriptionTooltip = null!;

    public static void ShowResourceTooltip(UITooltipTarget target, UIWarehouseTooltipTarget.WarehouseDataProvider data, bool isWorld) =>
        Current?.SetResourceTooltip(data.Title, data.Description, data.Constraint, data.Data, target, target.Object.Position, isWorld);

    /// <summary>
    /// Takes the place from the caller instead of the target's own object, and is meant for the
    /// screen only, as isWorld is fixed to false.
    /// </summary>
    public static void ShowResourceTooltip(
        UITooltipTarget target, Vector2 position, string title, string desc, GridConstraint constraint, Sprite?[] sprites) =>
        Current?.SetResourceTooltip(title, desc, constraint, sprites, target, position, isWorld: false);

    public static void ShowObjectiveTooltip(
        UITooltipTarget target, string title, UIEventObjectiveTooltip.GridData[]? grid, UIEventObjectiveTooltip.LineData[]? lines) =>
        Current?.SetObjectiveTooltip(target, title, grid, lines);

    public static void ShowVehicleTooltip(UITooltipTarget target, Parameters.VehicleInfo? vehicleInfo, int level) =>
        Current?.SetVehicleTooltip(target, vehicleInfo, level);

    public static void ShowRouteStatusTooltip(UITooltipTarget target, UIRouteStatusTooltipTarget.RouteStatusDataProvider data, bool isWorld) =>
        Current?.SetRouteStatusTooltip(data, target, target.Object.Position, isWorld);

    public static void ShowRemoveRouteTooltip(UIRemoveRouteTooltipTarget.RemoveRouteDataProvider? data, UITooltipTarget target, bool isWorld) =>
        Current?.SetRemoveRouteTooltip(data, target, isWorld);

    public static void ShowSubscriptionTooltip(UISubscriptionTooltipTarget.SubscriptionDataProvider data, UITooltipTarget target, bool isWorld) =>
        Current?.SetSubscriptionTooltip(data, target, isWorld);

    public void SetResourceTooltip(
        string title, string desc, GridConstraint constraint, Sprite?[] sprites, UITooltipTarget target, Vector2 position, bool isWorld)
    {
        // In the world mayFlip is false, so the view keeps to the side in the settings even when
        // DynamicAnchoring is set.
        if (!Open(ResourceTooltip, target, target.CurrentSettings, isWorld, mayFlip: !isWorld)) return;
        // Open doesn't touch CustomPosition, so it is given anew at each opening.
        ResourceTooltip.CustomPosition = position;
        ResourceTooltip.SetSprites(sprites, constraint);
        ResourceTooltip.SetTexts(title, desc);
    }

    public void SetObjectiveTooltip(
        UITooltipTarget target, string title, UIEventObjectiveTooltip.GridData[]? gridDatas, UIEventObjectiveTooltip.LineData[]? lineDatas)
    {
        if (Open(ObjectiveTooltip, target, target.CurrentSettings, isWorld: false)) ObjectiveTooltip.SetData(title, gridDatas, lineDatas);
    }

    public void SetVehicleTooltip(UITooltipTarget target, Parameters.VehicleInfo? vehicleInfo, int level)
    {
        // Silent, so the ShowClip of the settings isn't played, even for a new target.
        if (Open(VehicleTooltip, target, target.CurrentSettings, isWorld: false, isSilent: true)) VehicleTooltip.SetData(vehicleInfo, level);
    }

    public void SetRouteStatusTooltip(UIRouteStatusTooltipTarget.RouteStatusDataProvider data, UITooltipTarget target, Vector2 position, bool isWorld)
    {
        if (!Open(RouteStatusTooltip, target, target.CurrentSettings, isWorld, mayFlip: !isWorld)) return;
        RouteStatusTooltip.CustomPosition = position;
        RouteStatusTooltip.SetContent(data);
    }

    public void SetRemoveRouteTooltip(UIRemoveRouteTooltipTarget.RemoveRouteDataProvider? data, UITooltipTarget target, bool isWorld)
    {
        // Silent like the vehicle's, but it may stand in the world, and there it doesn't flip.
        if (Open(RemoveRouteTooltip, target, target.CurrentSettings, isWorld, isSilent: true, mayFlip: !isWorld)) RemoveRouteTooltip.SetContent(data);
    }

    public void SetSubscriptionTooltip(UISubscriptionTooltipTarget.SubscriptionDataProvider data, UITooltipTarget target, bool isWorld = false)
    {
        // The text is made once, after Open has agreed. No way to translate it is left behind, so
        // a change of language closes this tooltip, as it does the other kinds here.
        if (Open(SubscriptionTooltip, target, target.CurrentSettings, isWorld))
            SubscriptionTooltip.Write(UISubscriptionTooltip.GetTooltipText(data.IAPProduct));
    }

    /// <summary>Adds a text that <see cref="UITooltip.Write(Label, string)"/> breaks into lines.</summary>
    internal static Label AddText(Spot column, TextStyle style)
    {
        var label = style.WriteLines(column, alignment: Alignment.MiddleCenter);
        label.Overflow = Overflow.Visible;
        // UITooltip.Write sets the width on this element and skips that step where there is none.
        // A text that would be 500 wide then gets 380 and breaks, while one of 200 gets 201.
        label.Object.Add<LayoutElement>();
        return label;
    }

    private void AddKinds(Spot area)
    {
        ResourceTooltip = UIResourceTooltip.Create(area);
        ObjectiveTooltip = UIEventObjectiveTooltip.Create(area);
        VehicleTooltip = UIVehicleTooltip.Create(area);
        RouteStatusTooltip = UIRouteStatusTooltip.Create(area);
        RemoveRouteTooltip = UIRemoveRouteTooltip.Create(area);
        SubscriptionTooltip = UISubscriptionTooltip.Create(area);
    }

    /// <summary>Hides the tooltip of a route: its words about a chain may be wrong now.</summary>
    private void HandleRouteFinalized(List<RouteData> routes)
    {
        // The list isn't looked at: any finalized route closes the tooltip, whichever route it
        // shows. Other views stay open, and BlockHide holds this one too.
        if (Tooltip == RouteStatusTooltip) Hide();
    }
}
