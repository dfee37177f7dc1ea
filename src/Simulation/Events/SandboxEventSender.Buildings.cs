/*
 * Applies what happens to roadside buildings on this end and reports it to the other one. A
 * creation takes a new ID, writes it into the caller's param, builds the entity from that param
 * and then sends the same param, so both ends know the building by one ID. Removal, refuelling and
 * clearing change the model just where IsClient holds, but send the packet either way. Upgrades
 * and unlocks change no building here: they report what the caller did to goals or analytics and
 * send it. Small private helpers at the end hold the steps that the kinds of building share.
 */
using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Places;
using Simulation.Roads;

namespace Simulation.Events;

/// <summary>Stops, stations, warehouses and the office of the alliance. Whoever calls has paid already.</summary>
public sealed partial class SandboxEventSender
{
    public BusStopData BusStopCreation(DataChildFacilityCreationParam param)
    {
        // Overwrites whatever ID the caller left in param. It has to come before Create and Send,
        // which both get this object; otherwise the two ends would hold the stop under different
        // IDs.
        param.ID = Sandbox.AllocateUniqueNodeID();
        var stop = BusStopData.Create(Sandbox, param);
        Presenters.Entities.OverlayChanged(stop);
        _processor.TrackNew(GoalSystem.HardCoded.Buildables.BusStop);
        Send(SimulatonDataPacketTypes.BusStopCreation, param);
        return stop;
    }

    /// <summary>
    /// Follows the same order as BusStopCreation, ID first and packet last, but announces no
    /// overlay change.
    /// </summary>
    public GasStationData GasStationCreation(DataChildFacilityCreationParam param)
    {
        param.ID = Sandbox.AllocateUniqueNodeID();
        var station = GasStationData.Create(Sandbox, param);
        _processor.TrackNew(GoalSystem.HardCoded.Buildables.GasStation);
        Send(SimulatonDataPacketTypes.GasStationCreation, param);
        return station;
    }

    public WarehouseData WarehouseCreation(WarehouseCreationParam data)
    {
        // The ID goes into the caller's own object, so the caller can read it there afterwards,
        // and should not reuse the object for a second warehouse while the first still needs it.
        data.ID = Sandbox.AllocateUniqueNodeID();
        var warehouse = WarehouseData.Create(Sandbox, data);
        _processor.TrackNew(GoalSystem.HardCoded.Buildables.Warehouse);
        Send(SimulatonDataPacketTypes.WarehouseCreation, data);
        return warehouse;
    }

    /// <summary>
    /// Unlike the other three creations, this one counts towards no goal.
    /// </summary>
    public AllianceOfficeData AllianceOfficeCreation(DataChildFacilityCreationParam param)
    {
        param.ID = Sandbox.AllocateUniqueNodeID();
        var office = AllianceOfficeData.Create(Sandbox, param);
        Presenters.Entities.OverlayChanged(office);
        Send(SimulatonDataPacketTypes.CreateAllianceOffice, param);
        return office;
    }

    public void BusStopRemove(BusStopData busStop)
    {
        // The refund is read before Sell deletes the stop. Off the client neither coins nor stop
        // change here, and just the packet goes out.
        if (IsClient) Sell(busStop, busStop.RefundValue);
        SendID(SimulatonDataPacketTypes.BusStopRemove, busStop);
    }

    public void GasStationRemove(GasStationData gasStation)
    {
        if (IsClient) Sell(gasStation, gasStation.RefundValue);
        // The ID is read after Delete has run on the client, so a deleted entity has to keep its
        // ID for the packet to name the right building.
        SendID(SimulatonDataPacketTypes.GasStationRemove, gasStation);
    }

    public void WarehouseRemove(WarehouseData warehouse)
    {
        if (IsClient) Sell(warehouse, warehouse.RefundValue);
        SendID(SimulatonDataPacketTypes.WarehouseRemove, warehouse);
    }

    // The caller has also raised the building to its next level.
    public void BusStopUpgrade(BusStopData busStop) => ReportUpgrade(SimulatonDataPacketTypes.BusStopUpgrade, busStop, GoalSystem.HardCoded.Buildables.BusStop);

    public void GasStationUpgrade(GasStationData gasStation) =>
        ReportUpgrade(SimulatonDataPacketTypes.GasStationUpgrade, gasStation, GoalSystem.HardCoded.Buildables.GasStation);

    public void WarehouseUpgrade(WarehouseData warehouse) =>
        ReportUpgrade(SimulatonDataPacketTypes.WarehouseUpgrade, warehouse, GoalSystem.HardCoded.Buildables.Warehouse);

    /// <summary>
    /// The price in these four is for analytics alone and is not sent. A call with level 3 and
    /// price 250 sends level 3 and reports both numbers.
    /// </summary>
    public void BusStopUnlockCount(int level, int price) => Unlock(SimulatonDataPacketTypes.BusStopUnlockCount, level, price);
    public void BusStopUnlockLevel(int level, int price) => Unlock(SimulatonDataPacketTypes.BusStopUnlockLevel, level, price);
    public void GasStationUnlockCount(int level, int price) => Unlock(SimulatonDataPacketTypes.GasStationUnlockCount, level, price);
    public void GasStationUnlockLevel(int level, int price) => Unlock(SimulatonDataPacketTypes.GasStationUnlockLevel, level, price);

    /// <param name="level">The number of the limit.</param>
    /// <param name="price">Notes.</param>
    /// <param name="type">The card of the shop that waits.</param>
    /// <param name="category">Which warehouses.</param>
    public void WarehouseUnlockCount(int level, int price, string type, Parameters.WarehouseCategory category)
    {
        // Type goes to the other end but not to analytics, while the price goes to analytics but
        // not to the other end.
        Send(SimulatonDataPacketTypes.WarehouseUnlockCount, new TypeLevelAndWarehouseCategoryParam { Level = level, Type = type, Category = category });
        Presenters.Analytics.BuildingUnlocked(SimulatonDataPacketTypes.WarehouseUnlockCount, level, price, category);
    }

    public void WarehouseUnlockLevel(int level, int price, Parameters.WarehouseCategory category)
    {
        Send(SimulatonDataPacketTypes.WarehouseUnlockLevel, new LevelAndWarehouseCategoryParam { Level = level, Category = category });
        Presenters.Analytics.BuildingUnlocked(SimulatonDataPacketTypes.WarehouseUnlockLevel, level, price, category);
    }

    public void GasStationRefuel(int id, int amount)
    {
        // The fuel is added and the overlay told before the packet goes out; analytics follow
        // after it, in a second check of IsClient. Off the client the method just forwards the ID
        // and the amount.
        if (IsClient)
        {
            var station = Sandbox.GasStations.Require(id);
            station.AddFuel(amount);
            Presenters.Entities.OverlayChanged(station);
        }
        Send(SimulatonDataPacketTypes.GasStationRefuel, new IDAmountParam { ID = id, Amount = amount });
        if (IsClient) Presenters.Analytics.GasStationRefuelled(amount);
    }

    /// <summary>Gives up everything of one kind of cargo, with the routes that bring or fetch it.</summary>
    public void WarehouseClear(WarehouseData warehouse, Parameters.TransportableInfo transportable)
    {
        if (IsClient)
        {
            // The cargo and its routes must be gone before the presenters are told, or they would
            // redraw the old state. The route list is among them because clearing can remove
            // routes.
            _processor.WarehouseClear(warehouse, transportable);
            Presenters.Entities.IndicatorsChanged();
            Presenters.Entities.OverlayChanged(warehouse);
            Presenters.Routes.ListChanged();
        }
        Send(SimulatonDataPacketTypes.WarehouseClear, new IDTypeParam { ID = warehouse.ID, Type = transportable.Type });
    }

    /// <summary>Moves any building that stands at a road.</summary>
    public void FacilityRelocation(
        SandboxDataChildFacility facility, Vector3 position, Quaternion rotation, RoadConnection? roadConnection, GoalSystem.HardCoded.Buildables buildable)
    {
        // The facility turns by the angles that the other end is told, which round differently.
        facility.Relocate(position, Quaternion.Euler(rotation.EulerAngles), roadConnection?.Road);
        if (IsClient) Presenters.Routes.ListChanged();
        // Runs on both ends, unlike the refresh of the route list above. The kind comes from the
        // caller, since the facility is passed as the general base type.
        _processor.TrackMove(buildable);
        // Shares its payload with the creations, but the ID names a building that exists already.
        // Without a road connection null is sent, matching the null road that Relocate was given.
        Send(SimulatonDataPacketTypes.FacilityRelocation, new DataChildFacilityCreationParam
        {
            ID = facility.ID,
            Position = position,
            Rotation = rotation.EulerAngles,
            RoadConnection = roadConnection is null ? null : new(roadConnection),
            Buildable = buildable,
        });
    }

    /// <summary>
    /// In these four the packet type also helps to form the key under which looks are counted, so
    /// changing it changes the counter too.
    /// </summary>
    public void AllianceOfficeCheck(CheckBuildingParam param) => Check(SimulatonDataPacketTypes.AllianceOfficeCheck, param);
    public void BusStopCheck(CheckBuildingParam param) => Check(SimulatonDataPacketTypes.BusStopCheck, param);
    public void GasStationCheck(CheckBuildingParam param) => Check(SimulatonDataPacketTypes.GasStationCheck, param);
    public void WarehouseCheck(CheckBuildingParam param) => Check(SimulatonDataPacketTypes.WarehouseChecked, param);

    /// <summary>
    /// With 500 coins and a refund of 120 the player ends with 620. The callers here run it on the
    /// client.
    /// </summary>
    private void Sell(SandboxDataChildFacility building, int refund)
    {
        Player.Coins += refund;
        building.Delete();
    }

    private void SendID(SimulatonDataPacketTypes type, SandboxDataChildEntity entity) => Send(type, new IDParam<int> { ID = entity.ID });

    /// <summary>
    /// The packet holds the building's ID and no level, so the other end has to work out the new
    /// level from its own copy.
    /// </summary>
    private void ReportUpgrade(SimulatonDataPacketTypes type, SandboxDataChildFacility building, GoalSystem.HardCoded.Buildables kind)
    {
        _processor.TrackUpgrade(kind);
        SendID(type, building);
    }

    private void Unlock(SimulatonDataPacketTypes type, int level, int price)
    {
        Send(type, new LevelParam { Level = level });
        Presenters.Analytics.BuildingUnlocked(type, level, price);
    }

    /// <summary>The player looked at a card of the shop that announced room for more buildings.</summary>
    private void Check(SimulatonDataPacketTypes type, CheckBuildingParam param)
    {
        // Stops repeats: with a limit of 4, a count of 3 goes on, while 4 or more ends here with
        // nothing sent. Returning this early also spends no node ID on a repeat.
        if (Sandbox.GetTagProductNotificationCount(SandboxEventProcessor.GetCheckKey(type, param)) >= param.CurrentLimit) return;
        if (IsClient)
        {
            // The ID must be in param before BuildingCheck and Send, which both get it. Off the
            // client the ID is sent as the caller set it.
            param.ID = Sandbox.AllocateUniqueNodeID();
            _processor.BuildingCheck(type, param);
        }
        Send(type, param);
    }
}
