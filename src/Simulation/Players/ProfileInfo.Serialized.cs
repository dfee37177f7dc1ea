/*
 * Carries a profile's values in plain fields: the copying constructor takes them from a
 * ProfileInfo, and ProfileInfo.Update puts them back into one.
 */
namespace Simulation.Players;

public partial class ProfileInfo
{
    public class Serialized
    {
        public ProfileBorder Border;
        /// <summary>
        /// May be null, like the name; ProfileInfo.Update then puts in the default logo and an
        /// empty name.
        /// </summary>
        public CompanyLogoData.Serialized? CompanyLogo;
        public string? CompanyName;
        public long CompanyValue;
        public string ID = "";
        public bool IsOnline;
        public int Level;
        public Timestamp OnlineUpdated;
        public int SimulationVersion;
        public bool UseFacebookImage;

        /// <summary>
        /// Allows an instance to be made without a profile and filled field by field, as a
        /// deserializer does.
        /// </summary>
        public Serialized() { }

        public Serialized(ProfileInfo data)
        {
            Border = data.Border;
            CompanyLogo = new(data.CompanyLogo);
            CompanyName = data.CompanyName;
            CompanyValue = data.CompanyValue;
            ID = data.ID;
            IsOnline = data.IsOnline;
            Level = data.Level;
            OnlineUpdated = data.OnlineUpdated;
            SimulationVersion = data.SimulationVersion;
            UseFacebookImage = data.UseFacebookImage;
        }
    }
}
