namespace Simulation.Alliances;

public partial class AllianceMemberData
{
    public class Serialized
    {
        /// <summary>Notes spent on the alliance's supplies.</summary>
        public int DonationAmount;

        /// <summary>The ID of the member.</summary>
        public string Profile = "";

        public int ProjectPoints;

        /// <summary>The points of this week.</summary>
        public int ProjectPointsCurrent;

        public AllianceRole Role;

        public Serialized() { }

        public Serialized(AllianceMemberData data)
        {
            (Profile, Role) = (data.Profile.ID, data.Role);
            (DonationAmount, ProjectPoints, ProjectPointsCurrent) = (data.DonationAmount, data.ProjectPoints, data.ProjectPointsCurrent);
        }
    }
}
