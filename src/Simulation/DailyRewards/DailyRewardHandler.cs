using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.DailyRewards;

/// <summary>Moves the tracks of the player at this end. Between its calls they stay where they are, and below their level there are none.</summary>
public static class DailyRewardHandler
{
    /// <summary>False while the calendar is broken; the panel goes without it then.</summary>
    public static bool dailyRewardsCalendarEnabled { get; private set; } = true;

    private static Timestamp Now => Timekeeper.CurrentPhysicsStamp;
    private static int UnlockLevel => Parameters.Current.dailyRewardsParameters.DailyRewardsUnlockedPlayerLevel;

    public static bool IsUnlocked(PlayerData player) => player.LevelInfo.Level >= UnlockLevel;

    public static void OnGameStarted()
    {
        if (IsUnlocked(PlayerData.Client!)) CheckStatuses();
    }

    /// <summary>When the celebration of a level is over. The company may have climbed past the tracks' level meanwhile.</summary>
    public static void OnLevelUp()
    {
        if (IsUnlocked(PlayerData.Client!) && PlayerData.Client!.ProgressiveRewards.HasNoChain) CheckStatuses();
    }

    /// <summary>Once a second, while the panel is shown.</summary>
    public static void Update(SandboxData sandbox)
    {
        var player = sandbox.Player!;
        if (!MovesOn(player)) return;
        if (dailyRewardsCalendarEnabled) UpdateCalendar(sandbox, player);
        player.ProgressiveRewards.TryAdvance(sandbox, Now);
        player.ConsecutiveRewards.TryAdvance(sandbox, Now);
    }

    /// <summary>After <see cref="Update"/>.</summary>
    public static void UpdateAds(SandboxData sandbox)
    {
        if (MovesOn(sandbox.Player!)) sandbox.Player!.AdRewards.TryCreate(sandbox);
    }

    /// <summary>While the shop is shown.</summary>
    public static void UpdateShop(SandboxData sandbox)
    {
        if (MovesOn(sandbox.Player!)) sandbox.Player!.ShopRewards.TryAdvance(sandbox, Now);
    }

    private static bool MovesOn(PlayerData player) => IsUnlocked(player) && !Timekeeper.IsCatchingUp;

    /// <summary>A month that ends during play gives way at once, or the new month's days would be taken from the old one's gifts.</summary>
    private static void UpdateCalendar(SandboxData sandbox, PlayerData player)
    {
        if (player.CalendarRewards.Rewards.Count > 0) dailyRewardsCalendarEnabled = TryCheckCalendar(sandbox, player);
    }

    private static void CheckStatuses()
    {
        var (sandbox, player) = (SandboxData.Client!, PlayerData.Client!);
        dailyRewardsCalendarEnabled = TryCheckCalendar(sandbox, player);

        if (player.ProgressiveRewards.HasNoChain) player.ProgressiveRewards.Create(sandbox);
        player.ProgressiveRewards.TryAdvance(sandbox, Now);
        if (player.ConsecutiveRewards.HasNoChain) player.ConsecutiveRewards.Create(sandbox);
        player.ConsecutiveRewards.TryAdvance(sandbox, Now);
        if (player.AdRewards.IsOutdated(sandbox)) player.AdRewards.Create(sandbox);
        player.ShopRewards.TryAdvance(sandbox, Now);
        Presenters.DailyRewards.Checked();
    }

    /// <summary>A month that is configured wrongly must not cost the player the other tracks.</summary>
    private static bool TryCheckCalendar(SandboxData sandbox, PlayerData player)
    {
        try
        {
            if (player.CalendarRewards.IsOutdated(sandbox)) player.CalendarRewards.Create(sandbox);
            player.CalendarRewards.TryAdvance(sandbox, Now);
            return true;
        }
        catch (Exception e)
        {
            Logger.LogException(e, "the calendar of daily rewards is left out");
            return false;
        }
    }
}
