/*
 * Serves the two keys under a selected decoration, one to put it away and one to move it. Neither
 * acts while a route is being created.
 */
using Client.Flows;
using Client.Interface.Controls;
using Client.Overlays.Elements;
using Client.Placement.Buildings;
using Client.Sounds;
using Engine.Scenes;
using Simulation.Places;
using Simulation.Sounds;

namespace Client.Overlays.Buttons;

/// <summary>An action key under a selected decoration.</summary>
public sealed class UIOverlaySubPlaceableBuildingDialogButton : UIOverlaySubElement<UIOverlayPlaceableBuilding>
{
    /// <summary>The key that puts the building away.</summary>
    [Optional] public ConfirmElement? ConfirmElement;

    private PlaceableBuildingData Decoration => Overlay.OverlayData.Data;

    /// <summary>
    /// Hands Stash to the confirming element, which calls it in place of a direct click. The move
    /// key has no such element and skips this.
    /// </summary>
    public override void SetOverlay(UIOverlayPlaceableBuilding overlay) =>
        ConfirmElement?.SetElement(Stash, "UI/STASH_ELEMENT_CONFIRM_TEXT", isWorld: true);
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) => IsVisible = Overlay.IsSelected;

    public void Stash()
    {
        if (OverlayActions.IsCreatingRoute) return;

        AudioManager.Current?.PlayOneShot(UIAudioTypes.RemovePlaceableBuilding);
        // The event reads the decoration through the overlay, so it goes out before the selection
        // is cleared.
        Decoration.Sandbox.SendEvent.StashBuilding(Decoration);
        UIManager.Current?.ClearSelectionAndContext();
    }

    public void Relocate()
    {
        if (OverlayActions.IsCreatingRoute) return;

        // The decoration is read when the function runs, not at the click.
        OverlayActions.StartMoving(() => Placeable.PlaceableRelocate(Decoration));
        AudioManager.Current?.PlayOneShot(UIAudioTypes.ToggleOn);
    }
}
