using Simulation.Protocol;

namespace Simulation.Tests.Events;

/// <summary>Carries messages in their real form, and keeps them until somebody looks.</summary>
public sealed class Tube() : NetworkConnection("tube", "nowhere", 0)
{
    public Queue<ArraySegment<byte>> Messages { get; } = [];

    protected override int PrefixLength => 0;

    protected override Task ConnectAndReceive(CancellationToken closing) => Task.CompletedTask;

    protected override Task Write(ArraySegment<byte> segment)
    {
        Messages.Enqueue(segment);
        return Task.CompletedTask;
    }

    protected override void Close() { }
}
