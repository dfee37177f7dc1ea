/*
 * Pairs a logo in its serialized form with the alliance number from the base.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads;

public sealed class AllianceLogoParam : AllianceParam
{
    public required AllianceLogoData.Serialized Logo;
}
