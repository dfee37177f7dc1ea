/*
 * Builds one alliance's five boosters from the current configuration, lays saved levels and end
 * times over them, and keeps them both as typed properties and as a collection keyed by ID. Both
 * views share the same objects, so a change through one shows in the other. Serialize turns the
 * collection back into the saved form.
 */
using System.Collections.ObjectModel;
using Simulation.Configuration;

namespace Simulation.Alliances.Boosts;

/// <summary>The boosters of one alliance, in the order in which its levels open them.</summary>
public sealed partial class AllianceBoostersData : KeyedCollection<string, IAllianceBooster>
{
    public AllianceBoostersData(Serialized? data = null)
    {
        var kinds = Parameters.Current.AllianceBoosters;
        CityRequestGeneration = new(kinds.CityRequestGeneration, kinds.CityRequestGeneration.LevelInfos);
        CityRequestRewards = new(kinds.CityRequestRewards, kinds.CityRequestRewards.LevelInfos);
        ExtraDrivers = new(kinds.ExtraDrivers, kinds.ExtraDrivers.LevelInfos);
        FuelDiscount = new(kinds.FuelDiscount, kinds.FuelDiscount.LevelInfos);
        Road = new(kinds.Road, kinds.Road.LevelInfos);

        IAllianceBooster[] all = [CityRequestGeneration, CityRequestRewards, ExtraDrivers, FuelDiscount, Road];
        // OrderBy is stable, so boosters with equal unlock levels keep the order of the array
        // above.
        foreach (var booster in all.OrderBy(booster => booster.BoosterBaseInfo.UnlockLevel))
        {
            // A booster that the save lacks stays at level 0 with a default End. A saved level
            // above the cap is cut to it: 7 becomes 5 where there are five levels.
            if (data?.GetValueOrDefault(booster.ID) is { } saved) (booster.Level, booster.End) = (saved.Level, saved.End);
            Add(booster);
        }
    }

    public AllianceBooster<AllianceBoosterCityRequestGenerationLevelInfo> CityRequestGeneration { get; }
    public AllianceBooster<AllianceBoosterCityRequestRewardsLevelInfo> CityRequestRewards { get; }
    public AllianceBooster<AllianceBoosterExtraDriversLevelInfo> ExtraDrivers { get; }
    public AllianceBooster<AllianceBoosterFuelDiscountLevelInfo> FuelDiscount { get; }
    public AllianceBooster<AllianceBoosterRoadLevelInfo> Road { get; }

    public List<IAllianceBooster> GetActiveBoosters() => [.. this.Where(booster => booster.IsActive)];

    public Serialized Serialize()
    {
        Serialized data = [];
        foreach (var booster in this) data[booster.ID] = new() { End = booster.End, Level = booster.Level };
        return data;
    }

    protected override string GetKeyForItem(IAllianceBooster item) => item.ID;
}
