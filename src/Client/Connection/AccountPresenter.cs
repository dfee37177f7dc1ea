using Client.Services.Platform;
using Client.Startup;
using Simulation.Players;

namespace Client.Connection;

/// <summary>Carries out the server's decisions about the player's account, as far as they need another connection.</summary>
internal sealed partial class AccountPresenter : IAccountPresenter
{
    public void ProfileSwitched() => ClientConnectionManager.Instance?.Expunged();

    public void ProgressReset()
    {
        OutsideServices.Notifications.CancelAllScheduled();
        GameLoader.Reload();
        ClientConnectionManager.Instance?.Reconnect();
    }
}
