/*
 * Pays the inviter for referral messages through the shared notes panel. The dialog is built in a
 * static method, so it can also be opened outside the chain; the element itself ends when the
 * panel closes.
 */
using Client.Interface.Dialogs;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Friends;

namespace Client.Sequences.Returning;

/// <summary>Thanks the player for those who have followed his invitation.</summary>
public sealed class InviteRewardExperience : DialogExperience
{
    /// <returns>The panel, for those who wait until it closes; none without a referral.</returns>
    public static UIDialog? ShowRewardDialog()
    {
        // The pattern takes the first message and the whole list at once; an empty list gives
        // null, which ends the element.
        if (Player.Messages.FindAll(message => message.IsReferral) is not [var first, ..] referrals) return null;

        // Three referrals at 50 notes each make one reward of 150.
        var notes = referrals.Count * Parameters.Current.InviterRewards[0].BundleReward.IntValue;
        var level = Parameters.Current.InviteMinimumLevelToClaim;
        // One referral names the friend's company, with its tags escaped; several give their
        // number.
        var who = referrals.Count == 1
            ? Term.Of("General/INVITATION_REWARD_SINGLE_PART2_PARAMS_01", TextSanitizer.EscapeTags(Player.GetFriendCompanyName(first.FromPlayerID)), level)
            : Term.Of("General/INVITATION_REWARD_SEVERAL_PART2_PARAMS_01", referrals.Count, level);
        var text = Term.Of(() => $"{Term.Of("General/INVITATION_REWARD_PART1_PARAMS_0", notes)}\n{who}");
        return NotesPanel.Show("General/LEADERBOARDS_INVITATION_REWARDS_TEXT", text, [notes], Messages.ConsumeReferrals);
    }

    public override bool IsSequenceValid() => Messages.ReferralCount() > 0;

    protected override UIDialog? Open() => ShowRewardDialog();
}
