using Newtonsoft.Json;

namespace Simulation.Inventories;

/// <summary>An item of the catalog, from which other features take by hash identifier.</summary>
public class Item
{
    public string? Name;
    public string? Description;
    [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public InventoryEntity? InnerType;
    [JsonIgnore] public InventoryType Type;

    public Item() { }

    public Item(Item other)
    {
        InnerType = other.InnerType;
        Type = other.Type;
    }

    public InventoryType GetItemInventoryType() => InnerType!.GetInventoryType();
    public InventoryEntity? GetBaseType() => InnerType;
    public string GetHashID() => InnerType?.GetHashID() ?? "";
}
