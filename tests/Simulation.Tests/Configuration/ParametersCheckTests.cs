/*
 * Feeds ParametersCheck.Find a small set of parameters that is valid except for one mistake per
 * case, and expects exactly the path of that mistake back. The mistakes load without an exception,
 * so the check has to name them.
 */
using Simulation.Configuration;

namespace Simulation.Tests.Configuration;

public class ParametersCheckTests
{
    /// <summary>
    /// A path names dictionary entries by key, and list entries by index or, as with
    /// BrokenVehicleConfigurations.B, by name.
    /// </summary>
    [TestCase("RoadLengthScale: 0", "RoadLengthScale")]
    [TestCase("Chat: null", "Chat")]
    [TestCase("ShipInfos: { Tern: { Type: 'Tern', CargoResources: ['Universal'] } }", "ShipInfos.Tern.CargoResources")]
    [TestCase("VehicleInfos: { Dora: { CargoResources: ['Universal', 'Frehs'] } }", "VehicleInfos.Dora.CargoResources")]
    [TestCase("FacilityInfos: { Kitchen: { Category: 'Factory', Tier: 'Tier 9' } }", "FacilityInfos.Kitchen.Tier")]
    [TestCase("Collections: { CollectionHC: { Products: [{ ID: 'coins_1' }, { ID: 'coins_9' }] } }", "Collections.CollectionHC.Products")]
    [TestCase("PlayerLevelInfos: [{}, { Rewards: [{ Type: 'Vehicle' }] }]", "PlayerLevelInfos[1].Rewards")]
    [TestCase("LevelGoals: { 3: { Goals: [{ Tasks: [{ Task: { $type: 'Simulation.Goals.GoalSystem+Buy, Simulation', Type: 'AllianceOffice' } }] }] } }", "LevelGoals.3.Goals[0]")]
    [TestCase("LevelGoals: { 3: { Reward: { $type: 'Simulation.Rewards.VehicleReward, Simulation', Value: { Type: 'Owl' } } } }", "LevelGoals.3.Reward")]
    [TestCase(
        "VehicleInfos: { Dora: {} }, BrokenVehicleConfigurations: [{ Name: 'A', RewardedVehicleType: 'Dora' }, { Name: 'B', RewardedVehicleType: 'Dora' }]",
        "BrokenVehicleConfigurations.B.RepairInstantCompletionNotesCost")]
    public void WhatBreaksTheGameLaterIsNamed(string mistake, string path)
    {
        using var files = new DataFiles();
        // The double $ keeps single braces literal. The mistake comes last because cases such as
        // RoadLengthScale and Chat repeat a key set above, and the later value has to win.
        var parameters = files.Load($$"""
            {
                RoadLengthScale: 1, CurrencyConversionConstant: 60, VehicleOutOfFuelSpeedFactor: 0.5, XPTaxStartPlayerLevel: 8, Chat: {},
                RoadLevelInfos: [{}], CoinOfferings: [{ ID: 'coins_1', CurrencyAmount: 1, CoinsLevels: [10] }],
                FacilityUpgradeLevelInfos: { Factory: [{ InvestmentInfos: [{ Tier: 'Tier 1' }] }], FarmOrMine: [] },
                {{mistake}}
            }
            """);

        // The values around the mistake must pass the check themselves, or their own problem would
        // join the list and fail the cases.
        Assert.That(ParametersCheck.Find(parameters).Select(problem => problem.Path), Is.EqualTo([path]));
    }
}
