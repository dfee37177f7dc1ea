using Newtonsoft.Json;

namespace Simulation.Inventories;

/// <summary>A box of the catalog. The inner entity gives it its name, description and count.</summary>
public class BoxData
{
    public List<Item> Items = [];
    [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public InventoryEntity? InnerType;
    [JsonIgnore] public InventoryType Type;

    public BoxData() { }

    public BoxData(BoxData other)
    {
        InnerType = other.InnerType;
        Type = InventoryType.Box;
    }

    public InventoryType GetItemInventoryType() => InnerType!.GetInventoryType();
    public InventoryEntity? GetBaseType() => InnerType;
    public string GetHashID() => InnerType?.GetHashID() ?? "";
}
