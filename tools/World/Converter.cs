using Simulation.Configuration;
using World.Appearance;
using World.Checks;
using World.Country;
using World.Filling;
using World.Tables;

namespace World;

/// <summary>Turns the country's tables into the records that the game works with.</summary>
public static class Converter
{
    /// <summary>Also checks them; what is wrong stands in the tables' problems.</summary>
    /// <param name="tables">The country's.</param>
    /// <param name="written">The configuration that was written last; none if companies may lose what is gone since.</param>
    public static GameData Read(WorldTables tables, string? written = null)
    {
        var data = new GameData();
        try
        {
            Fill(tables, data);
            tables.ReportUnreadColumns();
            if (written is not null) LossCheck.Run(written, data, tables.Problems);
            if (!tables.Problems.Any) CountryCheck.Run(data, tables);
        }
        // One broken line may take others with it; the person who edits has to mend that line first.
        catch (Exception) when (tables.Problems.Any) { }
        return data;
    }

    private static void Fill(WorldTables tables, GameData data)
    {
        var configuration = data.Configuration;
        Goods.Fill(tables, configuration);
        Rules.Fill(tables, data);
        Areas.Fill(tables, configuration);
        PlayerLevels.Fill(tables, configuration);
        Fleet.Fill(tables, configuration);
        Tasks.Fill(tables, configuration);
        Shop.Fill(tables, configuration);
        Inventory.Fill(tables, configuration);
        Society.Fill(tables, configuration);
        Gifts.Fill(tables, data.DailyRewards);
        LiveEvents.Fill(tables, data);
        Extras.Fill(tables, data);
        data.Texts = Names.Collect(tables).Texts;

        // From here on the game's own code works with the new configuration.
        configuration.dailyRewardsParameters = data.DailyRewards;
        configuration.EventParameters = data.Events;
        configuration.Initialize();
        Parameters.Current = configuration;
        Shop.LinkItems(tables, configuration);
        data.Objects = ObjectCatalog.Build(tables, configuration);
        data.Buildables = BuildableIcons.Build(configuration);
        data.Landscape = Looks.Read(tables);
        data.Borders = Borders.Build(data.Landscape);
        data.Start = StartWorld.Build(tables);
    }
}
