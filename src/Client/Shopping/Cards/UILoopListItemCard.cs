using Client.Garage;
using Client.Interface.Controls;
using Client.Interface.Lists;
using Client.Interface.Tooltips;
using Client.Rewards.Flights;
using Client.Shopping.Subscriptions;
using Client.Tutorial;
using Client.Tutorial.Targets;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Time;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Shopping.Cards;

/// <summary>Shows one card of the shop after another. The card says what; of the keys only one shows at a time.</summary>
public sealed partial class UILoopListItemCard : UILoopListItem<UIGameCardData>, ITutorial, IPointerDown
{
    public const float UpdateFreqSec = 1;

    // with more, a second click at the same spot could miss the card
    private const float RoomBelowPrice = 12;

    public OfferCard Look = null!;

    /// <summary>The whole card.</summary>
    public Button Button = null!;

    public Label DescriptionText = null!;
    public Amount PrimaryValue = null!;
    public SceneObject SecondaryGroupGo = null!;
    [Optional] public Image? SecondaryValueImage;
    public Label SecondaryValueText = null!;

    public Key PurchaseButton = null!;
    public Key DisabledButton = null!;
    public Key GenericButton = null!;
    public UIIAPElement ConfirmElement = null!;
    public UIConfirmElementCard AdConfirmElement = null!;

    public SceneObject TooltipSceneObject = null!;
    public UIWarehouseTooltipTarget WarehouseTooltipTarget = null!;
    public UISubscriptionTooltipTarget SubscriptionTooltipTarget = null!;
    public UIVehicleTooltipTarget VehicleTooltipTarget = null!;

    public Ribbon SpecialValueElement = null!;
    public Ribbon DoubleTagElement = null!;
    public Ribbon PriceSticker = null!;

    public Action? DoTimedUpdate;
    public Action? OnTapCard;

    private UIGameCardData? _row;
    private bool _wasPurchaseable;
    private int _coins;
    private Metronome _updateTimer = new(UpdateFreqSec);

    public CardType Type => _row?.Type ?? CardType.None;
    public string ProductID => _row?.Data.ProductID ?? "";
    [NotAuthored] public CardPrice PriceType { get; set; }

    [NotAuthored]
    public bool IsPending
    {
        get => ConfirmElement.IsPending;
        set => (ConfirmElement.IsPending, PurchaseButton.IsPending, GenericButton.IsPending, Button.Interactable) = (value, value, value, !value);
    }

    [NotAuthored]
    public bool IsInteractable
    {
        get => Object.GetOrAdd<UiGroup>().Interactable;
        set => Object.GetOrAdd<UiGroup>().Interactable = value;
    }

    private ScrollView? Scroll => Get<ListItem>()?.List?.Scroll;

    public override void InitItem(UIGameCardData item) { }

    public override void SetItemData(UIGameCardData item, int index)
    {
        // for the guided start the first card stands for its tab, whichever view shows it this time
        if (index == 0) TutorialTrigger.EntityDatabase.AddEntityToDb($"{item.Type}_card", this, forceAdd: true);
        _row = item;
        Refresh();
    }

    public void Refresh()
    {
        if (_row is not { Data: var card }) return;

        Clear();
        SetupCardVisuals(card);
        (PriceType, _wasPurchaseable) = (card.PriceType, card.IsPurchaseable());
        card.SetupCard(this, _row.IsPending);
        FitField();
    }

    /// <summary>Nothing of the last card stays.</summary>
    public void Clear()
    {
        (OnTapCard, DoTimedUpdate, IsPending) = (null, null, false);
        ResetAction();
        HideKeys();
        ShowValues(null, "", "");
        TooltipSceneObject.SetActive(false);
        ReadOnlySpan<Component> extras =
        [
            WarehouseTooltipTarget, SubscriptionTooltipTarget, VehicleTooltipTarget,
            Look.Sticker, Look.Unlock, SpecialValueElement, DoubleTagElement, PriceSticker,
        ];
        foreach (var extra in extras) extra.SetActive(false);
    }

    public void ResetAction() => ConfirmElement.SetElement(null, 0);

    /// <summary>A subscription that runs has nothing to press, and says so.</summary>
    public void SetupActiveSubscription(bool toggle)
    {
        if (toggle) ShowDisabledButton(Texts.Translate("Alliance/TAG_ACTIVE"), "CheckBold");
    }

    /// <summary>A sentence for which the card has no room, behind a question mark.</summary>
    public void ShowAbout(string text)
    {
        var provider = TooltipSceneObject.GetOrAdd<GenericTextProvider>();
        provider.Text = text;
        TooltipSceneObject.Get<UITooltipTarget>()!.TextProvider = provider;
        TooltipSceneObject.SetActive(provider.Text.Length > 0);
    }

    public void ShowWords(string title, string description)
    {
        Look.Name.Text = title;
        Write(DescriptionText, description);
    }

    public void ShowValues(Sprite? sign, string primary, string secondary)
    {
        PrimaryValue.Show(sign, primary);
        PrimaryValue.SetActive(primary.Length > 0);
        SecondaryValueImage?.Sprite = sign;
        // a list of benefits is grouped by an empty line, for which a card has no room
        SecondaryValueText.Text = string.Join('\n', secondary.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries));
        SecondaryGroupGo.SetActive(SecondaryValueText.Text.Length > 0);
    }

    /// <summary>Shows a key that acts at the first click.</summary>
    /// <param name="text">On it.</param>
    /// <param name="sign">Before the text.</param>
    /// <param name="coins">The coins that it will cost in the end.</param>
    public void ShowPurchaseButton(string text, string sign, int coins = 0)
    {
        ShowOnly(PurchaseButton, text, sign);
        _coins = coins;
        RefreshPrice();
    }

    /// <summary>Shows a key that wants two clicks, unless it is free.</summary>
    public void ShowPriceButton(Action buy, Price price, string text = "", string label = "")
    {
        if (price.Amount < 1)
        {
            ShowPurchaseButton(text.Length > 0 ? text : Texts.Translate("General/FREE_TEXT"), "");
            return;
        }

        HideKeys();
        (ConfirmElement.Money, ConfirmElement.LabelText.Text) = (price.Currency, label);
        ConfirmElement.SetElement(buy, (int)price.Amount, text);
    }

    /// <summary>Says that the item will take notes again, until the player ends that.</summary>
    public void ShowThatItRenews() => Write(DescriptionText, Texts.Translate("Shopping/RENEWS_UNTIL_CANCELLED"));

    public void ShowAdButton(Action watch, string text, bool isAvailable)
    {
        var key = AdConfirmElement.Target;
        ShowOnly(key, text, Signs.Extra);
        AdConfirmElement.SetElement(watch, "General/TAP_TO_CONFIRM");
        key.IsPending = IsPending || !isAvailable;
    }

    public void ShowDisabledButton(string reason, string sign) => ShowOnly(DisabledButton, reason.Trim().Replace('\n', ' '), sign);
    public void ShowGenericButton(string text) => ShowOnly(GenericButton, text, "");

    public void OnTapped()
    {
        if (!ConfirmElement.HasAction) OnTapCard?.Invoke();
        else if (!BringsPriceIntoView()) ConfirmElement.OnElementTap();
    }

    /// <summary>The question of the price key stays open only while that key is selected.</summary>
    public void OnPointerDown(PointerEvent e)
    {
        if (ConfirmElement.HasAction) Selection.Set(ConfirmElement.Object);
    }

    /// <param name="toSpawn">True to let it fly now; otherwise it is only announced.</param>
    /// <param name="targetAmount">The amount that was bought.</param>
    public void ActivateParticles(bool toSpawn, int targetAmount)
    {
        if (ParticleAttractorGlobal.Current is not { } flights) return;
        if (toSpawn) flights.SpawnShopCard(Look.Stage.Object, Type, ProductID, targetAmount);
        else flights.SetupShopCard(Look.Stage.Object, Type, ProductID, targetAmount);
    }

    public object GetObject() => this;

    /// <summary>The guided start hears of a card by the tool that it starts.</summary>
    public void AssignListener(Action action) => Logger.Log("LISTENER");

    protected override void OnFrame()
    {
        // the question would point at nothing
        if (ConfirmElement.FirstTapDone && IsPriceOutOfSight()) UITooltipManager.Hide();
        if (!_updateTimer.Advance()) return;

        RefreshPrice();
        // a booster has run out, a wait is over, the tank has room again
        if (_row is not null && _row.Data.IsPurchaseable() != _wasPurchaseable) Refresh();
        else DoTimedUpdate?.Invoke();
    }

    protected override void OnLanguageChanged() => Refresh();

    /// <summary>A price that lies below the list's window comes into view first: nobody is to confirm what he can't read.</summary>
    private bool BringsPriceIntoView()
    {
        if (Scroll is not { Viewport: { } window } scroll) return false;

        var hidden = window.GetPixels().YMin - ConfirmElement.Get<UiRect>()!.GetPixels().YMin;
        if (hidden < 1) return false;

        UITooltipManager.Hide();
        scroll.Stop();
        scroll.GlideBy(new(0, hidden / window.Canvas!.ScaleFactor + RoomBelowPrice));
        return true;
    }

    private bool IsPriceOutOfSight() =>
        Scroll?.Viewport is { } window && !window.GetPixels().Overlaps(ConfirmElement.Get<UiRect>()!.GetPixels());

    private void RefreshPrice() => PurchaseButton.IsTooDear = _coins > PlayerData.Client!.Coins;

    private static void Write(Label label, string text)
    {
        label.Text = text.Trim();
        label.SetActive(label.Text.Length > 0);
    }

    private void SetupCardVisuals(UIGameCard.GameCardData card)
    {
        (Look.IsSpecial, Look.Count.Count) = (card.IsSpecial, card.GetTagCount());
        Look.Stage.Show(card.IconSprite, card.IsSpecial ? Tone.Gold : Tone.Teal);
        if (card.BackgroundSprite is not null) Look.Stage.Stage.Sprite = card.BackgroundSprite;
    }

    private void ShowOnly(Key key, string text, string sign)
    {
        if (!key.Object.ActiveSelf) HideKeys();
        key.Text = text;
        key.ShowSign(sign);
        key.SetActive(true);
    }

    private void HideKeys()
    {
        ReadOnlySpan<Component> keys = [PurchaseButton, DisabledButton, GenericButton, ConfirmElement, AdConfirmElement];
        foreach (var key in keys) key.SetActive(false);
    }
}
