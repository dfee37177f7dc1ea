/*
 * Pairs a serialized logo, which has to be given, with the alliance number from the base.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceLogoParam : AllianceParam
{
    public required AllianceLogoData.Serialized Logo;
}
