/*
 * Splits the player's income over its sources by comparing balances, not by watching payments.
 * Open takes a snapshot of coins, notes and experience; Book sets the present balances against the
 * last snapshot, takes out what new levels paid and credits the rest to one source. Open therefore
 * has to run before the first Book, and each Book leaves a fresh snapshot for the next.
 */
using Simulation.Configuration;
using Simulation.Model;
using static System.FormattableString;

namespace Player;

/// <summary>Income by its source, read from the player's own balances.</summary>
public sealed class Ledger
{
    private readonly SortedDictionary<Source, Gain> _sums = [];
    private Gain _balances;
    private int _level;

    public Gain this[Source source] => _sums.GetValueOrDefault(source);

    public long Coins => _sums.Values.Sum(gain => gain.Coins);

    private static Simulation.Players.PlayerData Owner => SandboxData.Client!.Player!;

    public void Open() => (_balances, _level) = (ReadBalances(), Owner.LevelInfo.Level);

    /// <summary>All that has come in since the last time is from this source, except what new levels have paid.</summary>
    public void Book(Source source)
    {
        var (before, levelBefore) = (_balances, _level);
        Open();
        // Level n stands at index n - 1, so a rise from 4 to 6 reads entries 4 and 5; without a
        // new level the range is empty.
        foreach (var level in Parameters.Current.PlayerLevelInfos[levelBefore.._level])
        {
            var pay = new Gain(Sum(level, Parameters.PlayerRewardType.Coins), Sum(level, Parameters.PlayerRewardType.Notes), 0);
            _sums[Source.Levels] = this[Source.Levels] + pay;
            // Keeps the pay out of the source's share: 100 coins before, 180 now and 50 from a
            // level leave 30.
            before += pay;
        }
        _sums[source] = this[source] + _balances.Above(before);
    }

    public void WriteTo(TextWriter output)
    {
        var all = _sums.Values.Aggregate(default(Gain), (sum, gain) => sum + gain);
        output.WriteLine("Income from          coins          notes         experience");
        foreach (var (source, gain) in _sums)
            output.WriteLine($"  {source,-10}{Describe(gain.Coins, all.Coins)}{Describe(gain.Notes, all.Notes)}{Describe(gain.Experience, all.Experience)}");
    }

    /// <summary>
    /// The floor of 1 avoids dividing by zero when nothing came in.
    /// </summary>
    private static string Describe(long part, long whole) => Invariant($"{part,13:N0} {(double)part / Math.Max(1, whole),5:P0}");

    private static int Sum(Parameters.PlayerLevelInfo level, Parameters.PlayerRewardType type) =>
        level.Rewards.Where(reward => reward.Type == type).Sum(reward => reward.IntValue);

    private static Gain ReadBalances()
    {
        // Adding the earlier levels gives a running total, which doesn't fall when a new level
        // begins.
        var ofEarlierLevels = Parameters.Current.PlayerLevelInfos.Take(Owner.LevelInfo.Level - 1).Sum(level => (long)level.Experience);
        return new(Owner.Coins, Owner.Notes, ofEarlierLevels + Owner.Experience);
    }

    public readonly record struct Gain(long Coins, long Notes, long Experience)
    {
        public static Gain operator +(Gain a, Gain b) => new(a.Coins + b.Coins, a.Notes + b.Notes, a.Experience + b.Experience);

        /// <summary>Losses don't count.</summary>
        public Gain Above(Gain other) =>
            new(Math.Max(0, Coins - other.Coins), Math.Max(0, Notes - other.Notes), Math.Max(0, Experience - other.Experience));
    }
}
