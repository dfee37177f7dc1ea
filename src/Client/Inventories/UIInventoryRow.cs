using Client.Widgets;
using Engine.Scenes;

namespace Client.Inventories;

public sealed class UIInventoryRow : Component
{
    public const float Spacing = 12;

    public UIInventorySlot[] Slots = [];

    public static UIInventoryRow Create(Spot parent)
    {
        var row = Part.Row(parent, "shelf", Spacing).High(UIInventorySlot.Size);
        var slots = Enumerable.Range(0, UIInventoryHeadQuartersContent.MaxRowCapacity).Select(_ => UIInventorySlot.Create(row));
        return row.Object.Add(new UIInventoryRow { Slots = [.. slots] });
    }
}
