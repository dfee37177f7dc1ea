/*
 * Presents an alliance with its facts and the progress of its project, and sets up one key for
 * what the player can do about it. SetInfo fills the sheet and ends in DecideJoinButton, which
 * goes through the obstacles in order and either refuses the key with a reason or gives it an
 * action. The actions are joining, applying through the letter sheet, or being led to build the
 * alliance office. Nothing here changes the player's data; Join sends a request and closes the
 * dialog.
 */
using Client.Flows;
using Client.Leaderboards;
using Client.Services.Notifications;
using Client.Widgets;
using Engine.Interface;
using Simulation.Alliances;
using Simulation.Model;
using Simulation.Players;

namespace Client.Alliances.Search;

/// <summary>Any alliance, with the one key that joins, applies, or says why neither is possible.</summary>
public sealed class UIAlliancesDetails : AllianceSheet
{
    public AllianceCard Card = null!;
    public AllianceFacts Facts = null!;
    public MilestoneTrack ProjectTrack = null!;
    public Key JoinButton = null!;

    /// <summary>
    /// Needs the player's data to be loaded, since the key depends on level, alliance and
    /// applications.
    /// </summary>
    public void SetInfo(AllianceInfo alliance)
    {
        Card.Show(alliance);
        Facts.Show(alliance);
        ShowProject(alliance);
        DecideJoinButton(alliance, PlayerData.Client!);
    }

    public static UIAlliancesDetails Create(Spot parent)
    {
        var sheet = CreateSheet(parent, new UIAlliancesDetails(), "Alliance/ALLIANCES_DETAILS_TEXT", "ShieldStar");
        var upper = Part.Box(sheet, "alliance").High(450);
        sheet.Card = AllianceCard.Create(upper, below: 146).Along(Edge.Left, 0, 380);
        sheet.Facts = AllianceFacts.Create(upper).Filling(left: 380 + Frame.Gap);

        var project = Part.Plate(sheet, "card").High(72);
        TextStyle.CardName.Write(project, "Alliance/PROJECT_OF_THE_WEEK").Along(Edge.Left, 20, 220);
        sheet.ProjectTrack = MilestoneTrack.Create(project, null).Filling(250, 40, 22, 22);
        foreach (var milestone in sheet.ProjectTrack.Milestones) milestone.Points.Hidden();

        sheet.AddCancelKey();
        sheet.JoinButton = sheet.AddKey(Tone.Green, "Alliance/JOIN_TEXT");
        return sheet;
    }

    /// <summary>
    /// The key's action for a player without an alliance office: it clears the screen, opens
    /// building and says why.
    /// </summary>
    private static void LeadToOffice()
    {
        UILeaderboardPanel.Current?.Hide();
        Panel.HideWithDialog();
        UIManager.Current?.NavigateToBuild();
        FloatingNotices.Answer("Alliance/OFFICE_FIRST");
    }

    private static void Join(AllianceInfo alliance)
    {
        Send.AllianceJoin(alliance);
        CloseDialog();
    }

    private static void Apply(AllianceInfo alliance)
    {
        // Set before the sheet is shown, because its SendLetter does nothing without a target.
        Dialog.ApplyToAlliance.TargetAlliance = alliance;
        Dialog.Show(Dialog.ApplyToAlliance);
    }

    private void ShowProject(AllianceInfo alliance)
    {
        // An alliance without a project scale gives an empty list, so no milestone counts as
        // reached.
        var needed = alliance.ProjectScale?.Tiers.ConvertAll(static tier => (long)tier.PointRequirement) ?? [];
        // The count serves as an index below, which needs tiers in ascending order. With 250
        // points and tiers at 100, 200 and 300 it is 2, so milestones 0 and 1 are taken and the
        // third is to come.
        var reached = needed.Count(points => points <= alliance.ProjectPoints);
        ProjectTrack.ShowProgress(alliance.ProjectPoints, needed);
        foreach (var (index, milestone) in ProjectTrack.Milestones.Index())
            milestone.State = index < reached ? RewardState.Taken : RewardState.ToCome;
    }

    /// <summary>
    /// The first case that fits wins, so the order decides which reason the player reads: a closed
    /// alliance is refused before the missing office is mentioned. An alliance with as many members
    /// as its maximum is full, while a level equal to the requirement is enough. What reaches the
    /// last branch is an alliance that takes members by application.
    /// </summary>
    private void DecideJoinButton(AllianceInfo alliance, PlayerData player)
    {
        var mode = alliance.EnlistmentMode;
        // Written first, because TurnAway may replace it with a caption of its own, such as the
        // one for a full alliance.
        JoinButton.Caption.Say(mode == AllianceEnlistmentMode.Invite ? "Alliance/APPLY_TEXT" : "Alliance/JOIN_TEXT");

        if (mode == AllianceEnlistmentMode.Closed) TurnAway("Alliance/ALLIANCE_CLOSED_TOOLTIP_TEXT", "Alliance/ALLIANCE_TYPE_CLOSED_TEXT");
        else if (SandboxData.Client!.AllianceOffice is null) Offer(JoinButton, LeadToOffice);
        else if (player.Alliance?.ID == alliance.ID) TurnAway("Alliance/ALREADY_PART_OF_THIS_ALLIANCE");
        else if (OwnSeat?.Role == AllianceRole.CEO) TurnAway("Alliance/CEO_CANT_JOIN_TOOLTIP_TEXT");
        else if (alliance.MembersCount >= alliance.MembersCountMax) TurnAway("Alliance/ALLIANCE_FULL_TOOLTIP_TEXT", "General/FULL_TEXT");
        else if (player.LevelInfo.Level < alliance.EnlistmentLevelRequirement) TurnAway("Alliance/ALLIANCE_LEVEL_REQUIREMENT_TOOLTIP_TEXT");
        else if (mode == AllianceEnlistmentMode.Open) Offer(JoinButton, () => OnJoinClicked(alliance));
        else DecideOnApplying(alliance, player.AllianceApplications);
    }

    /// <summary>
    /// A pending application comes first, so that it is shown as pending even when a limit is
    /// reached too. Then come the alliance's limit on incoming applications and the player's on
    /// outgoing ones; reaching either is enough to refuse.
    /// </summary>
    private void DecideOnApplying(AllianceInfo alliance, List<AllianceInfo> asked)
    {
        var limits = Rules.AllianceGeneral;
        if (asked.Exists(other => other.ID == alliance.ID))
        {
            TurnAway("Alliance/ALLIANCE_PENDING_TOOLTIP_TEXT", "General/PENDING");
            // Set after TurnAway, so that orange is the tone that remains.
            JoinButton.Tone = Tone.Orange;
        }
        else if (alliance.ApplicationsCount >= limits.ApplicationIncomingMax) TurnAway("Alliance/ALLIANCE_APPLICATION_LIST_FULL_TOOLTIP_TEXT");
        else if (asked.Count >= limits.ApplicationOutgoingMax) TurnAway("Alliance/PLAYER_APPLICATION_LIST_FULL_TOOLTIP_TEXT");
        else Offer(JoinButton, () => Apply(alliance));
    }

    /// <summary>
    /// Without a caption of its own the key keeps the one that DecideJoinButton wrote.
    /// </summary>
    private void TurnAway(Term reason, Term? caption = null)
    {
        Refuse(JoinButton, reason);
        if (caption is not null) JoinButton.Caption.Say(caption);
    }

    private void OnJoinClicked(AllianceInfo alliance)
    {
        // A player who has no alliance joins at once. A member of another one is asked first; his
        // own alliance was already turned away in DecideJoinButton.
        if (AllianceData.Client is null) Join(alliance);
        else AskToConfirm(JoinButton, () => Join(alliance));
    }
}
