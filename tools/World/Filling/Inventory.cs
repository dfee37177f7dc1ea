/*
 * Fills the inventory's capacity levels, items and boxes, in that order, since boxes refer to
 * items by name. ItemOf turns a row into an object of the class its Kind names, and Named gives
 * items and boxes alike the terms for their texts. Names stores its texts under terms built the
 * same way, so the endings have to match there.
 */
using Simulation.Configuration;
using Simulation.Inventories;
using World.Tables;

namespace World.Filling;

/// <summary>The things that can lie in the player's inventory. Names and descriptions are terms.</summary>
public static class Inventory
{
    public static void Fill(WorldTables tables, Parameters configuration)
    {
        var catalog = configuration.GlobalInventoryData;
        foreach (var row in tables["inventory_levels"])
        {
            // Compared before the row is added, so these levels count from 0, unlike those in
            // Rules, which are checked after adding.
            row.Want(row.Int("Level") == catalog.InventoryDefinitions.Count, "Level", $"is out of order, expected {catalog.InventoryDefinitions.Count}");
            catalog.InventoryDefinitions.Add(new() { Capacity = row.Int("Capacity"), Price = row.Int("Price") });
        }

        var items = new Dictionary<string, Item>();
        // A row with an unknown kind or a repeated name is left out of both the catalog and the
        // names that boxes can use.
        foreach (var row in tables["inventory"])
            if (ItemOf(row) is { } item && row.Want(items.TryAdd(row.Text("Name"), item), "Name", $"\"{row.Text("Name")}\" stands there twice"))
                catalog.Items.Add(item);

        foreach (var row in tables["boxes"])
        {
            var box = new BoxData { InnerType = Named(row, new InventoryBox { Amount = row.Int("Opens") }) };
            // An unknown name costs the box only that one item; the box itself is still added.
            foreach (var name in row.List("Items"))
                if (row.Want(items.ContainsKey(name), "Items", $"there is no item \"{name}\" in inventory.csv")) box.Items.Add(items[name]);
            catalog.Boxes.Add(box);
        }

        // The guided start hands out the first item.
        if (catalog.Items.Count > 0) configuration.StartingBoosters.Add(catalog.Items[0].GetHashID());
    }

    private static Item? ItemOf(Row row)
    {
        // GetType gives null for a name it doesn't know. The check below turns that away along
        // with abstract classes and those not derived from InventoryItem, none of which could be
        // created and used as an item.
        var kind = typeof(InventoryItem).Assembly.GetType($"{typeof(InventoryItem).Namespace}.{row.Text("Kind")}");
        if (!row.Want(kind is { IsAbstract: false } && kind.IsSubclassOf(typeof(InventoryItem)),
            "Kind", $"there is no kind of item \"{row.Text("Kind")}\"")) return null;

        var inner = (InventoryItem)Activator.CreateInstance(kind!)!;
        // The kind decides what Value and Key mean: Value is an amount for vehicles, Key a
        // category for warehouses. A kind without a case here keeps what its constructor set.
        switch (inner)
        {
            case BoosterItem booster: (booster.Value, booster.DurationTime) = (row.Int("Value"), row.Get<QelTimespan>("DurationTime")); break;
            case ResourceItem resource: resource.Value = row.Int("Value"); break;
            case VehicleItem vehicle: (vehicle.Amount, vehicle.VehicleType) = (row.Int("Value"), row.Text("Key")); break;
            case WarehouseItem warehouse: warehouse.IndustrialType = row.Get<Parameters.WarehouseCategory>("Key"); break;
            case FacilityItem facility: facility.FacilityID = row.Text("Key"); break;
            case DecorationItem decoration: decoration.DecorationID = row.Text("Key"); break;
        }
        // Has to run before the next line, which copies the name and description to the outer
        // item.
        Named(row, inner);
        return new Item { Name = inner.Name, Description = inner.Description, InnerType = inner };
    }

    private static InventoryEntity Named(Row row, InventoryEntity entity)
    {
        var term = Terms.Full(Terms.Item(row.Text("Name")));
        if (entity is InventoryItem item) (item.Name, item.Description) = (term + "_NAME", term + "_DESC");
        if (entity is InventoryBox box) (box.Name, box.Description) = (term + "_NAME", term + "_DESC");
        Origins.Keep(entity, row);
        return entity;
    }
}
