/*
 * Ties a logo and a price to an alliance, named by number, and a profile, named by text.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceProfileLogoPriceParam : AllianceParam
{
    public required AllianceLogoData.Serialized Logo;
    public AlliancePriceTriple Price;
    public required string Profile;
}
