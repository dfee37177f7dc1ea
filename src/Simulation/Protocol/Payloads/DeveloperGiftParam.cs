/*
 * Wraps one developer gift, in the form that Parameters defines.
 */
using Simulation.Configuration;

namespace Simulation.Protocol.Payloads;

public sealed class DeveloperGiftParam : ParamBase
{
    public Parameters.DeveloperGift DeveloperGift;
}
