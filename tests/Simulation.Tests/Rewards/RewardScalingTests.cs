/*
 * Checks how rewards turn their Value and their Scalers into what a player of a given level
 * receives. LoadLevels installs a small configuration before each test, and the expected numbers
 * follow from it, so the two must be changed together. WorldOf builds a world around a player of
 * the wanted level, and the rewards are then asked for their value or granted in that world. The
 * later tests look into the helpers beneath: note rates, the choice of vehicles and the level
 * expected after some days.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Rewards;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Tests.Rewards;

public class RewardScalingTests
{
    private DataFiles _files = null!;

    [SetUp]
    public void LoadLevels()
    {
        _files = new();
        // Level n needs n * 10 experience and is expected after n - 1 days, up to level 101.
        var levels = string.Join(", ", Enumerable.Range(1, 101).Select(level => $"{{ Experience: {level * 10}, DaysToReachLevel: {level - 1} }}"));
        // The text is relaxed JSON with bare keys. The two dollar signs make single braces
        // literal, so just {{levels}} is filled in.
        _files.Load($$"""
            {
                PlayerLevelInfos: [{{levels}}],
                CoinOfferings: [{ CurrencyAmount: 10, CoinsLevels: [100] }, { CurrencyAmount: 200, CoinsLevels: [2468, 3000, 4000, 5000, 6000] }],
                VehicleInfos: {
                    Robin: { CargoResources: ['Universal'], LevelInfos: [{ UnlockPlayerLevel: 2, CostCoins: 100 }, { UnlockPlayerLevel: 9, CostCoins: 200 }] },
                    Squirrel: { CargoResources: ['Fresh'], LevelInfos: [{ UnlockPlayerLevel: 3 }, { UnlockPlayerLevel: 9 }] },
                    Hare: { CargoResources: ['Universal'], IsPremium: true, LevelInfos: [{ UnlockPlayerLevel: 8 }] }
                }
            }
            """);
    }

    [TearDown]
    public void Unload() => _files.Dispose();

    /// <summary>
    /// The factor on the 100 coins grows from 1 at level 1 to 20 at level 100 and stays there
    /// beyond it.
    /// </summary>
    [TestCase(1, 100)]
    [TestCase(10, 150)]
    [TestCase(25, 400)]
    [TestCase(50, 1000)]
    [TestCase(100, 2000)]
    [TestCase(500, 2000)]
    public void CoinsFollowThePlayersLevel(int level, int coins) =>
        Assert.That(new CoinsReward { Value = 100, Scalers = { new(new PlayerLevelRewardModifier()) } }.GetValue(false, WorldOf(level)), Is.EqualTo(coins));

    /// <summary>
    /// Two leading digits remain, and halves go to the even one: 1050 becomes 1000, but 155 becomes
    /// 160. A multiplier of 1 rounds as well; 99 has just two digits and stays, and 0.4 becomes 0.
    /// </summary>
    [TestCase(1, 1234, 1200)]
    [TestCase(1, 1050, 1000)]
    [TestCase(1, 155, 160)]
    [TestCase(1, 99, 99)]
    [TestCase(0.2f, 2, 0)]
    public void AMultipliedAmountKeepsTwoDigits(float multiplier, int value, int scaled)
    {
        var reward = new NotesReward { Value = value, Scalers = { new(new MultiplierRewardModifier { Multiplier = multiplier }) } };

        Assert.That(reward.GetValue(false, WorldOf(1)), Is.EqualTo(scaled));
        // True asks for the plain Value, without scalers and rounding. The next check shows that a
        // reward without scalers is not rounded either.
        Assert.That(reward.GetValue(true, WorldOf(1)), Is.EqualTo(value));
        Assert.That(new NotesReward { Value = value }.GetValue(false, WorldOf(1)), Is.EqualTo(value));
    }

    [Test]
    public void ACopyIsFixed()
    {
        var reward = new CoinsReward { Value = 100, Scalers = { new(new PlayerLevelRewardModifier { LevelOffset = 25 }), new(new MultiplierRewardModifier { Multiplier = 2 }) } };
        // Copy works the scalers out for the level 25 world and stores the result in Value. A
        // level 1 world then reads the same 2100 from it, where the source reward would give
        // another amount.
        var copy = (CoinsReward)reward.Copy(WorldOf(25));

        Assert.That(copy.Value, Is.EqualTo(2100));
        Assert.That(copy.GetValue(false, WorldOf(1)), Is.EqualTo(2100));
    }

    [Test]
    public void AGrantedRewardIsOnThePlayersCounters()
    {
        var world = WorldOf(3);
        // Index 2 is level 3, as the list starts with level 1.
        world.Player!.LevelInfo = Parameters.Current.PlayerLevelInfos[2];
        foreach (var reward in new Reward[] { new CoinsReward { Value = 7 }, new CoinsByNoteValueReward { Value = 10 }, new NotesReward { Value = 2 }, new FuelReward { Value = 3 }, new EventTicketsReward { Value = 4 }, new PlayerXpReward { Value = 5 } })
            reward.GiveReward(world, isPurchase: false);

        var player = world.Player;
        // The 207 coins are the 7 given directly and 200 for ten notes at the level 3 rate of 4000
        // / 200 = 20.
        Assert.That((player.Coins, player.Notes, player.Fuel, player.Events.Tickets, player.Experience), Is.EqualTo((207, 2, 3, 4, 5)));
    }

    /// <summary>
    /// The rate is that of the offering of 200 notes. Level 1 gives 10 * 2468 / 200 = 123.4,
    /// rounded to 120; level 9 is beyond the five entries and takes the last, 6000 / 200 = 30 coins
    /// a note. A fixed level of 0 means the player's own, while 2 overrides the player's 9.
    /// </summary>
    [TestCase(0, 3, 200)]
    [TestCase(0, 1, 120)]
    [TestCase(0, 9, 300)]
    [TestCase(2, 9, 150)]
    public void NotesArePaidInCoinsAtALevelsRate(int fixedLevel, int playerLevel, int coins) =>
        Assert.That(new CoinsByNoteValueReward { Value = 10, FixedLevel = fixedLevel }.ValueForLevel(WorldOf(playerLevel)), Is.EqualTo(coins));

    [TestCase(1, CustomType.BoostAllRoads, 1)]
    [TestCase(7, CustomType.IncreasedRequestRewards, 2)]
    [TestCase(8, CustomType.ExtraDrivers, 2)]
    public void BoostersTakeTurnsByLevel(int level, CustomType type, int hours)
    {
        var reward = new AnyBoosterReward { Scalers = { new(new PlayerLevelRewardModifier()) } };

        Assert.That(reward.GetValue(false, WorldOf(level)),
            Is.EqualTo(new BoosterRewardData { BoosterType = type, Amount = 1, Timespan = QelTimespan.FromHours(hours) }));
    }

    /// <summary>
    /// At level 8 Hare has just been unlocked and beats Robin, which came at 2; without premium
    /// vehicles Squirrel, from level 3, wins. At 60 both second levels came at 9, and Squirrel is
    /// taken. At level 1 nothing is unlocked yet, but Robin is given all the same. No premium
    /// vehicle carries Fresh, so the last case yields no type, level 0 and amount 0.
    /// </summary>
    [TestCase(1, AnyVehicleReward.PremiumFilter.None, "Universal", "Robin", 1)]
    [TestCase(8, AnyVehicleReward.PremiumFilter.None, "Universal", "Hare", 1)]
    [TestCase(8, AnyVehicleReward.PremiumFilter.OnlyNonPremium, "Universal Fresh", "Squirrel", 1)]
    [TestCase(60, AnyVehicleReward.PremiumFilter.OnlyNonPremium, "Universal Fresh", "Squirrel", 2)]
    [TestCase(60, AnyVehicleReward.PremiumFilter.OnlyPremium, "Fresh", null, 0)]
    public void TheVehicleUnlockedLastIsChosen(int playerLevel, AnyVehicleReward.PremiumFilter filter, string cargo, string? type, int level)
    {
        var reward = new AnyVehicleReward { Filter = filter, CargoCategories = [.. cargo.Split(' ')], Scalers = { new(new PlayerLevelRewardModifier()) } };

        Assert.That(reward.GetValue(false, WorldOf(playerLevel)),
            Is.EqualTo(new VehicleRewardData { Type = type, Level = level, Amount = level == 0 ? 0 : 1 }));
    }

    /// <summary>
    /// A level 2 Robin costs 100 + 200 = 300, both levels together. So 950 coins buy three of them,
    /// 250 buy two of level 1, and 50 buy none, though type and level are still filled in.
    /// </summary>
    [TestCase(50, "Robin", 1, 0)]
    [TestCase(250, "Robin", 1, 2)]
    [TestCase(950, "Robin", 2, 3)]
    public void AValueBuysVehicles(int coins, string type, int level, int amount) =>
        Assert.That(RewardScalingHelpers.GetVehicleByValue(type, coins), Is.EqualTo(new VehicleRewardData { Type = type, Level = level, Amount = amount }));

    /// <summary>
    /// Level 10 is expected on day 9; five days later, on day 14, level 15 is. With 500 days the
    /// answer stops at 101, the last level configured.
    /// </summary>
    [TestCase(5, false, 10, 15)]
    [TestCase(30, true, 10, 30)]
    [TestCase(5, true, 10, 0)]
    [TestCase(500, false, 10, 101)]
    public void DaysLeadToTheLevelExpectedThen(int days, bool relative, int level, int expected) =>
        Assert.That(new DaysToLevelRewardModifer { Days = days, IsRelativeDays = relative }.GetLevel(level, new DateTime(2026, 5, 10)), Is.EqualTo(expected));

    /// <summary>
    /// Makes a new world and player on each call, so nothing granted in one reaches another.
    /// </summary>
    private static SandboxData WorldOf(int playerLevel) =>
        new(new SandboxData.Serialized { SupplyChainAllowedFacilities = [] }, TestPlayer.OfLevel(playerLevel), isClient: true);
}
