namespace Simulation.DailyRewards;

/// <summary>What the player sees of the daily rewards. A track's list is built anew when the track starts or moves on.</summary>
public interface IDailyRewardPresenter
{
    void CalendarChanged() { }
    void StreakChanged() { }
    void ProgressiveChanged() { }
    void AdsChanged() { }

    /// <summary>All tracks are up to date: the panel, its key at the edge of the screen and the shop's badge follow.</summary>
    void Checked() { }
}
