/*
 * Checks how a town's requests are created, paid, taxed and finished, and how its slots are kept.
 * Enter builds a world with one town and sets the rules that the expected numbers rest on; SetUp
 * calls it for the server side, and a test may call it again to change sides or start afresh. Ask
 * creates a small request for iron and hands it back, so most payment tests only set a rule and
 * read the request's prices.
 */
using Simulation.Configuration;
using Simulation.Places;

namespace Simulation.Tests.Places;

/// <summary>Iron is worth 3 coins and 20 experience; small requests pay half as much again.</summary>
public sealed class TownTests
{
    private TestWorld _world = null!;

    private CityData City => _world.Sandbox.Cities[0];

    [SetUp]
    public void SetUp() => Enter(isClient: false);

    [TearDown]
    public void TearDown() => _world.Dispose();

    [TestCase(true)]
    [TestCase(false)]
    public void ATownAsksIsServedPaysAndGrows(bool isClient)
    {
        Enter(isClient);
        City.CreateRequest(TestWorld.Cargo("Iron"), RequestLength.Small, 10);
        var request = City.Requests[0];
        Assert.That(City.GetEndTransportables(false)[0], Is.EqualTo(TestWorld.Cargo("Iron")));

        City.TransportablesArrived(request, request.TransportableInfo, 4, out _);
        // Each delivery pays at once, here 4 * 3 * 1.5 = 18 coins. The request does not count as
        // valid for its length until it is full.
        Assert.That((_world.Player.Coins, request.RemainingCount, City.HasValidRequest(RequestLength.Small)), Is.EqualTo((18, 6, false)));
        // Finishing at once pays for the missing 6 units as if they had arrived, 6 * 3 * 1.5 = 27.
        City.InstantCompletionPurchase(request);
        Assert.That((_world.Player.Coins, City.HasValidRequest(RequestLength.Small)), Is.EqualTo((18 + 27, true)));
        City.CollectRequest(request, collectAll: false);
        _world.Step();

        // Collecting pays the whole value of 45 again on top of the 45 from the deliveries, and
        // brings 10 * 20 = 200 experience.
        Assert.That((_world.Player.Coins, _world.Player.Score, _world.Player.Experience), Is.EqualTo((45 + 45, 45, 200)));
        Assert.That((City.Experience, City.Level, City.GetRelativeXP()), Is.EqualTo((200, 2, 1f)));
        // At level 2 the town has one slot for each length, and the collected request leaves its
        // slot empty instead of removing it.
        Assert.That(City.Requests.Select(each => (each.Length, each.IsNone)),
            Is.EqualTo(new[] { (RequestLength.Small, true), (RequestLength.Medium, true), (RequestLength.Large, true) }));
    }

    [TestCase("", "Small Medium Large")]
    [TestCase("Large", "Large Small Medium")]
    [TestCase("Small Small Medium", "Small Medium Large")]
    public void SavedSlotsAreFilledUp(string saved, string expected)
    {
        Enter(isClient: false);
        _world.Data.Cities[0].Level = 2;
        foreach (var length in saved.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            _world.Data.Cities[0].Requests.Add(new() { Length = Enum.Parse<RequestLength>(length), Transportable = "Iron", TargetCount = 5 });

        _world.Step(2);

        // Saved slots keep their order, a second slot of the same length is dropped, and missing
        // lengths are added behind.
        Assert.That(string.Join(' ', City.Requests.Select(request => request.Length)), Is.EqualTo(expected));
    }

    [Test]
    public void PassengersAreCountedOnce()
    {
        var sandbox = _world.Sandbox;
        foreach (var length in new[] { RequestLength.Small, RequestLength.Small, RequestLength.Large })
            City.CreateRequest(TestWorld.Cargo(HardCodedTransportableType.Commoner), length, 5);
        // The second small request shares its slot with the first, so three calls count as two.
        Assert.That(sandbox.PassengerRequestCounter, Is.EqualTo(2));

        City.CollectRequest(City.Requests[0], collectAll: true);
        Assert.That(sandbox.PassengerRequestCounter, Is.EqualTo(1));
        // Iron takes over the slot of the large passenger request, so the counter must fall on
        // replacement as well as on collection.
        City.CreateRequest(TestWorld.Cargo("Iron"), RequestLength.Large, 5);
        Assert.That(sandbox.PassengerRequestCounter, Is.Zero);
    }

    [TestCase(5, 3, 22, 100)]
    [TestCase(5, 7, 52, 100)]
    [TestCase(1, 0, 0, 20)]
    public void RequestsPayByTheirSize(int count, int value, int coins, int xp)
    {
        TestWorld.Cargo("Iron").Value = value;
        var request = Ask(count);

        // 5 * 3 * 1.5 = 22.5 is paid as 22 and 5 * 7 * 1.5 = 52.5 as 52. Experience is count times
        // 20 and does not depend on the coin value.
        Assert.That((request.GetSCValue(), request.XPValueForCity(), request.XPValueForPlayer()), Is.EqualTo((coins, xp, xp)));
        // Even a delivery of nothing, or of worthless cargo, yields one coin.
        Assert.That(request.GetPassiveSCValue(0), Is.EqualTo(1));
    }

    /// <summary>The part of 200 experience that lies above a tenth of the level counts half.</summary>
    [Test]
    public void LargeGainsAreTaxedFromSomeLevelOn()
    {
        (Parameters.Current.XPTaxStartPlayerLevel, Parameters.Current.XPTaxLimitDivider, Parameters.Current.XPTaxMultiplier) = (1, 0.1f, 0.5f);
        var request = Ask(10);

        // The town's level takes 100, the player's 1000.
        Assert.That((request.XPValueForCity(), request.XPValueForPlayer()), Is.EqualTo((10 + 95, 100 + 50)));
        City.Experience = 500;
        Assert.That((request.XPValueForCity(), City.Level), Is.EqualTo((0, 2)), "it can't grow any more");
    }

    /// <summary>20 coins a note; what remains counts twice, and a quarter comes on top.</summary>
    [TestCase(0, 22)]
    [TestCase(99, 1)]
    [TestCase(100, 1)]
    public void FinishingAtOnceCostsNotes(int delivered, int notes)
    {
        Parameters.Current.CoinOfferings.Add(new() { CurrencyAmount = 1, CoinsLevels = { 20 } });
        Parameters.Current.InstantCompletionModifier = 0.25f;
        var request = Ask(100);
        request.CurrentCount = delivered;

        // With nothing delivered, 100 * 3 * 1.5 = 450 coins, times 2, 1.25 and 0.4, over 20 gives
        // 22.5, and 22 is charged. The price never falls below one note in these cases, even with
        // nothing left to deliver.
        Assert.That(request.GetInstantCompletePrice(0.4f), Is.EqualTo(notes));
    }

    [Test]
    public void WhoWaitsForARequestHearsOfItOnce()
    {
        var (request, told) = (Ask(3), 0);
        request.OnRequestCompleted = () => told++;

        Assert.That(request.IsCompleted, Is.False);
        request.CurrentCount = 5;
        // The tuple is evaluated from left to right, so told is read after IsCompleted was asked
        // twice. Too much cargo leaves 0 remaining, not -2.
        Assert.That((request.IsCompleted, request.IsCompleted, request.RemainingCount, told), Is.EqualTo((true, true, 0, 1)));
    }

    private TransportableRequest Ask(int count)
    {
        City.CreateRequest(TestWorld.Cargo("Iron"), RequestLength.Small, count);
        return City.Requests[0];
    }

    private void Enter(bool isClient)
    {
        // NUnit reuses the fixture object, so this may meet a world that TearDown has already
        // disposed; Dispose must bear a second call.
        _world?.Dispose();
        _world = new() { IsClient = isClient };
        _world.AddCity("Harbour", new(300, 0, 300));
        (TestWorld.Cargo("Iron").Value, TestWorld.Cargo("Iron").XP) = (3, 20);
        var rules = Parameters.Current;
        (rules.RequestSettingsValues.SmallRewardCoinsEfficiency, rules.RequestSettingsValues.SmallRewardXpEfficiency) = (1.5f, 1);
        // Keeps the experience tax out of the way; the test for the tax lowers this level itself.
        rules.XPTaxStartPlayerLevel = 99;
        // Leaves the player room for 200 experience without a new level.
        rules.PlayerLevelInfos[0].Experience = 1000;
    }
}
