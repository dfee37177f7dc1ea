/*
 * Draws the inventory as rows of slots and keeps the card and the foot in step with it. Choosing,
 * sorting and opening all end in ContentRefresh, which sorts the entries and redraws everything.
 * RefreshSoon only sets a flag that OnFrame picks up, so many changes cost one redraw. Nothing is
 * drawn before Init has made the Inventory or while the page is hidden.
 */
using Client.Hud;
using Client.Services.Analytics;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Inventories;
using Simulation.Model;
using Simulation.Players;

namespace Client.Inventories;

/// <summary>The shelves of the inventory, and beside them what can be done with the chosen thing.</summary>
public sealed partial class UIInventoryHeadQuartersContent : UIHeadquarterContentBase
{
    /// <summary>
    /// Turns row and column into a place: row 2, column 1 is 2 * 6 + 1 = 13. It must match the
    /// number of slots in a UIInventoryRow, or entries would be left out or shown twice.
    /// </summary>
    public const int MaxRowCapacity = 6;

    public UIInventoryRow RowObject = null!;
    public SceneObject ContentTransform = null!;
    public SceneObject EmptyTextObject = null!;
    public SceneObject BottomBar = null!;
    public Key SortBtn = null!, UpgradeBtn = null!;
    public Label InventoryCapacityText = null!;
    public UIInventoryDescTab UIInventoryDescTab = null!;

    /// <summary>
    /// Shelves are reused and not removed; RefreshGrid turns off those it doesn't need.
    /// </summary>
    private readonly List<UIInventoryRow> _rows = [];
    /// <summary>
    /// Cleared only by a refresh that really drew. One that returns early leaves it set, so a later
    /// frame tries again.
    /// </summary>
    private bool _isOutdated;

    /// <summary>None until it is initialised.</summary>
    [NotAuthored] public Inventory? Inventory { get; private set; }

    /// <summary>A place on the shelves, not a thing.</summary>
    public int SelectedSlotID { get; set; }

    /// <summary>The family chosen since it was opened. The shelves show all families whichever it is.</summary>
    [NotAuthored] public InventoryType CurrentSelectedTab { get; private set; }

    public override void Init() => Inventory = new();
    public override void Show() => SetShown(true);
    public override void Hide() => SetShown(false);

    public void FilterInventoryItems(InventoryType family)
    {
        CurrentSelectedTab = family;
        ContentRefresh();
    }

    /// <summary>Not at once: one deed may change many entries.</summary>
    public void RefreshSoon() => _isOutdated = true;

    /// <summary>Only while it is seen, for that is what marks gifts as seen.</summary>
    public void ContentRefresh()
    {
        if (PlayerData.Client is null || Inventory is null || !Object.ActiveInHierarchy) return;

        RefreshGrid(InventoryFilter.SortBy(Inventory.Items, Inventory.ItemsSortByID));
        RefreshBottomBar(Inventory);
        ResourceUIHandler.Current?.UpdateRoutesBadge();
        _isOutdated = false;
    }

    /// <summary>
    /// Takes any place past the end, since RefreshGrid turns that into 0. Choosing redraws all
    /// shelves, which also moves the mark from the old slot to the new one.
    /// </summary>
    public void Select(int slotID)
    {
        SelectedSlotID = slotID;
        ContentRefresh();
    }

    public void OnItemsSortClick()
    {
        Inventory!.ItemsSortByID = Inventory.ItemsSortByID == InventorySortType.Quantity ? InventorySortType.Name : InventorySortType.Quantity;
        ContentRefresh();
    }

    public void OnInventoryUpgradeClick() => InventoryUpgrade();

    protected override void OnEnabled()
    {
        // The page can be enabled before Init, or in a game without an inventory.
        if (Inventory is null) return;

        AnalyticsManager.InventoryOpened(Inventory.ItemsSortByID.ToString());
        FilterInventoryItems(InventoryType.None);
    }

    protected override void OnFrame()
    {
        if (_isOutdated) ContentRefresh();
    }

    /// <summary>
    /// Names change with the language, and with them the captions and perhaps the order by name.
    /// </summary>
    protected override void OnLanguageChanged() => RefreshSoon();

    private static string GetLocalizedKey(InventorySortType sortType) =>
        sortType == InventorySortType.Quantity ? "General/INVENTORY_BYQUANTITY" : "General/INVENTORY_BYNAME";

    private void SetShown(bool isShown)
    {
        BottomBar.SetActive(isShown);
        Object.SetActive(isShown);
    }

    private void RefreshGrid(List<InventoryEntity> entries)
    {
        EmptyTextObject.SetActive(entries.Count == 0);
        // The chosen place may lie past the end after the last entry was used or deleted. With no
        // entries it becomes 0 too, and the card is reset below instead of reading the list.
        if (SelectedSlotID >= entries.Count) SelectedSlotID = 0;
        if (entries.Count > 0) SandboxData.Client!.SendEvent.InventorySupportEntitySeen();

        // Bare shelves show how much more there is room for.
        var slots = entries.Count == 0 ? 0 : entries.Count + Math.Max(0, Inventory!.Capacity - Math.Max(Inventory.ItemsStackCount, entries.Count));
        // With a capacity of 20, a stack count of 12 and 5 entries, slots is 5 + (20 - 12) = 13,
        // which takes three shelves, the last with one slot. The loop also passes over existing
        // shelves beyond that, to hide them.
        for (var row = 0; row < _rows.Count || row * MaxRowCapacity < slots; row++)
        {
            var shelf = SceneObjectHelper.CreateOrGetObject(_rows, RowObject, ContentTransform, row);
            shelf.SetActive(row * MaxRowCapacity < slots);
            foreach (var (column, slot) in shelf.Slots.Index())
            {
                var place = row * MaxRowCapacity + column;
                slot.SetActive(place < slots);
                // Past the last entry this hands over null, which FillSlot draws as an empty slot.
                FillSlot(shelf, column, place, entries.ElementAtOrDefault(place));
            }
        }

        if (entries.Count == 0) UIInventoryDescTab.ResetDescPanel();
        else UIInventoryDescTab.OnSelectedItem(this, entries[SelectedSlotID]);
    }

    private void FillSlot(UIInventoryRow shelf, int column, int place, InventoryEntity? entry)
    {
        switch (entry)
        {
            case InventoryItem item: shelf.InitUIItem(column, this, item, place, place == SelectedSlotID); break;
            case InventoryBox box: shelf.InitUIBox(column, this, box, place, place == SelectedSlotID); break;
            default: shelf.Slots[column].InitSlot(InventorySlotType.None); break;
        }
    }

    private void RefreshBottomBar(Inventory inventory)
    {
        var isLargest = inventory.HasReachedMaxLevel;
        InventoryCapacityText.Text = $"{inventory.ItemsStackCount} / {inventory.Capacity}";
        // Urgent at the largest level even with room left, and at any level once there is none.
        InventoryCapacityText.Color = isLargest || !inventory.HasCapacity ? Palette.Urgent : Color.White;
        SortBtn.Caption.Say(GetLocalizedKey(inventory.ItemsSortByID));
        UpgradeBtn.Caption.Say(isLargest ? "General/INVENTORY_MAXREACH" : "General/UPGRADE_TEXT");
        UpgradeBtn.Button.Interactable = !isLargest;
        if (isLargest) AnalyticsManager.InventoryMaxReached();
    }
}
