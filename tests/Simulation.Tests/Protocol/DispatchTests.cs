/*
 * Compares the packet types with the dispatch table of a TubeEnd, so that a type added without a
 * handler is noticed.
 */
using Simulation.Tests.Events;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Simulation.Tests.Protocol;

public sealed class DispatchTests
{
    /// <summary>The link itself takes the first three, and nobody takes the last.</summary>
    private static readonly Types[] WithoutHandler = [Types.Handshake, Types.Init, Types.Ping, Types.TradeDealRequestRefresh];

    [Test]
    public void EveryGameEventFindsItsHandler()
    {
        using var world = new TestWorld();
        var end = new TubeEnd(world.Sandbox);
        var table = end.PacketDispatchTable;
        end.Disconnect();

        var unhandled = Enum.GetValues<Types>().Where(type => !table.ContainsKey(type.ToString()));

        // Order does not matter, but a listed type that gains a handler fails too.
        Assert.That(unhandled, Is.EquivalentTo(WithoutHandler));
    }
}
