/*
 * Builds the dialogs for the chat rules, warnings, suspensions and friend requests, all shown in
 * one shared info panel. Each method describes its texts and keys and gives them to ShowInfo,
 * which replaces what the panel held and opens it if needed. Commands are sent from the keys, so
 * showing a dialog does not yet answer it.
 */
using Client.Friends;
using Client.PanelKit;
using Client.Widgets;
using Simulation.Catalog;
using Simulation.Catalog.Designs;
using Simulation.Model;
using Simulation.Players;
using static Client.PanelKit.QelLibUIParamButtons;

namespace Client.Chat;

// The questions and hints before the chat opens.
public sealed partial class UIChatPanel
{
    /// <summary>
    /// Up to 5 accepted friends are listed by name; from 6 on the text gives only their number.
    /// </summary>
    private const int MostNamedFriends = 5;

    private static QelLibUIInfoPanel InfoPanel => QelLibUIManager.Instance.InfoPanel;

    public void ShowChatRulesPanel(Action onAccept) => ShowInfo(new()
    {
        Title = "General/CHAT_RULES_TITLE",
        Content1 = "General/CHAT_RULES_CONTENT",
        PanelWidth = (int)QelLibUIWidthPanelType.Medium,
        Buttons = { GetUnderstood(Send.ChatAgreementAccepted, onAccept) },
    });

    public void ShowWarningPanel(Action onAccept) =>
        ShowRebuke("General/WARNING_ALERT", "General/CHAT_WARNING_TEXT", GetUnderstood(Send.ChatSuspensionWarningAcknowledged, onAccept));

    /// <summary>
    /// Nothing follows this notice: as onAccept is null, its key only acknowledges and hides.
    /// </summary>
    public void ShowSuspendedNotifyPanel() =>
        ShowRebuke("General/CHAT_SUSPENDED_TITLE", "General/CHAT_SUSPENDED_TEXT", GetUnderstood(AcknowledgeSuspension, onAccept: null));

    public void ShowFriendRequestReceived()
    {
        // The IDs are copied when the dialog opens, so Decline turns down just the invites that
        // were there then, and one that arrives meanwhile is left alone.
        List<string> inviters = [.. Player.Social.InvitesIn.Keys];
        ShowInfo(new()
        {
            Title = "General/FRIEND_REQUEST_TITLE",
            Content1 = Term.Of("General/FRIEND_REQUEST_TEXT_PARAM_0", ListNames(Player.Social.InvitesIn.Values)),
            IsHideCloseButtonActive = true,
            PanelWidth = (int)QelLibUIWidthPanelType.Medium,
            Buttons =
            {
                GetUIButton_Text("General/DECLINE_TEXT", Decline, UniversalButtonType.Yellow),
                GetUIButton_Text("General/FRIEND_REQUESTS_TEXT", ShowRequests, UniversalButtonType.Green),
            },
        });

        // Enter would press the first key, and turn them all down.
        InfoPanel.Frame.MainKey = InfoPanel.Buttons[^1].Get<Key>();

        void Decline()
        {
            Send.FriendInviteDecline(inviters);
            InfoPanel.InstantHide();
        }

        // Sends nothing: the invites stay unanswered, and the player is taken to their tab in the
        // chat.
        void ShowRequests()
        {
            InfoPanel.InstantHide();
            Show();
            ShowSocialPanel(UIChatFriendsMidPanel.InvitesTab);
        }
    }

    public void ShowFriendRequestAccept()
    {
        // Copied so that Note confirms only the acceptances that the dialog named or counted.
        List<string> friends = [.. Player.Social.InvitesOutAccepted.Keys];
        ShowInfo(new()
        {
            Title = "General/FRIEND_REQUEST_ACCEPTED",
            Content1 = friends.Count <= MostNamedFriends
                ? Term.Of("General/FRIEND_REQUEST_ACCEPTED_PARAM_0", ListNames(Player.Social.InvitesOutAccepted.Values))
                : Term.Of("General/FRIEND_REQUEST_ACCEPTED_MORE_PARAM_0", friends.Count),
            IsHideCloseButtonActive = true,
            Buttons = { GetUIButton_OK(Note, UniversalButtonType.Green) },
        });

        void Note()
        {
            Send.FriendInviteAcceptanceNoted(friends);
            InfoPanel.InstantHide();
        }
    }

    public void OnSuspensionTapped() => ShowSuspendedNotifyPanel();

    public void Test_ChatSuspension() => ShowSuspendedNotifyPanel();
    public void Test_ChatWarning() => ShowWarningPanel(() => Show());

    /// <summary>The time runs from the acknowledgement on, so who reads the notice again must not give another.</summary>
    private static void AcknowledgeSuspension()
    {
        // With an expiration of 500, nothing is sent at 450, as the suspension is still running;
        // at 500 or later the acknowledgement goes out.
        if (Player.Chat.SuspensionExpiration <= Timekeeper.CurrentPhysicsStamp) Send.ChatSuspensionAcknowledged();
    }

    private static string ListNames(IEnumerable<ProfileInfo> profiles) => string.Join(", ", profiles.Select(GetName));
    /// <summary>
    /// Company names are text of other players, so tags in them are escaped before they enter a
    /// dialog or a menu question.
    /// </summary>
    private static string GetName(ProfileInfo profile) => TextSanitizer.EscapeTags(profile.CompanyName);

    /// <summary>
    /// Acknowledges, then runs onAccept, then hides the info panel. As the hiding comes last, an
    /// onAccept that put another dialog into the same panel would see it hidden at once.
    /// </summary>
    private static QelLibUISimpleButtonParam GetUnderstood(Action acknowledge, Action? onAccept) => GetUIButton_Understand(() =>
    {
        acknowledge();
        onAccept?.Invoke();
        InfoPanel.Hide();
    }, UniversalButtonType.Green);

    private static void ShowRebuke(Term title, Term text, QelLibUIParamBase answer) => ShowInfo(new()
    {
        Title = title,
        Content1 = text,
        BackgroundSprite = ObjectParams.Current.PanelBackgroundOrange,
        IsHideCloseButtonActive = true,
        PanelWidth = (int)QelLibUIWidthPanelType.Medium,
        Buttons = { answer },
    });

    private static void ShowInfo(QelLibUIInfoParam content)
    {
        // A visible panel only gets new contents, so one dialog can follow another, as the
        // confirmation of a report follows its question.
        InfoPanel.SetData(content);
        if (!InfoPanel.IsVisible) InfoPanel.Show();
    }
}
