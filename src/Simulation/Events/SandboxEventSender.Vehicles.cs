/*
 * Carries out operations on vehicles, their routes, the garage and wrecks, and reports them to the
 * other end through Send. New vehicles and wrecks get their ID here, and the packet carries it
 * along. Several operations change the local world only when IsClient is true but send their
 * packet on a server too. Values that a deletion or a route change could spoil, such as a refund
 * or the old route, are read beforehand. VehiclePurchase takes the payment itself, whereas
 * upgrades, unlocks and refuelling expect the caller to have paid.
 */
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Traffic;
using Simulation.Vehicles;

namespace Simulation.Events;

public sealed partial class SandboxEventSender
{
    /// <summary>A vehicle that is not bought.</summary>
    public VehicleData VehicleCreate(string type, string? variant, int level)
    {
        // A missing variant becomes an empty string for the local vehicle, while the packet
        // carries the variant just as it was passed.
        var vehicle = VehicleData.Create(Sandbox, Sandbox.AllocateUniqueNodeID(), type, variant ?? "", level, null, markAsNew: true);
        Send(SimulatonDataPacketTypes.VehicleCreate, new IDTypeVariantLevelParam { ID = vehicle.ID, Type = type, Variant = variant, Level = level });
        return vehicle;
    }

    /// <param name="typeInfo">The type to buy.</param>
    /// <param name="variant">Empty for the plain type.</param>
    /// <param name="route">Where it is sent at once; none leaves it in the garage.</param>
    /// <param name="attemptedAction">Repeats the purchase, when the player has bought the missing coins.</param>
    public VehicleData? VehiclePurchase(Parameters.VehicleInfo typeInfo, string? variant, RouteData? route, Action attemptedAction)
    {
        var price = typeInfo.GetPrice();
        // Payment comes before the ID is allocated, so a refused purchase leaves no vehicle and no
        // packet behind. The caller must expect null then.
        if (!Player.TryPayPrice(price, attemptedAction)) return null;

        // One serialised form serves the new vehicle, the tracking and the packet, so all three
        // speak of the same route. It is null for a vehicle that stays in the garage.
        var routeForm = route is null ? null : new RouteData.Serialized(route);
        var vehicle = VehicleData.Create(Sandbox, Sandbox.AllocateUniqueNodeID(), typeInfo.Type, variant ?? "", 1, routeForm, markAsNew: false);
        OverlayUpdateVehicleAndPath(vehicle, route);
        _processor.TrackAddVehicle(routeForm);
        _processor.TrackBuyVehicle(typeInfo.Type);
        Presenters.Routes.ListChanged();
        Send(SimulatonDataPacketTypes.VehiclePurchase, new IDTypeVariantRouteParam { ID = vehicle.ID, Type = typeInfo.Type, Variant = variant, Route = routeForm });
        Presenters.Analytics.VehicleBought(vehicle.VariantOrType, price);
        return vehicle;
    }

    /// <summary>The caller has paid and filled the tank.</summary>
    public void VehicleRefuelIntent(VehicleData vehicle) => Send(SimulatonDataPacketTypes.VehicleRefuel, new IDParam<int> { ID = vehicle.ID });

    /// <summary>The caller has paid and filled the tanks.</summary>
    public void RefuelAllIntent(IEnumerable<int> ids) => Send(SimulatonDataPacketTypes.VehicleRefuelAll, new IDListParam<int> { IDs = [.. ids] });

    /// <param name="vehicle">The vehicle that gets the route.</param>
    /// <param name="route">None sends it to the garage.</param>
    public void VehicleRouteChange(VehicleData vehicle, RouteData? route)
    {
        var routeForm = route is null ? null : new RouteData.Serialized(route);
        // Must be read before ChangeRoute, which may replace the vehicle's route. A vehicle that
        // leaves route A for the garage has a null route here, so A is kept and the overlays at
        // its two ends are refreshed; one that is sent to B refreshes the ends of B.
        var changed = route ?? vehicle.Route;
        vehicle.ChangeRoute(routeForm);
        if (IsClient)
        {
            OverlayUpdateVehicleAndPath(vehicle, changed);
            Presenters.Routes.ListChanged();
            _processor.TrackAddVehicle(routeForm);
        }
        VehicleRouteChange(new IDRouteParam { ID = vehicle.ID, Route = routeForm });
    }

    /// <summary>
    /// Only queues the packet and leaves the local vehicle as it is. The overload above calls it
    /// last, and the removal of a road uses it directly.
    /// </summary>
    public void VehicleRouteChange(IDRouteParam data) => Send(SimulatonDataPacketTypes.VehicleRouteChange, data);

    public void VehicleRouteDelete(RouteData routeData)
    {
        // Serialised before Delete, so that the packet describes the route as it was while it
        // still existed.
        var routeForm = new RouteData.Serialized(routeData);
        if (IsClient)
        {
            routeData.Delete();
            Presenters.Entities.SelectionLost();
            Presenters.Routes.ListChanged();
            OverlayUpdateRoute(routeData);
        }
        Send(SimulatonDataPacketTypes.VehicleRouteDelete, new RouteParam { Route = routeForm });
    }

    public void VehicleRouteDeleteMulti(List<RouteData> list)
    {
        List<(int, string)> deleted = [];
        if (IsClient)
        {
            foreach (var route in list)
            {
                // The destination's ID and the type of cargo are what the packet names a route by,
                // and they are noted while the route is still whole.
                deleted.Add((route.Destination.ID, route.TransportableInfo.Type));
                route.Delete();
                OverlayUpdateRoute(route);
            }
            // Once after the loop is enough for the list and the selection, whereas the overlays
            // are refreshed route by route because the ends differ.
            Presenters.Routes.ListChanged();
            Presenters.Entities.SelectionLost();
        }
        Send(SimulatonDataPacketTypes.VehicleRouteDeleteMulti, new IDTypeListParam { DataList = deleted });
    }

    public void VehicleSell(VehicleData data)
    {
        // The vehicle was sold already.
        if (data.Sandbox is null) return;
        // The client pays the refund and deletes the vehicle at once; a server only passes the
        // sale on. The ID is read again afterwards, so it has to outlast the deletion.
        if (IsClient) Sell(data);
        Send(SimulatonDataPacketTypes.VehicleSell, new IDParam<int> { ID = data.ID });
    }

    /// <summary>Nothing is paid back.</summary>
    public void VehicleRemove(VehicleData data)
    {
        // A vehicle without a world has been taken out already, and a second call must not report
        // it again. Unlike a sale, the deletion below happens on either end.
        if (data.Sandbox is null) return;
        data.Delete();
        Send(SimulatonDataPacketTypes.VehicleRemove, new IDParam<int> { ID = data.ID });
    }

    /// <summary>The caller has paid.</summary>
    public void VehicleUpgrade(List<int> ids, int level, string type, Price price)
    {
        Send(SimulatonDataPacketTypes.VehicleUpgrade, new IDListUpgradeParam { IDs = ids, Level = level, Type = type, Price = price });
        // The packet has gone out on both ends by now; only the client goes on to upgrade its own
        // vehicles and to count the purchase.
        if (!IsClient) return;
        _processor.VehicleUpgradeAll(ids, level, type);
        Presenters.Analytics.VehiclesUpgraded(type, level, ids.Count, price);
    }

    /// <summary>The caller has paid and waits.</summary>
    public void VehicleUnlock(string type, int level) => Send(SimulatonDataPacketTypes.VehicleUnlock, new TypeAndLevelParam { Type = type, Level = level });

    /// <summary>The caller has paid and waits.</summary>
    public void VehicleUnlockMulti(List<(string Type, int Level)> list) =>
        Send(SimulatonDataPacketTypes.VehicleUnlockMulti, new TypeAndLevelListParam { DataList = list });

    public void VehicleLoseFuelAll(NoDataParam data)
    {
        // Empties the tanks on whichever end calls it, without asking IsClient, and then passes on
        // the caller's own parameter object.
        foreach (var vehicle in Sandbox.VehicleList) vehicle.Fuel = 0;
        Send(SimulatonDataPacketTypes.VehicleLoseFuelAll, data);
    }

    public void VehicleMarkNewClear()
    {
        foreach (var vehicle in Sandbox.VehicleList) vehicle.MarkedAsNew = false;
        Send(SimulatonDataPacketTypes.VehicleMarkNewClear);
    }

    /// <summary>The caller has paid.</summary>
    public void GarageLevelUpgrade(int toLevel, int price)
    {
        var data = new GarageUpgradeParam { ToLevel = toLevel, Price = price };
        // The same parameter object goes to the processor and into the packet, so both work from
        // the same level and price.
        _processor.GarageLevelUpgrade(data);
        Send(SimulatonDataPacketTypes.GarageLevelUpgrade, data);
    }

    public void SetLastUnlockedVehicleType(string type)
    {
        Player.LastUnlockedVehicleType = type;
        Send(SimulatonDataPacketTypes.SetLastUnlockedVehicleType, new TypeParam { Type = type });
    }

    public void SetLastUsedVehicleType(string type)
    {
        Player.LastUsedVehicleType = type;
        Send(SimulatonDataPacketTypes.SetLastUsedVehicleType, new TypeParam { Type = type });
    }

    /// <summary>Places the wrecks that the player's level brings, and those that an earlier level should have brought.</summary>
    public void CreateBrokenVehicle()
    {
        foreach (var configuration in Parameters.Current.BrokenVehicleConfigurations)
        {
            // Skips wrecks above the player's level and those already known by name. At level 5,
            // with configurations for levels 3, 5 and 8 of which the first is known, only the one
            // for level 5 is placed. Comparing with the whole range up to the level, not just the
            // current one, is what catches up on missed wrecks.
            if (configuration.LevelOfAppearance > Player.LevelInfo.Level || Sandbox.KnownWrecks.Contains(configuration.Name)) continue;
            var wreck = BrokenVehicleData.Create(Sandbox, Sandbox.AllocateUniqueNodeID(), configuration);
            Send(SimulatonDataPacketTypes.CreateBrokenVehicle, new IDTypeParam { ID = wreck.ID, Type = configuration.Name });
        }
    }

    public void StartRepairingBrokenVehicle(BrokenVehicleData data)
    {
        data.StartRepairingVehicle();
        Send(SimulatonDataPacketTypes.StartRepairingBrokenVehicle, new IDParam<int> { ID = data.ID });
    }

    /// <summary>The caller takes it out of the world.</summary>
    public void RemoveBrokenVehicle(BrokenVehicleData data) => Send(SimulatonDataPacketTypes.RemoveBrokenVehicle, new IDParam<int> { ID = data.ID });

    /// <summary>The caller has paid and completed the repair.</summary>
    public void InstantCompleteBrokenVehicleRepair(int notesPrice) =>
        Send(SimulatonDataPacketTypes.InstantCompleteBrokenVehicleRepair, new AmountParam<int> { Amount = notesPrice });

    private void Sell(VehicleData vehicle)
    {
        // Both are read before Delete, since the refund is still to be paid and the ends of the
        // route are refreshed last. The route is null for a vehicle in the garage, which
        // OverlayUpdateRoute accepts.
        var (refund, route) = (vehicle.RefundValue, vehicle.Route);
        Player.Coins += refund;
        Presenters.Analytics.VehicleSold(vehicle.VariantOrType, vehicle.Level, refund);
        vehicle.Delete();
        _processor.TrackSellVehicle();
        Presenters.Routes.ListChanged();
        OverlayUpdateRoute(route);
    }
}
