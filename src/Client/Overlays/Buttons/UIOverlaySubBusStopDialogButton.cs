/*
 * Lets the player move the selected bus stop, with a placeable made from its view's data.
 */
using Client.Overlays.Elements;
using Client.Placement.Buildings;
using Client.Views.Buildings;

namespace Client.Overlays.Buttons;

public sealed class UIOverlaySubBusStopDialogButton : UIOverlaySubDialogButton<UIOverlayBusStop, BusStop>
{
    public void MoveBusStop() => Move(() => Placeable.BusStopRelocate(View.Data));
}
