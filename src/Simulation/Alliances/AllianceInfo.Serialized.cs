/*
 * Flattens an alliance into plain values for transfer: the logo and the tags become IDs, and the
 * project scale becomes its level number. The constructor that takes AllianceData fills every
 * field from the live alliance, while the empty one leaves the defaults for a deserializer to
 * overwrite. AllianceInfo reads the result back and looks the IDs up in the configuration.
 */
namespace Simulation.Alliances;

public partial class AllianceInfo
{
    /// <summary>The part of an alliance that everybody may know. A field that is missing has not changed.</summary>
    public class Serialized
    {
        public int ApplicationsCount;
        public string Description = "";
        public int EnlistmentLevelRequirement;
        public AllianceEnlistmentMode EnlistmentMode;
        public int ID;
        public string Language = "";
        public int Level;
        /// <summary>
        /// Null makes AllianceInfo.Update keep the logo it has; Tags works the same way. The plain
        /// fields have no such mark and are copied as they stand.
        /// </summary>
        public AllianceLogoData.Serialized? Logo;
        public int MembersCount;
        public int MembersCountMax;
        public string Name = "";
        public int ProjectPoints;

        /// <summary>Counted from 1; 0 for none.</summary>
        public int ProjectScale;

        public string Region = "";
        public List<string>? Tags;
        public int Value;

        public Serialized() { }

        public Serialized(AllianceData data)
        {
            (ID, Name, Description, Language, Region) = (data.ID, data.Name, data.Description, data.LanguageID, data.RegionID);
            (EnlistmentMode, EnlistmentLevelRequirement) = (data.EnlistmentMode, data.EnlistmentLevelRequirement);
            (MembersCount, MembersCountMax, ApplicationsCount) = (data.Members.Count, data.GetMemberCap(), data.Applications.Count);
            (Level, ProjectPoints, ProjectScale, Value) = (data.LevelInfo.Level, data.Project.Points, data.Project.Scale.Level, data.Value);
            (Tags, Logo) = (data.Tags.ConvertAll(tag => tag.ID), new(data.Logo));
        }
    }
}
