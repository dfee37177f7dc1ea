/*
 * Follows a contract from the draw, through acceptance and a save, to its end at the time limit.
 * Begin builds a world with a quarry and a town, Offer puts a contract into the first slot,
 * Deliver reports transports to ContractManager, and GetState judges the outcome. A delivery
 * counts if the contract is accepted, still in time and its filter lets the place through.
 */
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Contracts.Actions;
using Simulation.Contracts.Conditions;
using Simulation.Model;
using Simulation.Model.Entities;
using Relation = Simulation.Contracts.Conditions.RequireTransportable.ConditionFilter;

namespace Simulation.Tests.Contracts;

public sealed class OfferTests
{
    /// <summary>
    /// Each row is a condition and whether the world of Begin meets it: a player of level 1 and a
    /// quarry, with Iron exported but neither requested nor required.
    /// </summary>
    private static readonly object[][] Conditions =
    [
        [new RequirePlayerLevelRange { RequiredLevelMin = 1 }, true],
        [new RequirePlayerLevelRange { RequiredLevelMin = 2 }, false],
        [new RequireTransportable { RequiredTransportable = "Iron", FilterMask = Relation.AsExport }, true],
        [new RequireTransportable { RequiredTransportable = "Iron", FilterMask = Relation.AsRequest | Relation.AsRequirement }, false],
        [new RequireFactoryOfName { RequiredFactoryType = "Quarry" }, true],
        [new RequireVehicleType { RequiredVehicleType = "Lorry" }, false],
        [new RequireEntityType { RequiredType = "CityData" }, true],
        [new RequireEntityType { RequiredType = "SandboxDataChildFacility" }, false],
    ];

    /// <summary>
    /// The numbers tell whether a unit from the town and one from the quarry pass the filter.
    /// Deliver casts both places to SandboxDataChildFacility, yet a TypeFilter of that name matches
    /// neither, so a base type is not enough.
    /// </summary>
    private static readonly object[][] Filters =
    [
        [new NoFilter(), 1, 1],
        [new CityFilter(), 1, 0],
        [new FactoryFilter(), 0, 1],
        [new TypeFilter { Type = "CityData" }, 1, 0],
        [new TypeFilter { Type = "SandboxDataChildFacility" }, 0, 0],
        [new RequireTargetFilter { Type = "FacilityData" }, 0, 1],
    ];

    private TestWorld _world = null!;
    private int _quarry;
    private int _town;

    [SetUp]
    public void Begin()
    {
        _world = new();
        _quarry = _world.AddFacility("Quarry", new(200, 0, 200));
        _town = _world.AddCity("Ash", new(400, 0, 200));
    }

    [TearDown]
    public void End() => _world.Dispose();

    [TestCaseSource(nameof(Conditions))]
    public void AContractIsOfferedOnItsConditions(ContractCondition condition, bool isOffered)
    {
        Parameters.Current.Contracts = [Create(1, new TransportData { Conditions = [new() { Condition = condition }] })];

        // With a single contract in the list, a null draw means that its condition was refused.
        Assert.That(ContractManager.GetRandom(_world.Player, _world.Sandbox) is not null, Is.EqualTo(isOffered));
    }

    [Test]
    public void WhatMayBeOfferedIsDrawnByItsWeight()
    {
        // Only 0 and 2 stay in the draw: 1 has no weight, 3 is disabled, 4 is cooling down, 5 is
        // already in a slot, and 6 with its RoadLevelUpData must not be offered here.
        var contracts = Parameters.Current.Contracts = [.. Enumerable.Range(0, 6).Select(id => Create(id, new TransportData()))];
        contracts.Add(Create(6, new RoadLevelUpData()));
        (contracts[1].Weight, contracts[2].Weight, contracts[3].Enabled) = (0, 300, false);
        _world.Sandbox.SetContractCooldown(4, QelTimespan.FromMinutes(1));
        Offer(contracts[5]);

        var drawn = Enumerable.Range(0, 2000).CountBy(_ => ContractManager.GetRandom(_world.Player, _world.Sandbox)!.ID).ToDictionary();

        Assert.That(drawn.Keys, Is.EquivalentTo((int[])[0, 2]));
        // A quarter of 2000 draws against a weight of 300 means that the default weight is 100.
        // The tolerance is about five standard deviations, so chance hardly ever fails the test.
        Assert.That(drawn[0], Is.EqualTo(500).Within(100));
    }

    [TestCaseSource(nameof(Filters))]
    public void AFilterKeepsItsPlaceThroughASave(ContractFilter filter, int fromTown, int fromQuarry)
    {
        var offer = Offer(Create(1, new TransportData { Filter = filter }));
        offer.IsAccepted = true;
        var saved = JSON.From<InGameContract.Serialized>(JSON.To(new InGameContract.Serialized(offer)))!;
        // The restored contract replaces the offer in the slot, so the deliveries reach what came
        // out of the JSON.
        var contract = _world.Sandbox.ContractSlots[0].IgContract = InGameContract.Create(_world.Sandbox, saved);

        // Unequal loads make the total readable: 1, 10 or 11 tells which places counted.
        Deliver(1, _town);
        Deliver(10, _quarry);

        Assert.That(contract.CompletedCount, Is.EqualTo(fromTown + 10 * fromQuarry));
    }

    [TestCase(2, ContractUtility.State.Failed, null)]
    [TestCase(6, ContractUtility.State.Done, 2)]
    public void OnlyWhatHappensBetweenAcceptanceAndTheLimitCounts(int loads, ContractUtility.State end, int? coins)
    {
        var contract = Offer(Create(1, new TransportData { Filter = new NoFilter() }));
        // Were these 100 counted before acceptance, even the case with 2 loads would earn a
        // reward.
        Deliver(100, _town);
        Assert.That(GetState(), Is.EqualTo(ContractUtility.State.Pending));

        contract.IsAccepted = true;
        Deliver(loads, _town);
        Assert.That(GetState(), Is.EqualTo(ContractUtility.State.OnGoing));

        // Exactly at the limit the contract is over. Of 10, 2 miss the first threshold of 3 and 6
        // reach the second, and the late 100 change neither.
        Timekeeper.CurrentPhysicsStamp += contract.Contract!.TimeLimit;
        Deliver(100, _town);
        Assert.That((GetState(), contract.GetReward()?.SC), Is.EqualTo((end, coins)));
    }

    private static Parameters.Contract Create(int id, ContractActionData action) => new()
    {
        ID = id,
        ActionData = action,
        CompletionCount = 10,
        TimeLimit = QelTimespan.FromHours(1),
        OneStarRating = new() { PercentageRequired = 30, Reward = { SC = 1 } },
        TwoStarRating = new() { PercentageRequired = 60, Reward = { SC = 2 } },
        ThreeStarRating = new() { Reward = { SC = 3 } },
    };

    /// <summary>
    /// Replaces whatever the first slot held. The target is looked up first because the new
    /// contract needs its EntityID.
    /// </summary>
    private InGameContract Offer(Parameters.Contract contract) => _world.Sandbox.ContractSlots[0].IgContract =
        ContractManager.CreateContract(_world.Sandbox, new() { Contract = contract, EntityID = ContractManager.FindTargetID(_world.Sandbox, contract) })!;

    private void Deliver(int count, int place) =>
        ContractManager.IncreaseContractProgress(_world.Sandbox, new Transport(count, "Iron", (SandboxDataChildFacility)_world.Node(place)));

    private ContractUtility.State GetState() => ContractUtility.GetState(ContractManager.GetCounts(_world.Player, _world.Sandbox));
}
