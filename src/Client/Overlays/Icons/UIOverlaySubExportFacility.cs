/*
 * Shows one product of a factory as a tile with a count, a coloured rim, an upgrade mark and a
 * supply booster. SetData binds it to a cargo and a factory, and Refresh then works out Status
 * from the client's routes before the base class and the booster refresh themselves.
 * UpdateCountValue keeps IsBoostOn, which picks the count's text and background, while UpdateFill
 * turns Status into the rim colour. Describe puts the same two states into words for the tooltip.
 */
using Client.Interface.Tooltips;
using Client.Overlays.Buttons;
using Client.Overlays.Elements;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Sounds;
using Simulation.Vehicles;
using static Simulation.LiveEvents.EventObjectiveTransportInfo;

namespace Client.Overlays.Icons;

/// <summary>A factory's product: how many it could make, and by the rim whether its ingredients arrive.</summary>
public sealed class UIOverlaySubExportFacility : UIOverlaySubExport
{
    public Tone StatusOkColor = Tone.Green, StatusWarningColor = Tone.Orange, StatusErrorColor = Tone.Red;
    public Tone CountBackgroundNormal = Tone.Navy, CountBackgroundBoosted = Tone.Purple;
    public UIOverlaySubSupplyBooster SupplyBooster = null!;
    public Marker UpgradingIcon = null!;

    public enum ExportStatus { Ok, Warning, Error, None }

    [NotAuthored] public ExportStatus Status { get; private set; } = ExportStatus.None;
    [NotAuthored] public bool IsBoostOn { get; private set; }
    public override TargetType Type => TargetType.Facility;

    private protected override IconFilter Filter => IconFilter.Product;

    public static UIOverlaySubExportFacility Create(Spot parent)
    {
        var icon = new UIOverlaySubExportFacility();
        icon.Look = CreateTile(parent, icon);
        icon.UpgradingIcon = CreateUpgradingMark(icon.Look);
        icon.SupplyBooster = UIOverlaySubSupplyBooster.Create(icon);
        return icon;
    }

    /// <summary>
    /// Counts the ingredients that a route with vehicles brings or that are infinite here: all of
    /// them give Ok, none gives Error and a part gives Warning, so two out of three is Warning.
    /// </summary>
    public static ExportStatus UpdateCurrentStatus(Parameters.TransportableInfo cargo, SandboxDataChildFacility entity, List<RouteData> routes)
    {
        // A raw product has no ingredients to count, so only an upgrade can lower it to Warning.
        // For other products the upgrade has no say in the status.
        if (cargo.Requirements.Count == 0) return entity is FacilityData { IsUpgrading: true } ? ExportStatus.Warning : ExportStatus.Ok;

        var supplied = 0;
        foreach (var ingredient in cargo.Requirements.Keys)
            if (IsDelivered(ingredient, entity, routes) || entity.IsIngredientInfinite(ingredient)) supplied++;
        return supplied == cargo.Requirements.Count ? ExportStatus.Ok : supplied == 0 ? ExportStatus.Error : ExportStatus.Warning;
    }

    /// <summary>Raw goods count as boosted: there is nothing to buy for them.</summary>
    public static bool AnyIngredientBoosted(SandboxDataChildFacility facility, Dictionary<Parameters.TransportableInfo, int> ingredients) =>
        ingredients.Count == 0 || ingredients.Keys.Any(facility.IsSupplyBoosterActive);

    public override void SetData(
        Parameters.TransportableInfo cargo, SandboxDataChildFacility facility, Func<int> couldProduceFunc, Func<bool> visibleFunc,
        Func<float> fillFunc, SubTransportableClicked onClicked, Func<bool>? facilityUpgradingFunc)
    {
        base.SetData(cargo, facility, couldProduceFunc, visibleFunc, fillFunc, onClicked, facilityUpgradingFunc);
        this.WithName(Term.Of(Describe));
        // The cast demands a FacilityData, and another kind of place throws here. The boost state
        // goes in as a function, so it is worked out anew at each call.
        SupplyBooster.SetData(
            (FacilityData)facility, cargo, () => AnyIngredientBoosted(facility, cargo.Requirements),
            static () => Texts.Translate("General/AUTOSUPPLY_BOOSTER_PRODUCT_DESC"), UIAudioTypes.BoostSupplyIngredient, useRequirements: true);
    }

    public override void SetOverlay(UIOverlayElementBase overlay)
    {
        base.SetOverlay(overlay);
        SupplyBooster.SetOverlay(overlay);
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        base.CheckElementVisibility(data);
        if (IsVisible) SupplyBooster.CheckElementVisibility(data);
    }

    public override void Refresh()
    {
        if (!IsBound) return;

        // Status has to be set before the base refresh, so that painting done from there uses the
        // new value. Without a client sandbox the last status stays.
        if (SandboxData.Client is { } sandbox) Status = UpdateCurrentStatus(Data, Facility, sandbox.Routes);
        base.Refresh();
        SupplyBooster.Refresh();
        // Paints from IsBoostOn, so it shows the state that the last UpdateCountValue left.
        UpdateCountSprite();
        UpgradingIcon.SetActive(IsUpgrading);
    }

    public override void OnClick()
    {
        SupplyBooster.RefreshData();
        base.OnClick();
    }

    public override void UpdateCountValue()
    {
        var wasBoosted = IsBoostOn;
        IsBoostOn = IsBound && Facility.IsInfinite(Data);
        // ReadCount comes first and so runs on each call; the second test rewrites the text when
        // the boost flips while the number stays the same.
        if (ReadCount() || IsBoostOn != wasBoosted) CountText.Text = WriteCount(IsBoostOn);
    }

    public void UpdateCountSprite() => PaintCount(IsBoostOn ? CountBackgroundBoosted : CountBackgroundNormal);

    public override void UpdateFill() => PaintRim(Status switch
    {
        ExportStatus.Ok => StatusOkColor,
        ExportStatus.Warning => StatusWarningColor,
        ExportStatus.Error => StatusErrorColor,
        _ => null,
    });

    internal static Marker CreateUpgradingMark(Spot look) =>
        Marker.Create(look, Tone.Orange, "HammerWrench").At(Alignment.UpperLeft, -9, -9, 30, 30).Hidden();

    /// <summary>The count and the rim in words, for a resting mouse.</summary>
    private string Describe()
    {
        // Tested before the boost, so a raw product is described as raw even when it is infinite.
        if (Data.Requirements.Count == 0) return Texts.Translate("Routes/CHAIN_RAW");
        if (IsBoostOn) return Texts.Translate("General/AUTOSUPPLY_BOOSTER_PRODUCT_DESC");

        var stock = Term.Of("Overlays/ENOUGH_FOR_PARAM_0", LocalizationHelper.FormatInt(ItemCount));
        // Warning, Error and None all add the second line.
        return Status is ExportStatus.Ok ? stock.Text : $"{stock}\n{Texts.Translate("Overlays/NOBODY_BRINGS_MORE")}";
    }

    /// <summary>
    /// The route must end at this place, carry this very cargo and have a vehicle; a route without
    /// vehicles doesn't count.
    /// </summary>
    private static bool IsDelivered(Parameters.TransportableInfo ingredient, SandboxDataChildFacility entity, List<RouteData> routes)
    {
        foreach (var route in routes)
            if (route.Destination == entity && route.Vehicles.Count > 0 && route.TransportableInfo == ingredient) return true;
        return false;
    }
}
