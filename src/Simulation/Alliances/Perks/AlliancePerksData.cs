/*
 * Builds one alliance's seven perks from the current configuration, gives them their saved levels,
 * and keeps them both as typed properties and as a collection keyed by ID. Both views share the
 * same objects, so a level set through one shows in the other. Serialize writes the levels back
 * out by ID.
 */
using System.Collections.ObjectModel;
using Simulation.Configuration;

namespace Simulation.Alliances.Perks;

/// <summary>The perks of one alliance, in the order in which its levels open them.</summary>
public sealed partial class AlliancePerksData : KeyedCollection<string, IAlliancePerk>
{
    public AlliancePerksData(Serialized? data = null)
    {
        var kinds = Parameters.Current.AlliancePerks;
        BusStop = new(kinds.BusStop, kinds.BusStop.LevelInfos);
        Facility = new(kinds.Facility, kinds.Facility.LevelInfos);
        GasStation = new(kinds.GasStation, kinds.GasStation.LevelInfos);
        MemberCap = new(kinds.MemberCap, kinds.MemberCap.LevelInfos);
        Road = new(kinds.Road, kinds.Road.LevelInfos);
        Truck = new(kinds.Truck, kinds.Truck.LevelInfos);
        Warehouse = new(kinds.Warehouse, kinds.Warehouse.LevelInfos);

        IAlliancePerk[] all = [BusStop, Facility, GasStation, MemberCap, Road, Truck, Warehouse];
        // Perks that open at the same level keep the order of the array above, since OrderBy is
        // stable.
        foreach (var perk in all.OrderBy(perk => perk.PerkBaseInfo.UnlockLevel))
        {
            // With no save, or none for this perk, the level is 0; one above the cap is cut to it.
            perk.Level = data?.GetValueOrDefault(perk.ID)?.Level ?? 0;
            // The key comes from GetKeyForItem, so two perks with one ID would throw here.
            Add(perk);
        }
    }

    public AlliancePerk<AlliancePerkBusStopLevelInfo> BusStop { get; }
    public AlliancePerk<AlliancePerkFacilityLevelInfo> Facility { get; }
    public AlliancePerk<AlliancePerkGasStationLevelInfo> GasStation { get; }
    public AlliancePerk<AlliancePerkMemberCapLevelInfo> MemberCap { get; }
    public AlliancePerk<AlliancePerkRoadLevelInfo> Road { get; }
    public AlliancePerk<AlliancePerkTruckLevelInfo> Truck { get; }
    public AlliancePerk<AlliancePerkWarehouseLevelInfo> Warehouse { get; }

    public Serialized Serialize()
    {
        Serialized data = [];
        foreach (var perk in this) data[perk.ID] = new() { Level = perk.Level };
        return data;
    }

    protected override string GetKeyForItem(IAlliancePerk item) => item.ID;
}
