/*
 * Gives a factory a row of bubbles, one for each different ingredient of its products. UpdateIcons
 * gathers the ingredients and UpdateIngredients binds them, with the stock and the upgrade state
 * passed as functions that read the factory when called.
 */
using Client.Overlays.Elements;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Places;

namespace Client.Overlays.Icons;

/// <summary>A bubble for each thing that goes into any of a factory's products.</summary>
public sealed class UIOverlaySubIngredientHandler : CargoIconHandler<UIOverlayFacility, UIOverlaySubIngredient>
{
    public UIOverlaySubIngredient IngredientTemplate = null!;

    protected override UIOverlaySubIngredient Template => IngredientTemplate;

    public static UIOverlaySubIngredientHandler Create(Spot parent)
    {
        var handler = new UIOverlaySubIngredientHandler { IngredientTemplate = BuildTemplate(UIOverlaySubIngredient.Create) };
        return CreateRow(parent, handler, "ingredients", Bubble.IngredientSize);
    }

    public void UpdateIngredients(FacilityData facility, List<Parameters.TransportableInfo> ingredients)
    {
        Bind(ingredients, (icon, cargo) =>
            icon.SetData(cargo, facility, () => facility.CountInStorage(cargo), IsPlaceSelected, RecipeClicked, () => facility.IsUpgrading));
        // The prefix keeps this key apart from the bare factory ID that the product row offers.
        OfferToTutorial($"ingredient_{facility.ID}");
    }

    public void RecipeClicked(UIOverlaySubTransportable icon)
    {
        // An ignored click ends here before ClosesScreen is called.
        if (!IconClicks.IsIgnored && !IconClicks.ClosesScreen()) IconClicks.SelectOrOfferFactories(Overlay, icon);
    }

    protected override void UpdateIcons()
    {
        var facility = Overlay.OverlayData.Data;
        // Products can share ingredients: if one needs flour and another flour and eggs, Distinct
        // leaves two bubbles, not three. A factory with raw products only gives an empty list.
        UpdateIngredients(facility, [.. facility.Exports.SelectMany(product => product.Requirements.Keys).Distinct()]);
    }
}
