/*
 * Adds a box to the inventory by its typed hash: Create puts the field and its key on the page,
 * and the key calls OnAddBox, which looks the box up and passes it to InventoryItem_Console.Give.
 */
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Inventories;

namespace Client.Cheats;

/// <summary>Adds a box of the catalog by its identifier.</summary>
public sealed class InventoryBox_Console : Component
{
    public TextField HashIDField = null!;

    public static void Create(CheatPage page)
    {
        var box = page.AddHeading("Boxes").Object.Add(new InventoryBox_Console());
        box.HashIDField = page.AddField("Hash ID", ("Add box", box.OnAddBox));
    }

    public void OnAddBox()
    {
        // The inventory is looked for first. If it or the box isn't found, nothing is added.
        if (InventoryItem_Console.FindInventory() is { } inventory && Parameters.Current.GetInventoryBoxByHash(HashIDField.Text) is { } box)
            InventoryItem_Console.Give(inventory, new InventoryBox(box));
    }
}
