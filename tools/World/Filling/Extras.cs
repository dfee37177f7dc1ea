using Simulation.Catalog;
using Simulation.Configuration;
using World.Tables;

namespace World.Filling;

/// <summary>Small files of their own.</summary>
public static class Extras
{
    /// <summary>The one template so far: every good lies on the lorry as itself.</summary>
    public const string Load = "Load";

    public static void Fill(WorldTables tables, GameData data)
    {
        data.CargoTemplates[Load] = data.Configuration.TransportableInfos.Values.Where(good => good.Category != HardCodedTransportableCategoryType.None)
            .ToDictionary(good => good.Type, good => new ObjectParams.CargoSpecialData { Transportables = [good.Type] });

        foreach (var row in tables["rates"])
            row.Want(data.Rates.TryAdd(row.Text("Currency"), row.Get<decimal>("Rate")), "Currency", $"{row.Text("Currency")} stands there twice");
    }
}
