/*
 * Keeps the player's open invitations, accepted invitations and blocks in memory, and changes them
 * as either side acts. The constructor rebuilds them from the serialised lists, looking up
 * profiles in the ProfileInfoManager for this end. Accepting or blocking goes through EndInvites,
 * which clears invitations in both directions. The methods change only these collections; telling
 * the other end is left to the caller.
 */
using Simulation.Players;

namespace Simulation.Friends;

/// <summary>
/// Requests for friendship and blocks, by the other player's ID; the friends themselves are rows of a board. What is outgoing
/// the player does himself, what is incoming the other one.
/// </summary>
public sealed partial class SocialData
{
    public SocialData(Serialized data, bool isClient)
    {
        var profiles = ProfileInfoManager.Of(isClient);
        foreach (var saved in data.ProfileInfos ?? [])
            profiles.Get(saved.ID).UpdateSoft(saved.Level, saved.CompanyName ?? "", saved.SimulationVersion);
        BlocksIn = [.. data.BlocksIn ?? []];
        // The earlier list counts only when the newer one is null; an empty BlocksOut means that
        // nobody is blocked.
        BlocksOut = Find(data.BlocksOut ?? data.Blocked);
        (InvitesIn, InvitesOut, InvitesOutAccepted) = (Find(data.InvitesIn), Find(data.InvitesOut), Find(data.InvitesOutAccepted));

        // ToDictionary throws on a repeated key, so duplicates go first: the IDs a, a, b give two
        // entries. A null list gives an empty dictionary.
        Dictionary<string, ProfileInfo> Find(List<string>? ids) => ids?.Distinct().ToDictionary(id => id, profiles.Get) ?? [];
    }

    public Dictionary<string, ProfileInfo> InvitesIn { get; }
    public Dictionary<string, ProfileInfo> InvitesOut { get; }

    /// <summary>Until the player has been shown.</summary>
    public Dictionary<string, ProfileInfo> InvitesOutAccepted { get; }

    public Dictionary<string, ProfileInfo> BlocksOut { get; }
    public HashSet<string> BlocksIn { get; }

    /// <summary>Everybody whom a screen may have to show, once.</summary>
    public IEnumerable<ProfileInfo> Profiles =>
        new[] { BlocksOut, InvitesIn, InvitesOut, InvitesOutAccepted }.SelectMany(map => map.Values).Distinct();

    public void OutgoingInvite(ProfileInfo profile) => InvitesOut[profile.ID] = profile;
    public void IncomingInvite(ProfileInfo profile) => InvitesIn[profile.ID] = profile;
    public void OutgoingInviteAccept(string playerID) => EndInvites(playerID);

    public void IncomingInviteAccept(ProfileInfo profile)
    {
        // Both directions are cleared, since the two players may have invited each other.
        EndInvites(profile.ID);
        InvitesOutAccepted[profile.ID] = profile;
    }

    public void NoteAcceptances(List<string> playerIDs) => playerIDs.ForEach(id => InvitesOutAccepted.Remove(id));
    public void OutgoingInviteCancel(string playerID) => InvitesOut.Remove(playerID);
    public void IncomingInviteCancel(string playerID) => InvitesIn.Remove(playerID);
    /// <summary>
    /// Declining removes invitations from the opposite side: what the player declines had come in,
    /// and what the other one declines had gone out.
    /// </summary>
    public void OutgoingInviteDecline(List<string> playerIDs) => playerIDs.ForEach(id => InvitesIn.Remove(id));
    public void IncomingInviteDecline(List<string> playerIDs) => playerIDs.ForEach(id => InvitesOut.Remove(id));

    public void OutgoingBlock(ProfileInfo profile)
    {
        BlocksOut[profile.ID] = profile;
        // A block ends open invitations between the two, and lifting it later does not bring them
        // back.
        EndInvites(profile.ID);
    }

    public void IncomingBlock(string playerID)
    {
        BlocksIn.Add(playerID);
        EndInvites(playerID);
    }

    public void OutgoingBlockCancel(string playerID) => BlocksOut.Remove(playerID);
    public void IncomingBlockCancel(string playerID) => BlocksIn.Remove(playerID);

    private void EndInvites(string playerID)
    {
        InvitesIn.Remove(playerID);
        InvitesOut.Remove(playerID);
    }
}
