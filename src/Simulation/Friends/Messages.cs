using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Friends;

/// <summary>Messages that the server has sent to the player. The operations are for the player at this end.</summary>
public sealed class Messages : List<Message>
{
    public const string InviteReward = "invite";
    public const string ReferralReward = "referral";

    public static int ReferralCount() => PlayerData.Client?.Messages.Count(message => message.IsReferral) ?? 0;

    /// <summary>Takes the reward for having followed an invitation.</summary>
    public static void ConsumeInvitation()
    {
        if (SandboxData.Client is not { Player.Invite: { Claimed: false, FromPlayerID: { } inviter, Source: { } source } } sandbox) return;

        Presenters.Analytics.InvitationConsumed(inviter, source);
        sandbox.SendEvent.RewardPlayer(source, inviter, InviteReward);
    }

    public static void CheckInviteReferral(Message message)
    {
        if (message.IsReferral) Presenters.Chat.ReferralArrived(PlayerData.Client!.GetFriendCompanyName(message.FromPlayerID));
    }

    /// <summary>Takes the rewards for all who have followed the player's invitation.</summary>
    public static void ConsumeReferrals()
    {
        if (SandboxData.Client is not { Player: { } player } sandbox) return;

        var referrals = player.Messages.FindAll(message => message.IsReferral);
        foreach (var referral in referrals)
        {
            Logger.LogNoTrace(nameof(Messages), "takes the referral", referral.MessageID);
            sandbox.SendEvent.RewardPlayer(referral.Source, referral.FromPlayerID, ReferralReward);
            sandbox.SendEvent.MessageRead(referral);
        }
        if (referrals.Count > 0) player.Notes += referrals.Count * Parameters.Current.InviterRewards[0].BundleReward!.IntValue;
    }

    /// <summary>Adds the messages that are not here yet.</summary>
    public void AddRangeUnique(Messages messages) => AddRange([.. messages.Except(this)]);
}
