/*
 * Joins the ingredient and export rows of a factory around an arrow. It makes no visibility
 * decision in its check; UpdateVisibility derives the arrow and the whole row from what the two
 * halves have decided, so their checks must have run before it.
 */
using Client.Overlays.Elements;
using Client.Widgets;
using Engine.Interface;
using Simulation.Places;

namespace Client.Overlays.Icons;

/// <summary>A factory's ingredients and products in one line, with an arrow between them while both show.</summary>
public sealed class RecipeRow : UIOverlaySubElement<UIOverlayFacility>
{
    public UIOverlaySubIngredientHandler Ingredients = null!;
    public Image Arrow = null!;
    public UIOverlaySubExportHandlerFacility Exports = null!;

    public static RecipeRow Create(Spot parent)
    {
        // The initializers below run in the order written, which adds ingredients, arrow and
        // exports to the row in that order.
        var row = Part.Row(parent, "recipe", 4, Alignment.MiddleCenter).High(Tile.Size);
        return row.Object.Add(new RecipeRow
        {
            Ingredients = UIOverlaySubIngredientHandler.Create(row),
            Arrow = Part.Sign(row, "ArrowRightBold", Tone.Navy).Sized(28, 28),
            Exports = UIOverlaySubExportHandlerFacility.Create(row),
        });
    }

    // Its two halves decide, after it.
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) { }

    public override void UpdateVisibility(bool hasContext)
    {
        // With only ingredients visible the row shows without an arrow; with neither half visible
        // the whole row hides. The context flag plays no part.
        Arrow.SetActive(Ingredients.IsVisible && Exports.IsVisible);
        SetVisibility(Ingredients.IsVisible || Exports.IsVisible);
    }
}
