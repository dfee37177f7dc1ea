/*
 * Shows a vehicle's load as an icon and a count while it is on the road. CheckElementVisibility
 * decides from the vehicle's state, and UpdateVisibility applies that and fills in the content, so
 * Refresh calls them in that order.
 */
using Client.Overlays.Elements;
using Engine.Interface;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Vehicles;

namespace Client.Overlays.Labels;

/// <summary>The cargo of a vehicle on the road, and how much of it.</summary>
public sealed class UIOverlaySubCargoInfo : UIOverlaySubElement<UIOverlayVehicle>
{
    public Image TransportableIconImage = null!;
    public Label ElementValueText = null!;

    /// <summary>
    /// The cargo whose icon was last looked up. It is kept even if none was found, so a missing
    /// icon is not logged again until the cargo changes.
    /// </summary>
    private Parameters.TransportableInfo? _shownCargo;

    public Parameters.TransportableInfo? TargetTransportable => Vehicle.Route?.TransportableInfo;
    public string ValueText => $"{Vehicle.CargoCount}";

    private VehicleData Vehicle => Overlay.OverlayData.Data;

    public override void CheckElementVisibility(UIOverlayElementVisibilityData? data)
    {
        // A selected vehicle qualifies even when empty or with the cargo overlay off; others need
        // at least one unit and the overlay on. Being in a facility, short of fuel or on the way
        // to a refill hides both.
        var isWanted = Overlay.IsSelected || Vehicle.CargoCount >= 1 && UIOverlayManager.Current is { EnableCargoOverlay: true };
        IsVisible = ContextActive = isWanted
            && Vehicle is { FacilityTheVehicleIsOnRightNow: null, ProblemFuel: false, UIVehicleIsGoingForARefill: false };
    }

    public override void UpdateVisibility(bool hasContext)
    {
        SetVisibility(IsVisible);
        if (!IsVisible) return;

        ElementValueText.Text = ValueText;
        if (TargetTransportable is { } cargo && cargo != _shownCargo) (_shownCargo, TransportableIconImage.Sprite) = (cargo, FindIcon(cargo));
    }

    public override void Refresh()
    {
        // Null will do, as the check reads only the vehicle and the overlay.
        CheckElementVisibility(null);
        UpdateVisibility(false);
    }

    private static Sprite? FindIcon(Parameters.TransportableInfo cargo)
    {
        if (cargo.GetObjectInfo() is { } look) return look.IconAndBackgroundSprite;
        // These two kinds have pictures of their own, used when the catalog lookup gives nothing.
        if (cargo == HardCodedTransportable.NoTransportable) return ObjectParams.Current.NoneTransportableInfo?.IconAndBackgroundSprite;
        if (cargo == HardCodedTransportable.EmptyTransportable) return ObjectParams.Current.EmptyTransportableInfo?.IconAndBackgroundSprite;

        Logger.LogError($"No TransportableInfo found in ObjectParams for type {cargo.Type}");
        return null;
    }
}
