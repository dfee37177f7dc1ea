namespace Simulation.Inventories;

public static class InventoryFilter
{
    /// <summary>The things of one family; of all for <see cref="InventoryType.None"/>.</summary>
    public static List<InventoryEntity> FilterBy(List<Item> items, InventoryType currentFilter)
    {
        var entities = items.Select(item => item.InnerType).OfType<InventoryEntity>();
        return [.. entities.Where(entity => currentFilter == InventoryType.None || entity.GetInventoryType() == currentFilter)];
    }

    /// <summary>Boxes come first, as they are. The given list is put in that order, too.</summary>
    public static List<InventoryEntity> SortBy(List<InventoryEntity> entities, InventorySortType sortType)
    {
        if (entities.Count == 0) return entities;

        var items = entities.OfType<InventoryItem>();
        items = sortType switch
        {
            InventorySortType.Quantity => items.OrderByDescending(item => item.GetStackAmount()),
            InventorySortType.Name => items.OrderBy(item => item.GetName(), StringComparer.CurrentCulture),
            _ => items,
        };
        List<InventoryEntity> sorted = [.. entities.OfType<InventoryBox>(), .. items];
        entities.Clear();
        entities.AddRange(sorted);
        return sorted;
    }
}
