/*
 * Wraps one PlayerToken value as the whole content.
 */
using Simulation.Players;

namespace Simulation.Protocol.Payloads;

public sealed class PlayerTokenParam : ParamBase
{
    public PlayerToken PlayerToken;
}
