/*
 * Checks chat on two sides: ChatData, which orders, trims and saves the lines of a channel, and
 * the player's Chat, which counts reports and decides on warnings, suspensions and waiting times.
 * Begin replaces the chat parameters with tiny spans in milliseconds, so that limits can be
 * reached by moving Timekeeper.CurrentPhysicsStamp by hand. The last test reads an older form of
 * the player's record and writes it in the current one.
 */
using Simulation.Alliances;
using Simulation.Chat;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Tests.Chat;

public sealed class ChatModelTests
{
    private TestWorld _world = null!;

    private static ProfileInfo Ann => ProfileInfoManager.Client.Get("ANN");

    [SetUp]
    public void Begin()
    {
        _world = new();
        // The limits differ from one another on purpose, so that a result shows which of them
        // applied.
        Parameters.Current.Chat = new()
        {
            ReportCooldown = new(10),
            ReportPlayerRateLimitCount = 1,
            ReportPlayerRateLimitPeriod = new(100),
            ReportRateLimitCount = 2,
            ReportRateLimitPeriod = new(50),
            SuspensionWarningReportCount = 2,
            SuspensionWarningReportPeriod = new(10),
            SuspensionWarningDuration = new(20),
            SuspensionReportCount = 2,
            SuspensionReportPeriod = new(30),
            SuspensionDuration = new(5),
        };
    }

    [TearDown]
    public void End() => _world.Dispose();

    /// <summary>
    /// The lines a and b stand at 10 and 20. Other stamps put the new line before, between or after
    /// them, but an equal stamp replaces the line that was there: 10 removes a, 20 removes b.
    /// </summary>
    [TestCase(5, "new a b")]
    [TestCase(10, "new b")]
    [TestCase(15, "a new b")]
    [TestCase(20, "a new")]
    [TestCase(25, "a b new")]
    public void ALineFindsItsPlaceInTime(int stamp, string lines)
    {
        var chat = new ChatData("en");
        foreach (var (time, text) in new[] { (10, "a"), (20, "b"), (stamp, "new") }) chat.ReceiveMessage(Ann, new(time), text);

        Assert.That(string.Join(' ', chat.Messages.Select(line => line.GetMessage())), Is.EqualTo(lines));
    }

    [Test]
    public void TheNewestLinesOfEveryKindComeBackInTheirOrder()
    {
        var (chat, bob, rules) = (new ChatData("alliance1"), ProfileInfoManager.Client.Get("BOB"), Parameters.Current);
        // The oldest line, on top of the 100 that follow. It has to drop out on saving, and EARLY
        // with it.
        chat.Messages.Add(new ChatSystemMessageData.Join(ProfileInfoManager.Client.Get("EARLY")) { Timestamp = new(1) });
        ChatMessageData[] kinds =
        [
            new ChatSystemMessageData.Promote(Ann, bob, AllianceRole.CEO), new ChatSystemMessageData.PerkUpgrade(Ann, rules.AlliancePerks.Truck),
            new ChatSystemMessageData.LevelUpPerk(), new ChatSystemMessageData.LevelUpBooster(), new ChatSystemMessageData.Leave(Ann),
            new ChatSystemMessageData.Kick(Ann, bob), new ChatSystemMessageData.Join(Ann),
            new ChatSystemMessageData.Donate(Ann, new(3, AllianceCurrency.Phones)),
            new ChatSystemMessageData.Demote(Ann, bob, AllianceRole.Member),
            new ChatSystemMessageData.BoosterUpgrade(Ann, rules.AllianceBoosters.Road),
            new ChatSystemMessageData.BoosterActivate(Ann, rules.AllianceBoosters.ExtraDrivers),
        ];
        // Eleven system lines, one of each kind listed, are filled up with user lines to exactly
        // 100.
        foreach (var line in kinds.Concat(Enumerable.Range(0, 100 - kinds.Length).Select(n => new ChatUserMessageData(Ann, $"{n}"))))
        {
            // Moves the clock before each line so that none shares its stamp with another.
            Timekeeper.CurrentPhysicsStamp += new QelTimespan(1);
            chat.Append(line, isClient: true);
        }

        HashSet<ProfileInfo> named = [];
        // Serialized also fills the set with the profiles that the saved lines mention.
        var saved = JSON.To(new ChatData.Serialized(chat, named));
        var loaded = new ChatData(JSON.From<ChatData.Serialized>(saved)!, isClient: true);

        // Skip(1) leaves out EARLY's line: 101 lines went in and the newest 100 come back, with
        // their types and stamps.
        Assert.That(loaded.Messages.Select(line => (line.GetType(), line.Timestamp)),
            Is.EqualTo(chat.Messages.Skip(1).Select(line => (line.GetType(), line.Timestamp))));
        // Saving what was loaded must give the same text, which covers the fields that the
        // comparison above doesn't look at.
        Assert.That(JSON.To(new ChatData.Serialized(loaded, [])), Is.EqualTo(saved));
        Assert.That(named, Is.EquivalentTo(new[] { Ann, bob }));
    }

    /// <summary>However often somebody comes and goes.</summary>
    [Test]
    public void TheLinesOfTheGamePushOutNothingThatPeopleHaveWritten()
    {
        var chat = new ChatData("alliance1");
        // With the one added at the end there are 111 user lines, of which the last 100 remain,
        // numbers 12 to 111. The 150 joins in between must not use up their places.
        for (var i = 1; i <= 110; i++) chat.Append(new ChatUserMessageData(Ann, $"{i}"), isClient: false);
        for (var i = 1; i <= 150; i++) chat.Append(new ChatSystemMessageData.Join(Ann), isClient: false);
        chat.Append(new ChatUserMessageData(Ann, "111"), isClient: false);

        var saved = new ChatData(new ChatData.Serialized(chat, []), isClient: true);

        // The limits hold for the live chat as well as for the saved copy.
        foreach (var lines in (List<ChatMessageData>[])[chat.Messages, saved.Messages])
        {
            Assert.That(lines.OfType<ChatUserMessageData>().Select(line => line.GetMessage()), Is.EqualTo(Enumerable.Range(12, 100).Select(i => $"{i}")));
            Assert.That(lines, Is.Ordered.And.Count.LessThanOrEqualTo(200));
        }
    }

    /// <summary>A sign is a millisecond: r a report, w and s the acknowledgements. An h is an hour more.</summary>
    [TestCase("r", "")]
    [TestCase("rr", "warning")]
    [TestCase("r........r", "")]
    [TestCase("rrwr", "")]
    [TestCase("rrwrr", "notice suspended")]
    [TestCase("rrwrrs...", "suspended")]
    [TestCase("rrwrrs.....", "")]
    [TestCase("rrw...................rr", "")]
    [TestCase("rrw....................rr", "warning")]
    [TestCase("rrhrr", "warning")]
    [TestCase("rrhrrw", "")]
    public void ReportsEarnAWarningAndThenASuspension(string history, string state)
    {
        // In "rrwrr" the reports at 0 and 1 earn a warning, which is acknowledged at 2; the
        // reports at 3 and 4 then lead to the suspension. Without the w, more reports never get
        // beyond the warning, as "rrhrr" shows even an hour later. The sign s removes the notice
        // but not the suspension, which runs out by itself.
        var chat = _world.Player.Chat;
        foreach (var sign in history)
        {
            if (sign == 'r') chat.IncomingReport();
            if (sign == 'w') chat.AckSuspensionWarning();
            if (sign == 's') chat.AckSuspension();
            if (sign == 'h') Timekeeper.CurrentPhysicsStamp += QelTimespan.FromHours(1);
            // Runs for each sign, so a dot, which matches none of the branches, is a millisecond
            // of waiting.
            Timekeeper.CurrentPhysicsStamp += new QelTimespan(1);
        }

        // Empty entries leave spaces at the ends of the joined text, which Trim removes.
        string[] found =
        [
            chat.ShouldShowSuspensionWarning() ? "warning" : "", chat.ShouldShowSuspension() ? "notice" : "", chat.IsSuspended ? "suspended" : "",
        ];
        Assert.That(string.Join(' ', found).Trim(), Is.EqualTo(state));
    }

    /// <summary>
    /// The question is always about ANN, 4 ms after the reports, and the longest wait counts. BOB
    /// leaves the cooldown, 10 - 4 = 6. ANN herself may be reported once in 100, so 96 remain. BOB
    /// and CY use up the two reports allowed in 50, so 46 remain.
    /// </summary>
    [TestCase("", 0)]
    [TestCase("BOB", 6)]
    [TestCase("ANN", 96)]
    [TestCase("BOB CY", 46)]
    public void ReportsMustWait(string reported, int milliseconds)
    {
        foreach (var id in reported.Split(' ', StringSplitOptions.RemoveEmptyEntries)) _world.Player.Chat.OutgoingReport(id);
        Timekeeper.CurrentPhysicsStamp += new QelTimespan(4);

        Assert.That(_world.Player.Chat.TimeUntilCanReport("ANN").Milliseconds, Is.EqualTo(milliseconds));
    }

    [Test]
    public void EarlierFormsOfMarksAndBlocksAreRead()
    {
        // LastSeen used to sit inside each chat, and blocked players in a plain list.
        var record = JSON.From<PlayerData.Serialized>("{ Chat: { Chats: { de: { LastSeen: 7 } } }, Social: { Blocked: ['FOE'] } }")!;

        var written = new PlayerData.Serialized(new PlayerData(record, isClient: true));

        // The values must turn up in the newer fields, and the older ones must be null once
        // written again.
        Assert.That((written.Chat!.LastSeenMessages!["de"].Milliseconds, written.Chat.Chats), Is.EqualTo((7L, (object?)null)));
        Assert.That((written.Social!.BlocksOut!.Single(), written.Social.Blocked), Is.EqualTo(("FOE", (object?)null)));
    }
}
