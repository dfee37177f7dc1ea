using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

public static partial class EventTable
{
    private static EventRule[] InventoryRows() =>
    [
        .. Ignore(
            Unbuilt,
            Types.InventoryEntityAdd, Types.InventoryEntityRemove, Types.InventoryEntityReplace,
            Types.InventoryEntitySupportSeen, Types.InventoryLevelUpgrade, Types.StartBooster),
    ];
}
