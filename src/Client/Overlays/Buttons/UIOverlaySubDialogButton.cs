/*
 * Shows an action key while its place is selected, the check is for that place's own source type
 * and its context is on offer. ContextToUse decides both the offer and the dialog that opens.
 */
using Client.EntityDialogs;
using Client.Overlays.Elements;
using Client.Placement.Buildings;
using Client.Views;
using Simulation.Places;

namespace Client.Overlays.Buttons;

/// <summary>An action key under a selected building.</summary>
public abstract class UIOverlaySubDialogButton<T, TView> : UIOverlaySubElement<T> where T : UIOverlayElement<TView> where TView : DataChildComponent
{
    /// <summary>The reason for which its dialog opens.</summary>
    public UIDataDialogBase.Context ContextToUse;

    protected TView View => Overlay.OverlayData;

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) =>
        IsVisible = Overlay.IsSelected && data.Type == Overlay.GetTransportableSourceType() && OverlayActions.IsOffered(ContextToUse);

    public void OpenDialog()
    {
        if (!OverlayActions.IsCreatingRoute) UIOverlayManager.Current?.ShowDialog(View, ContextToUse);
    }

    /// <summary>
    /// The relocation comes as a function, so no Placeable is made when a route in creation blocks
    /// the move.
    /// </summary>
    protected static void Move(Func<Placeable> relocation, Action? onEnd = null)
    {
        if (!OverlayActions.IsCreatingRoute) OverlayActions.StartMoving(relocation, onEnd);
    }
}
