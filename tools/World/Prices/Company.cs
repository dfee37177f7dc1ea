using Simulation.Configuration;
using World.Tables;

namespace World.Prices;

/// <summary>Somebody who might take an offer.</summary>
/// <param name="Level">The player's level.</param>
/// <param name="CoinsPerMinute">The income of the simulated player of average habit at the wheel.</param>
public sealed record Company(int Level, float CoinsPerMinute)
{
    public static List<Company> Read(WorldTables tables) => [.. tables["companies"].Select(row => new Company(row.Int("Level"), row.Number("CoinsPerMinute")))];

    public int CountDrivers(Parameters configuration) => configuration.PlayerLevelInfos[Level - 1].DriverCount;
}
