/*
 * Lists the items of the catalog on a page and narrows them by type. Create adds the heading, four
 * filter keys and one hidden row, which serves as the pattern for the visible ones. Each key goes
 * through RefreshUIItems to ShowItems, which has ShowEach fill a row for each item. OnStart shows
 * the unfiltered list.
 */
using Client.Widgets;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Inventories;

namespace Client.Cheats;

/// <summary>Every item of the catalog, each with a key that adds it.</summary>
public sealed class InventoryList_Console : Component
{
    public InventoryItem_Console InventoryItemConsoleGO = null!;

    public static void Create(CheatPage page)
    {
        var list = page.AddHeading("Catalog").Object.Add(new InventoryList_Console());
        var filters = page.AddLine();
        CheatPage.AddKey(filters, "All").Calling(list.OnFilterAll);
        CheatPage.AddKey(filters, "Resources").Calling(list.OnFilterResources);
        CheatPage.AddKey(filters, "Boosters").Calling(list.OnFilterBoosters);
        CheatPage.AddKey(filters, "Data").Calling(list.OnFilterData);
        // Hidden because it is a pattern and holds no item. The keys above are bound before it
        // exists, which works since they use it only when pressed.
        list.InventoryItemConsoleGO = InventoryItem_Console.Create(Part.Column(page.Content, "items", 6).StretchingChildren()).Hidden();
    }

    /// <summary>
    /// InventoryType.None is passed to the filter to ask for all types.
    /// </summary>
    public void OnFilterAll() => RefreshUIItems(InventoryType.None);
    public void OnFilterResources() => RefreshUIItems(InventoryType.ResourceItem);
    public void OnFilterBoosters() => RefreshUIItems(InventoryType.BoosterItem);
    public void OnFilterData() => RefreshUIItems(InventoryType.DataItem);

    /// <summary>
    /// A row can only show an InventoryItem, so OfType drops entries of any other kind that pass
    /// the filter.
    /// </summary>
    public void RefreshUIItems(InventoryType type) =>
        ShowItems(InventoryFilter.FilterBy(Parameters.Current.GlobalInventoryData.Items, type).OfType<InventoryItem>());

    public void DisableUIElements() => ShowItems([]);

    protected override void OnStart() => OnFilterAll();

    private void ShowItems(IEnumerable<InventoryItem> items) => InventoryItemConsoleGO.ShowEach(items, static (row, item) => row.Init(item));
}
