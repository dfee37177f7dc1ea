/*
 * Wraps an entity so that JSON records its concrete type, without which the abstract
 * InventoryEntity couldn't be read back.
 */
using Newtonsoft.Json;

namespace Simulation.Inventories;

public class InventoryEntityWrapper
{
    [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public InventoryEntity Item = null!;

    public InventoryEntityWrapper() { }
    public InventoryEntityWrapper(InventoryEntity item) => Item = item;
}
