using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;

namespace Client.Spare;

/// <summary>Translates between the names of vehicles and cargo and their places in the catalog, for tools that only know numbers.</summary>
public static class CargoSysHelper
{
    /// <summary>A name that isn't found keeps its number.</summary>
    public static void HandleVehicleKeys(ref int vehicleTypeID, ref int variantTypeID, string variantKey, string vehicleKey)
    {
        var infos = Parameters.Current.VehicleInfos;
        if (!infos.TryGetValue(vehicleKey, out var info)) return;
        if (variantKey.Length > 0)
        {
            var variant = info.Variants.IndexOf(variantKey);
            if (variant < 0) return;
            variantTypeID = variant;
        }
        vehicleTypeID = infos.Keys.ToList().IndexOf(vehicleKey);
    }

    public static string Helper_GetVehicleNameByID(int id) => Parameters.Current.VehicleInfos.Keys.ElementAtOrDefault(id) ?? "";

    /// <param name="template">Its children are the models of the goods.</param>
    /// <param name="prefixLength">Letters before the name of the good.</param>
    public static List<string> Helper_GetCargoNames(SceneObject template, int prefixLength) =>
        [.. template.Children.Select(child => child.Name[prefixLength..])];

    public static int Helper_GetCargoIndexByString(string cargoKey, SceneObject template, int prefixLength) =>
        Math.Max(0, Helper_GetCargoNames(template, prefixLength).IndexOf(cargoKey));
    public static string Helper_GetCargoStringByIndex(int id, SceneObject template, int prefixLength) => Helper_GetCargoNames(template, prefixLength)[id];

    /// <summary>The goods that have been given a place on a vehicle.</summary>
    public static List<string> Filter_GetFilteredCargo(int vehicleTypeID) =>
        [.. (ObjectParams.Current.VehicleInfos[vehicleTypeID].VehicleCargoData?.ClassicCargo.CargoData ?? [])
            .Where(cargo => cargo.IsAssigned).Select(cargo => cargo.CargoType)];
}
