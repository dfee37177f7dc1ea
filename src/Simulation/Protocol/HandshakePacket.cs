using Simulation.Protocol.Payloads.Link;

namespace Simulation.Protocol;

/// <summary>The first word to a simulation server.</summary>
public sealed class HandshakePacket : SimpleDataPacket
{
    public HandshakePacket(string protocol) => DataString = JSON.To(new HandshakeParam { Protocol = protocol });

    public override string Type => "Sim HandshakePacket";
}
