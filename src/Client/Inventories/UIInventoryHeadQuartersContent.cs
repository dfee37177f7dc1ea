using Engine.Scenes;

namespace Client.Inventories;

/// <summary>Shell: the slots of the inventory.</summary>
public sealed partial class UIInventoryHeadQuartersContent : Component
{
    public void CheckInventoryCapacity(Action? onInventoryHasCapacity, Action? onEndSequence) { }
}
