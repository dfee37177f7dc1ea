using Simulation.Alliances;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceProfanityCheckParam : ParamBase
{
    /// <summary>Comes back empty when the text is refused.</summary>
    public required string Content;

    public AllianceEventHandling.ProfanityCheckType Type;
}
