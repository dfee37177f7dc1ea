/*
 * Fills the shared reward panel with one entry per amount and a single claim button, and returns
 * it so that callers can wait for its closing.
 */
using Client.PanelKit;
using Client.Widgets;
using Simulation.Catalog.Designs;
using Simulation.Rewards;

namespace Client.Sequences.Returning;

/// <summary>The panel of rewards, for notes that wait to be claimed.</summary>
internal static class NotesPanel
{
    public static QelLibUIRewardPanel Show(Term title, Term text, List<int> amounts, Action claim)
    {
        var panel = QelLibUIManager.Instance.RewardPanel;
        panel.SetData(new()
        {
            Title = title,
            Description = text,
            Rewards = [.. amounts.Select(amount => new NotesReward { Value = amount })],
            PanelWidth = (int)QelLibUIWidthPanelType.Medium,
            Buttons = [QelLibUIParamButtons.GetUIButton_Claim(Claim, UniversalButtonType.Green)],
        });
        panel.Show();
        return panel;

        void Claim()
        {
            // Amounts of 20 and 30 fly as one 50. The flight starts at the button, so it comes
            // before the panel hides.
            new NotesReward { Value = amounts.Sum() }.InvokeClaimEffect(panel.Buttons[0], toInventory: false);
            claim();
            panel.Hide();
        }
    }
}
