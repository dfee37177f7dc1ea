/*
 * Runs the client without a given server, so that it has to start one itself, and kills that
 * process to see the client recover. Each test gets a temporary data folder through the static
 * App.DataFolder, which is put back afterwards.
 */
using Client.Connection;
using Client.Startup;
using Engine.Application;

namespace Server.Tests;

/// <summary>A player who knows nothing of servers.</summary>
public sealed class StartUpTests
{
    private readonly string _folder = App.DataFolder;

    [SetUp]
    public void MoveIn() => App.DataFolder = Directory.CreateTempSubdirectory("player").FullName;

    [TearDown]
    public void MoveOut()
    {
        // The server goes before its folder is deleted; a test may also have ended with none
        // started or with one that has already exited.
        if (LocalServer.Started is { HasExited: false } server) Kill(server);
        Directory.Delete(App.DataFolder, recursive: true);
        App.DataFolder = _folder;
    }

    [Test]
    public void TheClientStartsItsServerAndAnotherWhenThatDies()
    {
        using var client = new HeadlessClient(ServerProcess.FindPorts());
        App.Server = null;
        client.Until(() => HeadlessClient.IsPlaying);
        var (first, run) = (LocalServer.Started!, HeadlessClient.World.PacketQueueRemote);

        Kill(first);
        client.Until(() => UIManagerClientBackend.Instance.ConnectionIndicator.ParentGo.ActiveSelf);
        // A new packet queue proves a new session; IsPlaying alone could still be true of the old
        // one.
        client.Until(() => HeadlessClient.IsPlaying && HeadlessClient.World.PacketQueueRemote != run);

        Assert.That(LocalServer.Started, Is.Not.SameAs(first));
        Assert.That(UIManagerClientBackend.Instance.ConnectionIndicator.ParentGo.ActiveSelf, Is.False);
    }

    private static void Kill(System.Diagnostics.Process server)
    {
        server.Kill();
        server.WaitForExit();
    }
}
