/*
 * Pairs each live event packet type with its answer and its handler, as rows in the shape that the
 * table uses. The rows are Own rules, apart from the two panel types, which Ignore turns into
 * rules with a reason and no handler.
 */
using Server.Rules.LiveEvents;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.LiveEvents;
using static Server.Rules.Answer;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

public static partial class EventTable
{
    /// <summary>
    /// A handler that returns a bool lands in Check, one that returns nothing in Work.
    /// </summary>
    private static EventRule[] LiveEventsRows() =>
    [
        Own<NoDataParam>(Types.RequestEvent, Other, static (world, _) => world.Schedule.Request()),
        Own<EventParam>(Types.EventSeen, None, LiveEventRules.See),
        Own<EventParam>(Types.EventLeaderboard, Other, LiveEventRules.TellRanking),
        Own<EventIndexParam>(Types.EventTargetCollect, Same, LiveEventRules.TryCollectTarget),
        Own<EventParam>(Types.EventTierCollect, Same, LiveEventRules.TryCollectTier),
        Own<EventParam>(Types.EventTicketPurchase, Same, LiveEventRules.TryBuyTickets),
        Own<EventIndexParam>(Types.EventShopPurchase, Same, LiveEventRules.TryBuyItem),
        Own<EventTimestampParam>(Types.EventTicketAdWatch, Same, LiveEventRules.TryCountAd),
        .. Ignore("only statistics need it", Types.EventPanelOpened, Types.EventPanelClosed),
    ];
}
