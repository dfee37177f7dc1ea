using Engine.Scenes;
using Simulation.Catalog;

namespace Client.Inventories;

/// <summary>Lets a part of a screen differ by whether the game is played with an inventory.</summary>
public abstract class ABTestingModulBase : Component
{
    public Signal OnActive = new();
    public Signal OnDeactive = new();

    public Action? OnActiveAction { get; set; }
    public Action? OnDeactiveAction { get; set; }

    public void InvokeActions()
    {
        var isActive = ObjectParams.Current.GetABInventoryActive() == Inventory_ActiveTest.Activated;
        (isActive ? OnActive : OnDeactive).Raise();
        (isActive ? OnActiveAction : OnDeactiveAction)?.Invoke();
    }
}
