using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

public static partial class EventTable
{
    private static EventRule[] LiveEventsRows() =>
    [
        .. Ignore(
            Unbuilt,
            Types.EventLeaderboard, Types.EventPanelClosed, Types.EventPanelOpened,
            Types.EventSeen, Types.EventShopPurchase, Types.EventTargetCollect,
            Types.EventTicketAdWatch, Types.EventTicketPurchase, Types.EventTierCollect,
            Types.RequestEvent),
    ];
}
