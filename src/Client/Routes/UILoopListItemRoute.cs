/*
 * Shows one route in a recycled list row and answers the taps on it. SetItemData stores the item,
 * switches between card and empty plate, and calls Refresh, which rewrites the card from the route
 * as it is now: first SetRouteInfo, then SetStatus, then ShowThatItIsOver, which hides again some
 * of what the first two have shown. Because a row is reused for other routes, Refresh has to set
 * or clear what the last route left behind. Taps lead to the route creator, to the camera, to
 * collecting an order or to deleting the route.
 */
using Client.Cameras;
using Client.Flows;
using Client.Interface.Lists;
using Client.Interface.Tooltips;
using Client.Overlays;
using Client.Overlays.Icons;
using Client.Routes.Tooltips;
using Client.Sounds;
using Client.Tutorial;
using Client.Views;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Places;
using Simulation.Sounds;
using Simulation.Vehicles;

namespace Client.Routes;

/// <summary>One route in the list: its ends, how far it has come, what it pays and how it is doing.</summary>
public sealed partial class UILoopListItemRoute : UILoopListItem<UIRouteData>
{
    /// <summary>
    /// Create and its helpers assign these widgets; before that they are null in spite of their
    /// types.
    /// </summary>
    public Button ElementButton = null!;
    public SceneObject ActiveParentGo = null!, InactiveParentGo = null!, IsSelectedGo = null!, CompletedRouteElements = null!;
    public Image Background = null!;
    public Label SourceNameText = null!, DestinationNameText = null!, VehicleRouteCountText = null!;
    public Bubble Cargo = null!;
    public RequestRewards Rewards = null!;

    /// <summary>In place of the rewards: how far the building work is, or how full the warehouse.</summary>
    public Label FacilityUpgradeRequestText = null!, WarehouseText = null!;

    /// <summary>The key that tells by its colour and its sign how the route is doing.</summary>
    public Key StatusBackground = null!;

    public UIRouteStatusTooltipTarget Target = null!;
    public Badge Badge = null!;
    public UIRemoveRouteTooltipTarget RemoveRouteTarget = null!;

    /// <summary>Everything on the card: it pales when its route is over.</summary>
    public UiGroup Card = null!;

    /// <summary>In place of the keys once the route is over.</summary>
    public Image DoneSign = null!;

    /// <summary>Set by the list.</summary>
    public Action? OnListChanged;

    /// <summary>
    /// The item last given to the row. Its own Data is null for a row that only fills up the list,
    /// so both levels need checking.
    /// </summary>
    public UIRouteData? Data { get; private set; }

    /// <summary>
    /// Nothing to prepare: Create has built the row, and SetItemData does the rest.
    /// </summary>
    public override void InitItem(UIRouteData item) { }

    public override void SetItemData(UIRouteData item, int index)
    {
        // what is open at its keys was about another route
        if (item.Data != Data?.Data && UITooltipManager.IsOpenAt(Target)) UITooltipManager.Hide();
        // Bound when the route changes, not at every update. For an empty row the action is
        // harmless to call, as OnDeleteTapped returns without a route.
        if (item.Data != Data?.Data) RemoveRouteTarget.SetElement(() => OnDeleteTapped(item), new(item));

        // Must come after the comparisons above, which need the previous route, and before
        // Refresh, which reads the new one.
        Data = item;
        ActiveParentGo.SetActive(item.Data is not null);
        InactiveParentGo.SetActive(item.Data is null);
        IsSelectedGo.SetActive(item is { Data: not null, IsSelected: true });
        Refresh();
    }

    public void Refresh()
    {
        // An empty row leaves here with its old texts, which don't show because its card is
        // inactive.
        if (Data is not { Data: { } route } item) return;

        SetRouteInfo(item, route);
        SetStatus(item, route);
        // Has to follow SetRouteInfo and SetStatus: they may switch on the rewards and the keys
        // that a finished route must not show.
        ShowThatItIsOver(item.IsOver);
        CompletedRouteElements.SetActive(item.Type == RouteType.RequestCity && route.Request is { UnClaimed: true });
        Cargo.EventMark.SetActive(item.EventRelated);
        VehicleRouteCountText.Text = LocalizationHelper.FormatInt(route.Vehicles.Count);
    }

    public void OnElementTapped()
    {
        // Neither an empty row nor a route that is over reacts. An unclaimed order takes the
        // player to its destination; any other route opens in the creator.
        if (Data is not { Data: { } route, IsOver: false }) return;

        UIRoutesPanel.Current?.Hide();
        if (route.Request is { UnClaimed: true })
        {
            CameraScript.Current?.StopFollowVehicle();
            CameraScript.Current?.SetPosition(route.Destination.Position);
            return;
        }
        // Set before the creator opens, because the panel chooses its tab and its cards by this
        // flag: true means the vehicles on the route, false the garage.
        UIRouteCreatorPanel.Current?.DisplayRoute = true;
        UIManager.Instance.OpenRouteCreator(route);
        UIOverlayManager.Current?.SelectRoute(route, vehicle: null, playSound: true);
    }

    /// <summary>The list stays, for the next one.</summary>
    public void CollectOrder()
    {
        // A second tap ends here once the order is claimed.
        if (Data?.Data is not { Request: { UnClaimed: true } order } route) return;

        // The order is collected through its own icon over the destination. If the overlay or that
        // icon isn't there, nothing is collected and the row is only refreshed.
        var icons = UIOverlayManager.Current?.Get(route.Destination.GetClientScript())?.OverlaySubElements.OfType<UIOverlaySubRequestCity>();
        icons?.FirstOrDefault(icon => icon.CurrentTransportableData == order)?.CollectRequest(order, returnXpActive: false);
        Refresh();
    }

    protected override void OnLanguageChanged() => Refresh();

    private static string DescribeBuildingWork(RouteData route)
    {
        // Lists every request of the destination, not just this route's, which stands out in bold
        // green: with 5 of 10 and 3 of 4 delivered, the shares are 0.5 and 0.75, joined by a
        // comma.
        var shares = route.Destination.Requests.Select(request =>
        {
            var share = LocalizationHelper.FormatPercent(GetShare(request));
            return request == route.Request ? $"<color=green><b>{share}</b></color>" : share;
        });
        return Term.Of("General/ROUTE_INFO_FACILITY_UPGRADE_REQUEST_PARAMS_0", string.Join(",", shares)).Text;
    }

    private static string DescribeStock(RouteData route, WarehouseData warehouse)
    {
        var stock = Term.Of("Utility/OUT_OF_PARAMS_01", warehouse.CountInStorage(route.TransportableInfo), warehouse.LevelInfo.StorageLimit);
        return Term.Of("General/ROUTE_INFO_WAREHOUSE_PARAMS_0", stock).Text;
    }

    /// <summary>
    /// The cast comes before the division, as 3 / 4 in whole numbers would be 0 instead of 0.75.
    /// Too much delivered, say 5 of 4, counts as 1, and a target of zero gives 0 without dividing.
    /// </summary>
    private static float GetShare(TransportableRequest request) =>
        request.TargetCount > 0 ? Maths.Clamp01((float)request.CurrentCount / request.TargetCount) : 0;

    /// <summary>The goods that an order still lacks; for goods that are made of something, how much the destination has or could make.</summary>
    private static (float Fill, int Count, string Text) GetProgress(UIRouteData item, RouteData route)
    {
        var isOrder = item.Type is RouteType.RequestCity or RouteType.RequestFacility or RouteType.RequestShip or RouteType.RequestEntityContainer;
        // An order type whose request is null falls through and is treated like plain stock.
        if (isOrder && route.Request is { } request)
            return (GetShare(request), request.RemainingCount, LocalizationHelper.FormatInt(request.RemainingCount));

        var (cargo, destination) = (route.TransportableInfo, route.Destination);
        // Goods made of nothing get a full ring and no figure.
        if (cargo.Requirements.Count == 0) return (1, 0, "");

        var stored = destination.CountInStorage(cargo);
        // The stock counts where the destination doesn't export these goods, and in a warehouse
        // even if it does. What remains is a producer, judged by how much it could make.
        if (!destination.Exports.Contains(cargo) || destination is WarehouseData) return (1, stored, LocalizationHelper.FormatInt(stored));

        var possible = destination.CouldProduceTransportableCount(cargo);
        return (possible < 1 ? 0 : 1, possible, destination.CouldProduceTransportableCountToString(cargo));
    }

    private void OnDeleteTapped(UIRouteData item)
    {
        if (item.Data is not { } route) return;

        // Sends the deletion to the simulation first, then plays the sound, and last lets the list
        // bring itself up to date.
        SandboxData.Client!.SendEvent.VehicleRouteDelete(route);
        AudioManager.Current?.PlayOneShot(UIAudioTypes.RemoveRoute);
        OnListChanged?.Invoke();
    }

    private void SetRouteInfo(UIRouteData item, RouteData route)
    {
        SourceNameText.Text = route.Source.GetNameOnOneLine();
        DestinationNameText.Text = route.Destination.GetNameOnOneLine();

        var (fill, count, text) = GetProgress(item, route);
        // The figure shows only above zero: an order with nothing remaining, or an empty stock,
        // leaves the icon and its ring.
        Cargo.Show(route.TransportableInfo.GetObjectInfo()?.IconAndBackgroundSprite, count > 0 ? text : "", fill);
        Cargo.RingTone = item.Type switch
        {
            RouteType.RequestCity or RouteType.Storage => Tone.Green,
            RouteType.RequestFacility => Tone.Gold,
            _ => Tone.Blue,
        };

        // Rewards, building work and stock share one line, and the route type lets at most one of
        // them speak. The others are hidden or emptied, or a reused row would keep the last
        // route's text.
        if (item.Type == RouteType.RequestCity && route.Request is { } request) Rewards.Show(request);
        else Rewards.SetActive(false);
        FacilityUpgradeRequestText.Text = item.Type == RouteType.RequestFacility ? DescribeBuildingWork(route) : "";
        WarehouseText.Text = item.Type == RouteType.Storage && route.Destination is WarehouseData warehouse ? DescribeStock(route, warehouse) : "";
    }

    /// <summary>A row stays for a while after its route, while the pointer is over the list.</summary>
    private void ShowThatItIsOver(bool isOver)
    {
        (Card.Alpha, Card.Interactable) = (isOver ? PaleAlpha : 1, !isOver);
        DoneSign.SetActive(isOver);
        // A running route keeps what SetStatus and SetRouteInfo have decided; nothing is switched
        // back on here.
        if (!isOver) return;

        StatusBackground.SetActive(false);
        RemoveRouteTarget.SetActive(false);
        Rewards.SetActive(false);
        Cargo.Count.SetActive(false);
    }

    private void SetStatus(UIRouteData item, RouteData route)
    {
        // Also true for a route without a request, since null doesn't match the pattern; only a
        // completed request closes it.
        var isOpen = route.Request is not { IsCompleted: true };
        StatusBackground.SetActive(isOpen);
        RemoveRouteTarget.SetActive(isOpen);
        // During the tutorial neither the key nor its tooltip works, so no route can be deleted
        // from here.
        RemoveRouteTarget.Enabled = RemoveRouteTarget.Get<Button>()!.Interactable = !TutorialTrigger.IsActive;
        Background.Sprite = new(isOpen ? "plate/card" : "plate/done");

        var (pickUp, dropOff) = (route.Source.ProblemPickUp, route.Destination.ProblemDropOff);
        Target.DataProvider = new(item, pickUp, dropOff);
        // The first matching arm wins, so priorities 0 to 3 outrank problems at the ends: priority
        // 2 with a pick-up problem still gives orange and LinkVariantPlus. Pick-up in turn
        // outranks drop-off.
        var (tone, sign) = item.ErrorPriority switch
        {
            0 => (Tone.Red, "Sleep"),
            1 => (Tone.Orange, "LinkVariantOff"),
            2 => (Tone.Orange, "LinkVariantPlus"),
            3 => (Tone.Orange, "PackageVariantRemove"),
            _ when pickUp => (Tone.Gold, "TrayArrowUp"),
            _ when dropOff => (Tone.Gold, "TrayArrowDown"),
            _ => (Tone.Blue, "TruckFast"),
        };
        StatusBackground.Tone = tone;
        StatusBackground.ShowSign(sign);
        // Marks a route that has no error of its own but still has end targets to report.
        Badge.Text = item is { ErrorPriority: UIRouteData.Sound, EndTargets.Count: > 0 } ? "!" : "";
    }
}
