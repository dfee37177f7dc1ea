/*
 * Copies settings, level tables, decorations, wrecks and placement layers into the game data. Set
 * reaches single fields by reflection, AddLevels handles tables whose rows match a record, and
 * FillWarehouses and FillPlacement add to records that must already exist. Goods has to be filled
 * first, as it creates the warehouses, and LiveEvents afterwards, as it reads the city and road
 * levels and the bus stop limits from here.
 */
using Simulation.Collision;
using Simulation.Configuration;
using World.Tables;

namespace World.Filling;

/// <summary>Single settings, and the level tables that are the same in the file as in the table.</summary>
public static class Rules
{
    public static void Fill(WorldTables tables, GameData data)
    {
        var configuration = data.Configuration;
        var known = new HashSet<string>();
        // Of two rows with the same key, the first one counts and the second is only reported.
        foreach (var row in tables["settings"])
            if (row.Want(known.Add(row.Text("Key")), "Key", $"\"{row.Text("Key")}\" stands there twice"))
                Set([configuration, data.DailyRewards, data.Events], row);

        AddLevels(tables["road_levels"], configuration.RoadLevelInfos);
        AddLevels(tables["city_levels"], configuration.CityLevelInfos);
        AddLevels(tables["hq_levels"], configuration.HQLevelInfos);
        AddLevels(tables["garage"], configuration.GarageLevelInfos);
        AddLevels(tables["office_levels"], configuration.AllianceOfficeLevelInfos);
        AddLevels(tables["bus_stops"], configuration.BusStopLevelInfos);
        AddLevels(tables["gas_stations"], configuration.GasStationLevelInfos);
        FillWarehouses(tables, configuration);
        FillPlacement(tables, configuration);

        foreach (var row in tables["decorations"])
        {
            var decoration = row.Fill(new Parameters.PlaceableBuildingInfo());
            row.Want(configuration.PlaceableBuildingInfos.TryAdd(decoration.Type, decoration), "Type", $"\"{decoration.Type}\" stands there twice");
        }
        foreach (var row in tables["wrecks"]) configuration.BrokenVehicleConfigurations.Add(row.Fill(new Parameters.BrokenVehicleConfiguration()));
    }

    /// <summary>The key names a field of one of the records, and after a point a field of the record in it.</summary>
    private static void Set(object[] records, Row row)
    {
        var names = row.Text("Key").Split('.');
        // The first record with a public field of that name wins, so one found in the
        // configuration hides the same name in the other two. If none has it, the first record
        // stands in, and the loop then reports the missing field.
        var record = Array.Find(records, record => record.GetType().GetField(names[0]) is not null) ?? records[0];
        for (var i = 0; i < names.Length; i++)
        {
            var field = record.GetType().GetField(names[i]);
            if (!row.Want(field is not null, "Key", $"the game has no setting \"{row.Text("Key")}\"")) return;

            // For a key like "A.B", the first round moves on to the object in A and the second
            // sets its B. The objects on the way have to be classes: GetValue returns a struct as
            // a boxed copy, and the change would be lost. The field's type decides how the value
            // is read.
            if (i < names.Length - 1) record = field!.GetValue(record)!;
            else field!.SetValue(record, row.Get("Value", field.FieldType));
        }
    }

    private static void AddLevels<T>(Table table, List<T> levels) where T : class, new()
    {
        foreach (var row in table)
        {
            levels.Add(row.Fill(new T()));
            // Passes the count after adding, so the first row is checked as level 1.
            row.IsLevel(levels.Count);
        }
    }

    private static void FillWarehouses(WorldTables tables, Parameters configuration)
    {
        foreach (var row in tables["warehouses"])
        {
            // Levels are counted for each warehouse on its own, so rows of different categories
            // may be mixed in the table.
            var levels = Warehouse(row, "Category").LevelInfos;
            levels.Add(row.Fill(new Parameters.WarehouseLevelInfo()));
            row.IsLevel(levels.Count);
        }
        foreach (var row in tables["limits"])
        {
            var limit = row.Fill(new Parameters.BuildingLimitLevelInfo());
            // Any Kind other than the two named here is read as a warehouse category. Add returns
            // the new length of the list it added to, which is the level the row should have.
            row.IsLevel(row.Text("Kind") switch
            {
                "BusStop" => Add(configuration.BusStopUnlockLimitLevelInfos, limit),
                "GasStation" => Add(configuration.GasStationUnlockLimitLevelInfos, limit),
                _ => Add(Warehouse(row, "Kind").UnlockLimitLevelInfos, new() { BuildingLimitLevelInfo = limit }),
            });
        }

        Parameters.WarehouseInfo Warehouse(Row row, string column)
        {
            if (configuration.WarehouseInfos.TryGetValue(row.Get<Parameters.WarehouseCategory>(column), out var warehouse)) return warehouse;
            // The new record returned below belongs to no configuration. It lets the caller read
            // and check the rest of the row, and what is added to it is dropped.
            row.Want(false, column, "no good is stored in such a warehouse");
            return new();
        }

        static int Add<T>(List<T> list, T item)
        {
            list.Add(item);
            return list.Count;
        }
    }

    private static void FillPlacement(WorldTables tables, Parameters configuration)
    {
        // the icons over the map have a camera of their own
        const int wholeMap = ~(1 << Engine.Cameras.Layers.Ui);
        // Set outside the loop, so it holds even when the table has no row for this record.
        configuration.RoadPlacementCollision.CameraLayers = wholeMap;
        foreach (var row in tables["placement"])
        {
            // An unknown key, a null field and a field of another type all fail this one test, and
            // only that row is skipped.
            if (typeof(Parameters).GetField(row.Text("Key"))?.GetValue(configuration) is not Parameters.PlacementData placement)
            {
                row.Want(false, "Key", "is not the name of a placement record");
                continue;
            }
            placement.CameraLayers = wholeMap;
            // Each row adds one entry, so several rows with the same key give a placement several
            // radii. The layers of a row are joined into one set of flags, and a row without
            // layers gets Nothing.
            placement.Layers.Add(new()
            {
                Layer = (row.Get<ColliderDataLayer[]>("Layers") ?? []).Aggregate(ColliderDataLayer.Nothing, (all, layer) => all | layer),
                Radius = row.Number("Radius"),
            });
        }
    }
}
