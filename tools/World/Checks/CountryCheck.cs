/*
 * Runs the checks of the tables one after another over the same data. They share one Finding,
 * which reports to the problem list of the tables. A rule that fails only makes Want return false,
 * so the later checks still get their turn.
 */
using World.Tables;

namespace World.Checks;

/// <summary>Everything that the tables must keep to so that the country can be played.</summary>
public static class CountryCheck
{
    public static void Run(GameData data, WorldTables tables)
    {
        var finding = new Finding(tables.Problems);
        MapCheck.Run(data, tables, finding);
        ReachCheck.Run(data, finding);
        GoodsCheck.Run(data, finding);
        FleetCheck.Run(data.Configuration, finding);
        LooksCheck.Run(data, tables, finding);
        LevelsCheck.Run(data, tables, finding);
        TasksCheck.Run(data, tables, finding);
        StoreCheck.Run(data, tables, finding);
        RoundTripCheck.Run(data.Configuration, finding);
        CollectionCheck.Run(data.Configuration, finding);
        new SocietyCheck(data.Configuration, finding).Run();
        AimsCheck.Run(data, finding);
    }
}
