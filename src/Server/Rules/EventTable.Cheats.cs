/*
 * Lists the events that count only for players with CheatConsoleEnabled. CheatsRows builds
 * ordinary rules and hands them to Cheats, which wraps each in EventRule.Cheat; the wrapper throws
 * a RefusalException for anybody else and otherwise lets the inner rule do everything, its answer
 * included. A new cheat has to go inside that call to be guarded. ForceProjectID also checks its
 * number: 0 passes, -1 is left out.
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
    /// <summary>Only for players whom the server has enabled.</summary>
    private static IEnumerable<EventRule> CheatsRows() => Cheats(
    [
        Own<ResetDataParam>(Types.PlayerResetProgressCheat, Other, CheatRules.BeginAgain),
        Own<StateSetParam>(Types.StateSet, Other, CheatRules.CopyCompany),
        Own<AssetsParam>(Types.PlayerCheatResources, None, CheatRules.AddResources),
        Shared(Types.DropCoins, None),
        Shared(Types.DropNotes, None),
        Shared(Types.DropFuel, None),
        Shared(Types.CityExperienceCheat, Never),
        Shared(Types.VoyageForceComplete, Never),
        Shared(Types.TradeDealRequestForceComplete, Never),
        Shared(Types.VehicleLoseFuelAll, Auto),
        Shared<NoDataParam>(Types.ClearAdCooldowns, Same, static (_, _) => true),

        Shared(Types.ContractCompleted, Auto),
        Shared(Types.ContractFailed, Auto),

        Own<DeveloperGiftParam>(Types.DeveloperGiftUnClaimed, None, CheatRules.UnclaimGift),
        Own<NoDataParam>(Types.OfferReset, None, static (world, _) => world.Player.Offers.Clear()),

        Shared<AmountParam<int>>(Types.ForceProjectID, Same, static (_, week) => week.Amount >= 0),
        Shared(Types.InviteRewardClaimed, Auto),
        Shared(Types.ResetGiftsSent, Auto),
    ]);

    /// <summary>
    /// Select is lazy, so the wrappers are made anew each time the result is enumerated, around the
    /// same inner rules.
    /// </summary>
    private static IEnumerable<EventRule> Cheats(EventRule[] rules) => rules.Select(rule => new EventRule.Cheat(rule));
}
