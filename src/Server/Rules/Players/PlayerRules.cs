/*
 * Checks and applies what changes a player's money, experience and level, along with a few
 * settings. The Check methods for gains let the client's amount through once it counts as a gain,
 * and only write to the journal when it exceeds the game's own largest. Purchases take their
 * prices and yields from the configuration instead. For levels, CheckLevel decides whether the
 * experience comes close enough, and LevelUp then climbs one level at a time; it makes no such
 * check itself, so CheckLevel belongs before it.
 */
using Server.Worlds;
using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Players;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Account;

namespace Server.Rules.Players;

/// <summary>Money, progress, and what the player decides about himself.</summary>
internal static class PlayerRules
{
    // The share that a level may lack here when the player reaches it: the last deliveries may still be on their way.
    private const float MissingShareOfLevel = 0.25f;
    /// <summary>
    /// Added to the share, so that low levels have some room too: one that needs 8 experience may
    /// lack 2 + 5 = 7.
    /// </summary>
    private const int MissingExperience = 5;

    /// <summary>
    /// How far back the client's time for reaching a level may lie and still be used by LevelUp.
    /// </summary>
    private static readonly QelTimespan LongestShowOfALevel = QelTimespan.FromDays(1);

    /// <summary>
    /// The yardstick is the largest coin offering at the player's present level. As with the other
    /// gains, going over it isn't refused.
    /// </summary>
    public static bool CheckCoins(World world, AmountParam<int> data) =>
        CheckGain(world, data, "coins", Parameters.Current.CoinOfferings.Max(offering => offering.GetCoinsForLevel(world.Player.LevelInfo.Level)));

    public static bool CheckNotes(World world, AmountParam<int> data) => CheckGain(world, data, "notes", MostOf(Parameters.PlayerRewardType.Notes));
    public static bool CheckFuel(World world, AmountParam<int> data) =>
        CheckGain(world, data, "fuel", Parameters.Current.FuelOfferings.Max(offering => offering.CurrencyAmount));
    public static bool CheckTickets(World world, AmountParam<int> data) =>
        CheckGain(world, data, "event tickets", MostOf(Parameters.PlayerRewardType.EventTickets));
    /// <summary>
    /// More than the whole present level asks for is worth a line in the journal.
    /// </summary>
    public static bool CheckExperience(World world, AmountParam<int> data) => CheckGain(world, data, "experience", world.Player.LevelInfo.Experience);

    /// <summary>Each kind has its own entry in the record.</summary>
    public static bool CheckTokens(World world, PlayerTokenParam data) =>
        Enum.IsDefined(data.PlayerToken.Type) ? true : throw new RefusalException("there are no such tokens");

    public static void BuyCoins(World world, IDTimestampParam<string> data)
    {
        var offering = Parameters.Current.CoinOfferings.Find(offering => offering.ID == data.ID) ?? throw new RefusalException("nobody sells such coins");
        // For coins, CurrencyAmount is the price in notes, and what the player gets depends on the
        // level. In a fuel offering the same property is the fuel that is gained.
        world.Player.PayWithNotes(offering.CurrencyAmount);
        world.Player.Coins += offering.GetCoinsForLevel(world.Player.LevelInfo.Level);
    }

    public static void BuyFuel(World world, IDTimestampParam<string> data)
    {
        var offering = Parameters.Current.FuelOfferings.Find(offering => offering.ID == data.ID) ?? throw new RefusalException("nobody sells such fuel");
        world.Player.PayWithCoins(world.Processor.GetFuelPrice(offering));
        world.Player.Fuel += offering.CurrencyAmount;
    }

    public static void ExchangeNotes(World world, AmountParam<long> data)
    {
        // The amount is in coins. A negative one would take coins away and turn the payment round;
        // zero passes.
        if (data.Amount < 0) throw new RefusalException("an exchange the other way round");
        world.Player.PayWithNotes(world.Player.GetNotesEquivalent(data.Amount));
        world.Player.Coins += data.Amount;
    }

    /// <summary>The client has shown the coins as well, but they were paid when they were earned.</summary>
    public static void CollectNotes(World world, AmountParam<int> data)
    {
        // The request's amount isn't read: the server's own count is paid out. Both counts are
        // then set to 0, so a second request adds nothing.
        world.Player.Notes += world.Player.OfflineNotesGained;
        (world.Player.OfflineNotesGained, world.Player.OfflineCoinsGained) = (0, 0);
    }

    public static bool CheckLevel(World world, LevelParam data)
    {
        // Carries on through all the levels in between, so what is lacking adds up.
        long experience = world.Player.Experience;
        for (var level = world.Player.LevelInfo; level.Level < data.Level && level.NextLevel is { } next; level = next)
        {
            experience -= level.Experience;
            // With 90 experience in a level that needs 100, 10 are lacking and 100 * 0.25 + 5 = 30
            // are allowed, so the next level passes. With 60, 40 are lacking and it is refused.
            // Asking for two levels with 90, where the second needs 200, leaves 210 lacking
            // against 55 allowed. A level already reached passes without a round.
            if (-experience > level.Experience * MissingShareOfLevel + MissingExperience) throw new RefusalException("the experience doesn't reach that level");
        }
        return true;
    }

    /// <summary>Nobody else raises the player here. What comes with a level comes with each one that was passed.</summary>
    public static void LevelUp(World world, LevelUpParam data)
    {
        var player = world.Player;
        // A negative span back to when the level was reached: ten minutes before the stamp gives
        // minus ten minutes. A time in the future, or more than a day old, gives zero, so the
        // level counts from now.
        var since = data.Reached < world.Stamp && data.Reached >= world.Stamp - LongestShowOfALevel ? data.Reached - world.Stamp : QelTimespan.Zero;
        // Ends at the highest level even if the request asks for more. The loop depends on
        // player.LevelUp moving LevelInfo on.
        while (player.LevelInfo.Level < data.Level && player.LevelInfo.NextLevel is not null)
        {
            world.At(since, player.LevelUp);
            // CheckLevel lets a small lack of experience pass. It is forgiven here instead of
            // being carried into the next level.
            player.Experience = Math.Max(0, player.Experience);
            foreach (var area in world.Sandbox.Areas) area.CheckUnlock();
            world.GrantDue();
        }
        // Once, after the last level, so the steps in between aren't published from here.
        world.Publish();
    }

    public static void StartSession(World world, DateParam<string> data) => SessionManager.SessionStart(world.Player, data.Date);

    public static void StartPlaying(World world, GamePlayStartParam data) => world.Player.Experiments.ParticipationsExpired.Clear();

    public static void CloseNamingDialog(World world, NoDataParam data) => world.Player.OldPlayerCustomNameSeen = true;

    public static void SetNotifications(World world, IsOnParam data) => world.Player.NotificationsEnabled = data.IsOn;

    /// <summary>The first visit to the community is rewarded.</summary>
    public static void JoinCommunity(World world, NoDataParam data)
    {
        // The flag is set along with the reward, so later visits end here and the notes are given
        // once.
        if (world.Player.Discord) return;
        world.Player.Discord = true;
        world.Processor.TrackTaskAction(GoalSystem.HardCoded.Actions.JoinDiscord);
        world.Player.Notes += Parameters.Current.DiscordReward;
    }

    public static bool CheckModule(World world, TutorialModuleParam data) => Requirements.RequireRoom(world.Sandbox.TutorialCheckpoints, data.ModuleName);

    /// <summary>
    /// Adds up the rewards of one type within each level and takes the largest sum: levels with 5 +
    /// 10 and with 12 give 15. Max needs at least one level in the configuration.
    /// </summary>
    private static int MostOf(Parameters.PlayerRewardType type) =>
        Parameters.Current.PlayerLevelInfos.Max(level => level.Rewards.Where(reward => reward.Type == type).Sum(reward => reward.IntValue));

    /// <summary>Rewards are worked out by the client. One that is larger than anything in the game is at least worth a line.</summary>
    private static bool CheckGain(World world, AmountParam<int> data, string what, int most)
    {
        // The only check here that can turn a gain down. An amount equal to the most isn't written
        // down either.
        Requirements.RequireGain(data.Amount);
        if (data.Amount > most) Journal.Write($"{world} gains {data.Amount} {what}, more than {most}");
        return true;
    }
}
