using Simulation.Configuration;

namespace Simulation.Alliances.Boosts;

/// <summary>The boosters of one alliance.</summary>
public sealed partial class AllianceBoostersData
{
    public AllianceBooster<AllianceBoosterCityRequestGenerationLevelInfo> CityRequestGeneration { get; } =
        new(AllianceBoosterCityRequestGenerationInfo.TypeID, Parameters.Current.AllianceBoosters.CityRequestGeneration.LevelInfos);

    public AllianceBooster<AllianceBoosterCityRequestRewardsLevelInfo> CityRequestRewards { get; } =
        new(AllianceBoosterCityRequestRewardsInfo.TypeID, Parameters.Current.AllianceBoosters.CityRequestRewards.LevelInfos);

    public AllianceBooster<AllianceBoosterExtraDriversLevelInfo> ExtraDrivers { get; } =
        new(AllianceBoosterExtraDriversInfo.TypeID, Parameters.Current.AllianceBoosters.ExtraDrivers.LevelInfos);

    public AllianceBooster<AllianceBoosterFuelDiscountLevelInfo> FuelDiscount { get; } =
        new(AllianceBoosterFuelDiscountInfo.TypeID, Parameters.Current.AllianceBoosters.FuelDiscount.LevelInfos);

    public AllianceBooster<AllianceBoosterRoadLevelInfo> Road { get; } =
        new(AllianceBoosterRoadInfo.TypeID, Parameters.Current.AllianceBoosters.Road.LevelInfos);

    /// <summary>When each one that is switched on ends.</summary>
    public IEnumerable<Timestamp> GetActiveBoosterEnds() => [];
}
