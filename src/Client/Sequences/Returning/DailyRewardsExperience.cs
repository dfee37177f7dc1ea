/*
 * Opens the daily rewards panel once the player has the configured level and a reward track has
 * something to announce.
 */
using Client.DailyRewards;
using Client.Interface.Dialogs;
using Simulation.Configuration;

namespace Client.Sequences.Returning;

public sealed class DailyRewardsExperience : DialogExperience
{
    /// <summary>
    /// The single | calls Notify on all three, even after a true one.
    /// </summary>
    public override bool IsSequenceValid() =>
        Player.LevelInfo.Level >= Parameters.Current.dailyRewardsParameters.DailyRewardsUnlockedPlayerLevel
        && Player.CalendarRewards.Notify(World) | Player.ConsecutiveRewards.Notify(World) | Player.ProgressiveRewards.Notify(World);

    protected override UIDialog? Open()
    {
        UIDailyRewardsPanel.Current?.Show();
        return UIDailyRewardsPanel.Current;
    }
}
