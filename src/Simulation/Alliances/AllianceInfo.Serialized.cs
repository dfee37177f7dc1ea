namespace Simulation.Alliances;

public partial class AllianceInfo
{
    /// <summary>What everybody may know of an alliance. A part that is missing has not changed.</summary>
    public class Serialized
    {
        public int ApplicationsCount;
        public string Description = "";
        public int EnlistmentLevelRequirement;
        public AllianceEnlistmentMode EnlistmentMode;
        public int ID;
        public string Language = "";
        public int Level;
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
    }
}
