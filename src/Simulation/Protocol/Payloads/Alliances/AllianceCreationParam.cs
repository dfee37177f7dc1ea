/*
 * Carries what is chosen for a new alliance: name, description, logo, language, region, tags and
 * the terms of enlistment. It has no ID yet; AllianceCreationResultParam brings one.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceCreationParam : ParamBase
{
    public required string Description;
    public int EnlistmentLevelRequirement;
    public AllianceEnlistmentMode EnlistmentMode;
    public required string Language;
    public required AllianceLogoData.Serialized Logo;
    public required string Name;
    public required string Region;
    public required List<string> Tags;
}
