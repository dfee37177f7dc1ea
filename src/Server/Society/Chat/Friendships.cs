/*
 * Keeps two mirrored records of each relation, one in the circle of either company, and changes
 * both in the same call. A public deed first checks or removes the entry on the actor's side; if
 * that fails it gives false and leaves the other side alone. Otherwise it updates the other's
 * circle, sends him a packet and asks for a save. A request leads to a friendship through
 * TryInvite and then TryAccept, which calls Befriend once for each direction. Forget takes a
 * company out by way of the same deeds, so the others hear of it as usual.
 */
using Server.Society.Companies;
using Simulation.Leaderboards;
using Simulation.Players;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Chat;
using Simulation.Protocol.Payloads.Profiles;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Society.Chat;

/// <summary>Friendships, requests and blocks, noted for both companies. Only the other is told: the actor's client has done its half already.</summary>
public sealed partial class Friendships(SocietyKeeper society, SocietySave save)
{
    /// <summary>
    /// Checked for the actor when he invites, and for both when a request is accepted, as lists may
    /// have filled up since. With 199 friends and two requests waiting, the first accepted makes
    /// 200 and the second is declined.
    /// </summary>
    private const int MostFriends = 200;

    /// <summary>In each direction.</summary>
    private const int MostInvites = 100;

    private const int MostBlocks = 500;

    /// <summary>
    /// Makes an empty circle for any ID that has none, so an ID from outside has to be checked
    /// before it gets here: by IsSomebodyElse, or by being found in the actor's own lists.
    /// </summary>
    public Circle CircleOf(string id)
    {
        if (!save.Circles.TryGetValue(id, out var circle)) save.Circles[id] = circle = new();
        return circle;
    }

    public LeaderboardScoreData? FindRow(string id) => society.Companies.Find(id, Timestamp.Now)?.ToRow();

    /// <summary>
    /// The pairs are copied into a list, so the caller may answer requests while he walks through
    /// it.
    /// </summary>
    public List<(string Bot, string Inviter)> ListInvitesOfBots() =>
        [.. save.Circles.Where(circle => Bot.Owns(circle.Key))
            .SelectMany(circle => circle.Value.Social.InvitesIn.Keys.Select(inviter => (circle.Key, inviter)))];

    /// <summary>
    /// Without isTold the request is still noted on both sides and saved; just the packets to the
    /// other are left out.
    /// </summary>
    public bool TryInvite(string actor, string other, bool isTold = true)
    {
        if (!IsSomebodyElse(actor, other)) return false;
        var (own, theirs) = (CircleOf(actor), CircleOf(other));
        // Asking again counts as done, but nothing is noted or sent a second time.
        if (own.Social.InvitesOut.ContainsKey(other)) return true;
        // A block in either direction stops the request.
        if (own.Friends.Contains(other) || own.Social.BlocksOut.ContainsKey(other) || theirs.Social.BlocksOut.ContainsKey(actor)) return false;
        if (own.Friends.Count >= MostFriends || own.Social.InvitesOut.Count >= MostInvites || theirs.Social.InvitesIn.Count >= MostInvites)
            return false;

        own.Social.OutgoingInvite(GetProfile(other));
        theirs.Social.IncomingInvite(GetProfile(actor));
        if (Bot.Owns(other)) society.Bots.ConsiderFriend(other, actor);
        if (isTold) TellOfInvite(society.Describe(actor), other);
        society.SaveSoon();
        return true;
    }

    /// <summary>
    /// True means that the request has been dealt with, not that a friendship came of it: if either
    /// list is full, it is declined and the result is still true.
    /// </summary>
    public bool TryAccept(string actor, string inviter)
    {
        var own = CircleOf(actor);
        if (!own.Social.InvitesIn.ContainsKey(inviter)) return false;
        var theirs = CircleOf(inviter);
        if (own.Friends.Count >= MostFriends || theirs.Friends.Count >= MostFriends) return Decline(actor, inviter);

        own.Social.OutgoingInviteAccept(inviter);
        theirs.Social.IncomingInviteAccept(GetProfile(actor));
        // Nobody plays a bot, so no client of its own would note the acceptance.
        if (Bot.Owns(inviter)) theirs.Social.NoteAcceptances([actor]);
        Tell(inviter, Types.FriendInviteAccept, actor);
        Befriend(actor, inviter);
        Befriend(inviter, actor);
        return true;
    }

    public bool Cancel(string actor, string other)
    {
        if (!CircleOf(actor).Social.InvitesOut.Remove(other)) return false;

        CircleOf(other).Social.IncomingInviteCancel(actor);
        return Tell(other, Types.FriendInviteCancel, actor);
    }

    /// <summary>
    /// Also the way out for TryAccept when a list is full. The packet takes a list of IDs, so the
    /// shared Tell, which sends a single one, isn't used.
    /// </summary>
    public bool Decline(string actor, string inviter)
    {
        if (!CircleOf(actor).Social.InvitesIn.Remove(inviter)) return false;

        CircleOf(inviter).Social.IncomingInviteDecline([actor]);
        society.Post.Tell(inviter, Types.FriendInviteDecline, new IDListParam<string> { IDs = [actor] });
        society.SaveSoon();
        return true;
    }

    /// <summary>
    /// Friends lists are symmetric, so finding the friend on the actor's side is enough to remove
    /// both entries. The worlds of both are visited as well, since they hold friends of their own.
    /// </summary>
    public bool Remove(string actor, string friend)
    {
        if (!CircleOf(actor).Friends.Remove(friend)) return false;

        CircleOf(friend).Friends.Remove(actor);
        society.Post.Visit(actor, world => world.Processor.FriendRemove(friend));
        society.Post.Visit(friend, world => world.Processor.FriendRemove(actor));
        return Tell(friend, Types.FriendRemove, actor);
    }

    /// <summary>
    /// Leaves both Friends lists as they are. A block counts towards the limit of the one who sets
    /// it.
    /// </summary>
    public bool TryBlock(string actor, string other)
    {
        var own = CircleOf(actor).Social;
        if (!IsSomebodyElse(actor, other) || own.BlocksOut.ContainsKey(other) || own.BlocksOut.Count >= MostBlocks) return false;

        own.OutgoingBlock(GetProfile(other));
        CircleOf(other).Social.IncomingBlock(actor);
        return Tell(other, Types.FriendBlock, actor);
    }

    public bool Unblock(string actor, string other)
    {
        if (!CircleOf(actor).Social.BlocksOut.Remove(other)) return false;

        CircleOf(other).Social.IncomingBlockCancel(actor);
        return Tell(other, Types.FriendBlockCancel, actor);
    }

    /// <summary>A company's row has changed.</summary>
    public void ShowToFriends(string id)
    {
        foreach (var friend in CircleOf(id).Friends) ShowRow(id, friend);
    }

    /// <summary>
    /// Ends all friendships, requests and own blocks. Unless it is for good, the circle itself
    /// stays, with its messages, the reports against it and the blocks that others have set on it.
    /// </summary>
    public void Forget(string id, bool isForGood)
    {
        var circle = CircleOf(id);
        // Remove takes the friend out of this very list, so the loop needs a copy; the three loops
        // below copy their keys for the same reason.
        foreach (var friend in circle.Friends.ToArray()) Remove(id, friend);
        foreach (var other in circle.Social.InvitesOut.Keys.ToArray()) Cancel(id, other);
        foreach (var other in circle.Social.InvitesIn.Keys.ToArray()) Decline(id, other);
        foreach (var other in circle.Social.BlocksOut.Keys.ToArray()) Unblock(id, other);
        // Nothing in this loop may call CircleOf for an ID without a circle: that would add to the
        // dictionary while it is being walked through.
        foreach (var (other, theirs) in save.Circles)
        {
            if (theirs.Social.InvitesOutAccepted.Remove(id))
                society.Post.Tell(other, Types.FriendInviteAcceptanceNoted, new IDListParam<string> { IDs = [id] });
            if (!isForGood) continue;

            theirs.Social.OutgoingBlockCancel(id);
            theirs.Reporters.Remove(id);
        }
        circle.Social.InvitesOutAccepted.Clear();
        circle.IsGreeted = false;
        if (isForGood) save.Circles.Remove(id);
    }

    private static ProfileInfo GetProfile(string id) => ProfileInfoManager.Of(isClient: false).Get(id);

    /// <summary>
    /// A company must also exist under the ID, which keeps circles from being made for made-up
    /// ones.
    /// </summary>
    private bool IsSomebodyElse(string actor, string other) => other != actor && society.Companies.Find(other, Timestamp.Now) is not null;

    /// <summary>Gives true, so that it can end a deed that has counted.</summary>
    private bool Tell(string other, Types type, string actor)
    {
        society.Post.Tell(other, type, new IDParam<string> { ID = actor });
        society.SaveSoon();
        return true;
    }

    /// <summary>The request itself has no logo.</summary>
    private void TellOfInvite(ProfileInfo.Serialized inviter, string other)
    {
        var (name, level, version) = (inviter.CompanyName ?? "", inviter.Level, inviter.SimulationVersion);
        society.Post.Tell(other, Types.ProfileSet, new ProfileSetParam
        {
            Profile = inviter.ID,
            Border = inviter.Border,
            CompanyLogo = inviter.CompanyLogo!,
            CompanyName = name,
            CompanyValue = inviter.CompanyValue,
            Level = level,
            SimulationVersion = version,
        });
        society.Post.Tell(other, Types.FriendInvite, new IDNameLevelSimulationVersionParam
        {
            ID = inviter.ID,
            Name = name,
            Level = level,
            SimulationVersion = version,
        });
    }

    /// <summary>
    /// Covers one direction only: id gets the friend, his row and whether he is online. The caller
    /// has to call it again with the two swapped.
    /// </summary>
    private void Befriend(string id, string friend)
    {
        var profile = society.Describe(friend);
        CircleOf(id).Friends.Add(friend);
        ShowRow(friend, id);
        society.Post.Tell(id, profile.IsOnline ? Types.ProfileOnline : Types.ProfileOffline, new ProfileTimestampParam
        {
            Profile = friend,
            Timestamp = profile.OnlineUpdated,
        });
    }

    /// <summary>
    /// Does nothing if the viewer has no world running or the company can't be found. Otherwise the
    /// row goes into the viewer's world as well as to his client, so that both show the same.
    /// </summary>
    private void ShowRow(string id, string viewer)
    {
        if (society.Post.Worlds.GetValueOrDefault(viewer) is not { } world || FindRow(id) is not { } row) return;

        LeaderboardManagerClient.AddFriends(world.Player, [row]);
        world.PassOn(Types.FriendAdd, new ScoreListParam { ScoreList = [row] });
    }
}
