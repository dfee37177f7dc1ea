/*
 * Plays the life of an alliance through clicks in the client: searching, applying, joining,
 * founding, ranking members, leaving and deleting. A test first fills _pilot by starting a game,
 * often through OpenWithOffice, since without an office the alliance key leads to the shop. The
 * helpers then drive whichever page is open, so the order of the clicks is part of each test.
 * Results are checked on two sides: what the pilot sees, and the state behind it in
 * AllianceData.Client and the pilot's owner. Restarts in between show that a change has been kept
 * and does not merely stand in the client.
 */
using Client.Alliances;
using Client.Alliances.Editing;
using Client.Alliances.Search;
using Client.Hud;
using Engine.Interface;
using Simulation.Alliances;
using Simulation.Chat;
using Simulation.Configuration;

namespace Play.Tests.Alliances;

public sealed class MembershipTests : PlayedTest
{
    // The key of the alliances leads to the shop for as long as there is no office.
    private static readonly string[] ClicksThatBuildTheOffice =
        ["AllianceIcon", "UIGameShop > Alliance/ALLIANCE_OFFICE", "@545,670", "UIPlacementPanel > ConfirmButton"];

    /// <summary>
    /// Null until the test has called Start, directly or through OpenWithOffice; the click helpers
    /// need it before that first use.
    /// </summary>
    private Pilot _pilot = null!;

    private static UIAlliancesPanel Panel => UIAlliancesPanel.Instance;
    private static UIAlliancesDialog Dialog => UIAlliancesDialog.Instance;
    private static UIAlliancesCreateAndEdit Form => Panel.CreateEditView;
    /// <summary>
    /// Read anew at each use, so it follows a change of alliance and a restart. It must not be used
    /// where no alliance is expected; those checks read AllianceData.Client itself.
    /// </summary>
    private static AllianceData Own => AllianceData.Client!;

    /// <summary>
    /// Goes through two ways in: Gute Fahrt has to accept an application, while Open Road takes the
    /// newcomer at once. It also keeps a task running past the departure, to see what the client
    /// does with a task that has no page.
    /// </summary>
    [Test]
    public void ANewcomerSearchesAppliesIsTakenChangesOverAndLeaves()
    {
        OpenWithOffice();
        Click("Alliance/TAB_SEARCH");
        Click("Alliance/SHOW_FILTERS_TEXT", "UIAlliancesSearch > LanguageInputField");
        Write(Dialog.LanguageSelector.Filter, "DEU");
        Click("Deutsch", "Alliance/SELECT_TEXT");
        // One step back in the enlistment filter is taken together with the language, and the two
        // must leave a single alliance in the list.
        _pilot.Click(Panel.SearchView.EnlistmentMode.Back);
        Click("SearchButton");
        Assert.That(ListFound(), Is.EqualTo(new[] { "Gute Fahrt [bot]" }));

        Click("Gute Fahrt");
        Apply();
        Click("Alliance/SENT_APPLICATIONS", "UIAlliancesOutgoingApplications > Gute Fahrt", "General/REMOVE_TEXT");
        // Taking the letter back does not show at once in the owner's list. Apply below expects
        // exactly one application, so the old one has to be gone first.
        _pilot.PlayUntil(() => _pilot.Owner.AllianceApplications.Count == 0, 5);
        Click("Gute Fahrt");
        Apply();
        Click("Gute Fahrt");
        IsRefused("JoinButton", "Alliance/ALLIANCE_PENDING_TOOLTIP_TEXT");
        // Nobody clicks to accept here: the alliance answers by itself, and the client is played
        // until it has one.
        _pilot.PlayUntil(() => AllianceData.Client is not null, 45);
        _pilot.Sees("Alliance/DONATE_TO_ALLIANCE_TEXT");
        // Acceptance must also close the open dialog, and a plain member gets no key to edit the
        // alliance.
        Assert.That((Own.Name, Dialog.IsVisible, _pilot.CanSee("EditButton")), Is.EqualTo(("Gute Fahrt [bot]", false, false)));

        Click("Alliance/TAB_SEARCH", "Alliance/SHOW_FILTERS_TEXT", "ClearLanguageButton");
        _pilot.Click(Panel.SearchView.EnlistmentMode.On);
        FilterByMembersAndTag();
        Click("SearchButton", "Harbour Circle");
        IsRefused("JoinButton", "Alliance/ALLIANCE_CLOSED_TOOLTIP_TEXT");
        Click("CancelKey", "Open Road", "JoinButton");
        // The first click on the key only asks, so the old membership must still stand until the
        // confirmation.
        Assert.That(Own.Name, Is.EqualTo("Gute Fahrt [bot]"), "changing over takes a second click");
        Click("General/CONFIRM_PURCHASE_TITLE");
        _pilot.Restart();
        Assert.That(Own.Name, Is.EqualTo("Open Road [bot]"));

        Click("AllianceIcon", "Tabs[3]");
        Click("UILoopListItemAllianceMember");
        Assert.That(ListOffered(), Is.EqualTo(new[] { "Make friends" }), "a plain member has no say over the others");
        Click("General/FRIEND_TEXT", "General/OK_TEXT", "Alliance/TAB_PROJECT");
        _pilot.TakeTask(_pilot.Owner.AllianceProject!.Tasks[0]);
        Click("Tabs[3]", "Widgets/YOU", "Alliance/LEAVE_TEXT", "UIAlliancesLeaveAndDelete > ConfirmButton");
        // The null is cast so that both tuples have the same element types and can be compared.
        Assert.That((AllianceData.Client, Panel.IsVisible), Is.EqualTo(((AllianceData?)null, false)));

        // The task is still there after leaving. Its whole limit and one minute more are skipped,
        // so that it has run out when the badge is looked at.
        _pilot.Skip(_pilot.Owner.AllianceProject.TaskInProgress!.Variant.Limit.ToTimeSpan() + TimeSpan.FromMinutes(1));
        Click("AllianceIcon");
        _pilot.Press("Escape");
        Assert.That(ResourceUIHandler.Instance.AllianceIcon.Badge.Text, Is.Empty, "there is no page on which to end the task");
    }

    /// <summary>
    /// Opens the details of a made-up alliance directly, without a search, and puts one obstacle
    /// after another in the way of the join key.
    /// </summary>
    [Test]
    public void TheKeyThatJoinsLeadsToTheOfficeOrSaysWhatIsInTheWay()
    {
        _pilot = Start(company: 20);
        // The alliance is full as well, yet the missing office must be named first.
        ShowDetails(alliance => alliance.MembersCount = alliance.MembersCountMax);
        Click("JoinButton");
        _pilot.Sees("Alliance/OFFICE_FIRST");
        // The join key has already led to the shop, so the first of the four clicks, the one on
        // AllianceIcon, is left out.
        Click(ClicksThatBuildTheOffice[1..]);
        _pilot.Press("Escape");

        var limits = Parameters.Current.AllianceGeneral;
        // The IDs run from 1 to the limit. None may be 99, the ID of the sample, or the case of
        // the full list would turn into that of the pending application.
        var others = Enumerable.Range(1, limits.ApplicationOutgoingMax).Select(id => new AllianceInfo(new AllianceData { ID = id }));
        // This is the owner's live list, so what a case adds to it is what the client checks
        // against.
        var asked = _pilot.Owner.AllianceApplications;
        (Action<AllianceInfo> Arrange, string Reason)[] cases =
        [
            (alliance => (alliance.MembersCount, alliance.EnlistmentLevelRequirement) = (15, 21), "Alliance/ALLIANCE_FULL_TOOLTIP_TEXT"),
            (alliance => alliance.EnlistmentLevelRequirement = 21, "Alliance/ALLIANCE_LEVEL_REQUIREMENT_TOOLTIP_TEXT"),
            (alliance => alliance.ApplicationsCount = limits.ApplicationIncomingMax, "Alliance/ALLIANCE_APPLICATION_LIST_FULL_TOOLTIP_TEXT"),
            (_ => asked.AddRange(others), "Alliance/PLAYER_APPLICATION_LIST_FULL_TOOLTIP_TEXT"),
            (asked.Add, "Alliance/ALLIANCE_PENDING_TOOLTIP_TEXT"),
        ];
        // The first case breaks two conditions, 15 members and level 21, and expects the full
        // alliance to be named: the order of the reasons is tested too. The last case adds the
        // shown alliance itself to the list.
        foreach (var (arrange, reason) in cases)
        {
            ShowDetails(arrange);
            IsRefused("JoinButton", reason);
            // Without this the full list of one case would still be there in the next, which
            // expects another reason.
            asked.Clear();
        }

        // Starts from an alliance whose required level of 20 the company of 20 just meets, then
        // lets the case change it. A case that sets 21 misses by one.
        static void ShowDetails(Action<AllianceInfo> arrange)
        {
            var alliance = new AllianceInfo(new AllianceData { ID = 99, Name = "Sample", EnlistmentMode = AllianceEnlistmentMode.Invite });
            alliance.EnlistmentLevelRequirement = 20;
            arrange(alliance);
            Dialog.ShowDetails(alliance);
        }
    }

    [Test]
    public void WhoHasAskedEnoughAlliancesTakesOneLetterBackFirst()
    {
        OpenWithOffice();
        var limits = Parameters.Current.AllianceGeneral;
        // The parameters are shared with other tests, so the usual limit is kept here and put back
        // in the finally block even when a check fails.
        var usual = limits.ApplicationOutgoingMax;
        limits.ApplicationOutgoingMax = 1;
        try
        {
            Click("Alliance/TAB_SEARCH", "Lantern League");
            Apply();
            Click("Gute Fahrt");
            // One letter is out and the limit is 1, so a second alliance cannot be asked until the
            // first letter has been taken back.
            IsRefused("JoinButton", "Alliance/PLAYER_APPLICATION_LIST_FULL_TOOLTIP_TEXT");
            Click("CancelKey", "Alliance/SENT_APPLICATIONS", "UIAlliancesOutgoingApplications > Lantern League", "General/REMOVE_TEXT");
            _pilot.PlayUntil(() => _pilot.Owner.AllianceApplications.Count == 0, 5);
            Click("Gute Fahrt");
            Apply();
        }
        finally { limits.ApplicationOutgoingMax = usual; }
    }

    /// <summary>
    /// Runs the founder's side from the form to the deletion. Later steps rest on earlier ones: the
    /// changed terms bring applications, the accepted applicant is the member who is promoted, and
    /// he must be gone before the alliance can be deleted.
    /// </summary>
    [Test]
    public void AFounderPaysForHisEmblemChangesTheTermsAndDecidesWhoBelongs()
    {
        OpenWithOffice();
        var notes = _pilot.Owner.Notes;
        // The bracketed ending that simulated alliances carry is not open to a player, so this
        // name must be turned down.
        FillForm("Fake [bot]");
        Click("UIAlliancesCreateAndEdit > ConfirmButton");
        _pilot.Sees("Alliance/INVALID_NAME");
        // the click that closes these words counts
        Write(Form.AllianceNameInputField, "  <b>Night Shift ");
        Click("Alliance/DESIGN_EMBLEM");
        // A frame with a price is needed, because the purchase and its share in the founding cost
        // are checked below.
        var frame = Parameters.Current.AllianceLogo.Frames.First(part => part.Price.Amount > 0);
        TurnTo(frame);
        // The purchase is first cancelled and then confirmed, which shows that cancelling leads
        // back to the selector with the choice still in place.
        Click("Alliance/SELECT_TEXT", "General/CANCEL_TEXT", "Alliance/SELECT_TEXT", "UIAlliancesPurchaseLogoParts > ConfirmButton");
        _pilot.Click(Form.ConfirmButton);
        _pilot.Sees("Alliance/DONATE_TO_ALLIANCE_TEXT");
        var price = Parameters.Current.AllianceGeneral.CreationCostNotes + frame.Price.GetNotesValue();
        // The name was typed with two spaces before it and one after; the saved one has lost them
        // but kept its tag.
        Assert.That((Own.Name, Own.Logo.Frame, Own.RegionID, _pilot.Owner.Notes), Is.EqualTo(("<b>Night Shift", frame, "Europe", notes - price)));
        // The name holds a tag, which the card must show as plain letters and not obey.
        Assert.That(Panel.MyAllianceView.Card.Name.ReadsTags, Is.False);

        EditTermsAndEmblem();
        _pilot.Hurry(TimeSpan.FromMinutes(7), () => Own.Applications.Count == 3);
        // Both profiles are taken now, since accepting and rejecting change the list and its
        // indices.
        var (first, second) = (Own.Applications[0].Profile, Own.Applications[1].Profile);
        Click("Tabs[3]", "ApplicationsButton");
        IsRefused("AcceptButton", "Alliance/SELECT_APPLICATION_FIRST_TOOLTIP_TEXT");
        Click(first.CompanyName, "AcceptButton", second.CompanyName, "RejectButton");

        // Somebody else has been quicker, so the server has nothing to do.
        Dialog.IncomingApplications.OnAcceptApplication(new(second, ""));
        // Even an acceptance that changes nothing must end the waiting state, or the page would
        // stay locked.
        _pilot.PlayUntil(() => !Dialog.IncomingApplications.IsPending, 5);
        Click("RejectAllButton");
        _pilot.Sees("Alliance/NO_APPLICATIONS");
        _pilot.Press("Escape");
        // Of three applicants one was accepted, one rejected and the third removed with the rest,
        // so two members remain.
        Assert.That(Own.Members.Keys, Is.EquivalentTo(new[] { _pilot.Owner.ID, first.ID }));

        Decide(first.CompanyName, "Alliance/PROMOTE_TEXT");
        Assert.That(Own.Members[first.ID].Role, Is.EqualTo(AllianceRole.Manager));
        Decide(first.CompanyName, "Alliance/DEMOTE_TEXT");
        Assert.That(Own.Members[first.ID].Role, Is.EqualTo(AllianceRole.Member));
        Click("Widgets/YOU", "General/INVENTORY_DELETE_BTN");
        // The head cannot delete the alliance while another member belongs to it. After the kick
        // below, the same way leads through.
        IsRefused("UIAlliancesLeaveAndDelete > ConfirmButton", "Alliance/CEO_CANT_DELETE_TOOLTIP_TEXT");
        Click("CancelKey");
        Decide(first.CompanyName, "Alliance/KICK_TEXT");
        _pilot.Restart();

        Click("AllianceIcon", "Tabs[3]", "Widgets/YOU", "General/INVENTORY_DELETE_BTN");
        Click("UIAlliancesLeaveAndDelete > ConfirmButton", "General/CONFIRM_PURCHASE_TITLE");
        Assert.That(AllianceData.Client, Is.Null);
    }

    /// <summary>
    /// Uses a second client next to the pilot's, so that each change made by one is also seen by
    /// the other. The guest applies, is rejected, accepted while away, kicked while present, and in
    /// the end made head.
    /// </summary>
    [Test]
    public void TwoPlayersFindEachOtherAndOneHandsTheAllianceOver()
    {
        OpenWithOffice();
        FillForm("Night Shift");
        // Turns the terms from open to invitation, so that the guest has to send a letter.
        _pilot.Click(Form.EnlistmentMode.Back);
        _pilot.Click(Form.ConfirmButton);
        Click("Tabs[3]");
        var guest = _pilot.Invite(company: 15);
        Ask(guest, ClicksThatBuildTheOffice);
        guest.Do("press Escape\nclick AllianceIcon");

        AskToApply(guest);
        // The test knows the guest by ID alone; the company name, which the later queries need, is
        // read from the application.
        var name = Own.Applications.Single(application => application.Profile.ID == Guest.ID).Profile.CompanyName;
        Click("ApplicationsButton", $"UIAlliancesIncomingApplications > {name}");
        // The letter must show its markup as typed and not change size by it.
        _pilot.Sees("<size=90>Hello");
        Click("RejectButton");
        AskToApply(guest);
        // The guest's client is closed before the acceptance, so on opening again it has to learn
        // of the membership from what was stored.
        guest.Do("close");
        Click($"UIAlliancesIncomingApplications > {name}", "AcceptButton");
        _pilot.Press("Escape");

        guest.Do("open\nclick AllianceIcon\nsees Night Shift");
        Decide(name, "Alliance/KICK_TEXT");
        guest.Do("sees-no Alliance/DONATE_TO_ALLIANCE_TEXT\nclick AllianceIcon");
        AskToApply(guest);
        Click("ApplicationsButton", $"UIAlliancesIncomingApplications > {name}", "AcceptButton");
        _pilot.Press("Escape");
        // The three promotions go from Member to Manager, to Director, and then to head. The third
        // only brings up a question, so the role stays at Director until the confirmation.
        for (var step = 0; step < 3; step++) Decide(name, "Alliance/PROMOTE_TEXT");
        Assert.That(Own.Members[Guest.ID].Role, Is.EqualTo(AllianceRole.Director), "handing over takes a second click");
        Click("General/CONFIRM_PURCHASE_TITLE");
        guest.Do("sees EditButton");

        Click($"UIAlliancesMembers > {name}");
        Assert.That(ListOffered(), Is.EqualTo(new[] { "Make friends" }), "nobody has a say over the head");
        _pilot.Press("Escape");
        // The former head may leave now, because the guest has taken his place.
        Click("Widgets/YOU", "Alliance/LEAVE_TEXT", "UIAlliancesLeaveAndDelete > ConfirmButton");
        Ask(guest, ["EditButton"]);
        // Opens the alliance again, which is why the pilot finds the key to join below and not the
        // one to apply.
        Ask(guest, ["UIAlliancesCreateAndEdit > EnlistmentMode > On", "Alliance/SAVE"]);
        Click("AllianceIcon", "Alliance/TAB_SEARCH", "Night Shift", "Alliance/JOIN_TEXT", "Tabs[3]", "ChatButton");
        // The chat key must both close the panel and select the members' channel. The selection
        // may still be null while this is polled.
        _pilot.PlayUntil(() => !Panel.IsVisible && _pilot.Owner.Chat.Selected?.ID == ChatManager.Client.GetChat(Own, false).ID, 5);
        _pilot.Restart();
        Assert.That((Own.Members[Guest.ID].Role, Own.Members[_pilot.Owner.ID].Role), Is.EqualTo((AllianceRole.CEO, AllianceRole.Member)));
    }

    private static IEnumerable<string> ListFound() => ListRows().Select(row => row.Row.Name.Text).Distinct();

    /// <summary>
    /// Items of another kind yield null from Get, and OfType drops them, so callers may use the
    /// rows without a check.
    /// </summary>
    private static IEnumerable<UILoopListItemAlliance> ListRows() =>
        Panel.SearchView.AlliancesLoopListView.Shown.Select(item => item.Get<UILoopListItemAlliance>()).OfType<UILoopListItemAlliance>();

    /// <summary>
    /// Gives the texts of the active keys in the order of this array, not by their place in the
    /// menu. The texts are as shown, such as "Make friends", and not localization keys.
    /// </summary>
    private static IEnumerable<string> ListOffered()
    {
        var menu = Panel.ContextMenu;
        return new[] { menu.GrayButton, menu.GreenButton, menu.BlueButton, menu.YellowButton, menu.RedButton }
            .Where(key => key.Object.ActiveInHierarchy).Select(key => key.Text);
    }

    /// <summary>
    /// Turns queries into a script with one command a line: ["EditButton", "Alliance/SAVE"] becomes
    /// "click EditButton", then "click Alliance/SAVE".
    /// </summary>
    private static void Ask(Guest guest, string[] clicks) => guest.Do(string.Join('\n', clicks.Select(query => $"click {query}")));

    /// <summary>
    /// The guest's alliance panel must be open. The last click puts the cursor into the letter, and
    /// Tab leaves the field before it is sent.
    /// </summary>
    private static void AskToApply(Guest guest)
    {
        Ask(guest, ["Alliance/TAB_SEARCH", "Night Shift", "Alliance/APPLY_TEXT", "UIAlliancesApplyToAlliance > InputField"]);
        guest.Do("type <size=90>Hello\npress Tab\nclick SendButton");
    }

    private void Click(params string[] queries)
    {
        foreach (var query in queries) _pilot.Click(query);
    }

    /// <summary>
    /// Selects the old content first, so the text replaces it and is not appended.
    /// </summary>
    private void Write(TextField field, string text)
    {
        _pilot.Click(field);
        _pilot.Press("Control+A");
        _pilot.Type(text);
    }

    /// <summary>
    /// Escape takes away the reason but leaves the dialog beneath open, and callers go on clicking
    /// in it.
    /// </summary>
    private void IsRefused(string key, string reason)
    {
        Click(key);
        _pilot.Sees(reason);
        _pilot.Press("Escape");
    }

    /// <summary>
    /// The alliance key is clicked twice: the first time, inside the building clicks, it leads to
    /// the shop; once the office stands it opens the panel.
    /// </summary>
    private void OpenWithOffice()
    {
        _pilot = Start(company: 20);
        Click(ClicksThatBuildTheOffice);
        _pilot.Press("Escape");
        Click("AllianceIcon");
    }

    /// <summary>
    /// Expects the details of an alliance to be open and no other application to be out, since it
    /// checks for exactly one.
    /// </summary>
    private void Apply()
    {
        Click("Alliance/APPLY_TEXT");
        Write(Dialog.ApplyToAlliance.InputField, "Guten Tag");
        _pilot.Press("Tab");
        Click("SendButton");
        Assert.That(_pilot.Owner.AllianceApplications, Has.Count.EqualTo(1));
    }

    private void FilterByMembersAndTag()
    {
        var search = Panel.SearchView;
        Write(search.MinMembersInputField, "7");
        Click("SearchButton");
        // Not.Empty is needed because a check of all rows would also pass on an empty list.
        Assert.That(ListRows().Select(row => row.AllianceInfo!.MembersCount), Is.Not.Empty.And.All.AtLeast(7));

        // Taking the tag from a row that was found makes sure that at least one alliance matches
        // it.
        var tag = ListRows().First().GetTags()[0];
        Click("FilterButton");
        // The lower bound is taken off again, so the second search rests on the tag.
        Write(search.MinMembersInputField, "0");
        Click("UIAlliancesSearch > TagElement", tag.Localization, "Alliance/SELECT_TEXT", "SearchButton");
        Assert.That(ListRows().Select(row => row.GetTags()), Is.Not.Empty.And.All.Contains(tag));
        Click("FilterButton", "ClearTagsButton");
    }

    /// <summary>
    /// Fills in the form but does not send it. Four tags are picked in the order Beginners, Chatty,
    /// Quiet, Helpful; two are too few to be accepted, and the fourth pushes out Beginners.
    /// </summary>
    private void FillForm(string name)
    {
        Write(Form.AllianceNameInputField, name);
        Write(Form.AllianceDescInputField, "We drive at night");
        Click("TagsElement", "Parameters/TAG_BEGINNERS", "Parameters/TAG_CHATTY");
        IsRefused("Alliance/SELECT_TEXT", "Alliance/ALLIANCE_TAGS_ERROR_TOOLTIP_DESC");
        Click("Parameters/TAG_QUIET", "Parameters/TAG_HELPFUL", "Alliance/SELECT_TEXT");
        Assert.That(Form.TagsElement.TagIDs, Is.EqualTo(new[] { "Chatty", "Quiet", "Helpful" }), "the oldest makes way");
        Click("LanguageInputField", "English", "Alliance/SELECT_TEXT", "LocationInputField", "Europe", "Alliance/SELECT_TEXT");
    }

    /// <summary>
    /// Clicks forward once for each place between the shown frame and the wanted one: from index 2
    /// to 5 takes three clicks. It does not turn back, so the wanted frame must not come before the
    /// shown one.
    /// </summary>
    private void TurnTo(Parameters.AllianceLogoInfo.Frame frame)
    {
        var (frames, selector) = (Parameters.Current.AllianceLogo.Frames, Dialog.LogoSelector);
        var steps = frames.IndexOf(frame) - frames.IndexOf(selector.PreviewLogoElement.LogoData.Frame!);
        for (var i = 0; i < steps; i++) _pilot.Click(selector.BackgroundView.On);
    }

    /// <summary>
    /// Takes the last frame, which TurnTo can reach forward from whichever is shown. It is refused
    /// first for want of supplies, then bought after a gift.
    /// </summary>
    private void EditTermsAndEmblem()
    {
        var frame = Parameters.Current.AllianceLogo.Frames[^1];
        Click("EditButton", "Alliance/DESIGN_EMBLEM");
        TurnTo(frame);
        Click("Alliance/SELECT_TEXT");
        IsRefused("General/BUY_TEXT", "Alliance/NOT_ENOUGH_SUPPLIES_TOOLTIP");

        var gift = new AlliancePriceTriple() + frame.Price;
        _pilot.Owner.PayWithNotes(gift.GetNotesValue());
        // The gift goes straight to the server as an event, without the dialog, and the play after
        // it gives the new stock time to arrive.
        _pilot.World.SendEvent.AllianceCurrencyPurchase(gift);
        _pilot.Play(1);
        Click("General/BUY_TEXT", "General/CONFIRM_PURCHASE_TITLE");
        _pilot.Click(Form.EnlistmentMode.Back);
        Write(Form.MinLevelInputField, "2");
        Click("Alliance/SAVE");
        _pilot.Sees("Alliance/DONATE_TO_ALLIANCE_TEXT");
        // The typed level of 2 comes out as 13: the form raises what is below its lower bound.
        Assert.That((Own.Logo.Frame, Own.EnlistmentMode, Own.EnlistmentLevelRequirement), Is.EqualTo((frame, AllianceEnlistmentMode.Invite, 13)));
    }

    /// <summary>
    /// Needs the page of members. Handing over the alliance asks once more after these three
    /// clicks, so the caller has to confirm it.
    /// </summary>
    private void Decide(string member, string deed) =>
        Click($"UIAlliancesMembers > {member}", $"UIAlliancesContextMenu > {deed}", "UIAlliancesMemberActions > ConfirmButton");
}
