using Client.Interface.Tooltips;
using Client.Overlays;
using Client.Sounds;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.Interface.Controls;

/// <summary>The price key. It hides when there is nothing to pay, wants two clicks unless it is free, and can wait for the server.</summary>
public partial class UIIAPElement : TwoClickTarget
{
    public UIAudioTypes TapClipName = UIAudioTypes.Tap;
    public Label CostText = null!;

    /// <summary>The name of the thing that is bought, before the price.</summary>
    public Label LabelText = null!;

    public bool IgnoreTutorial;

    /// <summary>The term of the question.</summary>
    public string TooltipTextKey = ConfirmTerm;

    /// <summary>In place of that term, if the question names a value.</summary>
    [Optional] public Term? Question;

    private bool _intPrice = true;
    private Func<string>? _writeCost;

    public bool IsEnabled { get; private set; } = true;
    public long LastCost { get; private set; } = long.MinValue;
    public Button Button => field ??= Get<Button>()!;
    public override string TooltipText => Question?.Text ?? Texts.Translate(TooltipTextKey);

    [NotAuthored]
    public virtual bool IsPending
    {
        get;
        set
        {
            field = value;
            RefreshPending();
        }
    }

    protected override bool IsWaiting => IsPending;

    /// <param name="elementTapped">The deed of the key.</param>
    /// <param name="price">In the key's own money.</param>
    /// <param name="priceText">Shown instead of that number, also when it changes.</param>
    public void SetElement(Action? elementTapped, int price, string priceText = "")
    {
        Bind(elementTapped);
        _intPrice = priceText.Length == 0;
        if (!_intPrice) WriteCost(() => priceText, null);
        LastCost = int.MinValue;
        UpdateCost(price);
    }

    /// <summary>For a text that names a price in words of its own: the key is grey while the player can't pay that.</summary>
    public void GreyWithout(Price price) => _price = price;

    /// <summary>Free until it is given a cost.</summary>
    public void SetAction(Action? elementTapped)
    {
        Bind(elementTapped);
        (LastCost, IsEnabled) = (int.MinValue, false);
    }

    public void UpdateCost(long cost, bool isEnabled = true)
    {
        if (IsUnchanged(cost, isEnabled)) return;
        if (_intPrice) WriteCost(() => LocalizationHelper.FormatLong(cost), new Price(cost, Money), isBareNumber: true);
        TakeCost(cost, isEnabled);
    }

    public void UpdateCost(Price price, bool isEnabled = true)
    {
        if (IsUnchanged(price.Amount, isEnabled) && Shows(price)) return;
        WriteCost(() => LocalizationHelper.FormatLong(price.Amount), price, isBareNumber: true);
        TakeCost(price.Amount, isEnabled);
    }

    public void UpdateCost(PlayerToken token, bool isEnabled = true)
    {
        if (IsUnchanged(token.Amount, isEnabled) && _price is null) return;
        WriteCost(token.GetButtonText, null);
        TakeCost(token.Amount, isEnabled);
    }

    public void UpdateCost(Price price, PlayerToken token, bool isEnabled = true)
    {
        if (IsUnchanged(price.Amount + token.Amount, isEnabled) && Shows(price)) return;
        WriteCost(() => LocalizationHelper.GetPriceWithIcon(price, token), price);
        TakeCost(price.Amount + token.Amount, isEnabled);
    }

    public void RefreshPending()
    {
        Key.IsPending = IsPending;
        CostText.Object.SetActive(!IsPending);
    }

    public override void OnElementTap()
    {
        if (GameInputManager.IgnorePendingState)
        {
            UITooltipManager.Hide();
            UIOverlayManager.Current?.Hide();
            return;
        }
        if (!IsPending) ConfirmOrAsk(isFree: LastCost < 1);
    }

    protected void ConfirmOrAsk(bool isFree)
    {
        if (FirstTapDone || isFree)
        {
            Confirm();
            return;
        }
        AudioManager.Current?.PlayOneShot(TapClipName);
        Ask(IsWorld);
    }

    protected override void OnEnabled() => LocalizationHelper.UpdateLanguageFont(CostText);

    protected override void OnLanguageChanged()
    {
        LocalizationHelper.UpdateLanguageFont(CostText);
        if (_writeCost is not null) CostText.Text = _writeCost();
    }

    private bool IsUnchanged(long cost, bool isEnabled) => cost == LastCost && isEnabled == IsEnabled;

    /// <summary>Five notes are not five coins.</summary>
    private bool Shows(Price price) => _price is { } shown && shown.Amount == price.Amount && shown.Currency == price.Currency;

    private void WriteCost(Func<string> write, Price? price, bool isBareNumber = false)
    {
        (_writeCost, _price, _isBareNumber) = (write, price, isBareNumber);
        CostText.Text = write();
        ShowMoney();
    }

    private void TakeCost(long cost, bool isEnabled)
    {
        (LastCost, IsEnabled) = (cost, isEnabled);
        Toggle(cost > 0 && isEnabled);
    }
}
