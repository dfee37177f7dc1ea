namespace Simulation.Configuration;

/// <summary>The leaderboard of one region at the platform's game service.</summary>
public class RegionalLeaderboard
{
    public string LocalizationKey = "";
    public string RegionalCode = "";
    public string ID = "";
    public string AppleID = "";
}
