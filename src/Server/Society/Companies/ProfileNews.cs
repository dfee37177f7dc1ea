/*
 * Turns changes in a company's public profile into packets for its friends and alliance members.
 * Watch notes the profile before the register replaces it. Spread, run from the keeper's regular
 * step, compares that copy with the present profile, sends the differences through the post and
 * empties the watch list. The copies outlast a round, so the next comparison starts from them.
 */
using Simulation.Players;
using Simulation.Protocol.Payloads.Profiles;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Society.Companies;

/// <summary>Tells a company's friends and the members of its alliance how it changes, and when its player comes and goes.</summary>
internal sealed class ProfileNews(SocietyKeeper society)
{
    /// <summary>A company's value never stands still. Less than this share of it is no news.</summary>
    private const double ShareWorthTelling = 0.02;

    /// <summary>Profiles as the others know them, by player.</summary>
    private readonly Dictionary<string, ProfileInfo.Serialized> _told = [];

    private readonly HashSet<string> _watched = [];

    /// <summary>Before what is known of the player is replaced.</summary>
    public void Watch(string id)
    {
        if (society.Companies.Find(id, Timestamp.Now) is not { } known) return;

        // An older copy stays, so several updates before the next round are compared with the
        // profile from before the first.
        _told.TryAdd(id, known.Profile);
        _watched.Add(id);
    }

    public void Forget(string id)
    {
        _told.Remove(id);
        _watched.Remove(id);
    }

    public void Spread()
    {
        foreach (var id in _watched)
        {
            var (told, now) = (_told[id], society.Describe(id));
            var changes = ListChanges(told, now);
            // The old copy stays when nothing is told, so small steps add up: from 1000, a value
            // of 1015 is silent, but 1030 is then told.
            if (changes.Count == 0 && told.IsOnline == now.IsOnline) continue;

            _told[id] = now;
            // The union names a friend who is also in the alliance once, so he hears it once.
            var audience = society.Friendships.CircleOf(id).Friends.Union(society.Alliances.FindOf(id)?.Members.Keys.AsEnumerable() ?? []).ToList();
            foreach (var (type, news) in changes) society.Post.Tell(audience, type, news);
            if (changes.Count > 0) society.Friendships.ShowToFriends(id);
            if (told.IsOnline == now.IsOnline) continue;

            var word = now.IsOnline ? Types.ProfileOnline : Types.ProfileOffline;
            // The alliance's members include the player himself, who needn't hear that he has come
            // or gone.
            society.Post.Tell(audience.Except([id]), word, new ProfileTimestampParam { Profile = id, Timestamp = now.OnlineUpdated });
        }
        _watched.Clear();
    }

    private static List<(Types Type, ProfileParam News)> ListChanges(ProfileInfo.Serialized told, ProfileInfo.Serialized now)
    {
        var (id, name, logo) = (now.ID, now.CompanyName ?? "", now.CompanyLogo!);
        List<(Types, ProfileParam)> changes = [];
        // Compared as text, because each update builds a new logo object.
        if (JSON.To(told.CompanyLogo) != JSON.To(now.CompanyLogo))
            changes.Add((Types.ProfileCompanyInfo, new ProfileCompanyInfoParam { Profile = id, CompanyName = name, CompanyLogo = logo }));
        if (told.CompanyName != now.CompanyName)
            changes.Add((Types.ProfileCompanyName, new ProfileCompanyNameParam { Profile = id, CompanyName = name }));
        if (told.Level != now.Level) changes.Add((Types.ProfileLevel, new ProfileLevelParam { Profile = id, Level = now.Level }));
        if (told.Border != now.Border) changes.Add((Types.ProfileBorder, new ProfileBorderParam { Profile = id, Border = now.Border }));
        // From 1000, 1020 is still silent and 1021 is told; from 0, any change is.
        if (Math.Abs(now.CompanyValue - told.CompanyValue) > told.CompanyValue * ShareWorthTelling)
            changes.Add((Types.ProfileCompanyValue, new ProfileCompanyValueParam { Profile = id, CompanyValue = now.CompanyValue }));
        return changes;
    }
}
