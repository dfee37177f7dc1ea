/*
 * Plays Me, the company of the headless client, against a second player, Other, on a server
 * process, and checks what both learn of chat lines, friendships, reports and invitation rewards.
 * What Me does through Send travels with Duet.Deliver, so a delivery has to come before the effect
 * on the other side is checked. Other.Do gives the types of the answers in one string, which is
 * empty when nothing came back. After a Restart Other is away, so his next Enter shows what the
 * server kept. The steps of a test build on one another and can't be reordered freely.
 */
using Simulation.Alliances;
using Simulation.Chat;
using Simulation.Configuration;
using Simulation.Friends;
using Simulation.Players;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Alliances;
using Simulation.Protocol.Payloads.Chat;
using Simulation.Protocol.Payloads.Profiles;
using static Server.Tests.Alliances.AllianceDeeds;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Tests.Chat;

public sealed class ChatTests : Together
{
    /// <summary>
    /// Looked up anew at each use, so that a wait on it sees the latest state that the client knows
    /// of Other.
    /// </summary>
    private ProfileInfo Profile => ProfileInfoManager.Client.Get(Other.ID);

    [Test]
    public void LinesReachThoseWhoMayReadThem()
    {
        Found(AllianceEnlistmentMode.Open);
        Duet.Deliver();
        var (members, managers) = ($"alliance{Own.ID}", $"alliancemanagement{Own.ID}");
        Assert.That((ReadLines("en").Count, ReadLines("ja").Count), Is.EqualTo((3, 3)));
        Assert.That(ReadLines("de").Intersect(ReadLines("en").Append("")), Is.Empty);

        Assert.That(Other.Enter().Chats!.Select(chat => chat.ID), Has.Member("ja").And.None.StartsWith("alliance"));
        // The selection is answered even for a stranger, but it gives no right to write: his line
        // to the same chat is refused next.
        Assert.That(Other.Do(Types.ChatSelect, members), Is.EqualTo("ChatSelect"));
        // Refused in turn: a line from a non-member, an unknown chat, a text of only a space and a
        // control character, and one of 161 characters.
        Assert.That((Write(members, "a stranger"), Write("nowhere", "lost"), Write("fr", " \u0001"), Write("fr", new('a', 161))),
            Is.EqualTo(("", "", "", "")));
        Send.ChatMessage("fr", "first");
        Duet.Deliver();
        // The tuple is evaluated from left to right, so the second line follows the first without
        // a pause and is dropped. In the first, "shit," becomes "***" and the line break a space.
        Assert.That((Write("fr", "oh shit,\na flat tyre"), Write("fr", "too soon")), Is.EqualTo(("ChatMessage", "")));
        Assert.That(ReadLines("fr"), Is.EqualTo((string[])["first", "oh *** a flat tyre"]));
        Assert.That(ChatManager.Client.GetOrCreate("fr").Messages.Select(line => line.Timestamp), Is.Unique.And.Ordered);

        Other.Do(Types.AllianceJoin, new AllianceParam { Alliance = Own.ID });
        Duet.Step(20);
        // The refused line to the managers doesn't count as written, otherwise "hello" right after
        // it would come too soon.
        Assert.That((Write(managers, "a member"), Write(members, "hello")), Is.EqualTo(("", "ChatMessage")));
        Send.ChatMessage(managers, "between us");
        Duet.Deliver();
        // Other is a plain member here, so nothing of the managers' line may reach him.
        Assert.That(Other.Listen(), Is.Empty);
        Assert.That((ReadLines(members)[^1], ReadLines(managers).Single()), Is.EqualTo(("hello", "between us")));

        Restart();
        Assert.That(Other.Enter().Chats!.Select(chat => chat.ID), Has.Member(members).And.No.Member(managers));
        // The promotion happens while Other is away. His next Enter must offer the managers' chat
        // with the line written before he had access.
        Send.AllianceMemberRoleChange(Own.Members[Other.ID], AllianceRole.Manager);
        Duet.Deliver();
        Assert.That(Other.Enter().Chats!.Single(chat => chat.ID == managers).UserMessages.Single().Message, Is.EqualTo("between us"));
        Other.Do(Types.ChatSelect, managers);

        Restart();
        // Other had selected the managers' chat. Once he is kicked he may not read it, so the
        // selection must fall back to "en".
        Send.AllianceMemberKick(Own.Members[Other.ID]);
        Duet.Deliver();
        Assert.That(Other.Enter().Player!.Chat!.Selected, Is.EqualTo("en"));
    }

    [TestCase(false)]
    [TestCase(true)]
    public void RequestsFriendshipsAndBlocksHoldForBoth(bool isOtherAway)
    {
        Other.Enter();
        Act(() => Send.FriendInvite(Profile), "ProfileSet FriendInvite", his => his.InvitesIn, contains: true);
        Other.Do(Types.FriendInviteDecline, new IDListParam<string> { IDs = [Me.ID] });
        Assert.That(Me.Social.InvitesOut, Is.Empty);
        Send.FriendInvite(Profile);
        // The invitation sent just before was not delivered yet, so with Other present its news
        // arrives together with that of the cancellation.
        Act(() => Send.FriendInviteCancel(Other.ID), "ProfileSet FriendInvite FriendInviteCancel", his => his.InvitesIn, contains: false);
        Assert.That(Other.Do(Types.FriendInviteAccept, Me.ID), Is.Empty);

        Other.Do(Types.FriendInvite, Me.ID);
        Act(() => Send.FriendInviteAccept(Me.Social.InvitesIn[Other.ID]), "FriendInviteAccept FriendAdd ProfileOnline",
            his => his.InvitesOutAccepted, contains: true);
        Assert.That(Other.Enter().Player!.Friends!.Select(row => row.PlayerID), Is.EquivalentTo((string[])[Me.ID, Other.ID]));

        Send.FriendBlock(Profile);
        Act(() => Send.FriendRemove(Other.ID), "FriendBlock FriendRemove", his => his.BlocksIn, contains: true);
        // A player's list of friends includes himself: it held two rows before the removal, and
        // the one left is Other. His invitation to the player who blocks him is declined at once.
        Assert.That((Other.Do(Types.FriendInvite, Me.ID), Other.Enter().Player!.Friends!.Count), Is.EqualTo(("FriendInviteDecline", 1)));
        Act(() => Send.FriendBlockCancel(Profile), "FriendBlockCancel", his => his.BlocksIn, contains: false);

        // Does the deed and checks it from Other's side. If he is present, the news must match in
        // type and order; if he is away, only the list that he loads on entering can tell.
        void Act(Action deed, string news, Func<SocialData.Serialized, List<string>?> list, bool contains)
        {
            if (isOtherAway) Restart();
            deed();
            Duet.Deliver();
            if (!isOtherAway) Assert.That(Other.Listen(), Is.EqualTo(news));
            Assert.That(list(Other.Enter().Player!.Social!)!.Contains(Me.ID), Is.EqualTo(contains));
        }
    }

    [Test]
    public void AFriendIsSeenToChangeAndADeletedOneIsGoneEverywhere()
    {
        Found(AllianceEnlistmentMode.Open);
        Duet.Deliver();
        Other.Do(Types.AllianceJoin, new AllianceParam { Alliance = Own.ID });
        Other.Do(Types.FriendInvite, Me.ID);
        Send.FriendInviteAccept(Profile);
        Write("en", "Hello");
        Other.Do(Types.PlayerCompanyInfoApply, new CompanyInfoParam { CompanyName = "Swift", CompanyLogo = new(CompanyLogoData.Default) });
        Other.Do(Types.AddExperience, new AmountParam<int> { Amount = Me.LevelInfo.Experience });
        Other.Do(Types.PlayerLevelUpCompleted, new LevelParam { Level = 31 });
        Await(() => Profile is { CompanyName: "Swift", Level: 31, IsOnline: true });
        Assert.That(Me.GetFriendCompanyName(Other.ID), Is.EqualTo("Swift"));
        Other.Leave();
        Await(() => !Profile.IsOnline);
        Other.Enter();
        Await(() => Profile.IsOnline);

        Other.Do(Types.DeletePlayer, new FromParam { From = "Settings" });
        // The one left in FriendsAndI is Me.
        Assert.That((Own.Members.ContainsKey(Other.ID), Me.FriendsAndI.Count), Is.EqualTo((false, 1)));
        Restart();
        // The whole text is searched, so an ID left behind in any list of the file fails the test.
        Assert.That(File.ReadAllText(Path.Combine(Duet.Server.Folder, "society", "SOCIETY.json")),
            Does.Contain(Me.ID).And.Not.Contain(Other.ID));

        // The others learn of a company when it is saved, which goes by the real clock.
        void Await(Func<bool> isKnown) => Assert.That(() =>
        {
            // Runs at each poll, every 100 ms for up to 20 s, because the client takes in news
            // only when it is delivered.
            Duet.Step(5);
            return isKnown();
        }, Is.True.After(20_000, 100));
    }

    [Test]
    public void ReportsOfSeveralPlayersLeadToAWarningAndThenToASuspension()
    {
        var rules = Parameters.Current.Chat;
        // Me reports too, hence one fellow less than the two counts together. The warning is due
        // at the third reporter: Me, fellows[0] and fellows[1].
        var fellows = Enumerable.Range(1, rules.SuspensionWarningReportCount + rules.SuspensionReportCount - 1)
            .Select(n => new Fellow(Duet, $"READER0{n}")).ToList();
        Other.Enter();
        Assert.That(Other.Do(Types.ChatReport, Other.ID), Is.Empty);
        Restart(away: QelTimespan.FromHours(1));
        Send.ChatReport(new(Profile, ""));
        Duet.Deliver();
        fellows[0].Do(Types.ChatReport, Other.ID);
        Duet.Leap(QelTimespan.FromMinutes(2));
        // A second report by the same fellow adds nothing: two reporters, two entries.
        fellows[0].Do(Types.ChatReport, Other.ID);
        Assert.That(Other.Enter().Player!.Chat!.ReportsIn, Has.Count.EqualTo(2));

        fellows[1].Do(Types.ChatReport, Other.ID);
        Other.Listen();
        // The ID is empty, so Other is not told who reported him.
        Assert.That(Other.Heard<IDParam<string>>(Types.ChatReport).ID, Is.Empty);
        Assert.That(Write("fr", "unimpressed"), Is.Empty, "the warning comes first");
        Other.Do(Types.ChatSuspensionWarningAcknowledged, new NoDataParam());
        Duet.Step(5);
        // After the warning the full suspension count is needed again. The range leaves out the
        // last fellow, so these reports stop one short of it.
        foreach (var fellow in fellows[2..^1]) fellow.Do(Types.ChatReport, Other.ID);
        Assert.That(Write("fr", "still here"), Is.EqualTo("ChatMessage"));

        fellows[^1].Do(Types.ChatReport, Other.ID);
        Duet.Step(20);
        // Acknowledging the warning again doesn't stand in for acknowledging the suspension.
        Other.Do(Types.ChatSuspensionWarningAcknowledged, new NoDataParam());
        Assert.That(Write("fr", "not acknowledged"), Is.Empty);
        Other.Do(Types.ChatSuspensionAcknowledged, new NoDataParam());
        fellows.ForEach(fellow => fellow.Dispose());
        // After 23 hours the suspension still holds, and the next two, 25 in all, see it lifted.
        Restart(away: QelTimespan.FromHours(23));
        Assert.That(Write("fr", "suspended"), Is.Empty);
        Restart(away: QelTimespan.FromHours(2));
        Assert.That(Write("fr", "back"), Is.EqualTo("ChatMessage"));
    }

    [TestCase(false)]
    [TestCase(true)]
    public void AnInvitationPaysBothOnce(bool isInviterAway)
    {
        var claim = new RewardPlayerParam { Type = "invite", Content = "" };
        Other.Enter();
        if (isInviterAway) Restart();
        Send.InvitationReceived(Other.ID, "link");
        Messages.ConsumeInvitation();
        Messages.ConsumeInvitation();
        // Deliver has to stand first in the tuple, as it brings the payment that Notes then shows.
        // Two calls to consume lead to one payment.
        Assert.That((Duet.Deliver(), Me.Notes), Is.EqualTo(("AddNotes AddFuel", 100_010)));
        if (!isInviterAway) Assert.That(Other.Listen(), Is.EqualTo("MessageCreate"));
        Assert.That(Other.Enter().Player!.Messages!.Single(), Has.Property(nameof(Message.IsReferral)).True);

        var referral = new RewardPlayerParam { Type = "referral", Content = "", FromPlayerID = Me.ID };
        Assert.That((Other.Do(Types.RewardPlayer, referral), Other.Do(Types.RewardPlayer, referral)), Is.EqualTo(("", "Expunged")));
        // Other names himself as his inviter, so the claim is refused, and his notes stay as the
        // single referral left them.
        Other.Do(Types.InvitationReceived, new InvitationReceivedParam { FromPlayerID = Other.ID, Source = "link" });
        Assert.That((Other.Do(Types.RewardPlayer, claim), Other.Enter().Player!.Notes), Is.EqualTo(("Expunged", 100_020)));
        Assert.That(Duet.TakeComplaints(), Has.Count.EqualTo(2).And.All.Contains("refuses"));

        Other.Do(Types.InvitationReceived, new InvitationReceivedParam { FromPlayerID = Me.ID, Source = "link" });
        Other.Do(Types.RewardPlayer, claim);
        Assert.That(Messages.ReferralCount(), Is.EqualTo(1));
        Messages.ConsumeReferrals();
        // The referral brings 20 notes, from 100_010 to 100_030, without any message from the
        // server.
        Assert.That((Duet.Deliver(), Messages.ReferralCount(), Me.Notes), Is.EqualTo(("", 0, 100_030)));
    }

    /// <summary>
    /// Gives "ChatMessage" if the server takes the line, and an empty string if it refuses it.
    /// </summary>
    private string Write(string chat, string text) => Other.Do(Types.ChatMessage, new ChatMessageParam { Chat = chat, Message = text });
}
