using World.Filling;
using World.Tables;

namespace World;

/// <summary>Turns the country's tables into the records that the game works with.</summary>
public static class Converter
{
    public static GameData Read(WorldTables tables)
    {
        var data = new GameData();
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
        data.Texts = Names.Collect(tables).Texts;
        tables.ReportUnreadColumns();
        return data;
    }
}
