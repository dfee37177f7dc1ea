using Simulation.Configuration;

namespace Simulation.Catalog;

public partial class ObjectParams
{
    private static ObjectParams? _current;

    /// <summary>Read when first asked for, then only looked at.</summary>
    public static ObjectParams Current
    {
        get
        {
            if (_current is not null) return _current;

            RunTimeTracker.BeginSample($"{nameof(ObjectParams)}.Load");
            _current = DataFile.Read<ObjectParams>(AssetName);
            _current.GenerateShortcuts();
            RunTimeTracker.EndSample();
            return _current;
        }
    }

    /// <summary>Numbers the records of every level table and links each to the next.</summary>
    public void GenerateShortcuts()
    {
        Parameters.GenerateLevelShortcuts(BusStopLevelInfos);
        Parameters.GenerateLevelShortcuts(GasStationLevelInfos);
        Parameters.GenerateLevelShortcuts(WarehouseLevelInfos);
        foreach (var facility in FacilityInfos) Parameters.GenerateBaseLevelShortcuts(facility, facility.LevelInfos);
        Parameters.GenerateLevelShortcuts(RoadLevelInfos);
        foreach (var vehicle in VehicleInfos)
        {
            Parameters.GenerateBaseLevelShortcuts<VehicleInfo, VehicleLevelInfo>(vehicle, vehicle.LevelInfos);
            foreach (var variant in vehicle.VariantInfos) Parameters.GenerateBaseLevelShortcuts(variant, variant.LevelInfos);
        }
        foreach (var ship in ShipInfos) Parameters.GenerateBaseLevelShortcuts(ship, ship.LevelInfos);
        // the levels of the one seaport need no way back to it
        Parameters.GenerateLevelShortcuts(SeaportInfo1.LevelInfos);
        Parameters.GenerateLevelShortcuts(AllianceOfficeLevelInfos);
    }
}
