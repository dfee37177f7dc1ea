/*
 * Builds the rows for advertisements, support messages and account changes, each tying a packet
 * type to an answer. CheckNoAds is Shared and names no handler; the others are Own rules whose
 * payload type must match what the handler takes.
 */
using Server.Rules.Services;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Account;
using Simulation.Protocol.Payloads.Shopping;
using static Server.Rules.Answer;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

public static partial class EventTable
{
    /// <summary>
    /// FromParam serves two rows, so the packet type alone picks resetting or deleting.
    /// </summary>
    private static EventRule[] ServicesRows() =>
    [
        Shared(Types.CheckNoAds, Auto),
        Own<TypeTimestampParam>(Types.ApplyAdCooldown, None, AdRules.CoolDown),
        Own<RewardedAdPlacementParam>(Types.PlayerRewardedAdWatched, None, AdRules.Count),
        Own<AmountParam<decimal>>(Types.PlayerRewardedAdRevenue, None, AdRules.AddRevenue),

        Own<SupportParam>(Types.SupportMessage, None, SupportRules.StoreMessage),
        Own<LogScreenshotParam>(Types.LogScreenshot, None, SupportRules.StoreLog),
        Own<FromParam>(Types.PlayerResetOrEnableCheats, Other, AccountRules.ResetOrEnableCheats),
        Own<FromParam>(Types.DeletePlayer, Other, AccountRules.Delete),
    ];
}
