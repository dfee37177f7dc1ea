/*
 * Offers a key that parks the selected vehicle; once that is done, AfterParking refreshes the
 * garage list if the garage is open and clears the selection.
 */
using Client.Flows;
using Client.Garage;
using Client.Widgets;

namespace Client.Overlays.Icons;

public sealed class UIOverlaySubVehiclePark : UIOverlaySubVehicleControl
{
    public static UIOverlaySubVehiclePark Create(Spot keys)
    {
        var part = new UIOverlaySubVehiclePark();
        return OverlayLayout.ActionKey(keys, Tone.Blue, "Overlays/PARK", "Parking").Calling(part.Park).Object.Add(part);
    }

    public void Park() => UIManager.ParkVehicle(Vehicle, AfterParking);

    private static void AfterParking()
    {
        if (UIGaragePanel.Current is { IsVisible: true } garage) garage.LoopList.Refresh();
        UIManager.Instance.ClearSelectionAndContext();
    }
}
