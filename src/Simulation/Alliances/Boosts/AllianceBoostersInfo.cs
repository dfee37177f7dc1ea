/*
 * Gathers the configured kinds of boosters, one field for each, and finds one by its ID.
 * AllianceBoostersData reads the fields directly, so a new kind needs a field and a case here as
 * well as a property and an array entry there.
 */
namespace Simulation.Alliances.Boosts;

/// <summary>The boosters that alliances can buy.</summary>
public class AllianceBoostersInfo
{
    public AllianceBoosterCityRequestGenerationInfo CityRequestGeneration = new();
    public AllianceBoosterCityRequestRewardsInfo CityRequestRewards = new();
    public AllianceBoosterExtraDriversInfo ExtraDrivers = new();
    public AllianceBoosterFuelDiscountInfo FuelDiscount = new();
    public AllianceBoosterRoadInfo Road = new();

    public AllianceBoosterBaseInfo? GetByTypeID(string typeID)
    {
        switch (typeID)
        {
            case AllianceBoosterCityRequestGenerationInfo.TypeID: return CityRequestGeneration;
            case AllianceBoosterCityRequestRewardsInfo.TypeID: return CityRequestRewards;
            case AllianceBoosterExtraDriversInfo.TypeID: return ExtraDrivers;
            case AllianceBoosterFuelDiscountInfo.TypeID: return FuelDiscount;
            case AllianceBoosterRoadInfo.TypeID: return Road;
            default:
                // An unknown ID is logged and gives null, so callers must be ready for none.
                Logger.LogError("unhandled alliance booster", typeID);
                return null;
        }
    }
}
