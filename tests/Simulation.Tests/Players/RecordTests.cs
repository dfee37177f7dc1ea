/*
 * Checks that a player record survives being read into PlayerData and written again, and that
 * older or incomplete records are understood. The round trip starts from CreateFullRecord, which
 * fills the record with distinct values, and compares the JSON member by member. The tests for old
 * records start from short JSON texts and look at one member of the result. Parse turns a record
 * into a JSON tree for both, and AddLogoParts supplies the logo parts that the records name.
 */
using Newtonsoft.Json.Linq;
using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Protocol;

namespace Simulation.Tests.Players;

public sealed class RecordTests
{
    // Fields that only serve to read older records, or are fixed when a record is written.
    private static readonly string[] NotKept =
    [
        "Cash", "CompanyValue", "CreatedWithVersion", "Experience", "HCSubscriptions", "LastSeen", "LastSessionEnd", "LastSessionStart",
        "RelativeExperience", "SavedWithVersion", "SessionCounter", "StartedSimulationVersion", "CountryCodeISO",
    ];

    /// <summary>Every member gets a value of its own, so that one that is forgotten or mixed up shows.</summary>
    [TestCase(true)]
    [TestCase(false)]
    public void TheRecordIsWrittenBackAsItCame(bool isClient)
    {
        using var world = new TestWorld();
        // Star comes first and becomes the default. The record also uses Moon, so a part that was
        // lost and replaced by the default shows as a difference.
        AddLogoParts("Star", "Moon");
        var original = Parse(CreateFullRecord());

        // The player is built from JSON text and not from the record object, so reading is tested
        // as well as writing.
        var player = new PlayerData(JSON.From<PlayerData.Serialized>(original.ToString())!, isClient);
        var written = Parse(new PlayerData.Serialized(player));

        // Values are compared as text, and a member missing from the written record gives null and
        // fails. The name is passed along so that a failure tells which member it was.
        foreach (var member in original.Properties().Where(member => !NotKept.Contains(member.Name)))
            Assert.That(written[member.Name]?.ToString(), Is.EqualTo(member.Value.ToString()), member.Name);
        // Two of the members left out above have a fixed result: the version is that of the
        // running protocol, and CompanyValue repeats DynamicScore.
        Assert.That((written["SavedWithVersion"], written["CompanyValue"]), Is.EqualTo(((JToken)SimulatorProtocol.SimulationVersion, written["DynamicScore"])));
        // PlayerData.Client is static and must be set by a client's player only; otherwise it has
        // to be null here.
        Assert.That(PlayerData.Client, Is.EqualTo(isClient ? player : null));
    }

    /// <summary>
    /// Each case gives a record, a path into the record written back, and the text expected there.
    /// An old member fills in only where the newer one is empty: Cash 250 counts when Notes is 0,
    /// but not when Notes is 40. Without Sessions, the session end is the later of LastSeen and
    /// LastSessionEnd, so 50 and 40 give 50, and 50 and 60 give 60; a Sessions object that is
    /// present keeps its own 20.
    /// </summary>
    [TestCase("{ Notes: 0, Cash: 250 }", "Notes", "250")]
    [TestCase("{ Notes: 40, Cash: 250 }", "Notes", "40")]
    [TestCase("{ StartedSBSVersion: 180 }", "StartedSimulationVersion", "180")]
    [TestCase("{ StartedSBSVersion: 180, CreatedWithVersion: 190 }", "StartedSBSVersion", "190")]
    [TestCase("{ RegionCodeISO: '', CountryCodeISO: 'DE' }", "RegionCodeISO", "DE")]
    [TestCase("{ RegionCodeISO: 'JP', CountryCodeISO: 'DE' }", "CountryCodeISO", "JP")]
    [TestCase("{ SessionCounter: 3, LastSeen: 50, LastSessionStart: 10, LastSessionEnd: 40 }", "Sessions.EndTimestamp", "50")]
    [TestCase("{ SessionCounter: 3, LastSeen: 50, LastSessionStart: 10, LastSessionEnd: 60 }", "Sessions.EndTimestamp", "60")]
    [TestCase("{ LastSeen: 50, Sessions: { EndTimestamp: 20 } }", "Sessions.EndTimestamp", "20")]
    [TestCase("{ Level: 99, GarageLevel: 0 }", "Level", "2")]
    [TestCase("{ CompanyLogo: { Background: 'Gone', Illustration: '' } }", "CompanyLogo.Background", "Star")]
    [TestCase("{ CompanyLogoOwnedParts: { Backgrounds: ['Moon', 'Gone', 'Moon'] } }", "CompanyLogoOwnedParts.Backgrounds", "['Moon']")]
    [TestCase("{ Subscriptions: [{ ProductID: 'gone', ValidUntil: 5 }] }", "Subscriptions[0].ProductID", "gone")]
    [TestCase("{ Friends: [{ Score: 5 }, { Score: 900 }, { Score: 70 }] }", "Friends[0].Score", "900")]
    [TestCase("{ UIReminders: [[]] }", "UIReminders", "[[]]")]
    [TestCase("{}", "NotificationsEnabled", "True")]
    public void OldAndIncompleteRecordsAreUnderstood(string record, string member, string value)
    {
        using var world = new TestWorld();
        // Star is the default that replaces the unknown 'Gone' in a logo. In the list of owned
        // parts there is no replacement: 'Gone' and the second 'Moon' are dropped.
        AddLogoParts("Star", "Moon");

        var player = new PlayerData(JSON.From<PlayerData.Serialized>(record)!, isClient: false);

        // The member is a JSON path, so it can reach into objects and lists, as Friends[0].Score
        // does. That case expects 900 because friends are ordered by score, highest first.
        var written = Parse(new PlayerData.Serialized(player)).SelectToken(member)!;
        // Outer quotes are trimmed and inner ones become single quotes, so the cases need no
        // escapes: ["Moon"] is compared as ['Moon']. Case is ignored because JSON writes true
        // where the case says True.
        Assert.That(written.ToString(Newtonsoft.Json.Formatting.None).Trim('"').Replace('"', '\''), Is.EqualTo(value).IgnoreCase);
    }

    [Test]
    public void LogsTellWhoPlays()
    {
        using var world = new TestWorld();
        // Each amount is different, so two swapped labels would show. Notes is not set, and the 6
        // in both texts comes from Cash.
        var form = new PlayerData.Serialized { ID = "ABC", Coins = 5, Cash = 6, Fuel = 7, DriverCount = 8, Score = 9, ExperienceOnLevel = 10, Events = new(11) };

        Assert.That(form.Describe(), Is.EqualTo(
            "player ABC ID, 5 coins, 11 event tickets, 7 fuel, 6 notes, 9 score, 8 drivers, level 1 with 0 % of current level exp (old), 10 experience (new)"));
        // The same form is described again after passing through PlayerData, whose wording differs
        // from that of the form.
        Assert.That(new PlayerData(form, isClient: false).Describe(),
            Is.EqualTo("ABC 5 coins 11 event tickets 7 fuel 6 notes 9 score 8 drivers level 1 with 10 XP"));
    }

    /// <summary>
    /// The player is one hour ahead of UTC, so local midnight falls at 23:00 UTC. At 22:59 the last
    /// midnight is still that of the day before. At exactly 23:00 the present moment is itself the
    /// last midnight, and the next is a full day away.
    /// </summary>
    [TestCase("1970-01-05T22:59", "1970-01-04T23:00", "1970-01-05T23:00")]
    [TestCase("1970-01-05T23:00", "1970-01-05T23:00", "1970-01-06T23:00")]
    [TestCase("1970-01-05T23:01", "1970-01-05T23:00", "1970-01-06T23:00")]
    public void MidnightIsWhereThePlayerIs(string now, string last, string next)
    {
        using var world = new TestWorld();
        world.Record.UTCOffset = QelTimespan.FromHours(1);

        Assert.That((world.Player.GetLastMidnight(At(now)), world.Player.GetNextMidnight(At(now))), Is.EqualTo((At(last), At(next))));

        // The appended Z marks the time as UTC, so the result does not depend on the time zone of
        // the machine.
        static Timestamp At(string time) => Timestamp.From(DateTimeOffset.Parse(time + "Z"));
    }

    /// <summary>
    /// Nested objects are filled by hand, the plain fields by the loop below. Others holds members
    /// that PlayerData has no field for; they must come back unchanged, including the null, the
    /// $type entry and the decimals. The levels are set last, because numbers above 100 would not
    /// survive reading, just as level 99 comes back as 2. CreatedWithVersion returns to 0, since
    /// any other value would replace StartedSBSVersion.
    /// </summary>
    private static PlayerData.Serialized CreateFullRecord()
    {
        var record = new PlayerData.Serialized
        {
            CompanyLogo = new() { Background = "Moon", BackgroundColor = "Star", ForegroundColor = "Moon", Illustration = "Moon" },
            CompanyLogoOwnedParts = new() { BackgroundColors = ["Moon"], Backgrounds = ["Star"], ForegroundColors = ["Star", "Moon"], Illustrations = ["Moon"] },
            DeveloperGiftsClaimed = new() { [Parameters.DeveloperGift.June2024] = true },
            DynamicScore = new() { CurrentIntervalScoreGain = 3, CurrentIntervalStart = new(4), ScoreGainHistory = [5, 6], ScoreHistory = [7] },
            Events = new(77) { All = [] },
            Experiments = new() { Participations = [], ParticipationsExpired = ["old"] },
            Friends = [new() { Score = 8, PlayerID = "FRIEND", Border = ProfileBorder.Gold }],
            IAPBundleCooldowns = new() { ["bundle"] = new(9) },
            Invite = new() { Claimed = true, FromPlayerID = "FRIEND", Source = "link" },
            LastSentGiftRecipients = ["FRIEND"],
            LevelGoals = [],
            OfferwallCompletions = [10],
            ProductAdCooldowns = new() { ["fuel"] = new(11) },
            Sessions = new() { ActiveDays = 12, LastActiveDay = "2025-03-01" },
            ShipUnlocks = new() { ["Ferry"] = 13 },
            Subscriptions = [new() { ProductID = "veloramax.subscription.gold", ValidUntil = new(14) }],
            Tokens = new() { [PlayerToken.TokenType.Voyage] = 15 },
            UIReminders = [],
            UnlockedWarehouseBuildingLimitLevels = new() { [Parameters.WarehouseCategory.Retail] = 16 },
            UnlockedWarehouseLevels = new() { [Parameters.WarehouseCategory.ColdStorage] = 17 },
            UserApple = new() { UserID = "19" },
            VehicleUnlocks = new() { ["Lorry"] = 18 },
            Boosters = [new() { Booster = new Booster.Notes { ID = "notes", EndStamp = new(20) } }],
            SubBoosters = [],
            InventoryItems = [],
            ThemeBundleOffers = [],
            IAPBundleOffers = [],
            Offers = [],
            IAPClicks = [],
            Purchases = [new() { ProductID = "pack", BundleID = "bundle", PriceEUR = 21 }],
            Survey = new() { Rewarded = [] },
            AdRewards = new() { CurrentIndex = 22, Index = 23, LastDailyVisit = new(24), Rewards = [] },
            CalendarRewards = new() { Claims = 25, LastDailyVisit = new(26), Month = 7, ReclaimTimes = 27, WatchAdIndex = 28, Rewards = [] },
            ConsecutiveRewards = new() { CurrentIndex = 29, ChainFailed = true, Index = 30, RedeemTimes = 31, LastDailyVisit = new(32), Rewards = [] },
            ProgressiveRewards = new() { CumulativeVisits = 33, CurrentIndex = 34, LastDailyVisit = new(35), Rewards = [] },
            ShopRewards = new() { CurrentIndex = 36, LastDailyVisit = new(37) },
            Messages = [new() { MessageID = 38, FromPlayerID = "FRIEND" }],
            Chat = new() { Selected = "de", LastSeenMessages = new() { ["de"] = new(39) }, ReportsIn = [], ReportsOut = [], SuspensionExpiration = new(40) },
            Social = new() { BlocksIn = ["FOE"], BlocksOut = [], InvitesIn = [], InvitesOut = [], InvitesOutAccepted = [], ProfileInfos = [] },
            Others =
            {
                ["LaterBoosters"] = JToken.Parse("[{'Booster':{'$type':'Later.Kind, Elsewhere','EndStamp':123456789012,'Created':'2025-03-01T10:00:00Z'}}]"),
                ["LaterItems"] = null!,
                ["FromALaterVersion"] = JToken.Parse("{'Rate':0.1,'Deep':[[1],[2.50]]}"),
            },
        };
        // Starts above the small numbers used by hand, so that the two groups do not meet.
        var number = 100;
        // GetFields returns the public fields in no promised order. Which number a field gets may
        // therefore vary, but no two fields share one.
        foreach (var member in typeof(PlayerData.Serialized).GetFields())
        {
            number++;
            // Types are matched exactly, so objects, lists and nullable fields keep what they
            // have. A long gets more than an int can hold, for example 5000000103, and a decimal
            // gets a fraction, so a narrowing conversion on the way would show. A bool can only be
            // true, which differs from its default.
            if (member.FieldType == typeof(int)) member.SetValue(record, number);
            else if (member.FieldType == typeof(long)) member.SetValue(record, number + 5_000_000_000);
            else if (member.FieldType == typeof(decimal)) member.SetValue(record, number + 0.25m);
            else if (member.FieldType == typeof(string)) member.SetValue(record, $"text {number}");
            else if (member.FieldType == typeof(Timestamp)) member.SetValue(record, new Timestamp(number));
            else if (member.FieldType == typeof(QelTimespan)) member.SetValue(record, new QelTimespan(number));
            else if (member.FieldType == typeof(bool)) member.SetValue(record, true);
        }
        (record.Level, record.HQLevel, record.GarageLevel, record.CreatedWithVersion) = (2, 1, 1, 0);
        return record;
    }

    /// <summary>
    /// Going through JSON text gives both sides of a comparison the same form, whatever types the
    /// record uses.
    /// </summary>
    private static JObject Parse(PlayerData.Serialized record) => JSON.From<JObject>(JSON.To(record))!;

    /// <summary>
    /// Adds each ID as a part of all four kinds and makes the first ID the default of each. At
    /// least one ID is needed, because ids[0] fails on an empty list.
    /// </summary>
    private static void AddLogoParts(params string[] ids)
    {
        var catalog = Parameters.Current.CompanyLogo;
        foreach (var id in ids)
        {
            catalog.Backgrounds.Add(new() { ID = id });
            catalog.BackgroundColors.Add(new() { ID = id });
            catalog.ForegroundColors.Add(new() { ID = id });
            catalog.Illustrations.Add(new() { ID = id });
        }
        catalog.DefaultBackgroundID = catalog.DefaultBackgroundColorID = catalog.DefaultForegroundColorID = catalog.DefaultIllustrationID = ids[0];
    }
}
