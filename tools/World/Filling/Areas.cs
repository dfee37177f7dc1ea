/*
 * Turns each row of the areas table into an AreaParameters record, kept in table order because
 * others find an area by its number minus one.
 */
using Simulation.Configuration;
using World.Tables;

namespace World.Filling;

public static class Areas
{
    public static void Fill(WorldTables tables, Parameters configuration)
    {
        foreach (var row in tables["areas"])
        {
            var area = row.Fill(new Parameters.AreaParameters());
            // Each tier's name is also its column's name; a weight of 0 adds no entry.
            foreach (var tier in Enum.GetValues<Parameters.TransportableInfo.Tier>())
                if (row.Int(tier.ToString()) is not 0 and var weight) area.RequestTierWeights.Add(new() { Tier = tier, Weight = weight });
            configuration.Areas.Add(area);
        }
    }
}
