/*
 * Adds an alliance price triple, notes and a value to a profile's event; numbers left out stay 0.
 */
using Simulation.Alliances;
using Simulation.Protocol.Payloads.Profiles;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceCurrencyPurchaseParam : ProfileParam
{
    public AlliancePriceTriple Amount;
    public int Notes;
    public int Value;
}
