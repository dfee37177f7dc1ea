/*
 * Lists the alliances that the player has applied to and lets him look at them or withdraw. The
 * rows come from the player's data, read when the sheet is enabled and again when an event reports
 * a change to his applications. Choosing a row opens a menu, whose keys lead to the details or to
 * Withdraw.
 */
using Client.Interface.Lists;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Simulation.Alliances;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Alliances.Search;

/// <summary>The alliances that the player has written to. He can take his letter back.</summary>
public sealed class UIAlliancesOutgoingApplications : AllianceSheet
{
    public Label ApplicationsText = null!;
    public RowList<UILoopListItemAlliance> Applications = null!;
    public Key InfoButton = null!;

    public void UpdateApplications()
    {
        // The heading sets the count against the allowed number, so two applications of at most
        // five read as 2/5.
        var asked = PlayerData.Client!.AllianceApplications;
        ApplicationsText.Text = LocalizationHelper.FormatAttribute(
            Texts.Translate("Alliance/APPLICATIONS_TEXT"), $"{asked.Count}/{Rules.AllianceGeneral.ApplicationOutgoingMax}");
        Applications.Show(asked, static (row, alliance) => row.SetItemData(alliance, () => ShowMenu(row, alliance)), fromStart: true);
    }

    public static UIAlliancesOutgoingApplications Create(Spot parent)
    {
        var sheet = CreateSheet(parent, new UIAlliancesOutgoingApplications(), "Alliance/APPLICATIONS_TEXT", "Email");
        var head = Part.Row(sheet, "head", 12).High(46);
        sheet.ApplicationsText = TextStyle.Heading.Write(head).Stretching();
        sheet.InfoButton = Key.CreateSquare(head, Tone.Blue, "Help").Sized(46, 44).Calling(sheet.OnInfoClicked);
        sheet.Applications = RowList<UILoopListItemAlliance>.Create(sheet, UILoopListItemAlliance.Create)
            .SayingWhenEmpty("Alliance/NONE_ASKED").High(428);
        return sheet;
    }

    /// <summary>
    /// The subscription lasts as long as the sheet exists, so the event also comes while it is
    /// hidden. OnApplicationsChanged ignores it then, and OnEnabled catches up.
    /// </summary>
    protected override void OnCreated() => AllianceEventHandling.ApplicationsChanged += OnApplicationsChanged;
    protected override void OnDestroyed() => AllianceEventHandling.ApplicationsChanged -= OnApplicationsChanged;
    protected override void OnEnabled() => UpdateApplications();

    private static void ShowMenu(UILoopListItemAlliance row, AllianceInfo alliance) => ContextMenu.Show(new()
    {
        Target = row.Get<UiRect>(),
        Pivot = UIPivot.Right,
        BlueButtonText = Texts.Translate("Alliance/ALLIANCES_DETAILS_TEXT"),
        BlueButtonAction = () => Dialog.ShowDetails(alliance),
        RedButtonText = Texts.Translate("General/REMOVE_TEXT"),
        RedButtonAction = () => Withdraw(alliance),
    });

    private static void Withdraw(AllianceInfo alliance)
    {
        // Withdrawing uses the same message as a rejection, with the player's own ID as the
        // applicant. The list isn't touched here; UpdateApplications reads it afresh at the next
        // change or opening.
        Send.AllianceMemberApplicationReject(alliance.ID, PlayerData.Client!.ID);
        ContextMenu.Hide();
        CloseDialog();
    }

    /// <summary>An alliance has answered, or is no more. The open menu may be about it.</summary>
    private void OnApplicationsChanged(string applicantID)
    {
        // The event names an applicant, who may be someone else; then neither the menu nor the
        // list is disturbed.
        if (!IsActiveAndEnabled || applicantID != PlayerData.Client?.ID) return;

        ContextMenu.Hide();
        UpdateApplications();
    }

    private void OnInfoClicked() => Explain(InfoButton, Texts.Translate("Alliance/APPLICATIONS_INFO_TOOLTIP_DESC"), UIPivot.Left);
}
