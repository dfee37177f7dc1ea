/*
 * Shows the progress of loading or unloading as a ring over the vehicle. CheckElementVisibility
 * decides from the timer whether there is anything to show, and UpdateVisibility then fills the
 * ring and hides it when it is full or the view isn't zoomed in.
 */
using Client.Widgets;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Places;

namespace Client.Overlays.Icons;

/// <summary>A small ring that fills while a vehicle loads or unloads.</summary>
public sealed class UIOverlaySubVehicleLoadTimer : UIOverlaySubVehicleControl
{
    public Image FillImage = null!;

    private bool _isFinished;

    public override bool AllowContinuousUpdate => true;

    public static UIOverlaySubVehicleLoadTimer Create(Spot above)
    {
        var disc = Part.Picture(above, "disc").Sized(32, 32).Named("loading");
        var part = new UIOverlaySubVehicleLoadTimer { FillImage = Part.Picture(disc, "dial/blue").Filling() };
        part.FillImage.FillMethod = FillMethod.Clockwise;
        Part.Sign(disc, "PackageVariantClosed").Covering(0.55f).Tinted(Palette.SoftSign);
        return disc.Object.Add(part);
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        IsVisible = ContextActive = Vehicle.LoadUnloadTimer.Milliseconds > 0;
        _isFinished = !IsVisible;
    }

    public override void UpdateVisibility(bool hasContext)
    {
        // Comes first because it renews _isFinished, which the next line reads.
        UpdateLoadTimerFill();
        SetVisibility(IsVisible && IsZoomedIn && !_isFinished);
    }

    public override void Refresh() => UpdateLoadTimerFill();

    public void UpdateLoadTimerFill()
    {
        if (!IsVisible) return;

        var rules = Parameters.Current;
        // The whole time comes from the vehicle's level together with the general facility time
        // and its multiplier.
        var total = MathFormulas.CalculationLoadUnloadByBoostFactor(
            Vehicle.LevelInfo.LoadUnload.Milliseconds, rules.FacilityLoadUnload.Milliseconds, rules.FacilityLoadMultiplier);
        // A timer at or past the whole time is held at 1, which marks the ring as finished; a
        // total of zero leaves it empty.
        FillImage.Fill = total > 0 ? Math.Clamp(Vehicle.LoadUnloadTimer.Milliseconds / total, 0, 1) : 0;
        _isFinished = FillImage.Fill >= 1;
    }
}
