/*
 * Pins down the JSON form of rewards, in which a $type entry names the class to create, and the
 * month arithmetic of the daily calendar. The samples in Kinds are written inside a
 * RewardContainer and compared with literal text, then read back and written again. A renamed
 * class, a reordered property or a changed enum form therefore shows up here.
 */
using Simulation.Configuration;
using Simulation.Rewards;

namespace Simulation.Tests.Rewards;

public class RewardFormTests
{
    /// <summary>
    /// The test cases pick from this by index, so its order and theirs must change together.
    /// </summary>
    private static readonly Reward[] Kinds =
    [
        new CoinsByNoteValueReward { Value = 10, FixedLevel = 5, Scalers = { new(new MultiplierRewardModifier { Multiplier = 1.5f }) } },
        new BoosterReward { Value = new() { BoosterType = Parameters.PurchasedCurrencyConversion.CustomType.ExtraDrivers, Amount = 2, Timespan = QelTimespan.FromHours(1) } },
        new AnyVehicleReward { CargoCategories = { "Fresh" }, Filter = AnyVehicleReward.PremiumFilter.OnlyPremium },
    ];

    /// <summary>
    /// The one-hour Timespan is written as 3600000 milliseconds. BoosterType is written by name but
    /// Filter by number, where OnlyPremium is 2.
    /// </summary>
    [TestCase(0, """{"$type":"Simulation.Rewards.CoinsByNoteValueReward, Simulation","FixedLevel":5,"Scalers":[{"Object":{"$type":"Simulation.Rewards.MultiplierRewardModifier, Simulation","Multiplier":1.5}}],"Value":10}""")]
    [TestCase(1, """{"$type":"Simulation.Rewards.BoosterReward, Simulation","Scalers":[],"Value":{"BoosterType":"ExtraDrivers","Amount":2,"Timespan":3600000}}""")]
    [TestCase(2, """{"$type":"Simulation.Rewards.AnyVehicleReward, Simulation","CargoCategories":["Fresh"],"Filter":2,"Scalers":[],"Value":{"Type":null,"Variant":null,"Level":0,"Amount":0}}""")]
    public void ARewardSaysItsKind(int kind, string reward)
    {
        var text = $$"""{"Reward":{{reward}}}""";

        Assert.That(JSON.To(new RewardParameters.RewardContainer(Kinds[kind])), Is.EqualTo(text));
        // Rewards are not compared directly: reading the text and writing it again must give the
        // same text.
        Assert.That(JSON.To(JSON.From<RewardParameters.RewardContainer>(text)), Is.EqualTo(text));
    }

    [Test]
    public void OnlyRewardsCanStandInForRewards() =>
        Assert.That(() => JSON.From<RewardParameters.RewardContainer>("""{"Reward":{"$type":"Simulation.Rewards.MultiplierRewardModifier, Simulation"}}"""),
            Throws.Exception);

    [Test]
    public void ACalendarMonthHasARewardForEachDayOfALeapYear()
    {
        // The 29 entries do not depend on a year. In 2027 February has 28 days, yet the same month
        // object serves: seen from 5 January it is in the future, from 5 February current, from 5
        // March past.
        var february = new RewardParameters.CalendarDailyRewards.Month(2);

        Assert.That(february.Rewards, Has.Length.EqualTo(29));
        Assert.That(new[] { 1, 2, 3 }.Select(month => new DateTime(2027, month, 5)).Select(date => (february.IsInFuture(date), february.IsCurrent(date), february.IsInPast(date))),
            Is.EqualTo([(true, false, false), (false, true, false), (false, false, true)]));
    }
}
