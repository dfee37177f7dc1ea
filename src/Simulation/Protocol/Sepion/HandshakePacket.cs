/*
 * Wraps the protocol and the mode in JSON as the whole text of a packet. Type isn't part of the
 * bytes that are sent.
 */
namespace Simulation.Protocol.Sepion;

/// <summary>The first word to the hub.</summary>
public sealed class HandshakePacket : SimpleDataPacket
{
    public HandshakePacket(string protocol, string mode) => DataString = JSON.To(new HandshakeParam { mode = mode, protocol = protocol });

    public override string Type => "SepionClientHandshakePacket";
}
