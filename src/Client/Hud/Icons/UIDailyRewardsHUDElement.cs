using Client.DailyRewards;
using Engine.Time;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;

namespace Client.Hud.Icons;

/// <summary>Says that a daily reward waits, until the player has looked once. Each day has something new, and says so again.</summary>
public sealed class UIDailyRewardsHUDElement : HUDLock<UIDailyRewardsHUDElement>
{
    public HUDIcon Icon = null!;

    private DateTime? _seenOn;
    private DateTime? _markedOn;
    private Metronome _calendar = new(1);

    public override int AllowedLevel => DailyRewardsParameters.Current.DailyRewardsUnlockedPlayerLevel;
    public override string RestrictedName => Texts.Translate("General/DAILY_REWARDS_TEXT");

    private static bool IsRewardWaiting => SandboxData.Client is { Player: { } player } sandbox
        && (player.ConsecutiveRewards.Notify(sandbox) || player.CalendarRewards.Notify(sandbox) || player.ProgressiveRewards.Notify(sandbox)
            || IsVisitDue(sandbox));

    /// <summary>By the player's own clock.</summary>
    private static DateTime? Today => PlayerData.Client?.GetCurrentDateTimeOffset().Date;

    public override void Refresh()
    {
        base.Refresh();
        RefreshTag();
    }

    public void RefreshTag()
    {
        _markedOn = Today;
        if (_seenOn != _markedOn && !IsRestricted && IsRewardWaiting) Icon.SetBadgeWarning();
        else Icon.DisableBadge();
    }

    public void OnTap()
    {
        if (IsRestricted) return;

        _seenOn = Today;
        RefreshTag();
        UIDailyRewardsPanel.Current?.OpenFromHUD();
    }

    protected override void OnFrame()
    {
        if (!_calendar.Advance() || _markedOn == Today) return;

        RefreshTag();
        ResourceUIHandler.Current?.UpdateShopBadge();
    }

    /// <summary>The day has begun during play, and its gifts come when the player looks. Until then the tracks still show the day before.</summary>
    private static bool IsVisitDue(SandboxData sandbox) =>
        sandbox.Player!.ProgressiveRewards is { HasNoChain: false } visits && visits.IsNextIntervalAfterLastVisit(sandbox);
}
