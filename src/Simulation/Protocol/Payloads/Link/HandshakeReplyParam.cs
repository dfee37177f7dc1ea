/*
 * Repeats the handshake's protocol and adds the answer, false by default.
 */
namespace Simulation.Protocol.Payloads.Link;

public sealed class HandshakeReplyParam : HandshakeParam
{
    public bool Reply;
}
