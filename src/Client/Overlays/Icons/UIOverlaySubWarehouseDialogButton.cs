/*
 * Gives a selected warehouse one key for each context it is created with: Move starts a
 * relocation, the others open the dialog of that context. CheckElementVisibility settles whether
 * the key shows, whether it can be pressed and whether its tooltip explains why not. Both click
 * handlers test again that no route is being created.
 */
using Client.Interface.Tooltips;
using Client.Overlays.Buttons;
using Client.Overlays.Elements;
using Client.Placement.Buildings;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Places;
using static Client.EntityDialogs.UIDataDialogBase;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>A key under the selected warehouse. Only one that is empty and unused can be moved.</summary>
public sealed class UIOverlaySubWarehouseDialogButton : UIOverlaySubElement<UIOverlayWarehouse>
{
    public Context ContextToUse;
    public Button Button = null!;
    [Optional] public UITooltipTarget? TooltipTarget;

    public static bool IsCreatingRoute => OverlayActions.IsCreatingRoute;
    [NotAuthored] public bool IsInteractable { get; private set; }

    private WarehouseData Warehouse => Overlay.OverlayData.Data;

    public static UIOverlaySubWarehouseDialogButton Create(Spot keys, Context context)
    {
        var key = OverlayTemplates.CreateActionKey(keys, context);
        var part = new UIOverlaySubWarehouseDialogButton { ContextToUse = context, Button = key.Button };
        // Only the move key can show and yet be locked, so it alone gets an explanation.
        if (context == Context.Move) part.TooltipTarget = key.WithTooltip("Overlays/WAREHOUSE_IN_USE").Get<UITooltipTarget>();
        return key.Calling(context == Context.Move ? part.MoveWarehouse : part.OpenDialog).Object.Add(part);
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        var isOffered = ContextToUse != Context.Refill && OverlayActions.IsOffered(ContextToUse);
        IsVisible = isOffered && data.Type == ElementSourceType.Warehouse && !IsCreatingRoute && Overlay.IsSelected;
        // Uses the IsVisible set just above, so a hidden key is locked too. The tooltip below in
        // turn needs this result.
        Button.Interactable = IsInteractable = IsVisible && (ContextToUse != Context.Move || Warehouse.CanRelocate);
        TooltipTarget?.Enabled = IsVisible && !IsInteractable;
    }

    public void OpenDialog()
    {
        if (!IsCreatingRoute) UIOverlayManager.Instance.ShowDialog(Overlay.OverlayData, ContextToUse);
    }

    public void MoveWarehouse()
    {
        // The warehouse may have come into use since the key was last checked, so CanRelocate is
        // asked again.
        if (!IsCreatingRoute && Warehouse.CanRelocate) OverlayActions.StartMoving(() => Placeable.WarehouseRelocate(Warehouse));
    }
}
