/*
 * Shows a selected vehicle's fuel as a bar and offers a key that refuels it. The two sit under
 * different parents: this part lives on the bar's object, and SetVisibility has to carry the key
 * along. While frames run, OnFrame repeats Refresh and renews the price on the key.
 */
using Client.Garage;
using Client.Overlays.Elements;
using Client.Widgets;
using Engine.Interface;

namespace Client.Overlays.Icons;

/// <summary>How full the tank is, and the key that fills it.</summary>
public sealed class UIOverlaySubVehicleFuel : UIOverlaySubVehicleControl
{
    public Slider FuelSlider = null!;
    public Key RefuelKey = null!;

    public static UIOverlaySubVehicleFuel Create(Spot above, Spot keys, UIOverlayVehicle overlay) => CreateBar(above, new()
    {
        RefuelKey = OverlayLayout.ActionKey(keys, Tone.Blue, "Overlays/REFUEL", "GasStation").Calling(overlay.OnFuelClicked),
    });

    public override void SetVisibility(bool state)
    {
        base.SetVisibility(state);
        // Hiding the bar's object doesn't reach the key, which hangs elsewhere.
        RefuelKey.SetActive(state);
        if (state) RefuelPrice.ShowOn(RefuelKey, "Overlays/REFUEL");
    }

    public override void Refresh()
    {
        UpdateFuelBar(Vehicle.Fuel / Vehicle.LevelInfo.MaxFuel);
        // The key stays in view but can't be pressed until enough fuel is gone.
        RefuelKey.Button.Interactable = Vehicle.HasLostEnoughFuelForRefuel();
    }

    /// <summary>The bar takes its colour by itself.</summary>
    public void UpdateFuelBar(float relativeFuel) => FuelSlider.Value = relativeFuel;

    // the tank empties all the time, and nobody announces that
    protected override void OnFrame()
    {
        Refresh();
        RefuelPrice.RefreshOn(RefuelKey);
    }

    private static UIOverlaySubVehicleFuel CreateBar(Spot above, UIOverlaySubVehicleFuel part)
    {
        part.FuelSlider = FuelBar.Create(above).Wide(80).High(14).Slider;
        return part.FuelSlider.Object.Add(part);
    }
}
