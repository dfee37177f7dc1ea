/*
 * Adds an amount, as an alliance price triple, to the number of the alliance.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AlliancePriceAmountParam : AllianceParam
{
    public AlliancePriceTriple Amount;
}
