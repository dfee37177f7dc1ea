using Client.Interface.Dialogs;
using Client.Widgets;
using Simulation.Localization;

namespace Client.Services.Platform.Local;

/// <summary>The player's own best score on the main board, and on that of the region if it has one.</summary>
public sealed partial class BestScoresDialog : UIDialog<BestScoresDialog>
{
    public FactRow Main = null!;
    public FactRow Regional = null!;

    public void Show(PlayerHonours honours, string? region)
    {
        Main.Value.Say(ScoreOn(SocialServicesManager.MainLeaderboard));
        var board = SocialServicesManager.FindRegionalLeaderboard(region);
        Regional.SetActive(board is not null);
        if (board is not null)
        {
            Regional.Name.Say(board.LocalizationKey);
            Regional.Value.Say(ScoreOn(board.ID));
        }
        Show();

        Term ScoreOn(string id) => Term.Of(() => LocalizationHelper.FormatLong(honours.BestScores.GetValueOrDefault(id)));
    }
}
