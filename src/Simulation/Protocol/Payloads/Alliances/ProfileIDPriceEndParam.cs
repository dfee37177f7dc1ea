/*
 * Ties an ID, an alliance price and an end time to the inherited player profile.
 */
using Simulation.Alliances;
using Simulation.Protocol.Payloads.Profiles;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class ProfileIDPriceEndParam : ProfileParam
{
    public Timestamp End;
    public required string ID;
    public AlliancePriceTriple Price;
}
