/*
 * Ties an ID and an alliance price to the inherited profile.
 */
using Simulation.Alliances;
using Simulation.Protocol.Payloads.Profiles;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class ProfileIDPriceParam : ProfileParam
{
    public required string ID;
    public AlliancePriceTriple Price;
}
