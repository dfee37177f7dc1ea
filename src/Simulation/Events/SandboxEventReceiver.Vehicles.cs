/*
 * Applies packets about vehicles, the garage and broken vehicles to Sandbox and Player. Both ends
 * run the change itself in handlers such as refuelling and unlocking; after that the server
 * charges and sends, and the client reports the granted order. Handlers that call Read change
 * nothing and just check that the payload can be read. Repairs completed for notes are settled on
 * the server alone.
 */
using Simulation.Configuration;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Traffic;
using Simulation.Sounds;
using Simulation.Vehicles;

namespace Simulation.Events;

public sealed partial class SandboxEventReceiver
{
    public void VehicleCreate(SimulationDataPacket packet)
    {
        var data = packet.GetData<IDTypeVariantLevelParam>();
        // The ID comes from the packet and isn't drawn here, so both ends know the vehicle by the
        // same number. A missing variant becomes the empty string.
        VehicleData.Create(Sandbox, data.ID, data.Type, data.Variant ?? "", data.Level, null, markAsNew: true);
    }

    public void VehiclePurchase(SimulationDataPacket packet) => Read<IDTypeVariantRouteParam>(packet);

    /// <summary>
    /// One vehicle is refuelled as a list of one, so both packets share the same lookup and
    /// payment.
    /// </summary>
    public void VehicleRefuelIntent(SimulationDataPacket packet) => Refuel([packet.GetData<IDParam<int>>().ID]);
    public void VehicleRefuelAll(SimulationDataPacket packet) => Refuel(packet.GetData<IDListParam<int>>().IDs);

    public void VehicleRouteChange(SimulationDataPacket packet)
    {
        var data = packet.GetData<IDRouteParam>();
        // The tracking call comes before the vehicle moves, so it sees the world as it was without
        // this vehicle on the new route.
        _processor.TrackAddVehicle(data.Route);
        Sandbox.VehicleDictionary.Require(data.ID).ChangeRoute(data.Route);
    }

    public void VehicleRouteDelete(SimulationDataPacket packet) => Read<RouteParam>(packet);
    public void VehicleRouteDeleteMulti(SimulationDataPacket packet) => Read<IDTypeListParam>(packet);
    public void VehicleSell(SimulationDataPacket packet) => Read<IDParam<int>>(packet);
    public void VehicleRemove(SimulationDataPacket packet) => Sandbox.VehicleDictionary.Require(packet.GetData<IDParam<int>>().ID).Delete();
    public void VehicleUpgrade(SimulationDataPacket packet) => Read<IDListUpgradeParam>(packet);

    public void VehicleUnlock(SimulationDataPacket packet)
    {
        var data = packet.GetData<TypeAndLevelParam>();
        var vehicleInfo = Parameters.Current.VehicleInfos[data.Type];
        // The level is looked up before the unlock is written, and the server takes the price from
        // it below.
        var level = vehicleInfo.LevelInfos.RequireLevel(data.Level);
        vehicleInfo.SetUnlockLevel(Player, data.Level);
        if (IsClient)
        {
            Presenters.Orders.Granted(Order.VehicleLevel);
            return;
        }
        Player.Notes -= level.UnlockHardCurrencyCost;
        Sandbox.SendEvent.VehicleUnlock(data.Type, data.Level);
    }

    /// <summary>The server charges by the price of the dialog, and confirms.</summary>
    public void VehicleUnlockMulti(SimulationDataPacket packet)
    {
        var unlocks = packet.GetData<TypeAndLevelListParam>().DataList;
        // All levels are checked in a pass of their own before any is written. If the second of
        // three fails, the first hasn't been unlocked either.
        foreach (var (type, level) in unlocks) Parameters.Current.VehicleInfos[type].LevelInfos.RequireLevel(level);
        foreach (var (type, level) in unlocks) Parameters.Current.VehicleInfos[type].SetUnlockLevel(Player, level);
        if (!IsClient) return;
        Presenters.Orders.Granted(Order.VehicleLevel);
        Presenters.Sounds.Play(UIAudioTypes.PurchaseUnlockLevel);
    }

    public void VehicleLoseFuelAll(SimulationDataPacket packet)
    {
        var data = packet.GetData<NoDataParam>();
        foreach (var vehicle in Sandbox.VehicleList)
        {
            vehicle.Fuel = 0;
            Presenters.Entities.OverlayChanged(vehicle, visibility: true);
        }
        // The server empties its own vehicles first and then sends the packet type back, so that
        // the client does the same.
        if (!IsClient) Confirm(SimulatonDataPacketTypes.VehicleLoseFuelAll, data);
    }

    public void VehicleMarkNewClear(SimulationDataPacket packet)
    {
        foreach (var vehicle in Sandbox.VehicleList) vehicle.MarkedAsNew = false;
    }

    public void GarageLevelUpgrade(SimulationDataPacket packet) => _processor.GarageLevelUpgrade(packet.GetData<GarageUpgradeParam>());
    public void SetLastUnlockedVehicleType(SimulationDataPacket packet) => Player.LastUnlockedVehicleType = packet.GetData<TypeParam>().Type;
    public void SetLastUsedVehicleType(SimulationDataPacket packet) => Player.LastUsedVehicleType = packet.GetData<TypeParam>().Type;

    public void CreateBrokenVehicle(SimulationDataPacket packet)
    {
        var data = packet.GetData<IDTypeParam>();
        // An unknown name ends in an exception before a wreck is created.
        var configuration = Parameters.Current.BrokenVehicleConfigurations.Find(configuration => configuration.Name == data.Type)
            ?? throw new ArgumentException($"There is no wreck {data.Type}");
        BrokenVehicleData.Create(Sandbox, data.ID, configuration);
    }

    public void StartRepairingBrokenVehicle(SimulationDataPacket packet) =>
        Sandbox.BrokenVehicles.Require(packet.GetData<IDParam<int>>().ID).StartRepairingVehicle();

    public void RemoveBrokenVehicle(SimulationDataPacket packet)
    {
        var id = packet.GetData<IDParam<int>>().ID;
        // An ID that no wreck bears removes nothing and raises no error.
        Sandbox.BrokenVehicles.RemoveAll(wreck => wreck.ID == id);
    }

    /// <summary>The message names only the price, so the wreck is one whose repair costs that much. Any other price would be the client's invention.</summary>
    public void InstantCompleteBrokenVehicleRepair(SimulationDataPacket packet)
    {
        if (IsClient) return;
        // The amount is matched against the repair price of wrecks whose repair has begun. If two
        // of them cost 20, the one with the lowest state is taken, so the order of the
        // BrokenVehicleState members matters. With no match an exception is thrown before notes
        // are spent.
        var notes = packet.GetData<AmountParam<int>>().Amount;
        // The time may have run out here while the message was on its way.
        var wreck = Sandbox.BrokenVehicles
            .Where(wreck => wreck.State != BrokenVehicleState.NotStarted && wreck.Configuration?.RepairInstantCompletionNotesCost == notes)
            .MinBy(wreck => wreck.State)
            ?? throw new ArgumentException($"No wreck is repaired that costs {notes} notes");
        wreck.CompleteRepairing();
        // The filter above made this amount equal to the wreck's configured price.
        Player.Notes -= notes;
    }

    private void Refuel(List<int> ids)
    {
        // ConvertAll resolves the whole list before the first tank is filled, so a failing lookup
        // leaves all vehicles as they were.
        foreach (var vehicle in ids.ConvertAll(Sandbox.VehicleDictionary.Require)) vehicle.Fuel = vehicle.LevelInfo.MaxFuel;
        // The price follows the number of IDs and not the fuel that was missing: three IDs pay for
        // 3, however full the tanks were. Only the server charges.
        if (!IsClient) Player.PayWithFuel(ids.Count);
    }
}
