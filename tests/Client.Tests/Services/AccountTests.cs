/*
 * Checks deletion, invitations, launch links and sessions with a client that talks to a test
 * server. A launch address has to be set before Play. Where the outcome arrives over later frames,
 * the tests wait for a packet or a state before they look.
 */
using Client.Connection;
using Client.Services.Platform;
using Client.Startup;
using Client.Tests.Connection;
using Engine.Application;
using Engine.Running;
using Engine.Storage;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Chat;

namespace Client.Tests.Services;

public sealed class AccountTests
{
    [Test]
    public void TheKeyToACompanyIsKeptUntilTheServerHasDeletedIt()
    {
        using var client = new ClientWithDouble();
        var settings = Settings.Store;
        client.Play();

        SandboxData.Client!.SendEvent.DeletePlayer("Client");
        client.WaitFor(() => client.Server.Events.Exists(packet => packet.Type == "DeletePlayer"));
        // The request has reached the server, yet the ID stays and the game runs on; it is the
        // server's own DeletePlayer packet, sent next, that ends both.
        Assert.That((IdentifierManager.PlayerID.Value, App.IsRunning), Is.EqualTo(("TESTER", true)));

        client.Server.Link!.Send(SimulatonDataPacketTypes.DeletePlayer, new FromParam { From = "Client" });
        client.WaitFor(() => !App.IsRunning);
        // Pausing after the end would reveal keys that are written back at that moment.
        GameLoop.SetPaused(true);
        Assert.That(((string[])["PlayerID", "InstallationID", "Log"]).Select(settings.Read), Has.All.Null);
    }

    /// <summary>
    /// TESTER is the player's own ID, so that invitation is not reported.
    /// </summary>
    [TestCase("FRIEND01", 1)]
    [TestCase("TESTER", 0)]
    public void AnInvitationByAnotherPlayerIsToldOnceTheWorldIsThere(string referrer, int told)
    {
        using var client = new ClientWithDouble();
        App.LaunchAddress = $"velora://invite?referrer={referrer}&type=invite";
        client.Play();

        // GamePlayStart marks the point by which an invitation must have been sent, which also
        // tells the case without one when to stop waiting.
        client.WaitFor(() => client.Server.Events.Exists(packet => packet.Type == "GamePlayStart"));
        var invitations = client.Server.Events.Where(packet => packet.Type == "InvitationReceived");
        Assert.That(invitations.Select(packet => packet.GetData<InvitationReceivedParam>().FromPlayerID), Is.EqualTo(Enumerable.Repeat(referrer, told)));
    }

    [Test]
    public void ALinkThatOpensTheGameIsKeptForTheWelcome()
    {
        using var client = new ClientWithDouble();
        App.LaunchAddress = "velora://open?DeepLink=FacilityUpgradeReady&Reason=D30&Variant=PN_D30_1";

        client.Play();

        Assert.That(GameLoader.DeepLink, Is.EqualTo("FacilityUpgradeReady"));
    }

    [Test]
    public void ASessionOutlastsAPauseOfFiveMinutes()
    {
        using var client = new ClientWithDouble();
        client.Play();
        var sessions = PlayerData.Client!.Sessions;

        foreach (var (seconds, count) in ((int, int)[])[(295, 1), (305, 2)])
        {
            SessionManager.OnApplicationPause(isPausing: true);
            // Moving the end back between pause and return makes the pause seem that long. 295
            // seconds continue the session and 305 start a second one, still on the same active
            // day.
            sessions.EndTimestamp -= QelTimespan.FromSeconds(seconds);
            SessionManager.OnApplicationPause(isPausing: false);
            Assert.That((sessions.Count, sessions.ActiveDays), Is.EqualTo((count, 1)));
        }
    }
}
