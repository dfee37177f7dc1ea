/*
 * Fills a factory's card from its row and turns it between the main face, the products and a
 * recipe. SetItemData keeps the row's data, and Refresh puts the main face back, fills the product
 * slots and lets the data set up the rest through SetupCard. The turns go through FlipInfo, which
 * keeps the running tween in _tweenSequence so that the next turn or the next row can end it. The
 * price is compared with the player's coins on each frame.
 */
using Client.Interface.Lists;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Shopping.Cards;

/// <summary>A factory's card. It turns over to show its products, and once more for what one of them is made of.</summary>
public sealed partial class UILoopListItemFacilityCard : UILoopListItem<UIGameCardData>
{
    /// <summary>The main face.</summary>
    public OfferCard Look = null!;

    public SceneObject ProductsParent = null!;
    public SceneObject RecipeParent = null!;
    public Label TitleText = null!, BuildTimeText = null!, UnlockLevelText = null!;
    public SceneObject UnlockSceneObject = null!;

    /// <summary>What to save for until the factory can be built.</summary>
    public Amount PriceToCome = null!;

    /// <summary>Grey, with the reason, while the factory can't be built.</summary>
    public Key PurchaseButton = null!;

    public Label ProductsTitle = null!;
    public Key InfoFlipButton = null!;
    public List<TransportableElement> MainFacilityProducts = [];
    public List<TransportableElement> BackProductsList = [];
    public TransportableElement ProductItem = null!;
    public Label ProductName = null!;
    public List<TransportableElement> RecipeItemsList = [];

    public Action? OnTapCard;
    public Action? OnTextUpdate;

    /// <summary>
    /// Null until the first row is set; Refresh does nothing until then, and Products must not be
    /// read.
    /// </summary>
    private UIGameCard.FacilityCardData? _card;
    private Sequence? _tweenSequence;

    [NotAuthored] public string ProductID { get; set; } = "";

    /// <summary>In coins, while the factory is offered.</summary>
    [NotAuthored] public int Price { get; set; }
    public SceneObject MainContentParent => Look.Object;

    /// <summary>
    /// Looked up anew at each call, by the ID in the row's data and not by the settable ProductID.
    /// </summary>
    private List<Parameters.TransportableInfo> Products => Parameters.Current.FacilityInfos[_card!.ProductID].Production;

    public override void InitItem(UIGameCardData item) { }

    public override void SetItemData(UIGameCardData item, int index)
    {
        // The cast throws for other data, so only rows of factories may get this template.
        _card = (UIGameCard.FacilityCardData)item.Data;
        Refresh();
    }

    public void Refresh()
    {
        if (_card is null) return;

        // Comes first because the list reuses its cards: one left on a recipe would otherwise show
        // it for the next factory.
        ShowMainFaceAtOnce();
        (Look.Stage.Picture.Sprite, Look.IsSpecial, Look.Count.Count) = (_card.IconSprite, _card.IsSpecial, _card.GetTagCount());
        SetFacilityProducts();
        // With no product made of anything, there is no recipe to turn to.
        InfoFlipButton.SetActive(!TutorialTrigger.IsActive && Products.Exists(product => product.Requirements.Count > 0));
        _card.SetupCard(this);
    }

    public void OnTapped()
    {
        if (MainContentParent.ActiveSelf) OnTapCard?.Invoke();
    }

    public void ShowProducts()
    {
        // Asked again here, as the tutorial may have started since Refresh last set the key.
        if (!TutorialTrigger.IsActive) FlipInfo(ProductsParent, MainContentParent);
    }

    /// <param name="value">The product's place. One that is made of nothing has no recipe.</param>
    public void ShowRecipeContent(int value)
    {
        if (Products[value].Requirements.Count == 0) return;
        SetRecipeProducts(Products[value]);
        FlipInfo(RecipeParent, ProductsParent);
    }

    public void GoBackToProducts() => FlipInfo(ProductsParent, RecipeParent);
    public void ShowMainContent() => FlipInfo(MainContentParent, ProductsParent);

    public void UpdateTexts() => OnTextUpdate?.Invoke();

    // Coins come in all the time.
    protected override void OnFrame() => PurchaseButton.IsTooDear = Price > PlayerData.Client?.Coins;

    /// <summary>
    /// Only the texts are renewed. A full Refresh would turn the card back to its main face.
    /// </summary>
    protected override void OnLanguageChanged() => UpdateTexts();

    private void SetFacilityProducts()
    {
        for (var i = 0; i < MainFacilityProducts.Count; i++)
        {
            // Past the end of the products a slot gets the default: with two products, slots 2 and
            // 3 do.
            MainFacilityProducts[i].SetData(Products.ElementAtOrDefault(i));
            BackProductsList[i].SetData(Products.ElementAtOrDefault(i));
        }
    }

    private void SetRecipeProducts(Parameters.TransportableInfo info)
    {
        ProductItem.SetData(info);
        ProductName.Say(Term.Of(() => LocalizationHelper.GetLocalizedName(info)));
        foreach (var (place, slot) in RecipeItemsList.Index())
        {
            // With two requirements the third slot gets the default ingredient and count, which
            // replaces what the last recipe left there.
            var (ingredient, count) = info.Requirements.ElementAtOrDefault(place);
            slot.SetData(ingredient, count);
        }
    }

    private void ShowMainFaceAtOnce()
    {
        // Kill stops a turn where it is, perhaps with a face half turned, so the loop sets each
        // scale and visibility itself.
        _tweenSequence?.Kill();
        foreach (var face in (ReadOnlySpan<SceneObject>)[MainContentParent, ProductsParent, RecipeParent])
        {
            face.LocalScale = Vector3.One;
            face.SetActive(face == MainContentParent);
        }
    }

    private void FlipInfo(SceneObject toShow, SceneObject toHide)
    {
        // An unfinished turn is brought to its end first, so that ActiveSelf tells which face is
        // really up. If the face to hide is no longer active, as on a second quick tap, nothing
        // turns.
        _tweenSequence?.Complete();
        if (toHide.ActiveSelf) _tweenSequence = CardFlip.Turn(toHide, toShow);
    }
}
