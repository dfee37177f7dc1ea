/*
 * Holds the levels of the perk that is saved under the ID "Warehouse".
 */
namespace Simulation.Alliances.Perks;

public class AlliancePerkWarehouseInfo : AlliancePerkBaseInfo
{
    public const string TypeID = "Warehouse";

    public List<AlliancePerkWarehouseLevelInfo> LevelInfos = [];

    public override string GetTypeID() => TypeID;
}
