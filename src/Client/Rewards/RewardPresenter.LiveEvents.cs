/*
 * Asks the current event panel to refresh its tickets; without one, nothing happens.
 */
using Client.LiveEvents;

namespace Client.Rewards;

internal sealed partial class RewardPresenter
{
    public void EventTicketsChanged() => UIEventPanel.Current?.RefreshEventTickets();
}
