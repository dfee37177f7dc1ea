/*
 * Lets one of two players on a shared server do what would annoy or hold up the other, and checks
 * where the server stops him. Other does the deeds, and each returns the types of the packets that
 * came back, as one text; an empty text means that nothing came. Time passes only when a test
 * leaps or steps, so limits that wear off can be tested without waiting. Some tests change the
 * save of Other first, which has to happen before his first deed.
 */
using Newtonsoft.Json.Linq;
using Simulation.Alliances;
using Simulation.Players;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Alliances;
using Simulation.Protocol.Payloads.Chat;
using Simulation.Protocol.Payloads.Places;
using Simulation.Protocol.Payloads.Profiles;
using static Server.Tests.Alliances.AllianceDeeds;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Tests.Society;

/// <summary>Somebody on the same server wants to spoil the game for the others.</summary>
public sealed class NuisanceTests : Together
{
    /// <summary>
    /// The tests that rewrite this file do so before they let Other do anything.
    /// </summary>
    private string SaveOfOther => Path.Combine(Duet.Server.Folder, "players", Other.ID + ".json");

    [Test]
    public void NobodyIsToldOfAnotherWithoutEnd()
    {
        var (deeds, answer) = (0, "");
        // Invites and takes it back by turns until something is answered. The refused deed is
        // counted as well, so 101 means that 100 went through. The bound of 300 ends the loop if
        // no limit works.
        for (; answer == "" && deeds < 300; deeds++) answer = Other.Do(deeds % 2 == 0 ? Types.FriendInvite : Types.FriendInviteCancel, Me.ID);
        Assert.That((answer, deeds), Is.EqualTo(("Expunged", 101)));
        Assert.That(Other.Do(Types.FriendInvite, Me.ID), Is.EqualTo("Expunged"), "a new login changes nothing");
        // One complaint from the loop and one from the new attempt.
        Assert.That(Duet.TakeComplaints(), Has.Count.EqualTo(2).And.All.Contains("refuses FriendInvite"));

        // The limit wears off with time: after a minute the same deed passes without an answer.
        Duet.Leap(QelTimespan.FromMinutes(1));
        Duet.Step(1);
        Assert.That(Other.Do(Types.FriendInvite, Me.ID), Is.Empty, "and some time later he may again");
    }

    [Test]
    public void NobodyComesAndGoesInAnAllianceAsHeLikes()
    {
        Found(AllianceEnlistmentMode.Open);
        Duet.Deliver();
        var join = new AllianceParam { Alliance = Own.ID };
        Assert.That(Other.Do(Types.AllianceJoin, join), Does.StartWith("AllianceJoin"));
        Other.Do(Types.AllianceLeave, join);
        // Leaving and joining again must be refused even after this, so the server can't keep the
        // waiting time in memory alone.
        Restart();
        Assert.That(Other.Do(Types.AllianceJoin, join), Is.EqualTo("AllianceMemberApplicationReject"));

        // Ten minutes later the same alliance takes him again.
        Duet.Leap(QelTimespan.FromMinutes(10));
        Duet.Step(1);
        Assert.That(Other.Do(Types.AllianceJoin, join), Does.StartWith("AllianceJoin"));
    }

    [Test]
    public void NobodyFillsTheChatByComingInAnew()
    {
        string Write() => Other.Do(Types.ChatMessage, new ChatMessageParam { Chat = "en", Message = "Buy my shoes" });
        Assert.That(Write(), Is.EqualTo("ChatMessage"));
        // Entering anew must not reset the limit, or he could write once per login. The next
        // message gets no answer, and only after 20 steps does one pass again.
        Other.Enter();
        Assert.That(Write(), Is.Empty);
        Duet.Step(20);
        Assert.That(Write(), Is.EqualTo("ChatMessage"));
    }

    /// <summary>All others wait while a ranking is made. Whoever opens the boards in a row notices nothing of that.</summary>
    [Test]
    public void WhoeverAsksForLongAnswersWithoutEndGetsThemLittleByLittle()
    {
        string Ask(int number) => number % 2 == 0
            ? Other.Do(Types.AllianceSearch, new AllianceSearchParam())
            : Other.Do(Types.AllianceProjectLeaderboard, new NoDataParam());

        // Sixty requests, even numbers for the search and odd ones for the leaderboard. The list
        // is made at once, so that they are sent once and in order.
        var answers = Enumerable.Range(0, 60).Select(Ask).ToList();
        // The first 30, 15 of each kind, are answered at once, which is more than a player needs
        // who opens the boards in a row.
        Assert.That(answers[..30], Is.EqualTo(Enumerable.Range(0, 30).Select(number => number % 2 == 0 ? "AllianceSearch" : "AllianceProjectLeaderboard")));
        Assert.That(answers[30..], Has.All.Empty);

        Duet.Step(50);
        // Of the 30 that had to wait, only one answer of each kind comes later, so a pile of
        // requests doesn't become a pile of work. Packets of other kinds are left out.
        var late = Other.Listen().Split(' ').Where(type => type.StartsWith("Alliance", StringComparison.Ordinal));
        Assert.That(late, Is.EquivalentTo((string[])["AllianceSearch", "AllianceProjectLeaderboard"]), "the last of each");
    }

    /// <summary>Everybody waits while a town thinks of new orders.</summary>
    [Test]
    public void NobodyHasATownThinkWithoutEnd()
    {
        // The first value only lets the loop begin. Other packets may come before the expected
        // one, so just the end of the text is compared.
        var (towns, answer) = (0, "CityRequestRefreshAll");
        for (; answer.EndsWith("CityRequestRefreshAll", StringComparison.Ordinal) && towns < 300; towns++)
            answer = Other.Do(Types.CityRequestRefreshAll, new RequestCreationRequestParam { ID = 1005, AdAsPrice = true });
        Assert.That((answer, towns), Is.EqualTo(("Expunged", 101)));
        Assert.That(Duet.TakeComplaints().Single(), Does.Contain("refuses CityRequestRefreshAll"));
    }

    /// <summary>Anybody can found some, and claim the level that opens the chat.</summary>
    [TestCase(23, 0)]
    [TestCase(24, 1)]
    public void ReportsOfNewCompaniesDoNotCount(int hours, int counted)
    {
        var save = JObject.Parse(File.ReadAllText(SaveOfOther));
        // Counted back from the time of the sample world: a company of 23 hours is too new, one of
        // 24 hours counts.
        save["Player"]!["StartedStamp"] = (SampleCompany.Now - QelTimespan.FromHours(hours)).Milliseconds;
        File.WriteAllText(SaveOfOther, save.ToString());

        Assert.That(Other.Do(Types.ChatReport, Me.ID), Is.Empty);
        // A player without reports may lack the member, which then counts as an empty list.
        Assert.That(JObject.Parse(Duet.Server.Ask($"dump {Me.ID}"))["Player"]!["Chat"]!["ReportsIn"] ?? new JArray(), Has.Count.EqualTo(counted));
    }

    [Test]
    public void NobodyPassesForAnotherOrForTheGame()
    {
        // The name must be taken before Other tries its variants, and the alliance founded before
        // the names of alliances are tried.
        Send.PlayerAcceptNewCompanyInfo("Ann & Sons", Me.CompanyLogo);
        Found(AllianceEnlistmentMode.Open);
        Duet.Deliver();
        (string Name, string Allowed)[] companies =
        [
            ("Ann & Sons", ""), ("ANN+SONS", ""), ("Ann & So\u200Bns", ""), ("\u0410nn & Sons", ""), ("\u200B\u3164\u2800", ""),
            ("Bramble Freight", ""), ("Acorn [b\u2060ot]", ""), ("Bob [Support]", ""), ("Mira", ""),
            ("\u0251nn & Sons", ""), ("\uA4EE\uA4E0\uA4E0 & Sons", ""), ("M\u0131ra", ""), ("\u1D0D\u026A\u0280\u1D00", ""), ("\u13B7\u13A5\u13D2\u13AA", ""),
            ("\U0001F17C\U0001F178\U0001F181\U0001F170", ""), ("\u03BDelora", ""), ("MiraSupport", ""), ("Mira S.u.p.p.o.r.t", ""), ("Admin1", ""), ("\u0301 \u0301", ""),
            ("Ann\u2028Bob", "AnnBob"), ("\u039D\u03AF\u03BA\u03B7", "\u039D\u03AF\u03BA\u03B7"), ("Mirabelle", "Mirabelle"),
            ("Zo" + new string('\u0301', 9), "Zo\u0301\u0301"), ("\u202EBobsled", "Bobsled"), ("Ann & Daughters", "Ann & Daughters"), ("Gu\u0308nther 2", "Gu\u0308nther 2"),
        ];
        // An empty answer refuses the name, any other is the name as it may be used. So "Ann" and
        // "Bob" with a line separator between them come back as "AnnBob", and of nine accents on
        // one letter two are left. Spellings that only look like a taken name, through other
        // alphabets or invisible characters, are refused.
        foreach (var (name, allowed) in companies)
        {
            Other.Do(Types.PlayerCompanyNameTest, new NameParam { Name = name });
            Assert.That(Other.Heard<NameParam>(Types.PlayerCompanyNameTest).Name, Is.EqualTo(allowed), name);
        }
        // Names of alliances go through a check of their own, with the same meaning of an empty
        // answer.
        foreach (var (name, allowed) in ((string, string)[])[("night\u200B shift", ""), ("Open Road", ""), ("Day Shift", "Day Shift")])
        {
            Other.Do(Types.AllianceProfanityCheck, new AllianceProfanityCheckParam { Type = AllianceEventHandling.ProfanityCheckType.Name, Content = name });
            Assert.That(Other.Heard<AllianceProfanityCheckParam>(Types.AllianceProfanityCheck).Content, Is.EqualTo(allowed), name);
        }
    }

    /// <summary>From a time in which there were fewer rules.</summary>
    [Test]
    public void ACompanyKeepsItsNameWhenItChangesItsLogo()
    {
        const string Name = "Velora Support";
        var save = JObject.Parse(File.ReadAllText(SaveOfOther));
        save["Player"]!["CompanyName"] = Name;
        File.WriteAllText(SaveOfOther, save.ToString());

        // The name is sent along unchanged with the new logo. As a new name it would have to pass
        // the check, but one that the company already has is accepted.
        var look = new CompanyInfoParam { CompanyName = Name, CompanyLogo = new(CompanyLogoData.Default) };
        Assert.That(Other.Do(Types.PlayerCompanyInfoApply, look), Is.EqualTo("PlayerCompanyInfoApply"));
    }
}
