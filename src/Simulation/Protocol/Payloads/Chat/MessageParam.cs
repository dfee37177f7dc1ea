/*
 * Wraps one whole Message object from Simulation.Friends as the content.
 */
using Simulation.Friends;

namespace Simulation.Protocol.Payloads.Chat;

public sealed class MessageParam : ParamBase
{
    public required Message Message;
}
