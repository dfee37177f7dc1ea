/*
 * Passes a change of event tickets on to the current event panel, and does nothing without one.
 */
using Client.LiveEvents;

namespace Client.Interface.Flights;

internal sealed partial class RewardPresenter
{
    public void EventTicketsChanged() => UIEventPanel.Current?.RefreshEventTickets();
}
