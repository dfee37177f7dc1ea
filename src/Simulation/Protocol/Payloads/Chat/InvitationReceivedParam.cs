/*
 * Tells which player an invitation came from, and its source.
 */
namespace Simulation.Protocol.Payloads.Chat;

public sealed class InvitationReceivedParam : ParamBase
{
    public required string FromPlayerID;
    public required string Source;
}
