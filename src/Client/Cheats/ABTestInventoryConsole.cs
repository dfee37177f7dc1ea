/*
 * Lets a tester choose the state of the inventory experiment and write it into the shared
 * ObjectParams. The two choice keys only change ActiveCurrentTest; nothing outside notices until
 * ApplyChanges copies it over. The value found at the first apply is kept and put back at the
 * program's end.
 */
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Catalog;

namespace Client.Cheats;

/// <summary>Switches the inventory's experiment for what is set up from now on, until the program ends.</summary>
public sealed class ABTestInventoryConsole : Component
{
    public Inventory_ActiveTest ActiveCurrentTest;
    public Button ActiveBtn = null!, DeactiveBtn = null!, ApplyBtn = null!;

    /// <summary>
    /// Null until something has been applied, which tells the end handler whether there is anything
    /// to put back. Static, so it doesn't depend on one console object.
    /// </summary>
    private static Inventory_ActiveTest? _configured;

    static ABTestInventoryConsole() => Statics.AtEnd(static () =>
    {
        if (_configured is { } choice) ObjectParams.Current.inventoryCurrentActiveTest = choice;
        _configured = null;
    });

    public static void Create(CheatPage page)
    {
        var test = page.AddHeading("Inventory").Object.Add(new ABTestInventoryConsole());
        var keys = page.AddKeys(("Activate", test.SetActive), ("Deactivate", test.SetDeactive), ("Apply", test.ApplyChanges));
        (test.ActiveBtn, test.DeactiveBtn, test.ApplyBtn) = (keys[0].Button, keys[1].Button, keys[2].Button);
    }

    public void SetActive() => SetActiveCurrentTest(Inventory_ActiveTest.Activated);
    public void SetDeactive() => SetActiveCurrentTest(Inventory_ActiveTest.Deactivated);

    public void ApplyChanges()
    {
        // Only the first apply stores the value. Starting from Deactivated, applying Activated
        // twice still restores Deactivated.
        _configured ??= ObjectParams.Current.inventoryCurrentActiveTest;
        ObjectParams.Current.inventoryCurrentActiveTest = ActiveCurrentTest;
    }

    protected override void OnStart() => SetActiveCurrentTest(ObjectParams.Current.inventoryCurrentActiveTest);

    private void SetActiveCurrentTest(Inventory_ActiveTest choice)
    {
        ActiveCurrentTest = choice;
        // The key of the present choice is disabled, so only a different one can be pressed.
        ActiveBtn.Interactable = choice != Inventory_ActiveTest.Activated;
        DeactiveBtn.Interactable = choice != Inventory_ActiveTest.Deactivated;
    }
}
