/*
 * Answers a handshake: the inherited protocol plus a yes or no.
 */
namespace Simulation.Protocol.Payloads;

public sealed class HandshakeReplyParam : HandshakeParam
{
    public bool Reply;
}
