using Simulation.Configuration;
using World.Tables;

namespace World.Prices;

/// <summary>Somebody who might take an offer.</summary>
/// <param name="Level">The player's level.</param>
/// <param name="CoinsPerMinute">The income of the simulated player of average habit at the wheel.</param>
/// <param name="FactoryLevel">What its factories have usually been enlarged to.</param>
public sealed record Company(int Level, float CoinsPerMinute, int FactoryLevel)
{
    public static List<Company> Read(WorldTables tables) =>
        [.. tables["companies"].Select(row => new Company(row.Int("Level"), row.Number("CoinsPerMinute"), GetUsualFactoryLevel(tables, row.Int("Level"))))];

    public int CountDrivers(Parameters configuration) => configuration.PlayerLevelInfos[Level - 1].DriverCount;

    private static int GetUsualFactoryLevel(WorldTables tables, int level) => tables["facility_upgrades"]
        .Count(row => row.Get<Parameters.FacilityUpgradeCategory>("Category") == Parameters.FacilityUpgradeCategory.Factory && row.Int("UsualFrom") <= level);
}
