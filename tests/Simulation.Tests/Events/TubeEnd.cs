using Simulation.Model;
using Simulation.Protocol;

namespace Simulation.Tests.Events;

/// <summary>One end of a tube, with the world that it serves.</summary>
public sealed class TubeEnd : SimulatorProtocol
{
    private readonly Tube _tube;

    public TubeEnd(SandboxData sandbox) : this(sandbox, new()) { }

    private TubeEnd(SandboxData sandbox, Tube tube) : base(tube)
    {
        _tube = tube;
        Join(sandbox);
    }

    /// <summary>How many messages nobody has taken out yet.</summary>
    public int Waiting => _tube.Messages.Count;

    public override void ActivityEvent() { }
    public override void DataEvent(ArraySegment<byte> payload) => ProcessPacket(new(payload));

    /// <summary>Hands over what was sent, and tells the types.</summary>
    public List<string> DeliverTo(TubeEnd other)
    {
        List<string> types = [];
        while (_tube.Messages.TryDequeue(out var payload))
        {
            types.Add(new SimulationDataPacket(payload).Type);
            other.DataEvent(payload);
        }
        return types;
    }
}
