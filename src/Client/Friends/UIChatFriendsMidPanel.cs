/*
 * Fills the friends panel with friends, invitations or blocked players and offers a menu for each
 * player's row. A tab click picks one of the Populate methods, keeps it in _refresh and runs it;
 * that method clears the old rows and copies templates for the new ones. Clicking a row opens the
 * shared context menu, whose deeds send events and draw the list again. Init has to supply that
 * menu before a row is clicked.
 */
using Client.Chat;
using Client.Interface.Controls;
using Client.PanelKit;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog.Designs;
using Simulation.Events;
using Simulation.Leaderboards;
using Simulation.Model;
using Simulation.Players;
using Simulation.Sounds;
using static Client.PanelKit.QelLibUIParamButtons;

namespace Client.Friends;

/// <summary>Friends, requests and blocked players. What the player does here holds at once; the server tells the other one.</summary>
public sealed partial class UIChatFriendsMidPanel : Component
{
    public const int FriendTab = 0, InvitesTab = 1, BlockedTab = 2;

    public UITabController TabController = null!;
    public ScrollArea Area = null!;
    public UIChatFriendLine FriendLineTemplate = null!;
    public UIChatHeaderLine HeaderLineTemplate = null!;
    public Empty InfoText = null!;

    /// <summary>
    /// Holds the copied rows and headings, never the templates, so Clear can destroy all of it.
    /// </summary>
    private readonly List<SceneObject> _lines = [];
    private UIChatContextMenu? _contextMenu;
    /// <summary>
    /// Draws the list of the current tab again; null before the first tab and after Hide, when
    /// ForceRefresh does nothing.
    /// </summary>
    private Action? _refresh;

    private static PlayerData Player => PlayerData.Client!;
    private static SandboxEventSender Send => SandboxData.Client!.SendEvent;

    public void Init(UIChatPanel panel) => _contextMenu = panel.ContextMenu;

    public void Show(int tab)
    {
        Object.SetActive(true);
        OnTabClick(tab);
    }

    public void Hide()
    {
        _refresh = null;
        Object.SetActive(false);
    }

    public void ForceRefresh() => _refresh?.Invoke();

    public void OnTabClick(int tab)
    {
        TabController.ActivateTab(tab);
        PopulateContents(tab);
        UpdateFriendInviteButton();
        InviteFriendButton.SetActive(tab == InvitesTab);
        Area.MoveToStart();
    }

    public void PopulateContents(int tab)
    {
        // The remainder brings a number past the last tab back into range: with three tabs, 4
        // becomes 1, the requests. Whatever is neither 0 nor 1 shows the blocked players.
        _refresh = (tab % TabController.Bar.Tabs.Count) switch
        {
            FriendTab => PopulateFriends,
            InvitesTab => PopulateInvitations,
            _ => PopulateBlockedPlayers,
        };
        _refresh();
    }

    public void PopulateFriends()
    {
        // FriendsAndI counts the player too, so a count of 1 means no friends; with 3 entries, two
        // rows are drawn.
        Clear(Player.FriendsAndI.Count == 1, "General/SOCIAL_NO_FRIENDS");
        foreach (var friend in Player.FriendsAndI.Where(static friend => friend.PlayerID != Player.ID))
        {
            var line = Add(FriendLineTemplate);
            // GetProfile runs only when the row is clicked, not while the list is drawn.
            line.Init(friend, () => ShowFriendContextMenu(line.Rect, GetProfile(friend)));
        }
    }

    public void PopulateInvitations()
    {
        var social = Player.Social;
        Clear(social.InvitesIn.Count + social.InvitesOut.Count == 0, "General/SOCIAL_NO_INVITES_OR_REQUESTS");
        // A heading appears only above a group with entries: no incoming and two outgoing
        // invitations give one heading and two rows.
        if (social.InvitesIn.Count > 0) Add(HeaderLineTemplate).Init("General/FRIEND_INVITES_TEXT");
        AddLines(social.InvitesIn.Values, ShowReceiveInvitationContextMenu);
        if (social.InvitesOut.Count > 0) Add(HeaderLineTemplate).Init("General/FRIEND_REQUESTS_TEXT");
        AddLines(social.InvitesOut.Values, ShowSentInvitationContextMenu);
    }

    public void PopulateBlockedPlayers()
    {
        Clear(Player.Social.BlocksOut.Count == 0, "General/SOCIAL_NO_BLOCKED_PLAYERS");
        AddLines(Player.Social.BlocksOut.Values, ShowBlockContextMenu);
    }

    public void ShowFriendContextMenu(UiRect rect, ProfileInfo profile) => ToggleMenu(
        rect,
        GetButton("General/REMOVE_TEXT", UniversalButtonType.Red, () => OnRemoveFriendContextClick(profile, PopulateFriends)),
        GetBlockButton(profile, PopulateFriends));

    public void ShowReceiveInvitationContextMenu(UiRect rect, ProfileInfo profile) => ToggleMenu(
        rect,
        GetButton("General/ACCEPT_TEXT", UniversalButtonType.Green, () => OnAcceptInvitationContextClick(profile, PopulateInvitations)),
        GetButton("General/DECLINE_TEXT", UniversalButtonType.Red, () => OnCancelInvitationInContextClick(profile, PopulateInvitations)),
        GetBlockButton(profile, PopulateInvitations));

    public void ShowSentInvitationContextMenu(UiRect rect, ProfileInfo profile) => ToggleMenu(
        rect,
        GetButton("General/CANCEL_TEXT", UniversalButtonType.Red, () => OnCancelInvitationOutContextClick(profile, PopulateInvitations)),
        GetBlockButton(profile, PopulateInvitations));

    public void ShowBlockContextMenu(UiRect rect, ProfileInfo profile) => ToggleMenu(
        rect,
        GetButton("General/UNBLOCK_PLAYER_TEXT", UniversalButtonType.Yellow, () => OnUnblockContextClick(profile, PopulateBlockedPlayers)));

    private static void OnRemoveFriendContextClick(ProfileInfo profile, Action redraw)
    {
        // The redraw follows at once and reads the player's own data, so it relies on the event
        // having changed that data by the time the send returns.
        Send.FriendRemove(profile.ID);
        AudioManager.Current?.PlayOneShot(UIAudioTypes.Error);
        redraw();
    }

    private static void OnBlockPlayerContextClick(ProfileInfo profile, Action redraw)
    {
        // The block and the removal are both sent before the list is drawn once. The block key
        // also stands in the invitation menus, where the same pair is sent.
        Send.FriendBlock(profile);
        Send.FriendRemove(profile.ID);
        redraw();
    }

    private static void OnAcceptInvitationContextClick(ProfileInfo profile, Action redraw)
    {
        Send.FriendInviteAccept(profile);
        redraw();
    }

    private static void OnCancelInvitationInContextClick(ProfileInfo profile, Action redraw)
    {
        Send.FriendInviteDecline([profile.ID]);
        redraw();
    }

    private static void OnCancelInvitationOutContextClick(ProfileInfo profile, Action redraw)
    {
        Send.FriendInviteCancel(profile.ID);
        redraw();
    }

    private static void OnUnblockContextClick(ProfileInfo profile, Action redraw)
    {
        Send.FriendBlockCancel(profile);
        redraw();
    }

    /// <summary>A friend who has never written may be known by his row alone, and needs a name among the blocked.</summary>
    private static ProfileInfo GetProfile(LeaderboardScoreData friend)
    {
        // The friend's PlayerID must be set here; a missing company name becomes an empty string.
        var profile = ProfileInfoManager.Client.Get(friend.PlayerID!);
        profile.UpdateSoft(friend.Level, friend.CompanyName ?? "", simulationVersion: 0);
        return profile;
    }

    private static QelLibUIContextButtonParam GetBlockButton(ProfileInfo profile, Action redraw) =>
        GetButton("General/BLOCK_TEXT", UniversalButtonType.Yellow, () => OnBlockPlayerContextClick(profile, redraw));

    private static QelLibUIContextButtonParam GetButton(Term text, UniversalButtonType type, Action deed) =>
        GetUIButton_Context(text, deed, icon: null, type);

    private void ToggleMenu(UiRect rect, params List<QelLibUIParamBase> buttons)
    {
        // A second click on the same row ends here; a click on another row gives the menu a new
        // target and new keys.
        if (_contextMenu!.HideAndClearIfPossible(rect)) return;

        _contextMenu.SetData(new() { RectTransformTarget = rect, Buttons = buttons });
        _contextMenu.Show();
    }

    private void Clear(bool isEmpty, Term hint)
    {
        foreach (var line in _lines) line.Destroy();
        _lines.Clear();
        // The menu may still be tied to one of the rows just destroyed, so it is closed along with
        // them.
        _contextMenu?.HideAndClear();
        InfoText.Sentence.Say(hint);
        InfoText.SetActive(isEmpty);
    }

    private void AddLines(IEnumerable<ProfileInfo> profiles, Action<UiRect, ProfileInfo> showMenu)
    {
        foreach (var profile in profiles)
        {
            // The variables line and profile are new in every pass, so each click handler keeps
            // its own pair.
            var line = Add(FriendLineTemplate);
            line.Init(profile, () => showMenu(line.Rect, profile));
        }
    }

    private T Add<T>(T template) where T : Component
    {
        var line = template.Copy(Area.Content.Object);
        // The template is hidden, so its copy has to be made active.
        line.SetActive(true);
        _lines.Add(line.Object);
        return line;
    }
}
