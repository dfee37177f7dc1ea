/*
 * Carries boosters as a list of proxies, which the creator has to supply.
 */
using Simulation.Boosters;

namespace Simulation.Protocol.Payloads;

public sealed class UpdateBoostersParam : ParamBase
{
    public required List<SubBooster.Proxy> boosters;
}
