using Server.Worlds;
using Simulation.Configuration;
using Simulation.Friends;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Chat;

namespace Server.Rules.Chat;

/// <summary>Requests for friendship, and the rewards for bringing somebody into the game.</summary>
internal static class FriendRules
{
    private const int LongestName = 64;

    /// <summary>The client has noted the request already; if it can't be made, it hears that it was declined.</summary>
    public static bool TryInvite(World world, IDParam<string> data)
    {
        world.Publish();
        if (world.Society.Friendships.TryInvite(world.ID, data.ID)) return true;

        world.Sandbox.SendEvent.FriendInviteDecline([data.ID]);
        return false;
    }

    public static void Decline(World world, IDListParam<string> data)
    {
        foreach (var inviter in data.IDs) world.Society.Friendships.Decline(world.ID, inviter);
    }

    public static bool TryNoteInvitation(World world, InvitationReceivedParam data)
    {
        var invite = world.Player.Invite;
        if (invite.FromPlayerID is not null || data.FromPlayerID == world.ID) return false;
        if (data.FromPlayerID.Length > LongestName || data.Source.Length > LongestName) return false;

        (invite.FromPlayerID, invite.Source) = (data.FromPlayerID, data.Source);
        return true;
    }

    public static void MarkRead(World world, IDParam<long> data)
    {
        world.Player.Messages.Find(message => message.MessageID == data.ID)?.Read = true;
        world.Society.SaveSoon();
    }

    /// <summary>The client has given itself all or some of it, so one that isn't due needs the true world again.</summary>
    public static bool CheckReward(World world, RewardPlayerParam data)
    {
        var player = world.Player;
        if (data.Type == Messages.InviteReward && player.Invite is { Claimed: false, FromPlayerID: { } inviter, Source: { } source })
        {
            Requirements.RequireLevel(world, Parameters.Current.InviteMinimumLevelToClaim);
            world.Society.Friendships.Refer(world.ID, inviter, source);
        }
        else if (data.Type == Messages.ReferralReward
            && player.Messages.Find(message => message.IsReferral && message.FromPlayerID == data.FromPlayerID) is { } referral)
        {
            referral.Read = true;
        }
        else throw new RefusalException("no such reward is due");

        world.Society.SaveWith(world);
        return true;
    }

    /// <summary>An invited player's client leaves these two to the server.</summary>
    public static void TellReward(World world, RewardPlayerParam data)
    {
        if (data.Type != Messages.InviteReward) return;

        foreach (var reward in Parameters.Current.InviteeRewards.Select(proxy => proxy.BundleReward))
        {
            if (reward?.Type == Parameters.PlayerRewardType.Notes) world.Sandbox.SendEvent.AddNotes(reward.IntValue);
            if (reward?.Type == Parameters.PlayerRewardType.Fuel) world.Sandbox.SendEvent.AddFuel(reward.IntValue);
        }
    }
}
