/*
 * Carries a chat message with its time and the whole serialized profile beside it.
 */
using Simulation.Players;

namespace Simulation.Protocol.Payloads.Chat;

public sealed class ChatTimestampMessageProfileParam : ParamBase
{
    public required string Chat;
    public required string Message;
    public required ProfileInfo.Serialized Profile;
    public Timestamp Timestamp;
}
