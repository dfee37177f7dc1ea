using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using Client.Connection;
using Engine.Application;

namespace Client.Tests.Connection;

[Platform(Exclude = "Win", Reason = "the stand-in is a shell script")]
public sealed class LocalServerTests
{
    private readonly Func<int, ProcessStartInfo> _command = LocalServer.Command;
    private readonly TcpListener _door = new(IPAddress.Loopback, 0);

    [SetUp]
    public void FindPort()
    {
        _door.Start();
        App.ServerPort = ((IPEndPoint)_door.LocalEndpoint).Port;
    }

    [TearDown]
    public void Forget()
    {
        _door.Stop();
        (App.ServerPort, LocalServer.Command) = (null, _command);
    }

    [Test]
    public async Task OneThatRunsIsUsed()
    {
        LocalServer.Command = _ => throw new InvalidOperationException("nobody needs another");
        await LocalServer.Ensure();
        Assert.That(_door.Pending());
    }

    [TestCase("echo Good morning; echo ready; exec cat", TestName = "one that becomes ready")]
    [TestCase("echo another one has the folder", TestName = "one that gives way")]
    public async Task OneIsStartedWhereNoneIs(string script)
    {
        _door.Stop();
        var started = 0;
        LocalServer.Command = port =>
        {
            started += port == App.ServerPort ? 1 : 100;
            return new("sh", ["-c", script]) { RedirectStandardInput = true, RedirectStandardOutput = true };
        };
        var first = LocalServer.Ensure();
        Assert.That(LocalServer.Ensure(), Is.SameAs(first), "two that ask at once get the same");
        await first.WaitAsync(TimeSpan.FromSeconds(10));
        Assert.That(started, Is.EqualTo(1));
    }
}
