/*
 * Pairs a chat with a point in time, without text.
 */
namespace Simulation.Protocol.Payloads.Chat;

public sealed class ChatTimestampParam : ParamBase
{
    public required string Chat;
    public Timestamp Timestamp;
}
