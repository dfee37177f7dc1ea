using Engine.Scenes;
using Simulation.Inventories;

namespace Client.Inventories;

/// <summary>One of the faces of the card beside the shelves.</summary>
public abstract class UIInventoryDescBase : Component
{
    public virtual void OnSelectedItem(UIInventoryHeadQuartersContent hq, InventoryEntity? entity) { }
}
