/*
 * Carries the inviting player's ID and the source of the invitation.
 */
namespace Simulation.Protocol.Payloads;

public sealed class InvitationReceivedParam : ParamBase
{
    public required string FromPlayerID;
    public required string Source;
}
