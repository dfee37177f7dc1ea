/*
 * Describes the created alliance whole: the fields of AllianceCreationParam again, its ID, and the
 * serialized state of its boosters, perks, project, tasks and owned logo parts, together with a
 * profile.
 */
using Simulation.Alliances;
using Simulation.Alliances.Boosts;
using Simulation.Alliances.Perks;
using Simulation.Alliances.Projects;
using Simulation.Players;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceCreationResultParam : ParamBase
{
    public required AllianceBoostersData.Serialized Boosters;
    /// <summary>
    /// The notes for the creation and those for the logo are kept apart, so a total has to add
    /// both.
    /// </summary>
    public int CostNotesCreate;
    public int CostNotesLogo;
    public required string Description;
    public int EnlistmentLevelRequirement;
    public AllianceEnlistmentMode EnlistmentMode;
    public int ID;
    public required string Language;
    public required AllianceLogoData.Serialized Logo;
    public required AllianceLogoPartsSetData.Serialized LogoOwnedParts;
    public required string Name;
    public required AlliancePerksData.Serialized Perks;
    public required ProfileInfo.Serialized Profile;
    public required AllianceProjectData.Serialized Project;
    public required string Region;
    public required List<string> Tags;
    public required List<TaskData.Serialized> Tasks;
}
