/*
 * Carries a price and an amount of experience together in one event.
 */
using Simulation.Players;

namespace Simulation.Protocol.Payloads.Account;

public sealed class AssetsParam : ParamBase
{
    public Price Amount;
    public int Experience;
}
