/*
 * Checks which lines the analytics calls leave in a recorder that takes the place of the outside
 * service. The table pairs a call with the lines it must produce, in order. Two further tests
 * cover calls that fail and events sent before the service is ready, which FirebaseManager holds
 * back until its dependency check ends.
 */
using Client.Services.Analytics;
using Client.Services.Platform;
using Engine.Logs;
using Engine.Running;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Rewards;
using static Client.Services.Analytics.AnalyticsManager;

namespace Client.Tests.Services;

public sealed class AnalyticsTests
{
    /// <summary>
    /// Zero amounts differ by call: AllianceCreate(40, 0) reports just the notes and a free vehicle
    /// reports no spending, but RoadDelete still reports 0 coins earned. Some values change on the
    /// way, as the streak's 0 becomes Ordinal=1 and a bundle that refuels all vehicles becomes 2
    /// Fuel. A row without lines demands silence: event tickets, an ad count of 9 and a disabled
    /// tutorial module send nothing.
    /// </summary>
    private static readonly Report[] Reports =
    [
        new(() => BusStopCreate(250), "BusStopCreate()",
            "app:fb_mobile_spent_credits 250(fb_currency=Coins fb_content_type=BusStop fb_content_id=Create)", Spent("BusStopCreate", "Coins", 250)),
        new(() => ContractReroll(100), "ContractReroll()",
            "app:fb_mobile_spent_credits 100(fb_currency=Coins fb_content_type=Misc)", Spent("Misc", "Coins", 100)),
        new(() => AllianceCreate(40, 0), "AllianceJoin()",
            "app:fb_mobile_spent_credits 40(fb_content_type=AllianceCreate fb_currency=Notes)", Spent("AllianceCreate", "Notes", 40)),
        new(() => VehiclePurchase("Dora", Price.NewNotePrice(0)), "app:VehiclePurchasePremium()", "VehiclePurchase(Price=0 Type=Dora)"),
        new(() => GasStationUnlockCount(2, 0), "GasStationUnlockCount(Level=2)"),
        new(() => RoadDelete(3, 0), "RoadDelete(Length=3)", Earned("RoadDelete", "Coins", 0)),
        new(() => WarehouseRemove(2, 70, Parameters.WarehouseCategory.Retail),
            "WarehouseRemove(Category=Retail Level=2)", Earned("WarehouseRetailRemove", "Coins", 70)),
        new(() => CoinPurchase("sack", "Shop", 5_000_000_000, 0),
            "CoinPurchase(Product=sack Source=Shop)", Earned("CoinPurchasesack", "Coins", 5_000_000_000)),
        new(() => ContractCollect(9, 0, 4), "ContractCollect()", Earned("ContractCollect", "Coins", 9), Earned("ContractCollect", "PlayerXP", 4)),
        new(() => PlayerLevelUp(5, 0, 7, 0), "PlayerLevel:=5", "app:fb_mobile_level_achieved(fb_level=5)", "level_reached(level=5)",
            Earned("PlayerLevelUp", "Fuel", 7)),
        new(() => PlayerRewarded(new FuelReward { Value = 30 }, "Jobs"), Earned("RewardJobs", "Fuel", 30)),
        new(() => PlayerRewarded(new EventTicketsReward { Value = 30 }, "Jobs")),
        new(() => PlayerRewarded([new() { BundleReward = new() { Type = Parameters.PlayerRewardType.RefuelAllVehicles, IntValue = 2 } }], "invite"),
            Earned("Rewardinvite", "Fuel", 2)),
        new(() => DailyRewardsCalendarReclaim("Monday", "Coins", 1, isAd: true, 5), "DailyRewardsCalendarReclaim(Type=Coins Weekday=Monday Reclaims=1)"),
        new(() => DailyRewardsStreakClaim(0, "Notes"), "DailyRewardsStreakClaim(Type=Notes Ordinal=1)"),
        new(() => ChatMessageSend("alliancemanagement7"), "ChatMessageSend(Type=AllianceManagement)"),
        new(() => ChatMessageSend("alliance7"), "ChatMessageSend(Type=Alliance)"),
        new(() => RewardedAdCompletedCount(9)),
        new(() => RewardedAdCompletedCount(40000), "RewardedAdCompletedCount(Count=40000)", "app:RewardedAdCompletedCount40000()"),
        new(() => TutorialModule(new() { Enabled = false }, new(), isSkipped: false)),
        new(() => TutorialModule(new() { Type = Client.Tutorial.Modules.Analytics.EventType.Exit }, new() { Name = "Module1", Version = 3 }, isSkipped: true),
            "TutorialModuleExit(ModuleName=Module1 ModuleVersion=3 IsSkipped=True)"),
        new(() => ShowIAPOffer(new Parameters.IAPBundle { BundleID = "starter" }, new() { ReferencePriceEUR = 4.90m }, "BundleView"),
            "ShowIAPOffer(Name=starter_4.90 Source=BundleView)"),
        new(() => Technical("LowMemory"), "TechnicalLowMemory()"),
        new(() => SetProperty("Skipper", true, toGamingServices: true), "Skipper:=True", "second:Property(Skipper=True)"),
        new(() => SetPlayerID("ABC123", identityChange: true), "reset", "user ABC123"),
    ];

    private TestHost _host = null!;

    [SetUp]
    public void Open() => _host = new();

    [TearDown]
    public void Close() => _host.Dispose();

    [TestCaseSource(nameof(Reports))]
    public void ADeedIsReportedWithItsCurrency(Report report)
    {
        // Install comes first, since it supplies the list that the lines of Make land in. The
        // comparison below covers order and number, so an extra line fails too.
        var lines = RecordedAnalytics.Install();
        report.Make();
        Assert.That(lines, Is.EqualTo(report.Lines));
    }

    [Test]
    public void AFailureIsLoggedAndSendsNothing()
    {
        var lines = RecordedAnalytics.Install();
        // Adding the same name twice is accepted; the clash appears when the event is sent.
        var twice = new AnalyticsEvent("Twice");
        twice.Add("Level", 1);
        twice.Add("Level", 2);

        // Neither bad argument may throw into the game: the failures end up in the log and no line
        // is sent. Send, called directly below, does throw to its caller.
        CityLevelUp(null!);
        AllianceOfficeMove(0);
        Assert.That(() => twice.Send(skipFirebase: false, toGamingServices: false), Throws.ArgumentException);

        Assert.That(lines, Is.Empty);
        Assert.That(_host.TakeLines().Select(line => line.Type), Does.Contain(LogType.Exception).And.Contain(LogType.Error));
    }

    /// <summary>
    /// With the service available, the two waiting events arrive first and in order, followed by
    /// the one sent after the check. With it unavailable none of the three arrives, yet the check
    /// still counts as finished.
    /// </summary>
    [TestCase(DependencyStatus.Available, "EventSeen() TDAccepted() TDAborted()")]
    [TestCase(DependencyStatus.Unavailable, "")]
    public void EarlyEventsWaitForTheirService(DependencyStatus status, string delivered)
    {
        List<string> lines = [];
        var service = new RecordedAnalytics(lines, "");
        OutsideServices.Analytics = service;
        // The service is put in place before Initialize, so the check concerns this recorder;
        // nothing may be delivered until Finish reports a status.
        FirebaseManager.Initialize();
        EventSeen();
        // An action that throws stands between the two events to show that it does not keep the
        // later one from being delivered.
        FirebaseManager.RunInitialized(() => throw new InvalidOperationException("one that fails"));
        TDAccepted();
        Assert.That(lines, Is.Empty);

        service.Finish(status);
        TDAborted();

        Assert.That((string.Join(' ', lines), FirebaseManager.CheckDependenciesFinished), Is.EqualTo((delivered, true)));
        Assert.That(_host.TakeLines(), Is.Not.Empty);
    }

    private static string Spent(string item, string currency, long amount) => $"currency_spent(item={item} game_currency={currency} value={amount})";
    /// <summary>
    /// Amounts are long because one row earns 5,000,000,000 coins, beyond the range of int.
    /// </summary>
    private static string Earned(string item, string currency, long amount) => $"currency_earned(item={item} game_currency={currency} value={amount})";

    /// <summary>
    /// Make is stored and not run while the table is built, so the call happens after the recorder
    /// is installed.
    /// </summary>
    public sealed record Report(Action Make, params string[] Lines)
    {
        /// <summary>
        /// The test runner uses this text to name the case; rows that expect no line share the name
        /// "nothing".
        /// </summary>
        public override string ToString() => Lines.FirstOrDefault() ?? "nothing";
    }
}
