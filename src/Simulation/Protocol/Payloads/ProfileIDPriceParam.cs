/*
 * Ties an ID and an alliance price to a player.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads;

public sealed class ProfileIDPriceParam : ProfileParam
{
    public required string ID;
    public AlliancePriceTriple Price;
}
