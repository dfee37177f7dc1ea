/*
 * Loads the configuration, stops at problems, and otherwise prints its main tables to the console,
 * one line per record. The number that Print returns tells success, 0, from failure, 1.
 */
using Engine.Storage;
using Simulation.Configuration;

namespace World.Checks;

/// <summary>Shows the written configuration as the game sees it once everything is linked.</summary>
internal static class ConfigurationReport
{
    public static int Print()
    {
        // The source has to be registered before anything reads the configuration, so this stays
        // first.
        Resources.Sources.Add(AssetFolder.Find()!);
        var problems = ParametersCheck.Find();
        // Problems go to the error stream, so redirected output never mixes them with tables; a
        // single one prevents the whole report.
        foreach (var problem in problems) Console.Error.WriteLine(problem);
        if (problems.Count > 0) return 1;

        var parameters = Parameters.Current;
        Print("Player levels", parameters.PlayerLevelInfos, level =>
            $"{level.Level,2}  {level.Experience,7} experience  {level.DriverCount,2} drivers  {level.FuelPoolCapacity,3} fuel");
        Print("Road levels", parameters.RoadLevelInfos, level => $"{level.Level}  {level.maxSpeed,3} km/h  {level.CumulativeCostKm,6} coins a km so far");
        Print("Facilities", parameters.FacilityInfos.Values, facility =>
            $"{facility.Type,-20} {string.Join(", ", facility.Production.Select(cargo => cargo.ToStringWithRequirements()))}");
        Print("Warehouses", parameters.WarehouseInfos.Values, warehouse => $"{warehouse.Category,-20} {string.Join(", ", warehouse.Production)}");
        // Each level shows the sum paid up to it, not the price of that step alone.
        Print("Vehicles", parameters.VehicleInfos.Values, vehicle =>
            $"{vehicle.Type,-20} {string.Join("  ", vehicle.LevelInfos.Select(level => $"{level.Level}: {vehicle.GetPriceCumulative(level.Level).Amount}"))} {vehicle.GetPrice().Currency}");
        return 0;
    }

    /// <summary>
    /// The caller's function formats a record; this only adds the title and the indent.
    /// </summary>
    private static void Print<T>(string title, IEnumerable<T> records, Func<T, string> describe)
    {
        Console.WriteLine($"\n{title}");
        foreach (var record in records) Console.WriteLine($"  {describe(record)}");
    }
}
