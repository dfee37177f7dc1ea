/*
 * Offers the keys of a selected gas station. Unlike the base check, this one ignores the source
 * type of the visibility data.
 */
using Client.Overlays.Elements;
using Client.Placement.Buildings;
using Client.Views.Buildings;
using Simulation.Places;

namespace Client.Overlays.Buttons;

public sealed class UIOverlaySubGasStationDialogButton : UIOverlaySubDialogButton<UIOverlayGasStation, GasStation>
{
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) =>
        IsVisible = Overlay.IsSelected && OverlayActions.IsOffered(ContextToUse);

    public void RefuelGasStation() => OpenDialog();

    /// <summary>The other stations show their ranges meanwhile.</summary>
    public void MoveGasStation()
    {
        // Held in a local, so that the relocation and the closing step concern the same station.
        var station = View.Data;
        Move(() => Placeable.GasStationRelocate(station), () => Placeable.ShowGasStationRanges(false, station));
    }
}
