/*
 * Carries a chat's identifier and one timestamp, but no message.
 */
namespace Simulation.Protocol.Payloads;

public sealed class ChatTimestampParam : ParamBase
{
    public required string Chat;
    public Timestamp Timestamp;
}
