/*
 * Handles the invite key of the friends panel, which either claims a waiting referral reward or
 * opens the offer to share a link. UpdateFriendInviteButton chooses between the two by the
 * referral count, so it has to run again when that count may have changed. Tab clicks and the
 * closing of the reward dialog both call it.
 */
using Client.Flows;
using Client.Interface.ContextMenus;
using Client.Sequences.Returning;
using Client.Services.Analytics;
using Client.Services.Platform;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Logs;
using Simulation.Configuration;
using Simulation.Friends;
using Simulation.Goals;
using Simulation.Localization;
using Simulation.Sounds;

namespace Client.Friends;

// Bringing somebody into the game, and the reward for it.
public sealed partial class UIChatFriendsMidPanel
{
    private const string NotesPicture = "<sprite=0>";

    public Key InviteFriendButton = null!;
    public Label InviteFriendButtonText = null!;

    public void UpdateFriendInviteButton()
    {
        var hasReward = Messages.ReferralCount() > 0;
        // Read in both cases, so InviterRewards must hold at least one entry; with 20 in the
        // first, the invitation ends in +20 and the notes picture.
        var notes = Parameters.Current.InviterRewards[0].BundleReward.IntValue;
        var invitation = Term.Of(() => $"{Texts.Translate("General/INVITE_BUTTON_TEXT")} +{notes}{NotesPicture}");
        InviteFriendButtonText.Say(hasReward ? "General/CLAIM_REWARD_TEXT" : invitation);
        UIContextMenuBase.ActionToButton(InviteFriendButton.Button, hasReward ? ShowRewardDialog : OnInviteFriendClick);
    }

    public void OnInviteFriendClick()
    {
        Log.Line("Invite Friend click");
        AudioManager.Current?.PlayOneShot(UIAudioTypes.Tap);
        ShowInvitationRewardsDialog();
    }

    public void ShowInvitationRewardsDialog()
    {
        _contextMenu?.HideAndClear();
        // The description is passed as a function, so it is put together when the term is read.
        // With closeOnClick false, sharing a link leaves the dialog open.
        UIManager.GenericDialog.Show(
            "General/LEADERBOARDS_INVITATION_REWARDS_TEXT", Term.Of(DescribeRewards), "General/GENERATE_LINK_BUTTON_TEXT", ShareLink,
            isCloseable: true, closeOnClick: false);
    }

    public void ShowRewardDialog()
    {
        _contextMenu?.HideAndClear();
        // Claiming may change the referral count, so the key is chosen again on closing; if no
        // dialog comes back, no handler is attached.
        InviteRewardExperience.ShowRewardDialog()?.OnHide += _ => UpdateFriendInviteButton();
    }

    private static string DescribeRewards()
    {
        var rules = Parameters.Current;
        return string.Concat(
            Texts.Translate("General/LEADERBOARDS_CLAIM_INFO_PART1"),
            ListNotes(rules.InviterRewards),
            Term.Of("General/LEADERBOARDS_CLAIM_INFO_PART2_PARAMS_0", rules.InviteMinimumLevelToClaim).Text,
            "\n\n",
            Texts.Translate("General/LEADERBOARDS_CLAIM_INFO_PART3"),
            ListNotes(rules.InviteeRewards),
            Term.Of("General/LEADERBOARDS_CLAIM_INFO_PART4_PARAMS_0", rules.InviteMinimumLevelToClaim).Text,
            AppInvites.IsServerClosed ? "\n\n" + Texts.Translate("Friends/SERVER_IS_CLOSED") : "");
    }

    /// <summary>
    /// Keeps only entries of type Notes: 10 and 20 give two amounts, each led by a space and
    /// followed by the picture, and no such entry gives an empty string.
    /// </summary>
    private static string ListNotes(List<Parameters.PlayerBundleRewardJsonProxy> rewards) => string.Concat(rewards
        .Where(static entry => entry.BundleReward.Type == Parameters.PlayerRewardType.Notes)
        .Select(static entry => $" {LocalizationHelper.FormatInt(entry.BundleReward.IntValue)}{NotesPicture}"));

    private static void ShareLink()
    {
        // Goal, analytics and sound go first and count the click itself, whatever becomes of the
        // invitation.
        Send.GoalInvokeTaskAction(GoalSystem.HardCoded.Actions.AddFriend);
        AnalyticsManager.InvitationClicked(Player.ID, "player");
        AudioManager.Current?.PlayOneShot(UIAudioTypes.ToggleOn);
        AppInvites.SendInvite(Player);
    }
}
