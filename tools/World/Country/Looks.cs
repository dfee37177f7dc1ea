using Simulation.Configuration;
using World.Tables;

namespace World.Country;

/// <summary>Everything that only views need: outlines of water, rock and woods, and kinds of ground.</summary>
public static class Looks
{
    public static Landscape Read(WorldTables tables)
    {
        var land = new Landscape();
        tables.Fill(land, "outlines", tables.Json("outlines"));
        foreach (var row in tables["areas"])
            land.Areas.Add(row.Fill(new Landscape.AreaLook
            {
                Bounds = [row.Number("MinX"), row.Number("MinZ"), row.Number("MaxX"), row.Number("MaxZ")],
                Marker = [row.Number("MarkerX"), row.Number("MarkerZ")],
            }));
        return land;
    }
}
