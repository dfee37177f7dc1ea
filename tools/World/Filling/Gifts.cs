/*
 * Fills the five daily reward tracks from one JSON document, which Fill reads once. For the
 * calendar, consecutive, progressive and ad tracks, Take first lifts the Rewards out of the
 * track's part and deletes them there, and tables.Fill then fills the track's record from what is
 * left. That order matters, as both work on the same json object. The shop track has no such step
 * and is filled from its part in one go.
 */
using Newtonsoft.Json.Linq;
using Simulation.Configuration;
using Simulation.Rewards;
using World.Tables;

namespace World.Filling;

/// <summary>The five tracks of daily rewards.</summary>
public static class Gifts
{
    private const string File = "daily_rewards";

    public static void Fill(WorldTables tables, DailyRewardsParameters gifts)
    {
        var json = tables.Json(File);
        var day = QelTimespan.FromDays(1);

        // All months have the same gifts, cut to their length.
        var days = Take<RewardParameters.RewardContainer>(tables, json, "Calendar");
        tables.Fill(gifts.CalendarRewards, File, json["Calendar"]!);
        // Each month gets a list of its own from the same days. With only 28 rewards in the file,
        // all months would end up with 28, as LINQ's Take doesn't fail when it runs short.
        for (var month = 1; month <= 12; month++)
            gifts.CalendarRewards.Months.Add(
                new() { MonthInt = month, Rewards = [.. days.Take(DateTime.DaysInMonth(RewardParameters.CalendarDailyRewards.Month.LEAP_YEAR, month))] });

        gifts.ConsecutiveRewards.Chains.Add(new() { Enabled = true, Rewards = Take<RewardParameters.RewardContainer>(tables, json, "Consecutive") });
        tables.Fill(gifts.ConsecutiveRewards, File, json["Consecutive"]!);
        // Set after the fill, so one day holds whatever the file says.
        gifts.ConsecutiveRewards.Timespan = day;

        gifts.ProgressiveRewards.Chains.Add(
            new() { Enabled = true, Rewards = Take<RewardParameters.RewardContainer.Progressive>(tables, json, "Progressive") });
        tables.Fill(gifts.ProgressiveRewards, File, json["Progressive"]!);
        gifts.ProgressiveRewards.Timespan = day;

        // A new player starts with the second chain and then goes back to the first.
        var ads = Take<RewardParameters.RewardContainer>(tables, json, "Ad").ConvertAll(reward => new List<RewardParameters.RewardContainer> { reward });
        for (var chain = 0; chain < 2; chain++) gifts.AdRewards.Chains.Add(new() { Enabled = true, RewardList = ads });
        tables.Fill(gifts.AdRewards, File, json["Ad"]!);
        gifts.AdRewards.Timespan = day;

        tables.Fill(gifts.ShopRewards, File, json["Shop"]!);
        gifts.ShopRewards.Timespan = day;
    }

    /// <summary>The rewards of a track; the other values stay behind.</summary>
    private static List<T> Take<T>(WorldTables tables, JObject json, string track)
    {
        var rewards = new List<T>();
        var part = json[track]!["Rewards"]!;
        tables.Fill(rewards, File, part);
        // The parent of the value is its property, so the key goes too and not just the list.
        part.Parent!.Remove();
        return rewards;
    }
}
