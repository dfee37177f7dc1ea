/*
 * Ties an ID, price and end time to a player.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads;

public sealed class ProfileIDPriceEndParam : ProfileParam
{
    public Timestamp End;
    public required string ID;
    public AlliancePriceTriple Price;
}
