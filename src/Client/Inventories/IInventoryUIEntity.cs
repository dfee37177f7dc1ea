using Simulation.Inventories;

namespace Client.Inventories;

/// <summary>An item or a box as it lies in a slot.</summary>
public interface IInventoryUIEntity
{
    void SetActive(bool isActive);
    void InitUI(InventoryEntity entity);
    void Destroy();
}
