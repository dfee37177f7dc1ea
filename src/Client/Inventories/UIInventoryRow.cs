/*
 * Builds one shelf of MaxRowCapacity slots and passes each item or box on to the slot at the given
 * position.
 */
using Client.Widgets;
using Engine.Scenes;
using Simulation.Inventories;

namespace Client.Inventories;

public sealed class UIInventoryRow : Component
{
    public const float Spacing = 12;

    public UIInventorySlot[] Slots = [];

    public static UIInventoryRow Create(Spot parent)
    {
        var row = Part.Row(parent, "shelf", Spacing).High(UIInventorySlot.Size);
        var slots = Enumerable.Range(0, UIInventoryHeadQuartersContent.MaxRowCapacity).Select(_ => UIInventorySlot.Create(row));
        // The spread runs the lazy query once and keeps the result; enumerating it again would
        // create a second set of slots.
        return row.Object.Add(new UIInventoryRow { Slots = [.. slots] });
    }

    /// <summary>
    /// slotIdx is the position within this row, from 0, while slotID is what a click hands to
    /// hq.Select.
    /// </summary>
    public IInventoryUIEntity InitUIItem(int slotIdx, UIInventoryHeadQuartersContent hq, InventoryItem item, int slotID, bool isSelected) =>
        Slots[slotIdx].InitUIItem(hq, item, slotID, isSelected);

    public IInventoryUIEntity InitUIBox(int slotIdx, UIInventoryHeadQuartersContent hq, InventoryBox box, int slotID, bool isSelected) =>
        Slots[slotIdx].InitUIBox(hq, box, slotID, isSelected);
}
