/*
 * Adds an alliance price triple, notes and a value to what ProfileParam carries.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads;

public sealed class AllianceCurrencyPurchaseParam : ProfileParam
{
    public AlliancePriceTriple Amount;
    public int Notes;
    public int Value;
}
