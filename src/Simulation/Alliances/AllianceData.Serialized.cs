/*
 * Turns an alliance into plain fields that can be sent, and that the constructor of AllianceData
 * turns back. Configured things such as the level, the tags, the language and the region travel as
 * numbers or IDs, so the reader needs a configuration that knows them. Which end the record
 * belongs to isn't written; the reader says so himself. A field added here must be copied in both
 * directions, or it is silently lost on the way.
 */
using Simulation.Alliances.Boosts;
using Simulation.Alliances.Perks;
using Simulation.Alliances.Projects;

namespace Simulation.Alliances;

public sealed partial class AllianceData
{
    /// <summary>The alliance as the server sends it to its members.</summary>
    public class Serialized
    {
        public List<AllianceApplicationData.Serialized> Applications = [];
        public AllianceBoostersData.Serialized Boosters = [];
        public AlliancePriceTriple Currencies;
        public string Description = "";
        public int EnlistmentLevelRequirement;
        public AllianceEnlistmentMode EnlistmentMode;
        public int Experience;
        public int ID;

        /// <summary>The ID of a configured language.</summary>
        public string Language = "";

        /// <summary>Counted from 1.</summary>
        public int Level = 1;

        public AllianceLogoData.Serialized Logo = new();
        public AllianceLogoPartsSetData.Serialized LogoOwnedParts = new();
        public List<AllianceMemberData.Serialized> Members = [];
        public string Name = "";
        public AlliancePerksData.Serialized Perks = [];
        public AllianceProjectData.Serialized Project = new();

        /// <summary>The ID of a configured region.</summary>
        public string Region = "";

        /// <summary>IDs of configured tags.</summary>
        public List<string> Tags = [];

        public int Value;

        /// <summary>
        /// Leaves the defaults above: empty lists and texts, and level 1.
        /// </summary>
        public Serialized() { }

        public Serialized(AllianceData data)
        {
            (ID, Name, Description, Language, Region) = (data.ID, data.Name, data.Description, data.LanguageID, data.RegionID);
            (EnlistmentMode, EnlistmentLevelRequirement) = (data.EnlistmentMode, data.EnlistmentLevelRequirement);
            (Currencies, Experience, Level, Value) = (data.Currencies, data.Experience, data.LevelInfo.Level, data.Value);
            // ConvertAll makes a new list, so later changes to the alliance's own list don't show
            // here.
            Tags = data.Tags.ConvertAll(tag => tag.ID);
            (Logo, LogoOwnedParts) = (new(data.Logo), new(data.LogoOwnedParts));
            (Boosters, Perks, Project) = (data.Boosters.Serialize(), data.Perks.Serialize(), new(data.Project));
            // The dictionary's keys are dropped, for each member carries his profile's ID, from
            // which the reader makes the key again.
            Members = [.. data.Members.Values.Select(member => new AllianceMemberData.Serialized(member))];
            // Keeps the order, on which the rule that the oldest comes first depends.
            Applications = data.Applications.ConvertAll(application => new AllianceApplicationData.Serialized(application));
        }
    }
}
