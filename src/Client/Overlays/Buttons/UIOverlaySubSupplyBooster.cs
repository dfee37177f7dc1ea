using Client.Overlays.Elements;
using Client.Routes;
using Client.Sounds;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Sounds;

namespace Client.Overlays.Buttons;

/// <summary>Where the booster for a factory's supplies stands while a route for its icon's cargo is open. It is never seen itself.</summary>
public sealed class UIOverlaySubSupplyBooster : UIOverlaySubElementBase
{
    public int ShortEmitCount = 50, MediumEmitCount = 100, LongEmitCount = 150;

    private Action? _doRefreshData;
    private FacilityData? _facility;
    private Parameters.TransportableInfo? _transportable;
    private bool _useRequirements;

    private static UIOverlayGenericBooster? PopUp => UIOverlayManager.Current?.ResourceBooster;
    private bool IsPopUpElsewhere => PopUp?.Floating.Target is { } target && target != Object;

    public static UIOverlaySubSupplyBooster Create(Spot icon) =>
        OverlayLayout.PointAbove(icon).Named("booster point").Object.Add<UIOverlaySubSupplyBooster>();

    /// <param name="facility">The facility whose supplies are boosted.</param>
    /// <param name="transportable">The cargo that its icon shows.</param>
    /// <param name="isBoostActive">Whether it runs.</param>
    /// <param name="tooltipTextFunc">The explanation of the booster.</param>
    /// <param name="clipName">Sounds when it is bought.</param>
    /// <param name="useRequirements">The cargo is a product, and its ingredients are supplied.</param>
    public void SetData(
        FacilityData facility, Parameters.TransportableInfo transportable, Func<bool> isBoostActive, Func<string> tooltipTextFunc,
        UIAudioTypes clipName, bool useRequirements)
    {
        (_facility, _transportable, _useRequirements) = (facility, transportable, useRequirements);
        _doRefreshData = () => PopUp?.SetData(
            GetOptions(facility, transportable, clipName), isBoostActive,
            () => facility.RemainingBoosterInterval(transportable, useRequirements).ToStringLocalizedReadable(),
            static () => Texts.Translate("General/AUTOSUPPLY_BOOSTER_NAME"), tooltipTextFunc);
    }

    /// <summary>Not while the pop-up stands over another icon: the player would pay for what he doesn't see.</summary>
    public void RefreshData()
    {
        if (!IsPopUpElsewhere) _doRefreshData?.Invoke();
    }

    public override void SetOverlay(UIOverlayElementBase overlay) { }

    public override void Refresh()
    {
        if (PopUp is { } popUp && popUp.Floating.Target == Object) popUp.Refresh();
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        if (data.SelectedTransportables is not [var first] || _facility is null) return;
        if (UIRouteCreatorPanel.Current?.Route is not { } route || route.TransportableInfo != _transportable) return;
        if (!UsesAsIngredient(_facility, first) || _useRequirements && first.Requirements.Count == 0) return;
        if (PopUp is not { } popUp || popUp.IsAskingAt(this)) return;

        // every delivery checks again, and must not pull it from one factory to the next
        if (IsPopUpElsewhere && route.Destination != _facility) return;

        _doRefreshData?.Invoke();
        popUp.Show(this, singleBooster: true);
    }

    private static bool UsesAsIngredient(FacilityData facility, Parameters.TransportableInfo cargo) =>
        facility.Exports.Exists(product => product.Requirements.ContainsKey(cargo));

    private UIOverlayGenericBooster.BoosterDataElements[] GetOptions(FacilityData facility, Parameters.TransportableInfo cargo, UIAudioTypes sound)
    {
        var (rules, send) = (Parameters.Current, facility.Sandbox.SendEvent);
        return
        [
            new(rules.FacilitySupplyBoosterDurationShort, () => facility.GetSupplyBoosterPriceShort(cargo),
                () => Buy(send.TryFacilitySupplyBoosterPurchaseShort, ShortEmitCount)),
            new(rules.FacilitySupplyBoosterDurationMedium, () => facility.GetSupplyBoosterPriceMedium(cargo),
                () => Buy(send.TryFacilitySupplyBoosterPurchaseMedium, MediumEmitCount)),
            new(rules.FacilitySupplyBoosterDurationLong, () => facility.GetSupplyBoosterPriceLong(cargo),
                () => Buy(send.TryFacilitySupplyBoosterPurchaseLong, LongEmitCount)),
        ];

        void Buy(Func<FacilityData, Parameters.TransportableInfo, bool> tryBuy, int iconCount)
        {
            if (!tryBuy(facility, cargo)) return;
            AudioManager.Current?.PlayOneShot(sound);
            PopUp?.ResetData();
            PopUp?.Emit(cargo, iconCount);
        }
    }
}
