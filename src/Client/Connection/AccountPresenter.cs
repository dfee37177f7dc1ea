using Client.Startup;
using Simulation.Players;

namespace Client.Connection;

/// <summary>What the server decides about the player's account, as far as it needs another connection.</summary>
internal sealed partial class AccountPresenter : IAccountPresenter
{
    public void ProfileSwitched() => ClientConnectionManager.Instance?.Expunged();

    public void ProgressReset()
    {
        GameLoader.Reload();
        ClientConnectionManager.Instance?.Reconnect();
    }
}
