/*
 * Keeps the lorries at work: collects finished orders, sends teams on hauls and fills the tanks,
 * buying fuel when the stock is short. Dispatch takes a haul and a team from the dispatcher, parks
 * lorries that are still on a route, opens the tray and sends them one by one. The world runs on
 * during the clicks, so these steps are wrapped in DoWhile or DoUndisturbed, which give up quietly
 * once their reason is gone.
 */
using Client.Garage;
using Client.PanelKit;
using Client.Routes;
using Client.Tutorial;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Vehicles;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Player.Clicking;

// Lorries are sent and refuelled, and orders collected.
public sealed partial class Clicker
{
    /// <summary>Seconds for which rewards hang over a town before they count.</summary>
    private const double FlightOfRewards = 3;

    /// <summary>
    /// A share of the tank with three uses: below 0.2 a lorry on a route is thirsty, below 0.4 it
    /// counts when the stock is checked, and above 0.8 it passes as filled.
    /// </summary>
    private const float LowFuel = 0.2f;

    private static UIRouteCreatorPanel Tray => UIRouteCreatorPanel.Instance;

    /// <summary>
    /// Evaluated anew at each use, which lets DoUndisturbed compare the count before and after a
    /// deed.
    /// </summary>
    private IEnumerable<TransportableRequest> FinishedOrders =>
        World.DataChildFacilityList.SelectMany(place => place.Requests).Where(request => request.UnClaimed);

    private bool Collect()
    {
        if (FinishedOrders.FirstOrDefault(finished => finished.Facility is CityData or EntityContainerData) is not { } order) return false;

        var (place, cargo, count, coins) = (order.Facility, order.TransportableInfo, order.TargetCount, order.GetSCValue());
        var purse = Owner.Coins;
        pilot.ClickBubble(place, cargo);
        // A tutorial may start on the click and hold the claim back; ClearTheView follows it after
        // the turn.
        if (TutorialTrigger.IsActive && order.UnClaimed) return true;

        Await(() => !order.UnClaimed || !place.Requests.Contains(order));
        if (place is not CityData) return true;

        pilot.Play(FlightOfRewards);
        // At least, not exactly: other income may arrive meanwhile. From 500 coins, an order worth
        // 120 needs 620 or more.
        Note(Feature.Orders, () => Owner.Coins >= purse + coins);
        if (cargo.Requirements.Count > 0) Used.Note(Feature.Chains);
        diary.FinishOrder();
        // As much has come with the deliveries.
        diary.Say($"{place.TypeName} has paid {2 * coins} for {count} {cargo.Type}");
        return true;
    }

    private bool Dispatch()
    {
        if (_dispatcher.Assign() is not var (haul, team) || team.Count == 0) return false;

        // Lorries without a route pass at once. If parking is disturbed, the turn ends and the
        // next one plans afresh.
        if (!team.TrueForAll(Park)) return true;
        if (!DoWhile(() => IsWanted(haul), () => OpenTray(haul))) return true;
        // Checked before anything is sent, as the clicks might have opened another route.
        if (Tray.Route is not { } route || (route.Source, route.Destination, route.TransportableInfo) != (haul.Source, haul.Target, haul.Cargo))
            throw pilot.Fail($"The clicks don't lead to the route of {haul.Cargo.Type} from {haul.Source.TypeName} to {haul.Target.TypeName}");

        diary.Send(haul, team);
        // The result of DoWhile is ignored: with 5 drivers and 4 lorries under way, sending the
        // fifth leaves no driver, so it returns false although the lorry has left. Lorries that
        // follow are skipped by the same check.
        foreach (var lorry in team) DoWhile(() => IsWanted(haul) && HasDriver(), () => Send(lorry.TypeInfo, route));
        return true;
    }

    private bool HasDriver() => World.VehicleList.Count(lorry => lorry.Route is not null) < Owner.DriverCountWithExtras;

    /// <summary>Mira has something to say about the first large order, and it must wait for that.</summary>
    private static bool IsWanted(Haul haul) => !TutorialTrigger.IsActive
        && (haul.Target is FacilityData || haul.Target.Requests.Exists(order => order.TransportableInfo == haul.Cargo && order.RemainingCount > 0));

    /// <summary>A click on an order is enough where the game thinks of the same source.</summary>
    private void OpenTray(Haul haul)
    {
        // Only the proposed source matters. If it isn't that of the haul, the source is selected
        // before the bubble is clicked.
        RouteHelper.TryFindRoute(haul.Cargo, haul.Target, ElementSourceType.Request, out var proposed, out _);
        if (haul.Target is FacilityData || proposed != haul.Source) pilot.Select(haul.Source);
        pilot.ClickBubble(haul.Target, haul.Cargo);
    }

    private void Send(Parameters.VehicleInfo type, RouteData route)
    {
        // Any idle lorry of the type will do, so the last one listed is taken; there must be at
        // least one.
        var lorry = UIRouteCreatorPanel.GetIdleVehicles(type)[^1];
        pilot.ClickIn<UIRouteCreatorVehicleCard>(card => card.DisplayedVehicle == lorry ? card.SendKey : null);
        Await(() => lorry.Route == route);
    }

    /// <summary>Alone from its menu, or with all the others of a route that nobody needs.</summary>
    private bool Park(VehicleData lorry) => lorry.Route is not { } route || DoUndisturbed(() =>
    {
        // Closing an idle route frees all its lorries, so Park finds nothing left to do for others
        // of the team that were on it.
        if (_dispatcher.IsIdle(route)) CloseRoute(route);
        else ParkAlone(lorry);
        Await(() => lorry.Route is null);
        pilot.CloseEverything();
    });

    private void CloseRoute(RouteData route)
    {
        pilot.Click("RoutesIcon");
        pilot.ClickIn<UILoopListItemRoute>(row => row.Data?.Data == route ? row.RemoveRouteTarget : null);
        pilot.Click("Routes/REMOVE_ONE");
    }

    private void ParkAlone(VehicleData lorry)
    {
        pilot.OpenMenuOf(lorry);
        pilot.Click("Tooltips/PARK");
    }

    private bool Refuel()
    {
        // Parked lorries don't count, however empty they are.
        var thirsty = World.VehicleList.FindAll(lorry => lorry.Route is not null && lorry.GetRelativeFuel() < LowFuel);
        if (thirsty.Count == 0) return false;
        // The garage fills all tanks that are low, and its question leaves a little more room than that.
        if (Owner.Fuel < UIGaragePanel.GetVehiclesWithFuel(World.VehicleList, 2 * LowFuel).Count) return BuyFuel();

        pilot.Click("GarageIcon");
        pilot.Click(UIGaragePanel.Instance.RefuelButton);
        pilot.Click(QelLibUIManager.Instance.SliderPanel.ButtonLeft);
        Note(Feature.Fuel, () => thirsty.TrueForAll(lorry => lorry.GetRelativeFuel() > 1 - LowFuel));
        diary.Say("fills the tanks");
        return true;
    }

    private bool BuyFuel()
    {
        // Buys the first offering only. Callers return its result, so the tanks are filled on a
        // later turn.
        var can = Parameters.Current.FuelOfferings[0];
        var price = can.GetCoinsForLevel(_level);
        if (!CanPay(price)) return false;

        var (fuel, name) = (Owner.Fuel, ObjectParams.Current.FuelOfferings.Find(look => look.ID == can.ID)!.NameKey);
        pilot.Click("ResourcesFuel.CustomButton");
        pilot.Click($"{name} > ConfirmElement");
        pilot.Click($"{name} > ConfirmElement");
        Await(() => Owner.Fuel > fuel);
        Pay(price, "fuel", "buys fuel");
        return true;
    }
}
