/*
 * Gathers the configured kinds of perks, one field for each, and finds one by its ID.
 * AlliancePerksData reads the fields directly, so a new kind needs a field and a case here as well
 * as a property and an array entry there.
 */
namespace Simulation.Alliances.Perks;

/// <summary>The perks that alliances can buy.</summary>
public class AlliancePerksInfo
{
    public AlliancePerkBusStopInfo BusStop = new();
    public AlliancePerkFacilityInfo Facility = new();
    public AlliancePerkGasStationInfo GasStation = new();
    public AlliancePerkMemberCapInfo MemberCap = new();
    public AlliancePerkRoadInfo Road = new();
    public AlliancePerkTruckInfo Truck = new();
    public AlliancePerkWarehouseInfo Warehouse = new();

    public AlliancePerkBaseInfo? GetByTypeID(string typeID)
    {
        switch (typeID)
        {
            case AlliancePerkBusStopInfo.TypeID: return BusStop;
            case AlliancePerkFacilityInfo.TypeID: return Facility;
            case AlliancePerkGasStationInfo.TypeID: return GasStation;
            case AlliancePerkMemberCapInfo.TypeID: return MemberCap;
            case AlliancePerkRoadInfo.TypeID: return Road;
            case AlliancePerkTruckInfo.TypeID: return Truck;
            case AlliancePerkWarehouseInfo.TypeID: return Warehouse;
            // Any ID without a case above is logged and gives null, which callers have to expect.
            default:
                Logger.LogError("unhandled alliance perk", typeID);
                return null;
        }
    }
}
