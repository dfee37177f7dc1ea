using Server.Rules.Services;
using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;

namespace Server.Saves;

/// <summary>
/// A clock that was ahead has left moments in a save which are yet to come, now that it is right. What counts from them would stand
/// still until then. What was sold or offered for a time keeps its end, and so does an accepted contract: today's clock may be the wrong one.
/// </summary>
/// <param name="now">In the world that is about to be built.</param>
public sealed class FutureMoments(Timestamp now)
{
    private static Parameters Rules => Parameters.Current;

    public void Correct(PlayerSave save)
    {
        Correct(save.Player!);
        Correct(save.Sandbox!);
    }

    private void Correct(PlayerData.Serialized player)
    {
        HasHappened(ref player.StartedStamp);
        HasHappened(ref player.FuelGenerationLast);
        HasHappened(ref player.FuelGenerationSilverLast);
        HasHappened(ref player.FuelGenerationGoldLast);
        HasHappened(ref player.BundleLastShown);
        if (player.Sessions is { } sessions)
        {
            HasHappened(ref sessions.BeginTimestamp);
            HasHappened(ref sessions.EndTimestamp);
        }
        if (player.DynamicScore is { } score) HasHappened(ref score.CurrentIntervalStart);

        if (player.AdRewards is { } catalogue) HasHappened(ref catalogue.LastDailyVisit);
        if (player.CalendarRewards is { } calendar) HasHappened(ref calendar.LastDailyVisit);
        if (player.ConsecutiveRewards is { } streak) HasHappened(ref streak.LastDailyVisit);
        if (player.ProgressiveRewards is { } progress) HasHappened(ref progress.LastDailyVisit);
        if (player.ShopRewards is { } shop) HasHappened(ref shop.LastDailyVisit);

        foreach (var proxy in player.Boosters ?? [])
            if (proxy.Booster is Booster.Notes notes) HasHappened(ref notes.LastTrickle);
        foreach (var played in player.Events?.All ?? []) HasHappened(ref played.TicketAdLastWatched);

        if (player.Chat is { } chat)
        {
            foreach (var report in chat.ReportsOut ?? []) HasHappened(ref report.Timestamp);
            Limit(ref chat.SuspensionExpiration, Rules.Chat.SuspensionDuration);
        }
        Limit(player.ProductAdCooldowns, AdRules.FindCooldown);
    }

    private void Correct(SandboxData.Serialized world)
    {
        foreach (var slot in world.ContractSlots)
            if (slot.IgContract is { IsAccepted: false } contract) HasHappened(ref contract.Timestamp);
        Limit(world.ContractCooldowns, FindCooldown);

        foreach (var slot in world.Seaports.SelectMany(static seaport => seaport.Slots ?? []))
            Limit(ref slot.TimedEventStamp, Rules.SeaportConfig.TradeDealDelayGeneration);
        foreach (var facility in world.Facilities)
            if (facility.UpgradeStatus is { Upgrading: true } work) Limit(ref work.UpgradeTimestamp, FindWork(facility, work));
        foreach (var wreck in world.BrokenVehicles ?? []) wreck.LimitRepair(now);
    }

    private void HasHappened(ref Timestamp moment)
    {
        if (moment > now) moment = now;
    }

    /// <summary>Nobody waits longer than the whole time. None is known for what the game no longer has.</summary>
    private void Limit(ref Timestamp end, QelTimespan? length)
    {
        if (length is { } whole && end > now + whole) end = now + whole;
    }

    private void Limit<T>(Dictionary<T, Timestamp>? ends, Func<T, QelTimespan?> findLength) where T : notnull
    {
        foreach (var (item, saved) in ends ?? [])
        {
            var end = saved;
            Limit(ref end, findLength(item));
            ends![item] = end;
        }
    }

    /// <summary>After a contract is collected, or only offered.</summary>
    private static QelTimespan? FindCooldown(int id) =>
        Rules.Contracts.Find(contract => contract.ID == id) is { } terms && terms.Cooldown > Rules.ContractRerollCooldown
            ? terms.Cooldown : Rules.ContractRerollCooldown;

    private static QelTimespan? FindWork(FacilityData.Serialized facility, FacilityUpgradeStatus work) =>
        Rules.FacilityInfos.GetValueOrDefault(facility.Type)?.LevelInvestmentInfos.ElementAtOrDefault(work.IsPlacement ? 0 : facility.Level)?.TimeToUpgrade;
}
