/*
 * Starts a fresh server and client, and waits until the newcomer has a world with cities and an
 * eight-character ID.
 */
using Simulation.Players;

namespace Server.Tests;

public sealed class LoginTests
{
    [Test]
    public void SomebodyNewGetsAWorld()
    {
        using var server = new ServerProcess();
        using var client = new HeadlessClient(server.Port);

        client.Until(() => HeadlessClient.IsPlaying);

        Assert.That(HeadlessClient.World.Cities, Is.Not.Empty);
        Assert.That(PlayerData.Client!.ID, Has.Length.EqualTo(8));
    }
}
