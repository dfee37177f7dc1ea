/*
 * Turns chat events into calls on the screen. A referral becomes a floating prompt of its own; the
 * rest go to UIChatPanel, either through its static Raise methods or to the panel in Current, and
 * these direct calls are skipped while Current is null.
 */
using Client.Hud;
using Client.Hud.Prompts;
using Simulation.Chat;
using Simulation.Configuration;
using Simulation.Localization;

namespace Client.Chat;

/// <summary>Shows what other players write and do.</summary>
internal sealed class ChatPresenter : IChatPresenter
{
    public void ReferralArrived(string companyName)
    {
        // The company name is a player's own text, so its tags are escaped before it goes into the
        // translated format.
        var text = string.Format(
            Texts.Translate("General/FRIEND_REACHED_LEVEL_CLAIM_REWARDS_PARAMS_01"),
            TextSanitizer.EscapeTags(companyName), Parameters.Current.InviteMinimumLevelToClaim);
        UIPromptManager.PromptNotification(
            HeadRoom.Find().Middle, text, updatePos: false, UIPromptBase.MoveDirection.Up,
            showDuration: 1, fadeDuration: 0.75f, moveAmount: new(0, 30), fontSize: 20);
    }

    public void MessageReceived(string channelID, string playerID) => UIChatPanel.RaiseMessageReceived(channelID, playerID);
    public void ChannelSelected() => UIChatPanel.RaiseMessagePanelRefresh();

    /// <summary>What the player is writing to his alliance must not go to everybody.</summary>
    public void RevertedToDefaultChannel(ChatData? left)
    {
        if (UIChatPanel.Current is not { } panel) return;

        // With null or a channel outside the alliance the player keeps what he was writing.
        if (left is not null && ChatManager.IsAllianceRelated(left.ID)) panel.DropLine();
        panel.UpdateMessageList();
    }

    public void Suspended() => UIChatPanel.Current?.InstantHide();
    public void FriendsChanged() => UIChatPanel.RaiseSocialPanelRefresh();
}
