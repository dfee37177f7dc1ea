/*
 * Shows one catalog item as a row with a key that adds it, and holds the helpers that the box
 * cheat uses as well. Create builds the labels and the key without an item, Init then ties an item
 * to the row and writes its texts, and OnAddClick passes a copy of it to Give. FindInventory and
 * Give belong together: callers check the first for null before they use the second.
 */
using Client.Inventories;
using Client.Widgets;
using Engine.Interface;
using Engine.Logs;
using Engine.Scenes;
using Simulation.Inventories;

namespace Client.Cheats;

/// <summary>One item of the catalog.</summary>
public sealed class InventoryItem_Console : Component
{
    public Label Name = null!, Type = null!, Value = null!, Duration = null!;
    public Button AddButton = null!;

    /// <summary>
    /// Null until Init has run; a click before that does nothing.
    /// </summary>
    private InventoryItem? _item;

    public static InventoryItem_Console Create(Spot parent)
    {
        var plate = Part.Plate(parent, "fact").High(62);
        var row = plate.Object.Add(new InventoryItem_Console
        {
            Name = TextStyle.CardName.Write(plate).At(Alignment.UpperLeft, 14, 6, 560, 26),
            Type = TextStyle.Small.Write(plate).At(Alignment.LowerLeft, 14, 6, 180, 24),
            Value = TextStyle.Small.Write(plate).At(Alignment.LowerLeft, 200, 6, 170, 24),
            Duration = TextStyle.Small.Write(plate).At(Alignment.LowerLeft, 380, 6, 200, 24),
        });
        // Set after the initializer because the key calls a method of the row, which has to exist
        // first.
        row.AddButton = CheatPage.AddKey(plate, "Add").At(Alignment.MiddleRight, 10, 0, 96, 44).Calling(row.OnAddClick).Button;
        return row;
    }

    public void Init(InventoryItem item)
    {
        _item = item;
        var duration = item.GetDuration();
        Name.Text = "Name: " + item.GetHashID();
        Type.Text = $"Type: {item.GetInventoryType()}";
        Value.Text = $"Amount: {item.GetAmount()}";
        // A duration of zero stands for no time limit and is shown as "Infinity".
        Duration.Text = "Duration: " + (duration == default ? "Infinity" : duration.ToStringTwoComponentShort());
        item.InitData();
    }

    public void OnAddClick()
    {
        if (_item is null || FindInventory() is not { } inventory) return;
        // Only items that can't be stacked are compared with what is there; stackable ones go
        // straight on.
        if (!_item.GetIsStackable() && inventory.Items.Exists(_item.IsSameAs))
        {
            Log.Line($"InventoryItem_Console-> Item {_item.GetName()} already exist in inventory and is not stackable.");
            return;
        }
        // Give ties the entity to an inventory. The copy takes that tie, so the catalog's own item
        // can be added again.
        Give(inventory, _item.Copy());
    }

    internal static Inventory? FindInventory()
    {
        if (UIHeadquartersPanel.Current is not null) return new();

        Log.Line("InventoryItem_Console -> HeadQuartersPanel in Null.");
        return null;
    }

    internal static void Give(Inventory inventory, InventoryEntity entity)
    {
        // Set before the entity is added, so it already knows its inventory when AddItem receives
        // it.
        entity.SetInventoryReference(inventory);
        inventory.AddItem(entity);
    }
}
