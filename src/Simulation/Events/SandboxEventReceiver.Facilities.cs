/*
 * Handles the creation of facilities, the end of their building and upgrade work, and their supply
 * boosters. Creation is carried out on the server, which charges the player and confirms; finished
 * work is applied on the client through EndWork. Boosters run on both sides through
 * StartSupplyBooster, and the investment, start and stop messages are only read.
 */
using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Model.Timed;
using Simulation.Places;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Places;

namespace Simulation.Events;

public sealed partial class SandboxEventReceiver
{
    public void FacilityCreation(SimulationDataPacket packet)
    {
        if (IsClient) return;
        var data = packet.GetData<FactoryCreationParam>();
        var facility = FacilityData.Create(Sandbox, data);
        // The cost comes from the type info of the created facility, so the charge has to follow
        // the creation. If Create throws, no coins are taken and nothing is confirmed.
        Player.Coins -= facility.TypeInfo.UnlockCost;
        // A message without a status keeps the one that Create gave.
        facility.UpgradeStatus = data.UpgradeStatus ?? facility.UpgradeStatus;
        Confirm(SimulatonDataPacketTypes.FacilityCreation, data);
        _processor.TrackNew(GoalSystem.HardCoded.Buildables.Facility);
    }

    public void FacilityUpgradeInvestment(SimulationDataPacket packet) => Read<FacilityUpgradeParam>(packet);
    public void FacilityUpgradeStart(SimulationDataPacket packet) => Read<IDParam<int>>(packet);
    public void FacilityUpgradeStop(SimulationDataPacket packet) => Read<IDParam<int>>(packet);

    public void FacilityBuildCompleted(SimulationDataPacket packet)
    {
        if (IsClient) EndWork(packet, _processor.FacilityBuildCompleted);
    }

    public void FacilityUpgradeComplete(SimulationDataPacket packet)
    {
        if (IsClient) EndWork(packet, _processor.FacilityUpgradeComplete);
    }

    public void FacilitySupplyBoosterPurchaseLong(SimulationDataPacket packet) =>
        StartSupplyBooster(packet, SimulatonDataPacketTypes.FacilitySupplyBoosterPurchaseLong);
    public void FacilitySupplyBoosterPurchaseMedium(SimulationDataPacket packet) =>
        StartSupplyBooster(packet, SimulatonDataPacketTypes.FacilitySupplyBoosterPurchaseMedium);
    public void FacilitySupplyBoosterPurchaseShort(SimulationDataPacket packet) =>
        StartSupplyBooster(packet, SimulatonDataPacketTypes.FacilitySupplyBoosterPurchaseShort);

    /// <summary>
    /// Building and upgrading differ only in the processor step passed as end. It runs before the
    /// presenters are told, so they show the finished state.
    /// </summary>
    private void EndWork(SimulationDataPacket packet, Action<FacilityData> end)
    {
        var facility = Sandbox.FacilityDictionary.Require(packet.GetData<FacilityUpgradeParam>().ID);
        end(facility);
        Presenters.Entities.OverlayChanged(facility, visibility: true);
        Presenters.Orders.Granted(Order.FacilityWork);
        Presenters.Routes.ListChanged();
    }

    /// <summary>
    /// The message type itself says which booster was bought: it goes into GetSupplyBooster, which
    /// returns price and duration together. Each side takes the notes from its own player and
    /// starts its own timed event.
    /// </summary>
    private void StartSupplyBooster(SimulationDataPacket packet, SimulatonDataPacketTypes purchase)
    {
        var data = packet.GetData<IDTypeParam>();
        var facility = Sandbox.FacilityDictionary.Require(data.ID);
        var transportable = Parameters.Current.TransportableInfos[data.Type];
        var (notes, duration) = SandboxEventProcessor.GetSupplyBooster(purchase, facility, transportable);
        Player.Notes -= notes;
        FacilitySupplyBoosterEndTimedEvent.StartFacilitySupplyBooster(facility, transportable, duration);
    }
}
