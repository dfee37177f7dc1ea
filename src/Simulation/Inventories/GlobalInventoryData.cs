namespace Simulation.Inventories;

/// <summary>The levels of the inventory, and the items and boxes that other features put into it.</summary>
public class GlobalInventoryData
{
    /// <summary>Sizes by inventory level, which begins at 0.</summary>
    public List<InventoryDefinition> InventoryDefinitions { get; set; } = [];

    public List<Item> Items { get; set; } = [];
    public List<BoxData> Boxes { get; set; } = [];
    public int MaxLevel => InventoryDefinitions.Count;

    public Item? GetItemByHash(string hash) => Items.Find(item => item.GetHashID() == hash);

    public class InventoryDefinition
    {
        public int Capacity { get; set; }

        /// <summary>The notes that the way to this level costs.</summary>
        public int Price { get; set; }
    }
}
