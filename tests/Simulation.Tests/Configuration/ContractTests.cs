/*
 * Pins down how a contract turns a completed count into stars, a reward and a progress bar, and
 * that a copy shares no state with its source. Create builds a fresh, equal contract on each call,
 * so a test can change one threshold or compare a contract with a second build.
 */
using Simulation.Configuration;
using Simulation.Contracts.Actions;
using Simulation.Contracts.Conditions;

namespace Simulation.Tests.Configuration;

public class ContractTests
{
    /// <summary>
    /// With the defaults the first two stars need 3 and 6 of 10. The third rating's 5 percent must
    /// have no effect: three stars are expected only at the full count.
    /// </summary>
    private static Parameters.Contract Create(float one = 30, float two = 60, int count = 10) => new()
    {
        ID = 7,
        Icon = Parameters.Contract.IconType.Custom,
        CompletionCount = count,
        OneStarRating = new() { PercentageRequired = one, Reward = new() { SC = 1 } },
        TwoStarRating = new() { PercentageRequired = two, Reward = new() { SC = 2 } },
        ThreeStarRating = new() { PercentageRequired = 5, Reward = new() { SC = 3 } },
        ActionData = new TransportData { TypeStrings = ["Apples"], Filter = new NoFilter(), Conditions = [new() { Condition = new RequirePlayerLevelRange { RequiredLevelMin = 5 } }] },
    };

    /// <summary>
    /// The bar is linear between thresholds: 4 is one of the three steps from 3 to 6, so it adds a
    /// third of a third. Counts above 10 stay at 1.
    /// </summary>
    [TestCase(0, 0, 0, 0)]
    [TestCase(3, 1 / 3f, 1, 1)]
    [TestCase(4, 1 / 3f + 1 / 9f, 1, 1)]
    [TestCase(6, 2 / 3f, 2, 2)]
    [TestCase(10, 1, 3, 3)]
    [TestCase(15, 1, 3, 3)]
    public void EachStarIsAThirdOfTheBar(int count, float progress, int stars, int coins)
    {
        var contract = Create();

        Assert.That(contract.EvaluateProgress(count), Is.EqualTo(progress).Within(1e-6f));
        Assert.That(contract.CompletedRewardCount(count), Is.EqualTo(stars));
        Assert.That(contract.GetReward(count)?.SC ?? 0, Is.EqualTo(coins));
    }

    [Test]
    public void AStarThatAsksForNothingIsEarnedButLeavesItsThirdEmpty()
    {
        var contract = Create(one: 0);

        Assert.That(contract.GetReward(0)?.SC, Is.EqualTo(1));
        // The first star spans no counts, so its third is never filled and even the full count
        // ends at 2/3.
        Assert.That(contract.EvaluateProgress(10), Is.EqualTo(2 / 3f).Within(1e-6f));
    }

    [TestCase(5, 2)]
    [TestCase(7, 4)]
    public void HalfACountGoesToTheEvenNeighbour(int count, int required) =>
        Assert.That(new Parameters.ContractRating { PercentageRequired = 50 }.GetRequiredCount(count), Is.EqualTo(required));

    [Test]
    public void ACopySharesNothingWithTheCatalog()
    {
        using var files = new DataFiles();
        // ID 7 is taken in the loaded catalog, so a copy made without copyID must get another one.
        files.Load("{ Contracts: [{ ID: 7 }] }");
        var contract = Create();

        var copy = contract.Copy(copyID: true);
        ((TransportData)copy.ActionData!).TypeStrings[0] = "Eggs";
        ((RequirePlayerLevelRange)copy.ActionData.Conditions![0].Condition).RequiredLevelMin = 9;
        copy.OneStarRating.Reward.SC = 100;

        Assert.That(JSON.To(contract), Is.EqualTo(JSON.To(Create())));
        Assert.That((copy.ID, copy.Icon), Is.EqualTo((7, Parameters.Contract.IconType.Action)));
        Assert.That(contract.Copy(copyID: false).ID, Is.Not.AnyOf(0, 7));
    }
}
