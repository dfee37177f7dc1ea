/*
 * Adds an amount, as an alliance price triple, to the alliance number.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads;

public sealed class AlliancePriceAmountParam : AllianceParam
{
    public AlliancePriceTriple Amount;
}
