/*
 * Plays two people through getting to know each other in the chat: friend requests, friendship,
 * blocking, reports, an invitation link and a deleted account. The host is driven through Pilot,
 * whose state the asserts read directly, while the guest is judged mostly by what his screen
 * shows. A test begins with Meet or MeetInChat, which hands on where the second player is to be
 * during a deed. The routes are lists of screen steps, and several rely on the greeting that
 * MeetInChat has the host write.
 */
using System.Globalization;
using Client.Cheats;
using Client.Options;
using Client.Rewards;
using Engine.Application;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;

namespace Play.Tests.TwoPlayers;

public sealed class AcquaintanceTests : TwoPlayersTest
{
    private const string Greeting = "Hello there", GuestsRow = $"UIChatFriendsMidPanel > {Guest.Name}";
    private const string HostsRow = $"UIChatFriendsMidPanel > {HostName}";

    /// <summary>
    /// The route starts by tapping the host's greeting, so it works only after MeetInChat, and only
    /// while the line's menu offers FRIEND_TEXT.
    /// </summary>
    private static readonly string[] AskHost = InChat(Greeting, "General/FRIEND_TEXT");

    private static readonly string[] GetCheats =
    [
        "SettingsKey", "Options/TAB_MORE", "Options/SUPPORT", "Pages/HELP_SUPPORT_KEY", "MessageField", $"type {Pilot.CheatWord}", "Options/SEND",
        Escape, Escape,
    ];

    /// <summary>
    /// Looks the profile up at each access, so a condition passed to PlayUntil sees the guest go
    /// offline and come back.
    /// </summary>
    private static ProfileInfo GuestsProfile => ProfileInfoManager.Client.Get(Guest.ID);

    /// <summary>
    /// Asks three times in a row, since a cancelled and a declined request must both leave the way
    /// free for the next. After either, the list of requests has to be empty for the one who didn't
    /// act.
    /// </summary>
    [Test]
    public void ARequestIsCancelledDeclinedAndAccepted([Values] Other other)
    {
        MeetInChat(other);
        GuestDoes(AskHost);
        Assert.That(Pilot.Owner.Social.InvitesIn.Keys, Is.EqualTo(new[] { Guest.ID }));
        GuestDoes(AmongFriends("Friends/REQUESTS", HostsRow, "General/CANCEL_TEXT"));
        AtHost(AmongFriends("Friends/REQUESTS", "sees General/SOCIAL_NO_INVITES_OR_REQUESTS"));

        AtGuest(AskHost);
        HostDoes(AnswerRequest("General/DECLINE_TEXT"));
        AtGuest(AmongFriends("Friends/REQUESTS", "sees General/SOCIAL_NO_INVITES_OR_REQUESTS"));
        AtGuest(AskHost);
        HostDoes(AnswerRequest("General/ACCEPT_TEXT"));
        AtGuest(["ChatIcon", "sees General/FRIEND_REQUEST_ACCEPTED", "General/OK_TEXT", .. AmongFriends($"sees {HostsRow}")]);
    }

    [Test]
    public void FriendsSeeEachOtherOnTheBoardsAndHearOfChanges([Values] Other other)
    {
        MeetInChat(other);
        Befriend();
        SeeEachOtherOnTheBoards();
        // Comes last because it renames the guest: the board steps look for Guest.Name, which
        // would no longer match.
        SeeTheGuestChange();
    }

    [Test]
    public void AFriendIsRemovedBlockedAndForgiven([Values] Other other)
    {
        MeetInChat(other);
        Befriend();
        HostDoes(AmongFriends("UIChatFriendLine", "General/REMOVE_TEXT"));
        AtGuest(AmongFriends("sees General/SOCIAL_NO_FRIENDS"));
        AtGuest(AskHost);
        HostDoes(InChat("General/FRIEND_REQUESTS_TEXT", "UIChatFriendLine", "General/BLOCK_TEXT", "ViewChangeButton"));
        // While blocked, the guest can still report the host's line but is offered neither a new
        // request nor a pending one.
        AtGuest("ChatIcon", Greeting, "sees General/REPORT_TEXT", "sees-no General/FRIEND_TEXT", "sees-no General/PENDING", Escape, Escape);
        HostDoes(AmongFriends("Friends/BLOCKED", "UIChatFriendLine", "General/UNBLOCK_PLAYER_TEXT"));
        AtGuest(AskHost);
    }

    /// <summary>A reporter counts once a day, so the reports before his are those that a tester makes of himself.</summary>
    [Test]
    public void AReportBringsTheWarningAndAnotherTheSuspension([Values] Other other)
    {
        MeetInChat(other);
        var rules = Parameters.Current.Chat;
        var report = InChat(Greeting, "General/REPORT_TEXT", "General/YES_TEXT", "General/OK_TEXT");
        CheatConsole.AddReportToPlayer();
        AtHost(GetCheats);
        // One short of the warning. Had the report sent before GetCheats counted, the sum would be
        // 1 + (count - 1) = count, and the warning would be due already.
        ReportOneself(rules.SuspensionWarningReportCount - 1);
        Assert.That(Pilot.Owner.Chat.ShouldShowSuspensionWarning(), Is.False, "the one without cheats doesn't count");

        GuestDoes(report);
        Pilot.Skip(TimeSpan.FromHours(1));
        AtHost(InChat("sees General/WARNING_ALERT", "General/UNDERSTAND_TEXT"));
        ReportOneself(rules.SuspensionReportCount - 1);
        // Together with the hour above this makes the period plus 30 minutes since the guest's
        // first report, so his second one counts again. With a period of 24 hours it is 1 + 23.5 =
        // 24.5 hours.
        Pilot.Skip(rules.ReportPlayerRateLimitPeriod.ToTimeSpan() - TimeSpan.FromMinutes(30));
        Assert.That(Pilot.Owner.Chat.IsSuspended, Is.False);

        GuestDoes(report);
        AtHost(["ChatIcon", "sees General/CHAT_SUSPENDED_TITLE", "General/UNDERSTAND_TEXT", .. InChat("sees SuspendedObject", "sees-no Chat/WRITE")]);
        // The suspended host has no key to write with, so the message is sent as an event, past
        // the screen. The greeting in the guest's next steps shows that his chat has its lines,
        // which gives the missing one its meaning.
        HostDoes(() =>
        {
            Pilot.World.SendEvent.ChatMessage(Pilot.Owner.Chat.Selected!.ID, "Still here");
            Pilot.Play(1);
        });
        AtGuest(InChat($"sees {Greeting}", "sees-no Still here"));
        Assert.That(Pilot.Owner.Chat.IsSuspended);
    }

    [Test]
    public void AnInvitationLinkPaysBothOnce([Values] Other other)
    {
        Meet(other, new()
        {
            Company = 9,
            Arrange = world => world.Player!.CheatConsoleEnabled = true,
            Prepare = () => App.LaunchAddress = $"velora://invite?referrer={Guest.ID}&type=invite",
        });
        AtGuest(EnterChat);
        var rules = Parameters.Current;
        // Must be worked out before the level-up, while NextLevel is still the level about to be
        // reached and the balance is unpaid. Only rewards in notes are added: a level reward of 5
        // with invitee bundles of 10 and 20 notes would make 35 due.
        var due = Pilot.Owner.LevelInfo.NextLevel!.Rewards.Concat(rules.InviteeRewards.Select(proxy => proxy.BundleReward))
            .Where(reward => reward.Type == Parameters.PlayerRewardType.Notes).Sum(reward => reward.IntValue);
        var paid = (Pilot.Owner.Notes + due, ReadGuestsNotes() + rules.InviterRewards[0].BundleReward.IntValue);

        HostDoes(() =>
        {
            Pilot.World.SendEvent.PlayerCheatResources(0, Currency.Coins, Pilot.Owner.LevelInfo.Experience);
            AtHost("play 1");
            var gifts = LevelUpRewardsDialog.Current!.Rewards.Count(static card => card.TitleBarText.Text == LocalizedTerms.General.REWARD_CARD_FRIEND_PACK_TITLE);
            Assert.That(gifts, Is.EqualTo(rules.InviteeRewards.Count));
            AtHost("through");
        });
        Assert.That((Pilot.Owner.LevelInfo.Level, Pilot.Owner.Invite.FromPlayerID, Pilot.Owner.Invite.Claimed), Is.EqualTo((10, Guest.ID, true)));

        GuestDoes(AmongFriends("Friends/REQUESTS", "General/CLAIM_REWARD_TEXT", "QelLibUIRewardPanel > Buttons[0]", "play 5"));
        Assert.That((Pilot.Owner.Notes, ReadGuestsNotes()), Is.EqualTo(paid));

        // The game is started with the same link again.
        Pilot.Restart();
        AtGuest(AmongFriends("Friends/REQUESTS", "sees InviteFriendButton", "sees-no General/CLAIM_REWARD_TEXT"));
        Assert.That((Pilot.Owner.Notes, ReadGuestsNotes()), Is.EqualTo(paid));
    }

    [Test]
    public void ADeletedPlayerIsGoneEverywhere([Values] Other other)
    {
        MeetInChat(other, new() { Company = 20, DisableTutorial = true });
        AtHost([.. BuildOffice, .. Found(isByApplication: false)]);
        AtGuest([.. BuildOffice, .. Join]);
        Befriend();

        HostDoes(() =>
        {
            AtHost("SettingsKey", "Options/TAB_MORE", "Options/DELETE", "click messageField", $"type {UIDeleteDialog.DELETE_TEXT}");
            // Confirming ends the host's game, so the pilot taps the key itself and plays on until
            // App has stopped before it quits.
            Pilot.Tap(Pilot.Locate("ConfirmKey"));
            Pilot.PlayUntil(static () => !App.IsRunning);
            Pilot.Quit();
        });
        AtGuest(AmongFriends("sees General/SOCIAL_NO_FRIENDS"));
        Assert.That(AtGuest(InPanel("sees EditButton", MembersTab, "read UIAlliancesMembers")), Does.Not.Contain(HostName));

        // Boards and older lines come with a start only.
        if (other == Other.Online) AtGuest("close", "open");
        AtGuest(InChat($"sees-no {Greeting}"));
        foreach (var board in new[] { "LocalTab", "General/GLOBAL_TEXT" })
        {
            // The guest's own row proves that the board is filled, so the host's absence isn't
            // just that of an empty list.
            AtGuest("LeaderboardsHUDElement", board, $"sees LoopList > {Guest.Name}", $"sees-no LoopList > {HostName}", Escape);
        }
    }

    /// <summary>
    /// The same button leads into the friends view and back, so the given steps must end where it
    /// is in reach, and the next route finds the chat as it was.
    /// </summary>
    private static string[] AmongFriends(params string[] steps) => InChat(["ViewChangeButton", .. steps, "ViewChangeButton"]);
    /// <summary>
    /// FRIEND_REQUESTS_TEXT opens the friends view by itself, so only the way back needs
    /// ViewChangeButton.
    /// </summary>
    private static string[] AnswerRequest(string key) => InChat("General/FRIEND_REQUESTS_TEXT", GuestsRow, key, "ViewChangeButton");

    /// <summary>
    /// Joins the ASCII digits of what the screen shows, so separators drop out: "1,250" gives 1250.
    /// Without a digit int.Parse throws.
    /// </summary>
    private int ReadGuestsNotes() => int.Parse(string.Concat(AtGuest("read NotesWarning").Where(char.IsAsciiDigit)), CultureInfo.InvariantCulture);

    private void MeetInChat(Other other, PilotOptions? options = null)
    {
        Meet(other, options);
        AtGuest(EnterChat);
        AtHost([.. EnterChat, .. InChat(Write(Greeting))]);
    }

    private void Befriend()
    {
        AtGuest(AskHost);
        AtHost(AnswerRequest("General/ACCEPT_TEXT"));
        AtGuest(["ChatIcon", "General/OK_TEXT", .. AmongFriends($"sees {HostsRow}")]);
    }

    private void SeeEachOtherOnTheBoards()
    {
        // The boards come with a start, and the host's was before the guest was known.
        Pilot.Close();
        Pilot.Open();
        string[] boards = ["General/FRIENDS_TEXT", "LocalTab", "General/GLOBAL_TEXT"];
        // Flattens to three steps per board, 3 x 3 between opening and closing. Both players run
        // the same list, so both must see both names.
        string[] steps =
        [
            "LeaderboardsHUDElement",
            .. boards.SelectMany(board => new[] { board, $"sees LoopList > {HostName}", $"sees LoopList > {Guest.Name}" }),
            Escape,
        ];
        HostDoes(steps);
        AtGuest(steps);
    }

    private void SeeTheGuestChange()
    {
        const string name = "Blue Harbour";
        GuestDoes(
        [
            Guest.Name, "NameInputField", "press Control+A", $"type {name}", "press Enter", "ConfirmButton",
            .. GetCheats, "OnScreenButton", "Economy", "Level up", "play 1", "through", "play 2",
        ]);
        Assert.That(AtHost(AmongFriends("read UIChatFriendLine")), Does.Contain(name).And.Contain("16"));
        Assert.That(GuestsProfile.IsOnline);
        AtGuest("close");
        // The status follows the closing after a while, hence playing until it changes instead of
        // asserting at once.
        Pilot.PlayUntil(() => !GuestsProfile.IsOnline);
        AtGuest("open");
        Pilot.PlayUntil(() => GuestsProfile.IsOnline);
    }

    /// <summary>
    /// Runs in the host's game and needs the on-screen cheats, so GetCheats must have gone before.
    /// With zero times it only opens and closes the menu.
    /// </summary>
    private void ReportOneself(int times) => AtHost(["OnScreenButton", "Social", .. Enumerable.Repeat("Report myself", times), Escape]);
}
