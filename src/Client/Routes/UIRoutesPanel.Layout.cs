/*
 * Builds the side window with the list of routes, its three tabs and the key to the map of goods,
 * and sets up previews of it. The previews change the sample company's routes first and show the
 * panel afterwards, because the list is read when the panel opens.
 */
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Simulation.Places;

namespace Client.Routes;

public sealed partial class UIRoutesPanel
{
    [Screen(ScreenOrder.Dialogs)]
    public static UIRoutesPanel Create(Spot parent)
    {
        var frame = Frame.Side(parent, "Routes/TITLE", "MapMarkerPath");
        var list = UILoopListViewRoute.Create(frame.Content);
        var tabs = frame.AddTabs();
        // The number handed to Choose is the tab's place in the order of adding, so moving a tab
        // means renumbering.
        tabs.Add("Routes/TAB_ALL", "ViewList", () => tabs.Choose(0)).Clicked.Bind(list.OnAllClicked);
        tabs.Add("Routes/TAB_ORDERS", "HomeCity", () => tabs.Choose(1)).Clicked.Bind(list.OnRequestClicked);
        tabs.Add("Routes/TAB_SUPPLY", "Factory", () => tabs.Choose(2)).Clicked.Bind(list.OnSupplyClicked);
        Key.Create(frame.HeadExtra, Tone.Teal, "Routes/GOODS", "PackageVariant").Sized(156, 50).Calling(static () => UITransportableMapPanel.Instance.Show());
        return frame.Dress(new UIRoutesPanel { LoopList = list });
    }

    [Preview("routes")] private static void ShowGrown() => Sample.Screen<UIRoutesPanel>().Show();

    [Preview("routes-none")]
    private static void ShowNone()
    {
        foreach (var route in Sample.Company().Routes) route.ClearVehicles();
        ShowGrown();
    }

    [Preview("routes-status")]
    private static void ShowStatus()
    {
        foreach (var route in Sample.Company().Routes.Where(static route => route.Destination is FacilityData)) route.ClearVehicles();
        var panel = Sample.Screen<UIRoutesPanel>();
        // Hooked up before Show, since the tooltip needs a row that is already there. It takes the
        // first row, so the sample must list at least one route.
        panel.OnShow += _ => panel.LoopList.LoopListView.Shown[0].Get<UILoopListItemRoute>()!.Target.DoShow();
        panel.Show();
    }
}
