/*
 * Handles packets about buildings and about the unlocking of their levels and limits. Creating and
 * removing stops and stations is the server's work: it takes prices and refunds from its own data,
 * changes the coins, and confirms where the client waits for it. Unlocks run at both ends: the
 * level is looked up in the configuration, stored with the player and announced as a granted
 * order. The remaining handlers pass the payload on, through Read or through Check to the
 * processor.
 */
using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Places;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Events;

/// <summary>Stops, stations, warehouses and the office of the alliance.</summary>
public sealed partial class SandboxEventReceiver
{
    /// <summary>
    /// These names go along with Order.BuildingLimit, which stops, stations and warehouses share,
    /// to tell whose limit was raised.
    /// </summary>
    private const string BusStopCard = "BusStopCard";
    private const string GasStationCard = "GasStationCard";

    public void BusStopCreation(SimulationDataPacket packet)
    {
        if (IsClient) return;
        var stop = BusStopData.Create(Sandbox, packet.GetData<DataChildFacilityCreationParam>());
        // The cost comes from the level of the stop that was just created and not from the packet,
        // so creation has to precede payment.
        Player.Coins -= stop.LevelInfo.Cost;
        _processor.TrackNew(GoalSystem.HardCoded.Buildables.BusStop);
    }

    public void GasStationCreation(SimulationDataPacket packet)
    {
        if (IsClient) return;
        var data = packet.GetData<DataChildFacilityCreationParam>();
        var station = GasStationData.Create(Sandbox, data);
        Player.Coins -= station.LevelInfo.Cost;
        // Sends back the same data that was received, once the station exists and is paid for.
        Confirm(SimulatonDataPacketTypes.GasStationCreation, data);
        _processor.TrackNew(GoalSystem.HardCoded.Buildables.GasStation);
    }

    public void WarehouseCreation(SimulationDataPacket packet) => Read<WarehouseCreationParam>(packet);
    /// <summary>
    /// Does nothing at either end when this packet arrives.
    /// </summary>
    public void CreateAllianceOffice(SimulationDataPacket packet) { }

    public void BusStopRemove(SimulationDataPacket packet)
    {
        if (IsClient) return;
        var data = packet.GetData<IDParam<int>>();
        var stop = Sandbox.BusStops.Require(data.ID);
        // The refund is asked of the stop itself, so it has to be credited before the stop is
        // deleted.
        Player.Coins += stop.RefundValue;
        Confirm(SimulatonDataPacketTypes.BusStopRemove, data);
        stop.Delete();
    }

    public void GasStationRemove(SimulationDataPacket packet)
    {
        if (IsClient) return;
        var data = packet.GetData<IDParam<int>>();
        var station = Sandbox.GasStations.Require(data.ID);
        Player.Coins += station.RefundValue;
        // Confirmed before the deletion, with the ID from the packet; the local reference then
        // serves for the last step.
        Confirm(SimulatonDataPacketTypes.GasStationRemove, data);
        station.Delete();
    }

    public void WarehouseRemove(SimulationDataPacket packet) => Read<IDParam<int>>(packet);
    public void BusStopUpgrade(SimulationDataPacket packet) => Read<IDParam<int>>(packet);
    public void GasStationUpgrade(SimulationDataPacket packet) => Read<IDParam<int>>(packet);
    public void WarehouseUpgrade(SimulationDataPacket packet) => Read<IDParam<int>>(packet);

    public void BusStopUnlockCount(SimulationDataPacket packet)
    {
        // The limit and the building's own level are separate unlocks, each with its own list in
        // the configuration and its own field on the player.
        Player.UnlockedBusStopBuildingLimitLevel = ReadLevel(packet, Parameters.Current.BusStopUnlockLimitLevelInfos);
        Presenters.Orders.Granted(Order.BuildingLimit, BusStopCard);
    }

    public void BusStopUnlockLevel(SimulationDataPacket packet)
    {
        Player.UnlockedBusStopLevel = ReadLevel(packet, Parameters.Current.BusStopLevelInfos);
        Presenters.Orders.Granted(Order.BusStopLevel);
    }

    public void GasStationUnlockCount(SimulationDataPacket packet)
    {
        Player.UnlockedGasStationBuildingLimitLevel = ReadLevel(packet, Parameters.Current.GasStationUnlockLimitLevelInfos);
        Presenters.Orders.Granted(Order.BuildingLimit, GasStationCard);
    }

    public void GasStationUnlockLevel(SimulationDataPacket packet)
    {
        Player.UnlockedGasStationLevel = ReadLevel(packet, Parameters.Current.GasStationLevelInfos);
        Presenters.Orders.Granted(Order.GasStationLevel);
    }

    public void WarehouseUnlockCount(SimulationDataPacket packet)
    {
        var data = packet.GetData<TypeLevelAndWarehouseCategoryParam>();
        // The result isn't needed: the lookup is there to check the level against the list of this
        // category before it is stored.
        Parameters.Current.WarehouseInfos[data.Category].UnlockLimitLevelInfos.RequireLevel(data.Level);
        Player.UnlockedWarehouseBuildingLimitLevels[data.Category] = data.Level;
        // Warehouses have no fixed card name; the packet's type says which one is meant.
        Presenters.Orders.Granted(Order.BuildingLimit, data.Type);
    }

    public void WarehouseUnlockLevel(SimulationDataPacket packet)
    {
        var data = packet.GetData<LevelAndWarehouseCategoryParam>();
        // Here the list holds the levels of the building, whereas the count above uses the list of
        // limits. Both are kept per category, so unlocking one kind of warehouse leaves the others
        // as they are.
        Parameters.Current.WarehouseInfos[data.Category].LevelInfos.RequireLevel(data.Level);
        Player.UnlockedWarehouseLevels[data.Category] = data.Level;
        Presenters.Orders.Granted(Order.WarehouseLevel);
    }

    public void GasStationRefuel(SimulationDataPacket packet) => Read<IDAmountParam>(packet);
    public void WarehouseClear(SimulationDataPacket packet) => Read<IDTypeParam>(packet);
    public void FacilityRelocation(SimulationDataPacket packet) => Read<DataChildFacilityCreationParam>(packet);

    public void AllianceOfficeCheck(SimulationDataPacket packet) => Check(packet, SimulatonDataPacketTypes.AllianceOfficeCheck);
    public void BusStopCheck(SimulationDataPacket packet) => Check(packet, SimulatonDataPacketTypes.BusStopCheck);
    public void GasStationCheck(SimulationDataPacket packet) => Check(packet, SimulatonDataPacketTypes.GasStationCheck);
    /// <summary>
    /// The packet type for warehouses is spelled WarehouseChecked, unlike the three above.
    /// </summary>
    public void WarehouseCheck(SimulationDataPacket packet) => Check(packet, SimulatonDataPacketTypes.WarehouseChecked);

    /// <summary>
    /// Returns the number from the packet after looking it up in the given list. The caller picks
    /// the list, so it must be the one that belongs to the field it sets.
    /// </summary>
    private static int ReadLevel<T>(SimulationDataPacket packet, List<T> levels)
    {
        var level = packet.GetData<LevelParam>().Level;
        levels.RequireLevel(level);
        return level;
    }

    /// <summary>
    /// The processor gets the packet type along with the data, since the payload is of the same
    /// class for all four kinds of building.
    /// </summary>
    private void Check(SimulationDataPacket packet, SimulatonDataPacketTypes type) => _processor.BuildingCheck(type, packet.GetData<CheckBuildingParam>());
}
