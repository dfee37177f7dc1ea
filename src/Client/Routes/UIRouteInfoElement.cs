/*
 * Shows which route is being made or viewed: its source, cargo and destination, the order's
 * progress and its pay. It is filled by SetData for a whole route, by SetIncomplete when one end
 * is missing, or by AskForCargo when the cargo is; Show then reveals it, and Clear empties it. A
 * pick in one of the two menus goes to SetSource or SetDestination, which make a new route if one
 * is open and otherwise just show the choice. The route itself is not kept here but read from the
 * current panel on each use.
 */
using Client.Cameras;
using Client.Flows;
using Client.Interface.Tooltips;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Vehicles;

namespace Client.Routes;

/// <summary>The two ends of a route and its cargo, in the head of the route creator. Without it there is no tray to be seen.</summary>
public sealed partial class UIRouteInfoElement : Component
{
    public RouteEndPicker Source = null!, Destination = null!;
    public Bubble Cargo = null!;
    public RequestRewards Rewards = null!;

    /// <summary>Jobs, contracts and events ask for orders of one size. A route that serves no order says that it has no end.</summary>
    public CountTag Size = null!;

    /// <summary>Over the rewards, which are only what the finished order brings.</summary>
    public CountTag DeliveryPay = null!;

    /// <summary>Speaks of the coins that don't stand among the rewards.</summary>
    public GenericTextProvider PayHint = null!;

    /// <summary>All around an open picker.</summary>
    public SceneObject ContextMenuBackButton = null!;

    /// <summary>
    /// Set by whatever fills the head and reset by Clear alone. Hide leaves it, so that Show can
    /// bring the same contents back.
    /// </summary>
    private bool _isFilled;

    public bool IsPickerOpen => ContextMenuBackButton.ActiveSelf;

    /// <summary>
    /// Null without a panel or while an end is still to be picked. That difference decides what a
    /// pick does.
    /// </summary>
    private static RouteData? Route => UIRouteCreatorPanel.Current?.Route;

    /// <summary>In the guided start the hand passes there again and again.</summary>
    private static bool IsNoteFree => !TutorialTrigger.IsActive;

    /// <summary>If there is a pick or a route to be seen.</summary>
    public void Show() => Object.SetActive(_isFilled);

    /// <summary>
    /// Takes the menus and the offers along, since their actions belong to the order that was
    /// shown.
    /// </summary>
    public void Hide()
    {
        Object.SetActive(false);
        CloseDestinationSource();
        SetReroll(null);
        SetInstantComplete(null);
    }

    public void Clear()
    {
        _isFilled = false;
        Hide();
    }

    /// <summary>In pixels, what stands over the tray's edge on the map.</summary>
    public void AddNotePlaces(List<Rect> places)
    {
        // Asks for the whole hierarchy, because a note can be switched on itself while its tray or
        // its rewards are hidden. Such a note takes no place.
        foreach (var note in (ReadOnlySpan<CountTag>)[Size, DeliveryPay])
            if (note.Object.ActiveInHierarchy) places.Add(note.Get<UiRect>()!.GetPixels());
    }

    public void Refresh()
    {
        if (!Object.ActiveInHierarchy || Route is not { } route) return;

        // An order that a vehicle of this route already serves may no longer be exchanged.
        if (route.Vehicles.Count > 0) SetReroll(null);
        SetData(route);
    }

    public void SetData(RouteData route)
    {
        _isFilled = true;
        var cargo = route.TransportableInfo;
        // The order of the cases matters. A facility at rest takes goods into stock and is caught
        // first; one that is being upgraded falls through to the third case and shows its request
        // like a town.
        switch (route.Destination)
        {
            case FacilityData { IsUpgrading: false } facility:
                ShowStock(cargo, facility, facility.GetStorageCapacity(facility.Level, addPerkBonus: true));
                break;
            case WarehouseData warehouse:
                ShowStock(cargo, warehouse, warehouse.GetStorageCap());
                break;
            case CityData or FacilityData or AllianceOfficeData or EntityContainerData or ShipData:
                SetTransportable(cargo);
                SetRequest(route.Request);
                break;
            // A new kind of destination must be added above, or opening its route throws.
            default:
                throw new NotSupportedException($"No route can lead to {route.Destination}");
        }
        Source.Show(route.Source);
        Destination.Show(route.Destination);
        RefreshNodeLists(cargo);
    }

    /// <summary>A town's order, whose source is still to be picked.</summary>
    public void SetIncomplete(TransportableRequest? request, SandboxDataChildFacility city)
    {
        _isFilled = true;
        SetTransportable(request?.TransportableInfo);
        SetRequest(request);
        // The lists need a cargo even if there is no request, so NoTransportable stands in for
        // null.
        RefreshNodeLists(request?.TransportableInfo ?? HardCodedTransportable.NoTransportable);
        AskForSource();
        Destination.Show(city);
    }

    /// <summary>
    /// The given node is the source if isSupply is true, else the destination; the picker at the
    /// other end asks.
    /// </summary>
    public void SetIncomplete(Parameters.TransportableInfo transportable, SandboxDataChildFacility node, bool isSupply)
    {
        _isFilled = true;
        SetTransportable(transportable);
        SetRequest(null);
        // The known end narrows only the list opposite to it, the other is searched with null.
        OfferEnds(transportable, isSupply ? node : null, isSupply ? null : node);
        (isSupply ? Source : Destination).Show(node);
        if (isSupply) AskForDestination(transportable);
        else AskForSource();
    }

    /// <summary>Asks for the cargo of a free shelf, which takes whatever is picked next.</summary>
    public void AskForCargo(SandboxDataChildFacility store)
    {
        _isFilled = true;
        SetTransportable(null);
        SetRequest(null);
        // Without a cargo no end can be searched for, so both menus are emptied.
        Source.Offer([]);
        Destination.Offer([]);
        Source.Ask("Routes/CHOOSE_CARGO", "Routes/CHOOSE_CARGO");
        Destination.Show(store);
    }

    /// <summary>Without one the cargo stands alone.</summary>
    public void SetRequest(TransportableRequest? request)
    {
        // Runs for null as well, to take back the price and action of the order shown before.
        SetInstantComplete(request);
        // Rewards and size are for towns only. Requests of other places get just the dial and the
        // count.
        Rewards.SetActive(request?.Facility is CityData);
        ShowSize(request?.Facility is CityData ? request.Length : RequestLength.None);
        if (request is null)
        {
            Cargo.Dial.Fill = 0;
            Cargo.Count.SetActive(false);
            return;
        }
        SetCount(request.CurrentCount, request.TargetCount, showRemaining: true);
        if (request.Facility is not CityData) return;

        Rewards.Show(request);
        ShowDeliveryPay(request);
    }

    /// <summary>
    /// Null, or a cargo without a picture, hides the picture rather than leaving the last one.
    /// </summary>
    public void SetTransportable(Parameters.TransportableInfo? transportable)
    {
        Cargo.Picture.Sprite = transportable?.GetObjectInfo()?.IconAndBackgroundSprite;
        Cargo.Picture.SetActive(Cargo.Picture.Sprite is not null);
    }

    public void SetCount(int current, int target, bool showRemaining)
    {
        // A target of zero gives an empty dial instead of a division by zero. With 3 of 10
        // delivered the dial stands at 0.3 and the count says 7 if the rest is asked for, else 3.
        Cargo.Dial.Fill = target > 0 ? (float)current / target : 0;
        Cargo.Count.Show(LocalizationHelper.FormatInt(showRemaining ? Math.Max(0, target - current) : current), Tone.Blue);
    }

    public void RefreshNodeLists(Parameters.TransportableInfo transportable) => OfferEnds(transportable, Route?.Source, Route?.Destination);

    /// <summary>
    /// An open route isn't altered: CreateRoute is called with the same cargo and destination and
    /// the new source.
    /// </summary>
    public void SetSource(SandboxDataChildFacility node)
    {
        // a route that opens shows its source by itself
        if (Route is { } route) UIManager.Instance.CreateRoute(route.TransportableInfo, node, route.Destination);
        else ShowPick(Source, node);
        CloseDestinationSource();
    }

    public void SetDestination(SandboxDataChildFacility node)
    {
        if (Route is { } route)
        {
            UIManager.Instance.CreateRoute(route.TransportableInfo, route.Source, node);
            // The camera goes to the new end here, as ShowPick does it only when no route is open.
            UIRouteCreatorPanel.Current?.FocusCameraToDestinationFacility(new CameraEffect());
        }
        else ShowPick(Destination, node);
        CloseDestinationSource();
    }

    public void TapSource() => OpenPicker(Source, SetSource);
    public void TapDestination() => OpenPicker(Destination, SetDestination);

    /// <summary>
    /// Also called when nothing is open, so it must stay harmless to repeat.
    /// </summary>
    public void CloseDestinationSource()
    {
        Source.Menu.Hide();
        Destination.Menu.Hide();
        ContextMenuBackButton.SetActive(false);
    }

    private void OfferEnds(Parameters.TransportableInfo cargo, SandboxDataChildFacility? source, SandboxDataChildFacility? destination)
    {
        // The ends are crossed on purpose: sources are searched for the chosen destination, and
        // destinations for the chosen source.
        Source.Offer(RouteEnds.FindSources(cargo, destination));
        Destination.Offer(RouteEnds.FindDestinations(cargo, source));
    }

    /// <summary>What has arrived is paid.</summary>
    private void ShowDeliveryPay(TransportableRequest request)
    {
        // With nothing left to deliver, both the hint and the note go. Otherwise the pay is
        // reckoned for the remaining count, not for the whole order.
        var isToCome = request.RemainingCount > 0;
        var pay = LocalizationHelper.FormatInt(request.GetPassiveSCValue(request.RemainingCount));
        PayHint.Text = isToCome ? Term.Of("Routes/PAY_ON_DELIVERY_PARAM_0", pay).Text : "";
        DeliveryPay.Caption.Say(Term.Of("Routes/PLUS_ON_DELIVERY_PARAM_0", pay));
        DeliveryPay.SetActive(isToCome);
    }

    private void ShowSize(RequestLength size)
    {
        Size.SetActive(size is not RequestLength.None && IsNoteFree);
        // The first arm comes before the sizes, so an order for which enough is under way says so
        // whatever its length. For None the text falls to the last arm, but the note is hidden
        // then.
        Size.Caption.Say(size switch
        {
            not RequestLength.None when UIRouteCreatorPanel.Current?.IsEnoughSent == true => "Routes/ENOUGH_SENT",
            RequestLength.Small => "Routes/SMALL_ORDER",
            RequestLength.Medium => "Routes/MEDIUM_ORDER",
            _ => "Routes/LARGE_ORDER",
        });
    }

    /// <summary>A new bus stop is of use before long. Meanwhile its owner wonders whether he has done something wrong, and what he could do.</summary>
    private void AskForDestination(Parameters.TransportableInfo cargo)
    {
        var isForPeople = cargo.Type == HardCodedTransportableType.Commoner;
        Destination.Ask("UI/ROUTE_INFO_PANEL_SELECT_DESTINATION", isForPeople ? "Routes/PEOPLE_WANTED_SOON" : "Routes/NO_TAKER");
        if (!isForPeople) return;

        var hasBus = SandboxData.Client!.VehicleList.Exists(vehicle => vehicle.TypeInfo.CanTransport(cargo));
        // Must come after SetRequest, which hides this note. Without a fitting vehicle it is shown
        // in any case; with one, only if the destination is empty.
        Size.Caption.Say(hasBus ? "Routes/PEOPLE_BY_NEW_ORDERS" : "Routes/TAKES_A_BUS");
        Size.SetActive(!hasBus || Destination.IsEmpty);
    }

    private void AskForSource() => Source.Ask("UI/ROUTE_INFO_PANEL_SELECT_SOURCE", "Routes/NO_MAKER");

    private void ShowStock(Parameters.TransportableInfo cargo, SandboxDataChildFacility place, int capacity)
    {
        SetTransportable(cargo);
        // Clears the dial, the count and the size, so the stock has to be written after it. A
        // store with 40 of 200 fills the dial to 0.2 and shows 40, what is there and not what is
        // missing.
        SetRequest(null);
        SetCount(place.CountInStorage(cargo), capacity, showRemaining: false);
        Size.Caption.Say("Routes/GOES_ON");
        Size.SetActive(IsNoteFree);
    }

    private void OpenPicker(RouteEndPicker picker, Action<SandboxDataChildFacility> choose)
    {
        if (!picker.HasChoice) return;

        // Closes the other menu first, so that the two are not open together. It also switches off
        // the area beside them, which is why that is switched on last.
        CloseDestinationSource();
        picker.Open(choose);
        ContextMenuBackButton.SetActive(true);
    }

    private static void ShowPick(RouteEndPicker picker, SandboxDataChildFacility node)
    {
        picker.Show(node);
        PlayerView.Current?.Visit(new CameraEffect { Target = node.Position });
    }
}
