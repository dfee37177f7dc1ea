/*
 * Checks how a player gains levels, what a level pays, and which areas, buildings and vehicle
 * types it opens. SetUp installs a Stage as the shared presenter, through which the player asks
 * whether a level-up may begin and reports what was reached. Each test then calls Enter to build a
 * world for the client or the server side, because TearDown disposes that world. TearDown also
 * puts a silent presenter back, so that nothing reaches the Stage of a finished test.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Tests.Players;

public sealed class LevelTests
{
    private TestWorld _world = null!;
    private Stage _stage = null!;

    private PlayerData Player => _world.Player;

    [SetUp]
    public void SetUp() => Presenters.Players = _stage = new();

    [TearDown]
    public void TearDown()
    {
        Presenters.Players = new Nobody();
        _world.Dispose();
    }

    [Test]
    public void EnoughExperienceBringsTheNextLevelAndItsRewards()
    {
        Enter(isClient: true);
        List<int> told = [];
        PlayerData.PlayerLevelChanged listener = told.Add;
        PlayerData.OnPlayerLevelChanged += listener;

        // While the presenter is not ready, experience may pile up beyond the need of the level:
        // 80 + 50 = 130 where 100 would do.
        _stage.IsReadyForLevelUp = false;
        Player.Experience += 50;
        Assert.That((Player.LevelInfo.Level, Player.Experience), Is.EqualTo((1, 130)));

        _stage.IsReadyForLevelUp = true;
        Assert.That(Player.TryBeginLevelUpSequence());
        // The event is static and outlives the world, so a listener left behind would hear the
        // level-ups of other tests.
        PlayerData.OnPlayerLevelChanged -= listener;

        // The 100 that level 1 needs are taken off and 30 carry over. The nine drivers stay nine,
        // although the new level names 4 and its rewards 2 more.
        Assert.That((Player.LevelInfo.Level, Player.Experience, Player.DriverCount), Is.EqualTo((2, 30, 9)));
        // Both coin rewards are paid, 500 each, so repeated kinds add up.
        Assert.That((Player.Coins, Player.Notes, Player.Fuel, Player.Events.Tickets), Is.EqualTo((1000L, 5, 20, 3)));
        Assert.That((_stage.Levels, told), Is.EqualTo((1, new[] { 2 })));
        // The vehicle reward is only logged, and the rewards listed after it are still paid.
        Assert.That(_world.TakeErrors(), Is.EqualTo(new[] { "ERROR client Vehicle not handled here (PlayerData.LevelUp)" }));

        // The last level can't be left, nor overfilled.
        Player.Experience += 1000;
        // At the last level experience is cut to that level's 200, and no further level-up begins.
        Assert.That((Player.LevelInfo.Level, Player.Experience, Player.TryBeginLevelUpSequence()), Is.EqualTo((2, 200, false)));
    }

    [Test]
    public void TheServerWaitsToBeTold()
    {
        Enter(isClient: false);

        Player.Experience += 50;
        // On the server enough experience changes nothing by itself; the level rises only when
        // LevelUp is called.
        Assert.That((Player.LevelInfo.Level, Player.Experience), Is.EqualTo((1, 130)));
        Player.LevelUp();

        Assert.That((Player.LevelInfo.Level, Player.Experience, Player.Coins, Player.Notes), Is.EqualTo((2, 30, 1000L, 5)));
        // Takes the logged entries away without checking them.
        _world.TakeErrors();
    }

    [Test]
    public void AnAreaOpensAtItsLevel()
    {
        Enter(isClient: true);
        _world.Data.Areas.Add(new() { Number = 2, Bounds = new(new(480, 0, 730), new(800, 100, 400)) });
        // The value is dropped; the property is read only for what its getter does, before the
        // player is asked.
        _ = _world.Sandbox;
        Assert.That(Player.TryBeginAreaUnlockSequence(), Is.False);

        Player.LevelInfo = new() { Level = 5 };

        Assert.That(Player.TryBeginAreaUnlockSequence());
        // The added area has index 1, as the world already holds one.
        Assert.That(_stage.Area, Is.EqualTo(_world.Sandbox.Areas[1]));
    }

    /// <summary>The game's own levels: a company that climbs them all owns the same on both ends, and may build everything.</summary>
    [Test]
    public void BothEndsClimbTheWholeLadderAlike()
    {
        Enter(isClient: false);
        using var files = new GameFiles();
        Parameters.Current = Parameters.GetFromJsonAsset();
        PlayerData client = new(new(), isClient: true), server = new(new(), isClient: false);

        // Only the server is told to level up. The client has to climb through the assignment to
        // Experience alone, which works because the Stage is ready by default. The loop ends only
        // if LevelUp really advances the server.
        while (server.LevelInfo.NextLevel is not null)
        {
            // One point more than the level needs is given, so each step also carries a remainder
            // over, and Describe compares it on both ends.
            client.Experience = server.Experience = server.LevelInfo.Experience + 1;
            server.LevelUp();
            Assert.That(client.Describe(), Is.EqualTo(server.Describe()));
        }

        Assert.That(server.LevelInfo, Is.EqualTo(Parameters.Current.PlayerLevelInfos[^1]));
        Assert.That(new[] { server.BusStopBuildLimit, server.GasStationBuildLimit, server.RetailWarehouseBuildLimit, server.IndustrialWarehouseBuildLimit, server.ColdStorageWarehouseBuildLimit },
            Is.All.Positive);
        // At the top of the game's own rules each kind of building must be open and have a limit
        // above zero.
        Assert.That(server.BusStopsUnlocked && server.GasStationsUnlocked && server.RetailWarehousesUnlocked && server.IndustrialWarehousesUnlocked && server.ColdStorageWarehousesUnlocked);
        Assert.That(files.Errors, Is.Empty);
    }

    /// <summary>Stops open at level 5, the first two at 6; the first level and each limit can also be bought.</summary>
    [TestCase(4, -1, -1, false, 0)]
    [TestCase(5, -1, -1, false, 0)]
    [TestCase(6, -1, -1, true, 2)]
    [TestCase(4, 1, -1, false, 0)]
    [TestCase(4, 1, 1, true, 2)]
    [TestCase(4, -1, 1, false, 2)]
    [TestCase(7, -1, -1, true, 2)]
    [TestCase(7, -1, 2, true, 4)]
    [TestCase(8, -1, 2, true, 8)]
    [TestCase(7, -1, 3, true, 4)]
    public void BuildingsOpenByLevelOrForNotes(int level, int boughtLevel, int boughtLimit, bool isUnlocked, int limit)
    {
        Enter(isClient: false);
        List<Parameters.BuildingLimitLevelInfo> limits =
        [
            new() { Level = 1, BuildingLimit = 2, UnlockPlayerLevel = 6 },
            new() { Level = 2, BuildingLimit = 4, UnlockPlayerLevel = 7, UnlockWithHardCurrencyOnly = true },
            new() { Level = 3, BuildingLimit = 8, UnlockPlayerLevel = 8, UnlockWithProgressionOnly = true },
        ];
        var (rules, retail) = (Parameters.Current, Parameters.WarehouseCategory.Retail);
        // Stops, stations and retail warehouses get the same rules, so that one expected value
        // serves for all three.
        rules.BusStopLevelInfos[0].UnlockPlayerLevel = rules.GasStationLevelInfos[0].UnlockPlayerLevel = rules.WarehouseInfos[retail].LevelInfos[0].UnlockPlayerLevel = 5;
        // The second limit never comes by level alone, so level 7 still gives 2. The third cannot
        // be bought: having bought 3 at level 7 gives only 4, while level 8 gives 8.
        rules.BusStopUnlockLimitLevelInfos = rules.GasStationUnlockLimitLevelInfos = limits;
        rules.WarehouseInfos[retail].UnlockLimitLevelInfos = limits.ConvertAll(entry =>
            new Parameters.BuildingBaseAndLimitLevelInfo { Level = entry.Level, BuildingLimitLevelInfo = entry });

        Player.LevelInfo = new() { Level = level };
        Player.UnlockedBusStopLevel = Player.UnlockedGasStationLevel = boughtLevel;
        Player.UnlockedBusStopBuildingLimitLevel = Player.UnlockedGasStationBuildingLimitLevel = boughtLimit;
        // For stops and stations -1 stands for nothing bought, but warehouses keep a dictionary,
        // where nothing bought means no entry.
        if (boughtLevel > 0) Player.UnlockedWarehouseLevels[retail] = boughtLevel;
        if (boughtLimit > 0) Player.UnlockedWarehouseBuildingLimitLevels[retail] = boughtLimit;

        // A kind is open only if its first level is open and its limit is above zero. At level 5
        // the limit is still 0, and with a bought limit at level 4 the building level is missing;
        // both count as closed.
        Assert.That(new[] { Player.BusStopsUnlocked, Player.GasStationsUnlocked, Player.RetailWarehousesUnlocked }, Is.All.EqualTo(isUnlocked));
        Assert.That(new[] { Player.BusStopBuildLimit, Player.GasStationBuildLimit, Player.RetailWarehouseBuildLimit }, Is.All.EqualTo(limit));
    }

    /// <summary>Vans open at level 1, lorries at 3, trucks at 6; a racer costs notes.</summary>
    [TestCase("Van", true, "Van", "")]
    [TestCase("Lorry", true, "Van", "")]
    [TestCase("Truck", false, "Lorry", "Lorry")]
    [TestCase("Racer", true, "Truck", "Lorry Truck")]
    public void TypesOpenInTheOrderOfTheirLevels(string type, bool isPreviousUnlocked, string previous, string missing)
    {
        Enter(isClient: false);
        // The list is out of order on purpose, so that the result can't come from the order of
        // entry.
        var types = Parameters.Current.VehicleInfos = new[] { ("Truck", 6), ("Racer", 2), ("Van", 1), ("Lorry", 3) }.ToDictionary(
            entry => entry.Item1,
            entry => new Parameters.VehicleInfo { Type = entry.Item1, IsPremium = entry.Item1 == "Racer", LevelInfos = { new() { UnlockPlayerLevel = entry.Item2 } } });

        // The player is on level 1. The first type has itself as previous, and the lorry follows
        // the van although the racer's level lies between. The racer itself comes after the last
        // ordinary type and passes even though the truck is still closed.
        Assert.That(Player.IsPreviousTypeUnlocked(types[type], out var previousType), Is.EqualTo(isPreviousUnlocked));
        Assert.That(previousType.Type, Is.EqualTo(previous));
        // The racer's list still names each ordinary type that is not open yet, in the order of
        // their levels.
        Assert.That(string.Join(" ", Player.IsPreviousTypeUnlockedList(types[type]).Select(info => info.Type)), Is.EqualTo(missing));
    }

    /// <summary>
    /// Sets a player 20 points short of the 100 that level 1 needs, and gives level 2 its rewards.
    /// The kinds are mixed, with coins listed twice and the vehicle in the middle.
    /// </summary>
    private void Enter(bool isClient)
    {
        _world = new() { IsClient = isClient };
        (_world.Record.ExperienceOnLevel, _world.Record.DriverCount) = (80, 9);
        var second = Parameters.Current.PlayerLevelInfos[1];
        second.DriverCount = 4;
        second.Rewards =
        [
            new() { Type = Parameters.PlayerRewardType.Coins, IntValue = 500 },
            new() { Type = Parameters.PlayerRewardType.Notes, IntValue = 5 },
            new() { Type = Parameters.PlayerRewardType.Vehicle, IntValue = 1 },
            new() { Type = Parameters.PlayerRewardType.Fuel, IntValue = 20 },
            new() { Type = Parameters.PlayerRewardType.DriverCount, IntValue = 2 },
            new() { Type = Parameters.PlayerRewardType.EventTickets, IntValue = 3 },
            new() { Type = Parameters.PlayerRewardType.Coins, IntValue = 500 },
        ];
    }

    /// <summary>
    /// Compiles without a body because the members of IPlayerPresenter have default
    /// implementations; Stage implements just those the tests look at.
    /// </summary>
    private sealed class Nobody : IPlayerPresenter;

    private sealed class Stage : IPlayerPresenter
    {
        public bool IsReadyForLevelUp { get; set; } = true;
        public int Levels { get; private set; }
        public SandboxAreaData? Area { get; private set; }

        public void LevelReached() => Levels++;
        public void AreaReached(SandboxAreaData area) => Area = area;
    }
}
