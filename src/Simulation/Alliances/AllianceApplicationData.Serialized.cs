/*
 * Flattens an application into two strings, naming the applicant by ID only, so that whoever reads
 * it looks the profile up.
 */
namespace Simulation.Alliances;

public partial class AllianceApplicationData
{
    public class Serialized
    {
        public string Letter = "";

        /// <summary>The ID of the applicant.</summary>
        public string Profile = "";

        public Serialized() { }
        public Serialized(AllianceApplicationData data) => (Letter, Profile) = (data.Letter, data.Profile.ID);
    }
}
