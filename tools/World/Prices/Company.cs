using Simulation.Configuration;
using World.Tables;

namespace World.Prices;

/// <summary>Somebody who might take an offer.</summary>
/// <param name="Level">Of the player.</param>
/// <param name="CoinsPerMinute">What the simulated player of average habit earns at the wheel.</param>
public sealed record Company(int Level, float CoinsPerMinute)
{
    public static List<Company> Read(WorldTables tables) => [.. tables["companies"].Select(row => new Company(row.Int("Level"), row.Number("CoinsPerMinute")))];

    public int CountDrivers(Parameters configuration) => configuration.PlayerLevelInfos[Level - 1].DriverCount;
}
