/*
 * Builds a factory's card with three faces in one box: the main face, the products and the recipe
 * of one product. Only the main face starts visible; the keys and tiles made here call the methods
 * that turn from one face to the next. The component sits on the box and not on a face, so it
 * stays active while faces are switched off. The slots are made once and get their contents later,
 * for each row and each recipe.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.Shopping.Cards;

public sealed partial class UILoopListItemFacilityCard
{
    /// <summary>
    /// A fifth product or a fourth ingredient gets no slot and isn't shown.
    /// </summary>
    private const int ProductSlots = 4, IngredientSlots = 3;

    public static UILoopListItemFacilityCard Create(Spot parent)
    {
        var place = Part.Box(parent, "card").Sized(OfferCard.Width, OfferCard.Height);
        // Look is set before the faces are built, since BuildMainFace takes the title, the key and
        // the unlock mark from it.
        var card = new UILoopListItemFacilityCard { Look = OfferCard.Create(place).Filling() };
        card.BuildMainFace();
        card.BuildProductsFace(Part.Plate(place, "card").Filling().Hidden());
        card.BuildRecipeFace(Part.Plate(place, "card").Filling().Hidden());
        return place.Object.Add(card);
    }

    /// <summary>
    /// Switched on here, because nothing later shows a back key; it comes and goes with its face.
    /// </summary>
    private static void AddBackKey(Spot face, Action back) =>
        Key.Create(face, Tone.Blue, "Shopping/BACK", "ArrowLeftBold").AsCardKey().Calling(back).SetActive(true);

    private void BuildMainFace()
    {
        Look.Clickable(OnTapped, growth: 0);
        (TitleText, PurchaseButton) = (Look.Name, Look.Key.Calling(OnTapped));
        (UnlockSceneObject, UnlockLevelText) = (Look.Unlock.Object, Look.Unlock.Number);
        Look.Value.Hidden();
        // SetFacilityProducts walks this list and BackProductsList by the same index, so both need
        // ProductSlots entries.
        for (var i = 0; i < ProductSlots; i++) MainFacilityProducts.Add(TransportableElement.Create(Look.Field, 34));
        Look.Field.Spacing = 3;
        Part.Gap(Look.Field);
        Part.Picture(Look.Field, "solid/ClockOutline/blue").Sized(24, 24);
        BuildTimeText = TextStyle.Caption.Write(Look.Field);
        PriceToCome = Amount.Create(Look.Stage, TextStyle.SmallKey, "thing/coin").At(Alignment.LowerCenter, 0, 6, 136, 32);
        Part.Ground(PriceToCome, "count/navy");
        InfoFlipButton = Key.CreateSquare(Look, Tone.Blue, "Help").At(Alignment.UpperLeft, 14, 14, 40, 40).Calling(ShowProducts);
    }

    private void BuildProductsFace(Image face)
    {
        // The step includes the gap: 92 - 84 leaves 8 between tiles, and two lines get 184.
        const float size = 84, step = 92;
        ProductsParent = face.Object;
        ProductsTitle = TextStyle.Value.Write(face, alignment: Alignment.MiddleCenter).Across(Edge.Top, 10, 30, 10, 10);
        TextStyle.Small.Write(face, "Shopping/CHOOSE_PRODUCT", Alignment.MiddleCenter).Across(Edge.Top, 40, 26, 10, 10);

        var tiles = Part.Add<GridLayout>(face, "products").Across(Edge.Top, 72, 2 * step, 40, 40);
        (tiles.CellSize, tiles.Spacing, tiles.ChildAlignment) = (new(size, size), Vector2.One * (step - size), Alignment.MiddleCenter);
        for (var i = 0; i < ProductSlots; i++)
        {
            // Each tile needs its own copy of i. The loop has a single i for all its closures, so
            // without the copy each tile would ask for product 4, the value after the last round.
            var (tile, place) = (TransportableElement.CreateField(tiles, size), i);
            tile.Clickable(() => ShowRecipeContent(place), growth: 0.06f);
            BackProductsList.Add(tile);
        }
        AddBackKey(face, ShowMainContent);
    }

    private void BuildRecipeFace(Image face)
    {
        RecipeParent = face.Object;
        var stage = Part.Panel(face, "stage/gold").Across(Edge.Top, 6, 112, 6, 6);
        ProductItem = TransportableElement.Create(stage, 104).Centered(104, 104);
        ProductName = TextStyle.CardName.Write(face, alignment: Alignment.MiddleCenter).Across(Edge.Top, 120, 28, 10, 10);
        Part.Picture(face, "solid/ArrowUpBold/green").At(Alignment.UpperCenter, 0, 146, 36, 36);

        var ingredients = Part.Row(face, "ingredients", 6, Alignment.MiddleCenter).Across(Edge.Top, 184, 78, 8, 8);
        for (var i = 0; i < IngredientSlots; i++) RecipeItemsList.Add(TransportableElement.CreateField(ingredients, 78));
        // Goes back by one face only; the products' own back key leads on to the main face.
        AddBackKey(face, GoBackToProducts);
    }
}
