/*
 * Wraps one whole Message object from Simulation.Social as the content.
 */
using Simulation.Social;

namespace Simulation.Protocol.Payloads;

public sealed class MessageParam : ParamBase
{
    public required Message Message;
}
