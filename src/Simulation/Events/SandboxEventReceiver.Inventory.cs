/*
 * Passes inventory messages on to _processor, the same way on both sides and with no answer from
 * here. Adding and removing share a payload type, replacing and upgrading have their own, and the
 * seen message reads no payload at all.
 */
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Shopping;

namespace Simulation.Events;

public sealed partial class SandboxEventReceiver
{
    public void InventoryItemAdd(SimulationDataPacket packet) => _processor.InventoryEntityAdd(packet.GetData<InventoryEntityParam>());
    public void InventoryItemRemove(SimulationDataPacket packet) => _processor.InventoryEntityRemove(packet.GetData<InventoryEntityParam>());
    public void InventoryItemReplace(SimulationDataPacket packet) => _processor.InventoryEntityReplace(packet.GetData<InventoryReplaceEntityParam>());
    public void InventoryItemSupportSeen(SimulationDataPacket packet) => _processor.InventoryEntitySupportSeen();
    public void InventoryLevelUpgrade(SimulationDataPacket packet) => _processor.InventoryLevelUpgrade(packet.GetData<InventoryUpgradeParam>());
}
