/*
 * Puts a details key among the keys of a vehicle's overlay, which opens the view of that vehicle;
 * the base class shows it only while the vehicle is selected.
 */
using Client.Flows;
using Client.Widgets;
using Engine.Interface;

namespace Client.Overlays.Icons;

public sealed class UIOverlaySubVehicleDialog : UIOverlaySubVehicleControl
{
    public Button Button = null!;

    public static UIOverlaySubVehicleDialog Create(Spot keys)
    {
        var part = new UIOverlaySubVehicleDialog();
        part.Button = OverlayLayout.ActionKey(keys, Tone.Blue, "Overlays/DETAILS", "CardText").Calling(part.OpenDialog).Button;
        return part.Button.Object.Add(part);
    }

    public void OpenDialog() => UIManager.ViewVehicle(Vehicle, Vector2.One, null, null, null, null);
}
