using System.Net;
using System.Net.Sockets;
using Engine.Running;
using Newtonsoft.Json.Linq;
using Server.Links;

namespace Server.Tests.Links;

public sealed class LinkTests
{
    /// <summary>
    /// Until its first ping a client may be busy with its world.
    /// The server learns of that ping on one thread and looks for dead links on another.
    /// </summary>
    [Test]
    public void ALinkThatPingsAfterALongSilenceStays()
    {
        using var host = new TestHost();
        using var door = new TcpListener(IPAddress.Loopback, 0);
        door.Start();
        using var client = new RawClient(((IPEndPoint)door.LocalEndpoint).Port);
        var line = new ServerConnection(door.AcceptSocket()) { IsGreeted = true, IsPlaying = true, CompressedPayload = true };
        line.Start();

        host.Skip(TimeSpan.FromSeconds(60));
        client.Send("Ping", 0, new JObject { ["First"] = 5 });
        client.ReceiveNext("Ping");

        Assert.That(line.IsOverdue, Is.False);
        line.Disconnect();
    }
}
