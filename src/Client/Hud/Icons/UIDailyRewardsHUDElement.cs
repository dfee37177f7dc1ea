using Client.DailyRewards;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;

namespace Client.Hud.Icons;

/// <summary>Says that a daily reward waits, until the player has looked once.</summary>
public sealed class UIDailyRewardsHUDElement : HUDLock<UIDailyRewardsHUDElement>
{
    public HUDIcon Icon = null!;

    private bool _tagSeen;

    public override int AllowedLevel => DailyRewardsParameters.Current.DailyRewardsUnlockedPlayerLevel;
    public override string RestrictedName => Texts.Translate("General/DAILY_REWARDS_TEXT");

    private static bool IsRewardWaiting => SandboxData.Client is { Player: { } player } sandbox
        && (player.ConsecutiveRewards.Notify(sandbox) || player.CalendarRewards.Notify(sandbox) || player.ProgressiveRewards.Notify(sandbox));

    public override void Refresh()
    {
        base.Refresh();
        RefreshTag();
    }

    public void RefreshTag()
    {
        if (!_tagSeen && !IsRestricted && IsRewardWaiting) Icon.SetBadgeWarning();
        else Icon.DisableBadge();
    }

    public void OnTap()
    {
        if (IsRestricted) return;

        _tagSeen = true;
        RefreshTag();
        UIDailyRewardsPanel.Current?.OpenFromHUD();
    }
}
