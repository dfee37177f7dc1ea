/*
 * Keeps the levels of the booster that saves and lookups know as "FuelDiscount".
 */
namespace Simulation.Alliances.Boosts;

public class AllianceBoosterFuelDiscountInfo : AllianceBoosterBaseInfo
{
    public const string TypeID = "FuelDiscount";

    public List<AllianceBoosterFuelDiscountLevelInfo> LevelInfos = [];

    public override string GetTypeID() => TypeID;
}
