/*
 * Builds the inventory page: shelves on the left, the card on the right, and the counter and keys
 * in the foot of the frame. The component is attached last, when its fields are filled.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;

namespace Client.Inventories;

public sealed partial class UIInventoryHeadQuartersContent
{
    private const float CardWidth = 460;

    public static UIInventoryHeadQuartersContent Create(Frame frame)
    {
        var page = Part.Box(frame.Content, "inventory").Filling();
        // Leaves free the width of the card and one gap, so the shelves end before the card at the
        // right edge.
        var left = Part.Box(page, "shelves").Filling(right: CardWidth + Frame.Gap);
        var shelves = ScrollArea.Create(left, UIInventoryRow.Spacing).Filling();
        // RowObject is a hidden pattern from which RefreshGrid makes the shelves. BottomBar
        // belongs to the frame and not to this page, so SetShown has to switch it separately.
        var content = new UIInventoryHeadQuartersContent
        {
            ContentType = UIHeadquartersPanel.HeadquartersContentType.Inventory,
            ContentTransform = shelves.Content.Object,
            BottomBar = frame.Foot.Object,
            RowObject = UIInventoryRow.Create(shelves.Content).Hidden(),
            EmptyTextObject = Empty.Create(left, "Inventory/EMPTY").Object,
            UIInventoryDescTab = UIInventoryDescTab.Create(page).Along(Edge.Right, 0, CardWidth),
        };

        Part.Box(frame.Foot, "margin").Wide(8);
        content.InventoryCapacityText = Counter.Create(frame.Foot, "solid/PackageVariantClosed/orange", withMore: false).WithTooltip("Inventory/ROOM").Value;
        Part.Gap(frame.Foot);
        content.SortBtn = frame.AddKey(Tone.Blue, sign: "Sort").Calling(content.OnItemsSortClick);
        content.UpgradeBtn = frame.AddKey(Tone.Blue, sign: "ArrowUpBold").Wide(300).Calling(content.OnInventoryUpgradeClick);
        return page.Object.Add(content);
    }
}
