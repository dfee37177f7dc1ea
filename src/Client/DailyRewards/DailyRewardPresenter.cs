using Client.Hud;
using Simulation.DailyRewards;

namespace Client.DailyRewards;

/// <summary>Lets the screens follow the tracks of daily rewards.</summary>
internal sealed class DailyRewardPresenter : IDailyRewardPresenter
{
    /// <summary>A closed one catches up when it opens.</summary>
    private static UIDailyRewardsPanel? OpenPanel => UIDailyRewardsPanel.Current is { IsVisible: true } panel ? panel : null;

    public void CalendarChanged() => OpenPanel?.SetupCalendarRewards();
    public void StreakChanged() => OpenPanel?.SetupConsecutiveRewards();
    public void ProgressiveChanged() => OpenPanel?.SetupProgressiveRewards();
    public void AdsChanged() => OpenPanel?.SetupAdRewards();

    public void Checked()
    {
        UIDailyRewardsPanel.Current?.Refresh();
        ResourceUIHandler.Current?.DailyRewardsHUDElement.Refresh();
        ResourceUIHandler.Current?.UpdateShopBadge();
    }
}
