/*
 * Shows one ingredient of a factory as a bubble with its stock, a ring, an upgrade mark and a
 * supply booster. CheckElementVisibility compares the selection with the factory's products, which
 * sets both the visibility and whether the count shows stock alone or stock against need.
 * UpdateCountValue and UpdateFillColor remember what they last wrote and touch the display only on
 * a change. Boosted supply overrides both the count and the ring.
 */
using Client.Interface.Tooltips;
using Client.Overlays.Buttons;
using Client.Overlays.Elements;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Sounds;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>An ingredient of a factory's goods: how much it has, and by the ring whether more arrives.</summary>
public sealed class UIOverlaySubIngredient : UIOverlaySubTransportableCount
{
    public Bubble Look = null!;
    public Marker UpgradingIcon = null!;
    public UIOverlaySubSupplyBooster SupplyBooster = null!;
    public Tone CountBackgroundNormal = Tone.Navy, CountBackgroundBoosted = Tone.Purple;
    public Tone StatusOkColor = Tone.Green, StatusErrorColor = Tone.Red, StatusWarningColor = Tone.Orange;

    private Func<bool>? _facilityUpgradingFunc;
    private int _requirementCount;
    private bool _viewRecipeCount;
    /// <summary>
    /// What the count text was last built from, besides the number; null until the first update,
    /// which therefore writes the text.
    /// </summary>
    private (bool IsBoosted, int Requirement, bool ViewRecipe)? _lastText;
    /// <summary>
    /// The last ring colour set; null makes the first UpdateFillColor set one.
    /// </summary>
    private Tone? _ring;

    public override ElementSourceType SourceType => ElementSourceType.Recipe;
    public override bool IsCountVisible => IsVisible;

    private bool IsBoosted => IsBound && Facility.IsIngredientInfinite(Data);
    private bool IsUpgrading => _facilityUpgradingFunc?.Invoke() == true;

    public static UIOverlaySubIngredient Create(Spot parent)
    {
        var icon = new UIOverlaySubIngredient();
        icon.Look = CreateBubble(parent, icon, Bubble.IngredientSize);
        icon.UpgradingIcon = UIOverlaySubExportFacility.CreateUpgradingMark(icon.Look);
        icon.SupplyBooster = UIOverlaySubSupplyBooster.Create(icon);
        return icon;
    }

    public void SetData(
        Parameters.TransportableInfo cargo, FacilityData facility, Func<int> countFunc, Func<bool> visibleFunc,
        SubTransportableClicked onClicked, Func<bool>? facilityUpgradingFunc)
    {
        // Stored before the binding below, so that updates started from there ask the new factory.
        _facilityUpgradingFunc = facilityUpgradingFunc;
        SetData(cargo, facility, countFunc, visibleFunc, GetFillAmount, onClicked);
        this.WithName(Term.Of(Describe));
        SupplyBooster.SetData(
            facility, cargo, () => IsBoosted, static () => Texts.Translate("General/AUTOSUPPLY_BOOSTER_INGREDIENT_DESC"),
            UIAudioTypes.BoostSupplyIngredient, useRequirements: false);
    }

    public override void SetOverlay(UIOverlayElementBase overlay)
    {
        base.SetOverlay(overlay);
        SupplyBooster.SetOverlay(overlay);
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        var facts = GetFacts(data);
        // The call also overwrites _requirementCount: selected products that need 2 and 3 of this
        // give 5, and without a match it falls back to 0.
        if (IsExportRequirementRelated(data.SelectedTransportables, out _requirementCount)) facts |= IconFacts.Needed;
        Decide(IconFilter.Ingredient.Shows(facts, data.Type));
        // Taken from the same facts as the visibility, so Needed must be added before both.
        _viewRecipeCount = IconFilter.RecipeCount.Shows(facts, data.Type);

        if (IsVisible) SupplyBooster.CheckElementVisibility(data);
        // Has to follow the new _requirementCount and _viewRecipeCount, or the text would show the
        // need of the previous selection.
        UpdateCountValue();
        UpdateCountVisibility();

        var waits = IsVisible && !IsWanted && !IsUpgrading && UIOverlayManager.Instance.UsePendingPulseAnimationOnIngredients;
        AnimState = waits ? GetWaitingPulse(data.Type) : PulseState.None;
    }

    /// <summary>Its factory makes some of the selected cargos of it, and one of each takes that amount.</summary>
    public bool IsExportRequirementRelated(Parameters.TransportableInfo[]? selected, out int amount)
    {
        amount = 0;
        foreach (var product in selected ?? [])
            if (IsBound && Facility.Exports.Contains(product)) amount += product.Requirements.GetValueOrDefault(Data);
        return amount > 0;
    }

    public override void Refresh()
    {
        if (!IsBound) return;

        base.Refresh();
        UpdateCountSprite();
        SupplyBooster.Refresh();
        UpdateUpgrading(IsUpgrading);
    }

    public override void OnClick()
    {
        SupplyBooster.RefreshData();
        base.OnClick();
    }

    public override void UpdateCountValue()
    {
        var text = (IsBoosted, _requirementCount, _viewRecipeCount);
        // A changed selection or boost can alter the text while the stock stays the same, so the
        // number alone isn't enough to go by.
        if (ReadCount() || text != _lastText) CountText.Text = GetRequiredCountString();
        _lastText = text;
    }

    /// <summary>
    /// With 3 in stock and 5 needed, both figures go into the text; a boosted ingredient has no use
    /// for the need and leaves it out.
    /// </summary>
    public string GetRequiredCountString() =>
        _viewRecipeCount && !IsBoosted ? Term.Of("Utility/OUT_OF_PARAMS_01", ItemCount, _requirementCount).Text : WriteCount(IsBoosted);

    /// <summary>Without vehicles the ring is whole, so that its warning colour can be seen.</summary>
    public float GetFillAmount()
    {
        // Boosted supply also fills the ring, whatever the stock.
        if (IsBoosted || VehicleCount == 0) return 1;
        var capacity = ((FacilityData)Facility).GetStorageCapacity(Facility.Level, addPerkBonus: true);
        // A stock of 50 with room for 200 gives 0.25; the cast prevents whole-number division, and
        // a capacity of 0 gives an empty ring instead of a division by zero.
        return capacity > 0 ? (float)Facility.CountInStorage(Data) / capacity : 0;
    }

    public override void UpdateFill()
    {
        base.UpdateFill();
        UpdateFillColor();
    }

    public void UpdateFillColor()
    {
        // Supply outranks the upgrade: with a vehicle or a boost the ring is Ok even during an
        // upgrade, and only without either does the upgrade turn Error into Warning.
        var tone = VehicleCount > 0 || IsBoosted ? StatusOkColor : IsUpgrading ? StatusWarningColor : StatusErrorColor;
        if (tone != _ring) Look.RingTone = tone;
        _ring = tone;
    }

    public void UpdateCountSprite() => PaintCount(IsBoosted ? CountBackgroundBoosted : CountBackgroundNormal);
    public void UpdateUpgrading(bool show) => UpgradingIcon.SetActive(show);

    /// <summary>The figures and the ring in words, for a resting mouse.</summary>
    private string Describe()
    {
        if (IsBoosted) return Texts.Translate("General/AUTOSUPPLY_BOOSTER_INGREDIENT_DESC");

        var stock = _viewRecipeCount
            ? Term.Of("Overlays/STOCK_AND_NEED_PARAM_01", LocalizationHelper.FormatInt(ItemCount), _requirementCount)
            : Term.Of("Overlays/STOCK_PARAM_0", LocalizationHelper.FormatInt(ItemCount));
        // During an upgrade the second line is left out, as the ring shows no error then either.
        return VehicleCount > 0 || IsUpgrading ? stock.Text : $"{stock}\n{Texts.Translate("Overlays/NOBODY_BRINGS_MORE")}";
    }

    /// <summary>
    /// Writes directly, because UpdateCountValue compares numbers and flags and would see no change
    /// in a new language.
    /// </summary>
    protected override void OnLanguageChanged() => CountText.Text = GetRequiredCountString();
}
