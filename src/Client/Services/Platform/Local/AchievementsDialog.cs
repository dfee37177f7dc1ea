/*
 * Fills the dialog from the configured achievements and one player's honours, then opens it.
 */
using Client.Interface.Dialogs;
using Client.Widgets;
using Engine.Interface;
using Simulation.Configuration;

namespace Client.Services.Platform.Local;

/// <summary>All achievements, locked or reached.</summary>
public sealed partial class AchievementsDialog : UIDialog<AchievementsDialog>
{
    public Label Count = null!;
    public AchievementRow Pattern = null!;

    public void Show(PlayerHonours honours)
    {
        var all = Parameters.Current.Achievements;
        // Goes through the configured list, so a reached ID that isn't configured adds nothing,
        // and the first number can't exceed the second.
        Count.Say(Term.Of("Services/ACHIEVEMENTS_COUNT_PARAM_01", all.Count(one => honours.Achievements.Contains(one.ID)), all.Count));
        Pattern.ShowEach(all, (row, one) => row.Show(one, honours.Achievements.Contains(one.ID)));
        Show();
    }
}
