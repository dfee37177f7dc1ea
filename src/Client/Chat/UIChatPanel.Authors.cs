/*
 * Lets the player befriend, block or report the author of a line. A row asks for the context menu,
 * which is built anew for its author, and the index of the row is kept so that the menu can close
 * with it. The friend and block actions send their commands, close the menu and refresh the lines.
 * A report first passes through two dialogs, and the OK key of the second sends it.
 */
using Client.PanelKit;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Catalog.Designs;
using Simulation.Chat;
using Simulation.Goals;
using Simulation.Players;
using static Client.PanelKit.QelLibUIParamButtons;

namespace Client.Chat;

// The keys for the author of a line.
public sealed partial class UIChatPanel
{
    /// <summary>
    /// Index of the row whose menu is open, -1 for none.
    /// </summary>
    private int _messageContextMenuIndex = -1;

    public void OpenMessageContextMenu(UIChatMessageData row, UiRect rect, int index)
    {
        // Only lines of other users have a menu. For the player's own lines and system lines, a
        // menu still open for another row is closed.
        if (row is not { IsSelf: false, Data: ChatUserMessageData { Profile: var author } })
        {
            HideContextMenu();
            return;
        }

        _messageContextMenuIndex = index;
        var menu = new QelLibContextParam { RectTransformTarget = rect };
        if (GetFriendButton(author) is { } friendButton) menu.Buttons.Add(friendButton);
        // Blocking is the only action here that passes a question along with its key; it names the
        // author.
        var question = Term.Of("General/BLOCK_PLAYER_CONFIRM_PARAM_0", GetName(author)).Text;
        menu.Buttons.Add(GetUIButton_Context("General/BLOCK_TEXT", () => OnBlockClick(author), null, UniversalButtonType.Yellow, question));
        menu.Buttons.Add(GetReportButton(row, author));
        ContextMenu.SetData(menu);
        ContextMenu.Show();
    }

    public void ClearMessageContextMenu(int index)
    {
        // Another row may be cleared while the menu is open: with the menu at 4, a call for 2 does
        // nothing. The first test keeps a call with -1 from matching the -1 that means no menu.
        if (index >= 0 && index == _messageContextMenuIndex) HideContextMenu();
    }

    public void OnFriendInviteAccept(ProfileInfo profile)
    {
        Send.FriendInviteAccept(profile);
        HandleAuthorChanged();
    }

    public void OnFriendClick(ProfileInfo profile)
    {
        Send.FriendInvite(profile);
        // The goal action goes out with the invite and does not wait for the other player to
        // accept.
        Send.GoalInvokeTaskAction(GoalSystem.HardCoded.Actions.AddFriend);
        HandleAuthorChanged();
    }

    public void OnBlockClick(ProfileInfo profile)
    {
        Send.FriendBlock(profile);
        // Sent for strangers too, without asking whether there is a friendship to end.
        Send.FriendRemove(profile.ID);
        HandleAuthorChanged();
    }

    public void OnReportClick(UIChatMessageData row)
    {
        HideContextMenu();
        ShowReportPlayer(row);
    }

    public void OnDisableReportClick() => HideContextMenu();

    public void ShowReportPlayer(UIChatMessageData row)
    {
        // The row must hold a user's line, or the cast throws; the menu offers the report key only
        // for such rows. The dialog shows a copy of the message template filled from the row, so
        // the player sees what he is about to report.
        var line = (ChatUserMessageData)row.Data;
        ShowInfo(new()
        {
            Title = "General/REPORT_PLAYER_QUESTION",
            Content1 = Term.Of("General/REPORT_PLAYER_CONFIRM_PARAM_0", GetName(line.Profile)),
            EmbeddedObject = ObjectParams.Current.MessageTemplate!.Load()!.Copy(InfoPanel.EmbeddedObjectParent),
            OnEmbeddedObjectActions = copy => copy.Get<UILoopListItemMessage>()!.SetAsDialogItem(row),
            IsHideCloseButtonActive = true,
            PanelWidth = (int)QelLibUIWidthPanelType.Medium,
            Buttons =
            {
                GetUIButton_Cancel(InfoPanel.Close, UniversalButtonType.Yellow),
                GetUIButton_Text("General/YES_TEXT", () => ShowReportPlayerConfirmation(line), UniversalButtonType.Green),
            },
        });
    }

    /// <summary>
    /// Replaces the question in the same info panel. The report is sent by the OK key, not by the
    /// opening of this dialog.
    /// </summary>
    public void ShowReportPlayerConfirmation(ChatUserMessageData line)
    {
        ShowInfo(new()
        {
            Title = "General/REPORTED_ALERT",
            Content1 = Term.Of("General/REPORT_PLAYER_SENT_PARAM_0", GetName(line.Profile)),
            IsHideCloseButtonActive = true,
            Buttons = { GetUIButton_OK(Report, UniversalButtonType.Green) },
        });

        void Report()
        {
            Send.ChatReport(line);
            InfoPanel.Hide();
        }
    }

    /// <summary>
    /// The first match decides: an invite from the author can be accepted, one sent to him is shown
    /// as pending without an action, and a block in BlocksIn or a friendship gives null, which
    /// leaves the key out. Anybody else can be invited.
    /// </summary>
    private QelLibUIContextButtonParam? GetFriendButton(ProfileInfo author)
    {
        var social = Player.Social;
        if (social.InvitesIn.ContainsKey(author.ID))
            return GetUIButton_Context("General/ACCEPT_TEXT", () => OnFriendInviteAccept(author), null, UniversalButtonType.Green);
        if (social.InvitesOut.ContainsKey(author.ID)) return GetUIButton_Context("General/PENDING", null, null, UniversalButtonType.Gray);
        if (social.BlocksIn.Contains(author.ID) || Player.FriendsAndI.Exists(friend => friend.PlayerID == author.ID)) return null;

        return GetUIButton_Context("General/FRIEND_TEXT", () => OnFriendClick(author), null, UniversalButtonType.Green);
    }

    /// <summary>The flag stays when the time that is left takes the place of the word.</summary>
    private QelLibUIContextButtonParam GetReportButton(UIChatMessageData row, ProfileInfo author)
    {
        // The wait is taken once, when the menu is built. Above zero the key is gray and only
        // closes the menu; at zero or below it is red and opens the report.
        var (wait, flag) = (Player.Chat.TimeUntilCanReport(author.ID), new Sprite("sign/Flag"));
        return wait.IsPositive
            ? GetUIButton_Context("General/REPORT_TEXT", OnDisableReportClick, flag, UniversalButtonType.Gray, timespan: wait)
            : GetUIButton_Context("General/REPORT_TEXT", () => OnReportClick(row), flag, UniversalButtonType.Red);
    }

    private void HandleAuthorChanged()
    {
        HideContextMenu();
        MessagePanel.RefreshContent();
    }

    private void HideContextMenu()
    {
        _messageContextMenuIndex = -1;
        ContextMenu.HideAndClear();
    }
}
