namespace Client.Inventories;

/// <summary>Asks once, when it starts: a later change shows after the next load.</summary>
public sealed class ABTestingInventory : ABTestingModulBase
{
    protected override void OnStart() => InvokeActions();
}
