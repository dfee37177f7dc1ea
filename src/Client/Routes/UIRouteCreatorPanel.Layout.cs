/*
 * Builds the tray and offers sample states of it as previews. Create makes the frame and the tray
 * window, then adds the route head, the tabs, the lists and the hand, and keeps in the panel's
 * fields what later calls show, hide or move. The lists draw their items from templates: a slot
 * that holds a vehicle card, and the shop card. The previews fill the same panel from the sample
 * company, either with a whole route or with a single pick.
 */
using Client.Diagnostics.Checks;
using Client.Flows;
using Client.Garage;
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Interface.Tooltips;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Vehicles;

namespace Client.Routes;

public sealed partial class UIRouteCreatorPanel
{
    /// <summary>
    /// TabWidth is both the width of the tab column and the left edge of the cards' window, so the
    /// two stay side by side if it changes.
    /// </summary>
    private const float TrayHeight = 372, TabWidth = 244, CardGap = 16;

    // the head and the count under its bubble stay in sight
    private const float HeadOnlyY = DialogFrame.HeadHeight + 16 - TrayHeight;

    [Screen(ScreenOrder.Dialogs)]
    public static UIRouteCreatorPanel Create(Spot parent)
    {
        var frame = Frame.Tray(parent);
        // it comes with every choice of an order, which has a driver's voice already
        var tray = frame.Window!.At(Alignment.LowerCenter, 0, Frame.Gap, 1500, TrayHeight).Get<UiRect>()!;
        var panel = new UIRouteCreatorPanel { PlaySounds = false, Tray = tray };
        panel.RouteInfoElement = UIRouteInfoElement.Create(frame.Window!);
        panel.AddTabs(frame.Content);
        panel.AddLists(frame.Content);
        panel.AddHand(frame);
        panel.ContextMenu = UIVehicleContextMenu.Create(parent, UIPivot.Top);

        // the guided start lets the player use the tray while all other screens are deaf
        frame.Holder.Add<HitReceiver>();
        frame.Holder.Add<UiCanvas>();
        // OnDialogCreated fetches the HitReceiver without a null check, so it has to be on the
        // holder before the panel gets that call.
        return frame.Dress(panel);
    }

    [Preview("route")]
    private static void ShowGarage()
    {
        var route = FindSampleRoute();
        // The other routes give up their vehicles, so that the garage has some to offer.
        foreach (var other in Sample.Company().Routes.Where(other => other != route)) other.ClearVehicles();
        Open(route, displayRoute: false);
    }

    [Preview("route-on-the-road")] private static void ShowDriving() => Open(FindSampleRoute(), displayRoute: true);

    [Preview("route-one-end")]
    private static void ShowOneEnd()
    {
        var route = FindSampleRoute();
        Sample.Screen<UIRouteCreatorPanel>();
        UIManager.Instance.DemandSelected(route.TransportableInfo, route.Destination);
    }

    [Preview("route-free-shelf")]
    private static void ShowFreeShelf()
    {
        Sample.Screen<UIRouteCreatorPanel>();
        UIManager.Instance.DemandSelected(HardCodedTransportable.EmptyTransportable, Sample.Company().Warehouses[0]);
    }

    /// <summary>
    /// The order matters: OnFrame takes a route to a city without a request for one whose order is
    /// gone, and clears the selection. First throws if the sample company has no such route.
    /// </summary>
    private static RouteData FindSampleRoute() => Sample.Company().Routes.First(static route => route is { Destination: CityData, Request: not null });

    private static void Open(RouteData route, bool displayRoute)
    {
        // Set before the route opens, so that whatever the opening draws already follows the
        // chosen tab.
        Sample.Screen<UIRouteCreatorPanel>().DisplayRoute = displayRoute;
        UIManager.Instance.OpenRouteCreator(route);
    }

    private static SceneObject CreateTips(Spot content, params ReadOnlySpan<(string Sign, Term Text)> tips)
    {
        // Two tips fill the height exactly: 63 + 2 + 63 = 128. A third one needs a taller column.
        var column = Part.Column(content, "tips", 2).At(Alignment.LowerLeft, 6, 0, TabWidth - 6, 128).StretchingChildren();
        foreach (var (sign, text) in tips)
        {
            var row = Part.Row(column, "tip", 8).High(63).StretchingChildren();
            Part.Picture(row, $"solid/{sign}/blue").Wide(34);
            TextStyle.Small.WriteLines(row, text, Alignment.MiddleLeft).Wide(0).Stretching();
        }
        return column.Object;
    }

    /// <summary>
    /// The order of the templates counts for whoever fills the list: in the main list the vehicle
    /// slot is the first and the shop card the second.
    /// </summary>
    private static RecyclingList CreateList(Spot room, params ReadOnlySpan<Func<Spot, Component>> cards)
    {
        var list = ListFrame.Create(room, ListDirection.Right, CardGap, cards);
        list.Padding = new(ListFrame.ShadowRoom, 0, 0, 0);
        foreach (var template in list.Templates) template.Item.At(Alignment.MiddleLeft);
        return list;
    }

    /// <summary>
    /// The card is a child of the slot and not the list's item itself. So it can move to the hand
    /// while it is dragged, and the slot keeps its place in the list for PutBack.
    /// </summary>
    private static UiRect CreateSlot(Spot list)
    {
        var slot = Part.Box(list, "slot").Sized(UIRouteCreatorVehicleCard.Width, UIRouteCreatorVehicleCard.Height);
        UIRouteCreatorVehicleCard.Create(slot);
        return slot;
    }

    private void AddTabs(Spot content)
    {
        var column = Part.Column(content, "tabs", 10).At(Alignment.UpperLeft, 0, 0, TabWidth, 118).StretchingChildren();
        var bar = column.Object.Add(new TabBar());
        TabController = UITabController.Create(bar, ("UI/GARAGE_TAB_TEXT_IN_GARAGE", "Garage"), ("General/ON_ROUTE_TEXT", "TruckFast"));
        // The order of the tabs is fixed by SetDisplayRoute, which activates tab 0 for the garage
        // and tab 1 for the route. Two tabs of 54 and the gap of 10 make up the column's 118.
        bar.Tabs[0].High(54).Clicked.Bind(() => SetDisplayRoute(false));
        bar.Tabs[1].High(54).Clicked.Bind(() => SetDisplayRoute(true));
        TipObjectGarage = CreateTips(content, ("ArrowUpBold", "Routes/TIP_SEND"), ("Cards", "Routes/TIP_FLIP"));
        TipObjectRoute = CreateTips(content, ("Wrench", "Routes/TIP_OPTIONS"), ("GasStation", "Routes/TIP_REFUEL"));
    }

    private void AddLists(Spot content)
    {
        // larger than the cards, for their shadows, the keys on their corners and the arrow keys at both ends
        var window = Part.Add<RectMask>(content, "cards").Filling(TabWidth, -22, -12, -12);
        var room = Part.Box(window, "room").Filling(10, 10);
        VehiclesLoopListView = CreateList(room, CreateSlot, UIRouteCreatorShopCard.Create).Filling();

        // The sheet fills the same room as the main list and covers it when it is shown, so both
        // lists can stay built.
        var sheet = Part.Plate(room, "field").Filling().Hidden();
        Key.CreateTall(sheet, Tone.Blue, "Tooltips/EARLIER", "ArrowDownBold").At(Alignment.MiddleLeft, 12, 0, 96, 84).Calling(() => HideAvailableVehicles());
        // Leaves room for the key, which ends at 12 + 96 = 108.
        AvailableLoopListView = CreateList(sheet, CreateSlot).Filling(left: 122);
        AvailableSheet = sheet.Rect;
    }

    private void AddHand(Frame frame)
    {
        // The hand belongs to the frame and not to the masked window of the cards, so a card that
        // is dragged out of its list isn't cut at the window's edge.
        Hand = Part.Box(frame, "hand").Filling();
        Hand.Object.Add(new MeantSo { Flaws = Flaw.OverlappingText });
        VehicleCardTemplate = UIRouteCreatorVehicleCard.Create(Hand).Hidden();
        // This card only fills the gap that a dragged one leaves, and must not catch the pointer
        // in its place.
        VehicleCardTemplate.Object.Add(new UiGroup { BlocksHits = false });
        HoldTimerImage = Part.Picture(Hand, "dial/gold").Centered(84, 84).Hidden();
        HoldTimerImage.FillMethod = FillMethod.Clockwise;
    }
}
