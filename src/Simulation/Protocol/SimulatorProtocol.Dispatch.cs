using Simulation.Events;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Simulation.Protocol;

public abstract partial class SimulatorProtocol
{
    /// <summary>Handlers that don't bear the name of their message.</summary>
    private static readonly Dictionary<Types, string> OtherNames = new()
    {
        [Types.InventoryEntityAdd] = "InventoryItemAdd",
        [Types.InventoryEntityRemove] = "InventoryItemRemove",
        [Types.InventoryEntityReplace] = "InventoryItemReplace",
        [Types.InventoryEntitySupportSeen] = "InventoryItemSupportSeen",
        [Types.PlaceableBuildingCreation] = "PlaceableBuildingCreate",
        [Types.PlayerCompanyInfoApply] = "PlayerAcceptNewCompanyInfo",
        [Types.RoadCreation] = "RoadCreationIntent",
        [Types.RoadRemoval] = "RoadRemovalIntent",
        [Types.TutorialModuleCheckpointTrigger] = "TutorialCheckpointTrigger",
        [Types.VehicleRefuel] = "VehicleRefuelIntent",
        [Types.WarehouseChecked] = "WarehouseCheck",
    };

    /// <summary>Receivers by the name of the message. Empty until a world has joined.</summary>
    public Dictionary<string, Action<SimulationDataPacket>> PacketDispatchTable { get; private set; } = [];

    /// <summary>An error of the handler comes out here.</summary>
    public void ProcessPacket(SimulationDataPacket packet)
    {
        RunTimeTracker.BeginSample("SimulatorProtocol ProcessPacket");
        try
        {
            if (!PacketDispatchTable.TryGetValue(packet.Type, out var handler))
            {
                LogErrorNoTrace("received packet with unexpected type", packet.HeaderString, "length", packet.DataString.Length);
                return;
            }
            // Before the handler runs: an event that failed was received all the same, and must not come again.
            if (packet.ID > 0 && Receiver is not null) Receiver.Sandbox.PacketQueuePointerIn = packet.ID;
            LogReceived(packet);
            handler(packet);
        }
        finally { RunTimeTracker.EndSample(); }
    }

    // Events that concern the link itself. Each end overrides those that the other one may send.
    protected virtual void ReceivePause(SimulationDataPacket packet) { }
    protected virtual void ReceiveAutoSave(SimulationDataPacket packet) { }
    protected virtual void ReceiveExpunged(SimulationDataPacket packet) { }
    protected virtual void ReceiveLogScreenshot(SimulationDataPacket packet) { }
    protected virtual void ReceiveReplaced(SimulationDataPacket packet) { }
    protected virtual void ReceiveStateSet(SimulationDataPacket packet) { }

    /// <summary>Messages that only open and keep a link have no handler.</summary>
    private Dictionary<string, Action<SimulationDataPacket>> GetPacketDispatchTable()
    {
        var table = new Dictionary<string, Action<SimulationDataPacket>>
        {
            [nameof(Types.ApplicationPause)] = ReceivePause,
            [nameof(Types.AutoSave)] = ReceiveAutoSave,
            [nameof(Types.Expunged)] = ReceiveExpunged,
            [nameof(Types.LogScreenshot)] = ReceiveLogScreenshot,
            [nameof(Types.Replaced)] = ReceiveReplaced,
            [nameof(Types.StateSet)] = ReceiveStateSet,
        };
        foreach (var type in Enum.GetValues<Types>())
        {
            if (type is <= Types.StateSet or Types.TradeDealRequestRefresh) continue;
            var handler = typeof(SandboxEventReceiver).GetMethod(OtherNames.GetValueOrDefault(type, type.ToString()), [typeof(SimulationDataPacket)]);
            if (handler is not null) table[type.ToString()] = handler.CreateDelegate<Action<SimulationDataPacket>>(Receiver);
        }
        return table;
    }
}
