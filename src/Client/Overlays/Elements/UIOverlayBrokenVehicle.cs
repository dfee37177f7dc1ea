/*
 * Selecting the overlay gives the shared IAP element an action, a target rectangle and a price,
 * and registers the overlay for the back button. Deselect undoes both, and is reached from a step
 * back or from a refresh after the repair has ended. A successful instant completion clears the
 * selection through UIManager instead.
 */
using Client.Flows;
using Client.Interface.Navigation;
using Client.Views.Vehicles;
using Engine.Interface;
using Simulation.Vehicles;

namespace Client.Overlays.Elements;

/// <summary>Over a wreck. Selected, it offers to finish the repair, and a step back ends that.</summary>
public sealed class UIOverlayBrokenVehicle : UIOverlayElement<BrokenVehicle>, IBackButtonHandler
{
    /// <summary>The price key stands on it.</summary>
    public UiRect IAPTargetRect = null!;
    public GameState GameUIState;

    /// <summary>
    /// Register sets it and Unregister clears it, so that Deselect and OnDestroyed don't remove the
    /// same handler twice.
    /// </summary>
    private bool _isRegistered;

    public ref GameState GameState => ref GameUIState;
    public bool AllowBackNavigation => true;
    public bool InheritGameState => false;

    protected override bool HidesWithoutContext => true;

    private bool IsBeingRepaired => OverlayData.Data.State == BrokenVehicleState.Repairing;
    /// <summary>
    /// Zero where the vehicle has no configuration.
    /// </summary>
    private int NotesToFinish => OverlayData.Data.Configuration?.RepairInstantCompletionNotesCost ?? 0;

    public override void Select()
    {
        base.Select();
        // The price is a function that reads the state when called, so it gives 0 as soon as the
        // vehicle is no longer in Repairing.
        UIOverlayManager.Current?.IAPElement.SetElement(DoInstantCompletion, IAPTargetRect, () => IsBeingRepaired ? NotesToFinish : 0);
        Register();
    }

    /// <summary>Left on the stack, it would swallow the next click.</summary>
    public override void Deselect()
    {
        base.Deselect();
        UIOverlayManager.Current?.IAPElement.Hide();
        if (_isRegistered) Unregister(visualize: false);
    }

    /// <summary>It offers nothing once the repair has ended.</summary>
    public override void Refresh()
    {
        base.Refresh();
        if (IsSelected && !IsBeingRepaired) Deselect();
    }

    public void DoInstantCompletion()
    {
        // The selection is kept if the completion returns false.
        if (OverlayData.Data.InstantCompleteRepairWithNotes(NotesToFinish)) UIManager.Current?.ClearSelectionAndContext();
    }

    public void NavigateBack(bool visualize = true) => Deselect();

    public void Register(bool visualize = true)
    {
        _isRegistered = true;
        BackButtonManager.RegisterHandler(this, visualize);
    }

    public void Unregister(bool visualize = true)
    {
        _isRegistered = false;
        BackButtonManager.UnregisterHandler(this, visualize);
    }

    protected override void OnDestroyed()
    {
        // Covers an overlay destroyed while still selected, which would otherwise leave a dead
        // handler registered.
        if (_isRegistered) Unregister(visualize: false);
    }
}
