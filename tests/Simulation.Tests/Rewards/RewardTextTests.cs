/*
 * Checks the wording of rewards against a small vocabulary, so the expected strings do not depend
 * on the game's real translations. Speak stores the vocabulary for the languages in Texts and
 * reloads them; Open does this before each test, and one test does it again with another word
 * order. The rewards themselves are shared and are only read. The last test covers the separate
 * wording for what a new level brings.
 */
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Rewards;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;
using PlayerRewardType = Simulation.Configuration.Parameters.PlayerRewardType;

namespace Simulation.Tests.Rewards;

public class RewardTextTests
{
    /// <summary>
    /// The test cases choose by key. Note that "orders" sets no Amount, which is why no number
    /// appears in its texts.
    /// </summary>
    private static readonly Dictionary<string, Reward> Rewards = new()
    {
        ["coins"] = new CoinsReward { Value = 900 },
        ["tickets"] = new EventTicketsReward { Value = 1500 },
        ["experience"] = new PlayerXpReward { Value = 40 },
        ["drivers"] = new BoosterReward { Value = new() { BoosterType = CustomType.ExtraDrivers, Amount = 2, Timespan = QelTimespan.FromMinutes(90) } },
        ["orders"] = new BoosterReward { Value = new() { BoosterType = CustomType.InfiniteRequestGeneration, Timespan = QelTimespan.FromHours(2) } },
        ["any drivers"] = new AnyBoosterReward { Value = new() { BoosterType = CustomType.ExtraDrivers, Amount = 1, Timespan = QelTimespan.FromMinutes(5) } },
    };

    /// <summary>
    /// Phrases are built in steps. For "drivers", '+{0}' gives "+2", the amount and name pattern
    /// "+2 helpers", and the name and time pattern appends "for 1h 30min".
    /// </summary>
    private const string Words = """
        {
            General: {
                TYPE_COINS_PLURAL: 'coins', TYPE_NOTES_PLURAL: 'notes', PLAYER_XP_TEXT: 'experience', FUEL_CAPACITY_TEXT: 'tank', REWARD_CARD_DRIVER_LIMIT_TITLE: 'drivers',
                BOOSTER_DRIVERS_NAME: 'helpers', BOOSTER_REQUEST_GENERATION_NAME: 'orders'
            },
            Utility: {
                PLUS_VALUE_PARAMS_0: '+{0}', TIMES_VALUE_PARAM_0: '{0}x', TIME_FOR_WITH_PARAMS_0: 'for {0}',
                AMOUNT_AND_NAME_PARAMS_01: '{0} {1}', NAME_AND_TIME_PARAMS_01: '{0} {1}',
                TIME_HOURS_SHORT_PARAMS_0: '{0}h', TIME_MINUTES_SHORT_PARAMS_0: '{0}min'
            }
        }
        """;

    private DataFiles _files = null!;

    [SetUp]
    public void Open()
    {
        _files = new();
        Speak(Words);
    }

    [TearDown]
    public void Close()
    {
        _files.Dispose();
        // Has to follow Dispose: while the test's files are in place, a reload would read their
        // words again.
        Texts.Reload();
    }

    /// <summary>
    /// The columns are the short text, the long text and the bare number. The short form of "any
    /// drivers" leaves out the name, and tickets have no name in either form.
    /// </summary>
    [TestCase("coins", "900", "+900 coins", "900")]
    [TestCase("tickets", "1500", "1500", "")]
    [TestCase("experience", "40", "+ 40 experience", "40")]
    [TestCase("drivers", "+2 helpers for 1h 30min", "+2 helpers for 1h 30min", "2")]
    [TestCase("orders", "orders for 2h", "orders for 2h", "")]
    [TestCase("any drivers", "+1 for 5min", "1x helpers for 5min", "1")]
    public void ARewardIsToldInThreeLengths(string reward, string shortText, string longText, string single) =>
        Assert.That((Rewards[reward].GetRewardValue(true), Rewards[reward].GetRewardValue(false), Rewards[reward].GetRewardValueSingle()),
            Is.EqualTo((shortText, longText, single)));

    [TestCase("coins", "coins+900")]
    [TestCase("drivers", "for 1h 30min: helpers+2")]
    public void ALanguageOrdersAmountNameAndTimeAsItLikes(string reward, string text)
    {
        // Replace changes nothing if the text is not found, so this must match the line in Words
        // to the letter. With it the name comes before the amount, "helpers+2", and the time
        // before both.
        Speak(Words.Replace("AMOUNT_AND_NAME_PARAMS_01: '{0} {1}', NAME_AND_TIME_PARAMS_01: '{0} {1}'", "AMOUNT_AND_NAME_PARAMS_01: '{1}{0}', NAME_AND_TIME_PARAMS_01: '{1}: {0}'"));

        Assert.That(Rewards[reward].GetRewardValue(false), Is.EqualTo(text));
    }

    /// <summary>
    /// Drivers and fuel are given as new totals, and the text shows the gain: 12 - 10 = 2 and 60 -
    /// 40 = 20. Notes are shown in full, and a vehicle has no label.
    /// </summary>
    [TestCase(PlayerRewardType.DriverCount, 12, "2", "drivers")]
    [TestCase(PlayerRewardType.FuelPoolCapacity, 60, "20", "tank")]
    [TestCase(PlayerRewardType.Notes, 100, "100", "notes")]
    [TestCase(PlayerRewardType.Vehicle, 1, "1", "")]
    public void ALevelsRewardTellsWhatIsNew(PlayerRewardType type, int amount, string number, string label)
    {
        var player = TestPlayer.OfLevel(1);
        (player.DriverCount, player.LevelInfo) = (10, new() { FuelPoolCapacity = 40 });
        var reward = new Parameters.PlayerReward { Type = type, IntValue = amount };

        Assert.That((reward.GetValueText1(player, useColor: false), reward.GetValueText2(useColor: false)), Is.EqualTo((number, label)));
        // The two classes must count as equal when type and amount agree.
        Assert.That(reward, Is.EqualTo(new Parameters.PlayerBundleReward { Type = type, IntValue = amount }));
    }

    private void Speak(string words)
    {
        // The same words go to all languages, so it does not matter which one is current.
        foreach (var language in Texts.Languages) _files["texts/" + language.Code] = words;
        Texts.Reload();
    }
}
