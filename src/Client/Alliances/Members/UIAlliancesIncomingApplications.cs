/*
 * Lists the applications to the alliance and answers them. SelectedApplication steers the two keys
 * for a single player, while rejecting all needs no choice. After an answer is sent, AwaitAnswer
 * clears the choice and shows the pending mark; ApplicationsChanged takes the mark off and has the
 * list drawn again from AllianceData, so the sheet itself removes nothing from it. The handler is
 * bound from creation to destruction and therefore also runs while the sheet is hidden.
 */
using Client.Interface.Lists;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Localization;

namespace Client.Alliances.Members;

/// <summary>The players who would like to join. The chosen one shows his letter, and can be taken or turned down.</summary>
public sealed class UIAlliancesIncomingApplications : AllianceSheet
{
    public Label ApplicationsText = null!;
    public RowList<UILoopListItemAllianceApplication> ApplicationsLoopListView = null!;
    public Key RejectAllButton = null!;
    public Key RejectButton = null!;
    public Key AcceptButton = null!;
    public Image PendingObject = null!;

    [NotAuthored] public bool IsPending { get => PendingObject.Object.ActiveSelf; set => PendingObject.SetActive(value); }

    public AllianceApplicationData? SelectedApplication { get; private set; }

    /// <summary>
    /// Read from the alliance at each use; without one it is a fresh empty list.
    /// </summary>
    private static List<AllianceApplicationData> Applications => AllianceData.Client?.Applications ?? [];

    /// <summary>The one that is chosen already is let go.</summary>
    public void SelectApplication(AllianceApplicationData? application)
    {
        Key.PassOverDoubleClick();
        // Clicking A twice clears the choice. Passing null clears it whatever was chosen: null
        // differs from A, so null itself is stored.
        SelectedApplication = application == SelectedApplication ? null : application;
        if (SelectedApplication is { } chosen)
        {
            // The key holds on to this application, so its action doesn't depend on what
            // SelectedApplication is by then.
            Offer(AcceptButton, () => OnAcceptApplication(chosen));
            Offer(RejectButton, () => OnRejectApplication(chosen), Tone.Red);
        }
        else
        {
            Refuse(AcceptButton, "Alliance/SELECT_APPLICATION_FIRST_TOOLTIP_TEXT");
            Refuse(RejectButton, "Alliance/SELECT_APPLICATION_FIRST_TOOLTIP_TEXT");
        }

        // Has the rows drawn again, so that ShowRow marks the new choice and unmarks the former
        // one.
        ApplicationsLoopListView.Refresh();
    }

    public void UpdateApplications()
    {
        var most = Rules.AllianceGeneral.ApplicationIncomingMax;
        ApplicationsText.Text = LocalizationHelper.FormatAttribute(Texts.Translate("Alliance/APPLICATIONS_TEXT"), $"{Applications.Count}/{most}");
        if (Applications.Count > 0) Offer(RejectAllButton, OnRejectAllApplications, Tone.Red);
        else Refuse(RejectAllButton);
        ApplicationsLoopListView.Show(Applications, ShowRow, fromStart: true);
    }

    public void OnAcceptApplication(AllianceApplicationData application)
    {
        // Checked at the click, as members may have joined since the choice. With a cap of 20 and
        // 20 members the tooltip appears, nothing is sent and the choice stays.
        if (AllianceData.Client is { } alliance && alliance.Members.Count >= alliance.GetMemberCap())
        {
            Explain(AcceptButton, Texts.Translate("Alliance/ALLIANCE_FULL_TOOLTIP_TEXT"));
            return;
        }

        Send.AllianceMemberApplicationAccept(application);
        AwaitAnswer();
    }

    public void OnRejectApplication(AllianceApplicationData application)
    {
        Reject(application);
        AwaitAnswer();
    }

    public void OnRejectAllApplications()
    {
        // Sends one rejection per application. The key then stays refused until UpdateApplications
        // offers it again.
        Applications.ForEach(Reject);
        Refuse(RejectAllButton);
        AwaitAnswer();
    }

    public void OnApplicationsChanged(string applicantID)
    {
        // Comes before the return, or the mark would still be there when a hidden sheet is opened
        // again. OnEnabled takes care of the rest.
        IsPending = false;
        if (!IsActiveAndEnabled) return;

        // The chosen application may be gone from the list; clearing it also refuses the two keys
        // that would still act on it.
        if (SelectedApplication is { } chosen && !Applications.Contains(chosen)) SelectApplication(null);
        UpdateApplications();
    }

    public static UIAlliancesIncomingApplications Create(Spot parent)
    {
        var sheet = CreateSheet(parent, new UIAlliancesIncomingApplications(), "Alliance/APPLICATIONS_TEXT", "Email");
        sheet.ApplicationsText = TextStyle.Heading.Write(sheet).High(34);
        sheet.ApplicationsLoopListView = RowList<UILoopListItemAllianceApplication>.Create(sheet, UILoopListItemAllianceApplication.Create)
            .SayingWhenEmpty("Alliance/NO_APPLICATIONS").High(440);
        sheet.PendingObject = Pending.Create(sheet.ApplicationsLoopListView);
        sheet.RejectAllButton = sheet.AddKey(Tone.Red, "Alliance/REJECT_ALL");
        Part.Gap(sheet.Foot);
        sheet.RejectButton = sheet.AddKey(Tone.Red, "Alliance/REJECT");
        sheet.AcceptButton = sheet.AddMainKey("Alliance/ACCEPT");
        return sheet;
    }

    protected override void OnCreated() => AllianceEventHandling.ApplicationsChanged += OnApplicationsChanged;

    /// <summary>
    /// Pairs with OnCreated: the event would otherwise hold on to the destroyed sheet and go on
    /// calling it.
    /// </summary>
    protected override void OnDestroyed() => AllianceEventHandling.ApplicationsChanged -= OnApplicationsChanged;

    protected override void OnEnabled()
    {
        SelectApplication(null);
        UpdateApplications();
    }

    private static void Reject(AllianceApplicationData application) =>
        Send.AllianceMemberApplicationReject(AllianceData.Client?.ID ?? 0, application.Profile.ID);

    private void ShowRow(UILoopListItemAllianceApplication row, AllianceApplicationData application)
    {
        row.SetItemData(application, () => SelectApplication(application));
        row.HandleItemState(application == SelectedApplication);
    }

    private void AwaitAnswer()
    {
        // Refuses the accept and reject keys as well, so a second click can't answer the same
        // application again.
        SelectApplication(null);
        IsPending = true;
    }
}
