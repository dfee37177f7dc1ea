/*
 * Offers three keys that delete routes: the one the tooltip was opened for, those that pass the
 * list's filter, or the driven ones that serve no end. SetContent stores the route before a key is
 * pressed, while the other two actions read the world and the panel at the moment of the press.
 * Each deletion is sent as an event to the world and then ends in Finish, which plays the sound,
 * refreshes the panel and closes the tooltip.
 */
using Client.Interface.Tooltips;
using Client.Services.Analytics;
using Client.Sounds;
using Client.Widgets;
using Simulation.Goals;
using Simulation.Model;
using Simulation.Sounds;
using Simulation.Vehicles;

namespace Client.Routes.Tooltips;

/// <summary>Removes one route, all that are listed, or those that feed nothing.</summary>
public sealed class UIRemoveRouteTooltip : UIPointedTooltip
{
    private RouteData? _route;

    public override bool HasKeys => true;

    private static SandboxData World => SandboxData.Client!;

    public static UIRemoveRouteTooltip Create(Spot area)
    {
        var view = Create(area, new UIRemoveRouteTooltip(), out var column);
        column.Padded(16, 16).Spacing = 12;
        Key.Create(column, Tone.Red, "Routes/REMOVE_ONE").Sized(340, 46).Calling(view.Action1);
        Key.Create(column, Tone.Orange, "Routes/REMOVE_ALL").Sized(340, 46).Calling(view.Action2);
        Key.Create(column, Tone.Orange, "Routes/REMOVE_IDLE").Sized(340, 46).Calling(view.Action3);
        return view;
    }

    public static void DeleteSingle(RouteData? route)
    {
        // An empty row has no route. Then the tooltip just closes, with no event, sound or
        // refresh.
        if (route is null)
        {
            UITooltipManager.Hide();
            return;
        }
        World.SendEvent.VehicleRouteDelete(route);
        Finish();
    }

    /// <summary>Deletes all routes of the list's tab, but for those whose order waits to be collected.</summary>
    public static void DeleteAll()
    {
        // The filter of the open tab decides, so routes under other tabs stay. The second test
        // also lets routes without any request through, since null doesn't match the pattern.
        var isListed = UILoopListViewRoute.GetFilterFunc(UIRoutesPanel.Instance.LoopList.Filter);
        var routes = World.Routes.FindAll(route => isListed(route) && route.Request is not { IsCompleted: true });
        World.SendEvent.VehicleRouteDeleteMulti(routes);
        World.SendEvent.GoalInvokeTaskAction(GoalSystem.HardCoded.Actions.CancelAllRoutes);
        AnalyticsManager.RemoveRouteAll(routes.Count);
        Finish();
    }

    /// <summary>Those that are driven, but neither bring what somebody wants nor feed a route that does.</summary>
    public static void DeleteInActive()
    {
        var active = World.GetActiveRoutes();
        var targets = TransportableUtility.GetEndTransportablesForAllRoutes(active);
        // An end route is kept for its own sake. Each one's cargo then gives a weave, against
        // which the remaining routes are tested.
        var endRoutes = active.FindAll(route => TransportableUtility.IsEndRoute(route, active, targets));
        var weaves = endRoutes.ConvertAll(static route => new TransportableWeave(route.TransportableInfo));
        // Only active routes are looked at, so those that aren't driven stay. If planks go to an
        // order, the plank route is kept as an end route, and a wood route is kept if it is
        // related to the weave of planks; an active route that passes neither test is deleted.
        World.SendEvent.VehicleRouteDeleteMulti(active.FindAll(route => !endRoutes.Contains(route) && !Feeds(route)));
        Finish();

        bool Feeds(RouteData route) =>
            weaves.Exists(weave => TransportableUtility.IsRouteRelatedToWeave(weave, route.Destination, route, active, targets, [], out _));
    }

    /// <summary>
    /// Null data clears the stored route, so that the first key can't delete the one shown before.
    /// </summary>
    public void SetContent(UIRemoveRouteTooltipTarget.RemoveRouteDataProvider? data) => _route = data?.Route;

    public void Action1() => DeleteSingle(_route);
    public void Action2() => DeleteAll();
    public void Action3() => DeleteInActive();

    /// <summary>
    /// Call it after the events are sent, for the refresh should show the list without the deleted
    /// routes.
    /// </summary>
    private static void Finish()
    {
        AudioManager.Current?.PlayOneShot(UIAudioTypes.RemoveRoute);
        UIRoutesPanel.Current?.Refresh();
        UITooltipManager.Hide();
    }
}
