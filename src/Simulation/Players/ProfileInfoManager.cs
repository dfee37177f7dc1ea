/*
 * Keeps one ProfileInfo for each ID, made at the first request, and updates it in place.
 */
using Simulation.Model;

namespace Simulation.Players;

/// <summary>All players that anybody has mentioned. A profile may still be empty; it fills as news arrive.</summary>
public sealed class ProfileInfoManager(bool isClient) : ClientServerInstanced<ProfileInfoManager>(isClient)
{
    private readonly Dictionary<string, ProfileInfo> _profileInfos = [];

    public ProfileInfo Get(string profileID)
    {
        // The new profile is stored at once, so later calls with this ID get the same object.
        if (!_profileInfos.TryGetValue(profileID, out var profile)) _profileInfos[profileID] = profile = new(profileID);
        return profile;
    }

    public ProfileInfo Update(ProfileInfo.Serialized profile)
    {
        // Whoever already holds this profile sees the news too, because the object is changed, not
        // replaced.
        var known = Get(profile.ID);
        known.Update(profile);
        return known;
    }

    public static void LogNoTrace(params object?[] values) => Logger.LogNoTrace(nameof(ProfileInfoManager), values);
    public static void LogErrorNoTrace(params object?[] values) => Logger.LogErrorNoTrace(nameof(ProfileInfoManager), values);
}
