/*
 * Starts a client against a server double and follows it from the request for consent to the
 * finished load. Before the click there is neither a hub request nor any loading; the click on the
 * character panel's first button sets off both.
 */
using Client.Connection;
using Client.PanelKit;
using Client.Startup;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol;

namespace Client.Tests.Connection;

public sealed class StartTests
{
    [Test]
    public void NothingConnectsBeforeThePlayerHasAgreed()
    {
        using var client = new ClientWithDouble(hasAgreed: false);
        client.Start();
        client.Host.Run(3);
        Assert.That((client.Server.HubRequests.Count, GameLoader.State), Is.EqualTo((0, GameLoader.LoadingState.NotLoaded)));

        client.Host.Click(QelLibUIManager.Instance.CharacterPanel.Buttons[0]);
        client.WaitFor(() => GameLoader.State == GameLoader.LoadingState.Loaded);

        var asked = client.Server.HubRequests.Single();
        // The request goes out with an empty player, and PlayerID holds TESTER once loading is
        // done. Single above also fails if the client asks twice.
        Assert.That((asked.player, asked.sbs_version, asked.installation), Is.EqualTo(("", SimulatorProtocol.SimulationVersion, IdentifierManager.InstallationID.Value)));
        Assert.That((IdentifierManager.PlayerID.Value, PlayerData.Client!.Coins, SandboxData.Client!.PacketQueueRemote),
            Is.EqualTo(("TESTER", 500, "first run")));
        Assert.That(GameLoader.MaxAttainedProgress, Is.EqualTo(101));
        client.Host.Run(1);
        Assert.That(ClientWithDouble.Screens.LoadingScreen.IsActive, Is.False);
    }
}
