/*
 * Shows a ship's fuel against what its voyage requires, on a key whose click goes to the ship's
 * overlay. Refresh may run continuously, so it compares with the pair last written and leaves the
 * label alone when nothing changed.
 */
using Client.Overlays.Elements;
using Client.Sequences;
using Client.Widgets;
using Engine.Interface;
using Simulation.Harbour;
using Simulation.Places;

namespace Client.Overlays.Icons;

/// <summary>The fuel that a ship has of what its voyage takes. A click brings the rest on board.</summary>
public sealed class UIOverlaySubShipFuel : UIOverlaySubElement<UIOverlayShip>
{
    public Label TextLabel = null!;

    /// <summary>
    /// Null until the first write, so even a ship with 0 of 0 gets its text.
    /// </summary>
    private (int Fuel, int Requirement)? _shown;

    public override bool AllowContinuousUpdate => true;

    private ShipData Ship => Overlay.OverlayData.Data;

    public static UIOverlaySubShipFuel Create(Spot above, UIOverlayShip overlay)
    {
        var key = Key.Create(above, Tone.Blue, sign: "thing/fuel").Wide(150).High(44).Named("ship fuel").Calling(overlay.OnFuelClicked);
        return key.Object.Add(new UIOverlaySubShipFuel { TextLabel = key.Caption });
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) =>
        IsVisible = ContextActive = Ship.ShowRefuel && !ReturnExperienceHandler.IsActive;

    public override void Refresh()
    {
        // If 30 of 50 was written, another 30 of 50 returns here, while 40 of 50 or 30 of 60 is
        // written anew.
        if (_shown == (Ship.CurrentFuel, Ship.FuelRequirement)) return;
        _shown = (Ship.CurrentFuel, Ship.FuelRequirement);
        TextLabel.Say(Term.Of("Utility/OUT_OF_PARAMS_01", Ship.CurrentFuel, Ship.FuelRequirement));
    }
}
