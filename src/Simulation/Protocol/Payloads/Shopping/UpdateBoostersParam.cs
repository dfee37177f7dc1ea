/*
 * Carries several boosters at once, as a list of SubBooster proxies.
 */
using Simulation.Boosters;

namespace Simulation.Protocol.Payloads.Shopping;

public sealed class UpdateBoostersParam : ParamBase
{
    public required List<SubBooster.Proxy> boosters;
}
