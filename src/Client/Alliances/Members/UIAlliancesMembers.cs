/*
 * Keeps the member list and the foot keys in step with the alliance, and opens the menu for a
 * clicked member. OnCreated subscribes to the alliance events and OnDestroyed takes the handlers
 * off again. The handlers do nothing while the page is inactive, because OnEnabled redraws
 * everything and so catches up on what was missed. A click on a row leads to SelectMember, which
 * builds a menu from the player's own seat and the clicked member. The actions of that menu mostly
 * open a dialog in the matching mode.
 */
using Client.Chat;
using Client.Interface.Lists;
using Client.Interface.Tooltips;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Simulation.Alliances;
using Simulation.Chat;
using Simulation.Goals;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.Alliances.Members;

/// <summary>The members of the alliance. A click on somebody offers what the player's role may do to him.</summary>
public sealed partial class UIAlliancesMembers : AlliancePage
{
    public Label MembersText = null!;
    public Key ChatButton = null!;
    public Key PermissionsButton = null!;
    public Key ApplicationsButton = null!;
    public Badge ApplicationsWaiting = null!;
    public RowList<UILoopListItemAllianceMember> MembersLoopListView = null!;

    /// <summary>
    /// Rebuilds the whole list from the alliance's current data. Without an alliance the old rows
    /// stay as they are.
    /// </summary>
    public void UpdateMembers()
    {
        if (AllianceData.Client is not { } alliance) return;

        // Its row may show somebody else in a moment.
        if (ContextMenu.IsVisible && ContextMenu.Target?.Get<UILoopListItemAllianceMember>() is not null) ContextMenu.Hide();

        MembersText.Text = $"{alliance.Members.Count}/{alliance.GetMemberCap()}";
        // The highest role value comes first. Equal roles are ordered by company name, compared by
        // character code, so "Zeta" stands before "alpha".
        var members = alliance.Members.Values
            .OrderByDescending(member => member.Role).ThenBy(member => member.Profile.CompanyName, StringComparer.Ordinal);
        // The click handler captures the member together with the row that shows him, so that the
        // menu opens beside that row.
        MembersLoopListView.Show(members, (row, member) => row.SetItemData(member, () => SelectMember(member, row.Get<UiRect>()!)), fromStart: true);
    }

    /// <summary>
    /// Shows the keys that the player's own role entitles him to. Without a seat the keys keep
    /// their last state.
    /// </summary>
    public void UpdateButtons()
    {
        if (OwnSeat is not { } own) return;

        PermissionsButton.SetActive(own.Role != AllianceRole.Member);
        ApplicationsButton.SetActive(own.Holds(Rules.AlliancePermissions.ManageApplications));
        // The ! relies on there being an alliance whenever OwnSeat has a value.
        ApplicationsWaiting.Count = AllianceData.Client!.Applications.Count;
    }

    /// <summary>
    /// Target and Pivot are added here, so that the two methods that build the menu need to know
    /// nothing about the row.
    /// </summary>
    public void SelectMember(AllianceMemberData member, UiRect itemRect)
    {
        if (OwnSeat is not { } own) return;

        var menu = member == own ? OfferLeaving(own) : OfferActions(own, member);
        ContextMenu.Show(menu with { Target = itemRect, Pivot = UIPivot.Right });
    }

    /// <summary>
    /// Each subscription here needs its counterpart in OnDestroyed.
    /// </summary>
    protected override void OnCreated()
    {
        AllianceEventHandling.AllianceMemberInfoChanged += OnAllianceMemberInfoChanged;
        AllianceEventHandling.AllianceProjectProgressed += OnAllianceProjectProgress;
        AllianceEventHandling.AllianceMemberJoined += OnAllianceMemberJoined;
        AllianceEventHandling.AllianceMemberLeft += OnAllianceMemberLeft;
        AllianceEventHandling.ApplicationsChanged += OnApplicationsChanged;
    }

    /// <summary>
    /// The events are reached through the type and not through the page, so a handler left behind
    /// would keep the destroyed page in memory and still be called.
    /// </summary>
    protected override void OnDestroyed()
    {
        AllianceEventHandling.AllianceMemberInfoChanged -= OnAllianceMemberInfoChanged;
        AllianceEventHandling.AllianceProjectProgressed -= OnAllianceProjectProgress;
        AllianceEventHandling.AllianceMemberJoined -= OnAllianceMemberJoined;
        AllianceEventHandling.AllianceMemberLeft -= OnAllianceMemberLeft;
        AllianceEventHandling.ApplicationsChanged -= OnApplicationsChanged;
    }

    protected override void OnEnabled()
    {
        Logger.Log("UIAlliancesMembers - Members window opened.");
        UpdateMembers();
        UpdateButtons();
        TutorialTrigger.ViewShown("AlliancesMembersView");
    }

    /// <summary>
    /// The CEO is offered to delete the alliance where anybody else is offered to leave it. Text
    /// and mode both follow from isHead, so that the button and the dialog agree.
    /// </summary>
    private static UIAlliancesContextMenuParam OfferLeaving(AllianceMemberData own)
    {
        var isHead = own.Role == AllianceRole.CEO;
        var mode = isHead ? UIAlliancesLeaveAndDelete.Modes.Delete : UIAlliancesLeaveAndDelete.Modes.Leave;
        return new()
        {
            RedButtonText = Texts.Translate(isHead ? "General/INVENTORY_DELETE_BTN" : "Alliance/LEAVE_TEXT"),
            RedButtonAction = () => Dialog.Show(Dialog.LeaveAndDelete.SetData(mode)),
        };
    }

    /// <summary>
    /// An action is null where it isn't open to the player. Grey and green carry the same text and
    /// exactly one of them has an action: for a friend the grey one plays the error sound, for
    /// anybody else the green one sends an invitation.
    /// </summary>
    private static UIAlliancesContextMenuParam OfferActions(AllianceMemberData own, AllianceMemberData member)
    {
        var isFriend = PlayerData.Client!.FriendsAndI.Exists(friend => friend.PlayerID == member.Profile.ID);
        return new()
        {
            GrayButtonText = Texts.Translate("General/FRIEND_TEXT"),
            GrayButtonAction = isFriend ? () => Play(UIAudioTypes.Error) : null,
            GreenButtonText = Texts.Translate("General/FRIEND_TEXT"),
            GreenButtonAction = isFriend ? null : () => InviteAsFriend(member),
            BlueButtonText = Texts.Translate("Alliance/PROMOTE_TEXT"),
            BlueButtonAction = own.CanPromote(member) ? () => Ask(member, UIAlliancesMemberActions.Modes.Promote) : null,
            YellowButtonText = Texts.Translate("Alliance/DEMOTE_TEXT"),
            YellowButtonAction = own.CanDemote(member) ? () => Ask(member, UIAlliancesMemberActions.Modes.Demote) : null,
            RedButtonText = Texts.Translate("Alliance/KICK_TEXT"),
            RedButtonAction = own.CanKick(member) ? () => Ask(member, UIAlliancesMemberActions.Modes.Kick) : null,
        };
    }

    /// <summary>
    /// Sends the invitation, reports the step to the goal system, and then opens the member dialog
    /// in its friend mode.
    /// </summary>
    private static void InviteAsFriend(AllianceMemberData member)
    {
        Send.FriendInvite(member.Profile);
        Send.GoalInvokeTaskAction(GoalSystem.HardCoded.Actions.AddFriend);
        Ask(member, UIAlliancesMemberActions.Modes.Friend);
    }

    private static void Ask(AllianceMemberData member, UIAlliancesMemberActions.Modes mode) =>
        Dialog.Show(Dialog.MemberActions.SetData(member, mode));

    /// <summary>
    /// The alliance panel is hidden before the chat comes up, and the channel is selected before
    /// the chat is shown. Without a current chat panel the three calls are skipped, but the
    /// alliance panel is hidden all the same.
    /// </summary>
    private static void OpenChat()
    {
        if (AllianceData.Client is not { } alliance) return;

        Panel.HideWithDialog();
        UIChatPanel.Current?.SelectChannel(ChatManager.Client.GetChat(alliance, isManagement: false));
        UIChatPanel.Current?.ShowMessagePanel();
        UIChatPanel.Current?.Show();
    }

    /// <summary>
    /// A changed role can move a row in the list and also change which keys the player sees, so
    /// both are redrawn.
    /// </summary>
    private void OnAllianceMemberInfoChanged()
    {
        if (!IsActiveAndEnabled) return;

        UpdateMembers();
        UpdateButtons();
    }

    /// <summary>
    /// The ID isn't needed, as the whole list is built anew.
    /// </summary>
    private void OnAllianceMemberJoined(string profileID)
    {
        if (IsActiveAndEnabled) UpdateMembers();
    }

    /// <summary>When it is the player, the panel closes instead.</summary>
    private void OnAllianceMemberLeft(string profileID)
    {
        if (IsActiveAndEnabled && profileID != PlayerData.Client!.ID) UpdateMembers();
    }

    /// <summary>
    /// The rows show project points, so progress in the project makes them out of date.
    /// </summary>
    private void OnAllianceProjectProgress()
    {
        if (IsActiveAndEnabled) UpdateMembers();
    }

    /// <summary>
    /// Applications appear on this page in the foot alone, so the list is left as it is.
    /// </summary>
    private void OnApplicationsChanged(string applicantID)
    {
        if (IsActiveAndEnabled) UpdateButtons();
    }
}
