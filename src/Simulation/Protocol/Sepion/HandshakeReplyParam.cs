/*
 * Adds a yes or no to the handshake's own content, whose mode and protocol must be set here too.
 */
namespace Simulation.Protocol.Sepion;

public sealed class HandshakeReplyParam : HandshakeParam
{
    public bool reply;
}
