/*
 * Carries one developer gift, as the configuration's Parameters define it.
 */
using Simulation.Configuration;

namespace Simulation.Protocol.Payloads.Shopping;

public sealed class DeveloperGiftParam : ParamBase
{
    public Parameters.DeveloperGift DeveloperGift;
}
