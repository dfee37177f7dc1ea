/*
 * Keeps what is known of a player and takes in news of different extent. The Update overloads
 * overwrite what they are given, and the two larger ones pass through the smallest; UpdateSoft
 * only fills gaps. Zero and empty text mean "not known yet".
 */
namespace Simulation.Players;

/// <summary>A player as others know him.</summary>
public partial class ProfileInfo(string playerID)
{
    public string ID = playerID;
    public ProfileBorder Border = ProfileBorder.Default;
    public CompanyLogoData CompanyLogo = CompanyLogoData.Default;
    public string CompanyName = "";
    public long CompanyValue;
    public bool IsOnline;
    public int Level;
    public Timestamp OnlineUpdated;
    public int SimulationVersion;

    /// <summary>Shows a picture from a social network instead of the logo.</summary>
    public bool UseFacebookImage;

    /// <summary>
    /// Leaves company value, logo, border and online state as they were.
    /// </summary>
    public void Update(int level, string companyName, int simulationVersion)
    {
        Level = level;
        CompanyName = companyName;
        SimulationVersion = simulationVersion;
    }

    public void Update(
        int level, string companyName, long companyValue, CompanyLogoData.Serialized companyLogo, bool useFacebookImage, ProfileBorder border, int simulationVersion)
    {
        Update(level, companyName, simulationVersion);
        CompanyValue = companyValue;
        CompanyLogo = new(companyLogo);
        UseFacebookImage = useFacebookImage;
        Border = border;
    }

    /// <summary>
    /// The ID in the data is not compared or taken over, so the caller must pick the matching
    /// profile, as ProfileInfoManager.Update does by looking it up first.
    /// </summary>
    public void Update(Serialized data)
    {
        Update(data.Level, data.CompanyName ?? "", data.SimulationVersion);
        CompanyValue = data.CompanyValue;
        CompanyLogo = data.CompanyLogo is null ? CompanyLogoData.Default : new(data.CompanyLogo);
        UseFacebookImage = data.UseFacebookImage;
        Border = data.Border;
        IsOnline = data.IsOnline;
        OnlineUpdated = data.OnlineUpdated;
    }

    /// <summary>Fills only what is not known yet.</summary>
    public void UpdateSoft(int level, string companyName, int simulationVersion)
    {
        // A known level of 7 stays when 9 comes in; only 0 gives way.
        if (Level == 0) Level = level;
        if (string.IsNullOrEmpty(CompanyName)) CompanyName = companyName;
        if (SimulationVersion == 0) SimulationVersion = simulationVersion;
    }
}
