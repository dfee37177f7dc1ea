/*
 * Lists the rewards of a voyage's containers in the received-items dialog, returning false if the
 * game isn't loaded or no dialog exists; RewardsClaimed is set only when the dialog runs its
 * callback.
 */
using Client.Hud;
using Client.Rewards;
using Client.Startup;
using Simulation.Harbour;
using Simulation.Localization;
using Simulation.Rewards;

namespace Client.Views.Harbour;

public sealed partial class HarbourPresenter
{
    public bool ShowRewards(Voyage voyage)
    {
        if (GameLoader.State != GameLoader.LoadingState.Loaded || UIReceivedItemsDialog.Current is not { } dialog) return false;

        List<Reward> rewards = [.. voyage.RewardContainers.Select(container => container.Reward)];
        dialog.SetData(LocalizedTerms.General.COMPLETED_TRADE_DEAL_TEXT, rewards, () => voyage.RewardsClaimed = true, HUDFlags.TopPanelWithTokens);
        dialog.Show();
        return true;
    }
}
