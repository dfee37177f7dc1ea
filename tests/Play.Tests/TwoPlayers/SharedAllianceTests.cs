/*
 * Plays two people through life in one alliance: applying, ranks, handing over the headship, the
 * treasury, the chat channels and screens that go stale. In some tests the host founds and the
 * guest joins, in others it is the other way round, and MeetWithOffices comes first to give both
 * an office. Own is the alliance as the host's game knows it, so asserts on it cover his side,
 * while the guest's side is read from his screen. Routes are put together from smaller ones, so a
 * changed key is mended in one place where a helper holds it.
 */
using Play.Tests.Alliances;
using Simulation.Alliances;
using Simulation.Chat;
using Simulation.Configuration;

namespace Play.Tests.TwoPlayers;

public sealed class SharedAllianceTests : TwoPlayersTest
{
    private const string Promote = "Alliance/PROMOTE_TEXT";

    /// <summary>
    /// The message typed here is what Answer expects to see, so the two texts must change together.
    /// </summary>
    private static readonly string[] Apply = InPanel(
        "Alliance/TAB_SEARCH", AllianceName, "Alliance/APPLY_TEXT", "UIAlliancesApplyToAlliance > InputField", "type Hello there", "press Tab",
        "SendButton");

    private AllianceMemberData HostsSeat => Own.Members[Pilot.Owner.ID];

    /// <summary>
    /// The guest can ask again only once the rejection has cleared his first application, which
    /// NONE_ASKED shows. At the end he sees the members but no ApplicationsButton, as a plain
    /// member.
    /// </summary>
    [Test]
    public void AnApplicantIsRejectedAndThenAccepted([Values] Other other)
    {
        MeetWithOffices(other);
        HostDoes(Found(isByApplication: true));
        GuestDoes(Apply);
        HostDoes(Answer("RejectButton"));
        AtGuest(InPanel("Alliance/TAB_SEARCH", "Alliance/SENT_APPLICATIONS", "sees Alliance/NONE_ASKED", Escape));
        AtGuest(Apply);
        HostDoes(Answer("AcceptButton"));
        AtGuest(InPanel(MembersTab, $"sees UIAlliancesMembers > {HostName}", "sees-no ApplicationsButton"));
    }

    [Test]
    public void AMemberIsPromotedDemotedAndKicked([Values] Other other)
    {
        MeetWithOffices(other);
        AtHost(Found(isByApplication: false));
        AtGuest(Join);
        HostDoes(InPanel([MembersTab, .. Decide(Guest.Name, Promote)]));
        AtGuest(InPanel(MembersTab, "sees ApplicationsButton"));
        HostDoes(InPanel([MembersTab, .. Decide(Guest.Name, "Alliance/DEMOTE_TEXT")]));
        AtGuest(InPanel(MembersTab, "sees-no ApplicationsButton"));
        HostDoes(InPanel([MembersTab, .. Decide(Guest.Name, "Alliance/KICK_TEXT")]));
        AtGuest(InPanel("sees AllianceNameInputField"));
    }

    [Test]
    public void TheHeadHandsOverToWhoHasJoinedAndLeaves([Values] Other other)
    {
        MeetWithOffices(other);
        AtHost(Found(isByApplication: false));
        GuestDoes(Join);
        Assert.That(Own.Members[Guest.ID].Role, Is.EqualTo(AllianceRole.Member));
        var step = Decide(Guest.Name, Promote);
        // The guest starts as a Member, so two promotions pass without a question and the third,
        // which makes him head, needs Confirm. The host then drops to Director.
        HostDoes(InPanel([MembersTab, .. step, .. step, .. step, Confirm]));
        AtGuest(InPanel("sees EditButton"));
        Assert.That(HostsSeat.Role, Is.EqualTo(AllianceRole.Director));

        // Leaving has to wait for the handover: a head who still has a member is refused, as
        // OpenScreensGoByWhatTheOtherHasDoneMeanwhile shows.
        HostDoes("AllianceIcon", MembersTab, "Widgets/YOU", "Alliance/LEAVE_TEXT", "UIAlliancesLeaveAndDelete > ConfirmButton");
        Assert.That(AtGuest(InPanel(MembersTab, "read UIAlliancesMembers")), Does.Contain(Guest.Name).And.Not.Contain(HostName));
    }

    [Test]
    public void BothHaveOneTreasury([Values] Other other)
    {
        MeetWithOffices(other);
        AtGuest(Found(isByApplication: false));
        AtHost(Join);

        GuestDoes(InPanel(
            "Alliance/DONATE_TO_ALLIANCE_TEXT", "drag Sliders[0] > Handle to 1200 300", "drag Sliders[1] > Handle to 1200 300", "PurchaseButton",
            Confirm, "General/OK_TEXT"));
        // Both sliders were dragged to the far end, so the treasury should hold the largest
        // purchase of either currency and nothing of the third.
        var stock = new AlliancePriceTriple(AllianceCurrency.Notebooks.Info.MaxPurchase, AllianceCurrency.Phones.Info.MaxPurchase, 0);
        AssertBothHave(stock);

        // A plain member may not spend it, whatever his game sends.
        Pilot.World.SendEvent.AlliancePerkUpgrade(Own.Perks.MemberCap, Own.Perks.MemberCap.GetLevelInfo(1));
        // Gives the forbidden upgrade time to be handled; without it the untouched stock would
        // prove nothing.
        Pilot.Play(1);
        Assert.That(Own.Currencies, Is.EqualTo(stock));

        GuestDoes(InPanel("PerksButton", "ActionButton", Confirm, "UIAlliancesPanel > CloseKey"));
        // The assignment inside the argument carries the remainder on to the next purchase: 100
        // notebooks less a price of 30 would leave 70 to reckon from.
        AssertBothHave(stock -= Own.Perks.MemberCap.GetLevelInfo(1).Price);
        Assert.That(Own.GetMemberCap(), Is.GreaterThan(Parameters.Current.AllianceGeneral.MemberCap));

        // One tap per frame moves the choice on to the last: with 3 frames, 3 taps end at
        // Frames[^1]. Single then makes sure that the ones passed on the way weren't bought.
        GuestDoes(InPanel(
        [
            "EditButton", "Alliance/DESIGN_EMBLEM", .. Parameters.Current.AllianceLogo.Frames.Select(_ => "BackgroundView > On"),
            "Alliance/SELECT_TEXT", "General/BUY_TEXT", Confirm, "Alliance/SAVE",
        ]));
        var frame = Parameters.Current.AllianceLogo.Frames[^1];
        Assert.That((Own.Logo.Frame, Own.LogoOwnedParts.Frames.Single()), Is.EqualTo((frame, frame)));
        AssertBothHave(stock -= new AlliancePriceTriple() + frame.Price);

        // Has to be measured before the booster is switched on, as the later reading is compared
        // with it.
        var usualSpeed = Pilot.WatchTopSpeed();
        GuestDoes(InPanel(
            "PerksButton", "Alliance/TAB_BOOSTERS", "ActionButton", Confirm, "ActionButton", "drag Sliders[0] > Handle to 1200 300",
            "ActivationButton", Confirm, "UIAlliancesPanel > CloseKey"));
        var road = Own.Boosters.Road.LevelInfo!;
        AssertBothHave(stock - road.PriceUpgrade - new AlliancePriceTriple(road.PriceActivationNotesValue, 0, 0));
        Assert.That(Pilot.WatchTopSpeed(), Is.GreaterThan(usualSpeed * 1.05));
        AssertBothRead("UIAlliancesContextMenu", before: ["UILoopListItemAllianceActiveBooster"], after: [Escape]);

        HostDoes(DoTask);
        Assert.That(Own.Project.Points, Is.Positive.And.AtLeast(HostsSeat.ProjectPointsCurrent));
        // Passing Own.Currencies itself leaves the two screens as the real comparison, so the test
        // needn't know what the task has changed.
        AssertBothHave(Own.Currencies);
        AssertBothRead("RewardTiers[0]", before: ["Alliance/TAB_PROJECT"], after: []);
        string[] board = ["LeaderboardsHUDElement", "AllianceTab", "read AllianceInfoBanner", $"sees LoopList > {AllianceName}", Escape];
        Assert.That(AtGuest(board), Is.EqualTo(AtHost(board)).And.Contain(AllianceName));
    }

    [Test]
    public void LinesAndDeedsNeedTheRightToThem([Values] Other other)
    {
        MeetWithOffices(other);
        AtGuest([.. Found(isByApplication: false), .. EnterChat]);
        AtHost([.. Join, .. EnterChat]);
        GuestDoes(InChat(
        [
            .. Write("To everybody"), .. Choose("AllianceMemberChannelButton"), .. Write("To the members"),
            .. Choose("AllianceManagementChannelButton"), .. Write("A secret"),
        ]));
        AtHost(InChat(
            "sees To everybody", "ChannelSelectionButton", "sees-no AllianceManagementChannelButton", "AllianceMemberChannelButton",
            "ConfirmButton", "sees To the members"));
        // The channel is empty in the host's data too, so the secret isn't merely hidden from his
        // screen.
        Assert.That(GetChannel(isManagement: true).Messages, Is.Empty);

        HostDoes(OverstepAsAMember);
        Assert.That((Own.Name, Own.Members[Guest.ID].Role, HostsSeat.Role), Is.EqualTo((AllianceName, AllianceRole.CEO, AllianceRole.Member)));
        // The guest's chat still stands at the management channel that he chose last, so this is
        // where "A secret" must be and "Let me in" must not.
        AtGuest([.. InPanel($"sees {AllianceName}", "sees EditButton"), .. InChat("sees A secret", "sees-no Let me in")]);

        GuestDoes([.. InPanel([MembersTab, .. Decide(HostName, Promote)]), .. InChat(Write("Welcome upstairs"))]);
        HostDoes(InChat([.. Choose("AllianceManagementChannelButton"), "sees Welcome upstairs", .. Write("Thank you")]));
        AtGuest(InChat("sees Thank you"));
        // Not.Empty is asked for as well, since an empty list would pass as ordered and unique.
        foreach (var channel in new[] { ChatManager.Client.GetOrCreate("en"), GetChannel(isManagement: false), GetChannel(isManagement: true) })
            Assert.That(channel.Messages.Select(line => line.Timestamp.Milliseconds), Is.Not.Empty.And.Ordered.And.Unique);

        GuestDoes([.. InPanel([MembersTab, .. Decide(HostName, "Alliance/KICK_TEXT")]), .. InChat(Write("He is gone"))]);
        AtHost(InChat("sees To everybody", "ChannelSelectionButton", "sees-no AllianceMemberChannelButton", "ConfirmButton"));
    }

    /// <summary>By the time that a player clicks, the other one has changed what his open screen is about.</summary>
    [Test]
    public void OpenScreensGoByWhatTheOtherHasDoneMeanwhile()
    {
        MeetWithOffices(Other.Online);
        AtGuest([.. EnterChat, .. Found(isByApplication: false)]);
        AtHost([.. EnterChat, "AllianceIcon", "Alliance/TAB_SEARCH", AllianceName]);
        AtGuest(InPanel("EditButton", "UIAlliancesCreateAndEdit > EnlistmentMode > Back", "Alliance/SAVE"));
        // The join key on the open page is from before the change, so the host is turned away;
        // opening the alliance anew brings the key to apply.
        AtHost("Alliance/JOIN_TEXT", "sees Alliance/TURNED_AWAY", AllianceName, "sees Alliance/APPLY_TEXT", Escape, "UIAlliancesPanel > CloseKey");

        AtHost(Apply);
        AtGuest(InPanel(
        [
            MembersTab, "ApplicationsButton", $"UIAlliancesIncomingApplications > {HostName}", "AcceptButton", Escape, .. Decide(HostName, Promote),
        ]));
        AtHost(["ChatIcon", .. Choose("AllianceManagementChannelButton"), "Chat/WRITE", "play 3", "type A secret"]);
        AtGuest(InPanel([MembersTab, .. Decide(HostName, "Alliance/DEMOTE_TEXT")]));
        AtHost("press Enter", "press Enter", "play 1", "UIChatPanel > CloseKey");
        // The line was begun in the management channel and sent after the demotion; it must not
        // slip into the public channel instead.
        Assert.That(ChatManager.Client.GetOrCreate("en").Messages.Select(line => line.GetMessage()), Has.None.Contains("A secret"));

        AtHost("AllianceIcon", MembersTab, "Widgets/YOU", "Alliance/LEAVE_TEXT");
        var step = Decide(HostName, Promote);
        // The demotion has made the host a Member again, so it takes three promotions once more.
        // They happen while his leave dialog is open, and as head he may no longer confirm it.
        AtGuest(InPanel([MembersTab, .. step, .. step, .. step, Confirm]));
        AtHost("UIAlliancesLeaveAndDelete > ConfirmButton", "sees Alliance/CEO_CANT_DELETE_TOOLTIP_TEXT", Escape, Escape, "UIAlliancesPanel > CloseKey");

        AtGuest("AllianceIcon", MembersTab, "Widgets/YOU", "Alliance/LEAVE_TEXT", "UIAlliancesLeaveAndDelete > ConfirmButton");
        AtGuest([.. Apply, "AllianceIcon", "Alliance/TAB_SEARCH", "Alliance/SENT_APPLICATIONS", "sees-no Alliance/NONE_ASKED"]);
        // Now alone, the host may delete the alliance, and the guest's open list has to lose its
        // application without being opened again.
        AtHost("AllianceIcon", MembersTab, "Widgets/YOU", "General/INVENTORY_DELETE_BTN", "UIAlliancesLeaveAndDelete > ConfirmButton", Confirm);
        AtGuest("sees Alliance/NONE_ASKED", Escape, "UIAlliancesPanel > CloseKey");
    }

    private static string[] Answer(string key) =>
        InPanel(MembersTab, "ApplicationsButton", $"UIAlliancesIncomingApplications > {Guest.Name}", "sees Hello there", key, Escape);

    private static string[] Choose(string channel) => ["ChannelSelectionButton", channel, "ConfirmButton"];
    private static ChatData GetChannel(bool isManagement) => ChatManager.Client.GetChat(Own, isManagement);

    private void MeetWithOffices(Other other)
    {
        Meet(other, new() { Company = 20, Arrange = world => world.Player!.Notes = 20_000 });
        AtHost(BuildOffice);
        AtGuest(BuildOffice);
    }

    private void AssertBothHave(AlliancePriceTriple stock)
    {
        Assert.That(Own.Currencies, Is.EqualTo(stock));
        AssertBothRead("UIAlliancesMyAlliance", before: [], after: []);
    }

    /// <summary>
    /// Equal readings alone would also fit two blank texts, so at least one digit is asked for.
    /// </summary>
    private void AssertBothRead(string thing, string[] before, string[] after)
    {
        var steps = InPanel([.. before, $"read {thing}", .. after]);
        Assert.That(AtGuest(steps), Is.EqualTo(AtHost(steps)).And.Match(@"\d"));
    }

    /// <summary>
    /// Looks for the task before the panel is opened, and opens and closes the panel by hand, since
    /// the pilot's own calls come in between.
    /// </summary>
    private void DoTask()
    {
        var task = Pilot.FindOfficeTask();
        AtHost("AllianceIcon", "Alliance/TAB_PROJECT");
        Pilot.TakeTask(task);
        Pilot.FinishOfficeTask();
        AtHost("ActiveClaimButton", "UIAlliancesPanel > CloseKey");
    }

    /// <summary>No key offers him these, so they are sent as a changed game would.</summary>
    private void OverstepAsAMember()
    {
        var (send, head) = (Pilot.World.SendEvent, Own.Members[Guest.ID]);
        send.ChatMessage(GetChannel(isManagement: true).ID, "Let me in");
        send.AllianceMemberRoleChange(HostsSeat, AllianceRole.Manager);
        send.AllianceMemberRoleChange(head, AllianceRole.Director);
        send.AllianceMemberKick(head);
        // Only the name differs from what is set already, so the caller can tell by Own.Name
        // whether the edit got through.
        send.AllianceSettingsEdit(
            Own.ID, "Mine", Own.Description, Own.LanguageID, Own.RegionID, Own.EnlistmentLevelRequirement, Own.EnlistmentMode,
            Own.Tags.ConvertAll(tag => tag.ID), Own.Logo);
        Pilot.Play(1);
    }
}
