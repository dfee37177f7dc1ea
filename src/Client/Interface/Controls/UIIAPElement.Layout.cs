using Client.Widgets;
using Engine.Interface;
using Simulation.Players;

namespace Client.Interface.Controls;

/// <content>Its look: the key's tone tells the currency, a pale price that the player has too little.</content>
public partial class UIIAPElement
{
    public Key Key = null!;

    /// <summary>The currency of costs that are mere numbers.</summary>
    public Currency Money = Currency.Coins;

    private Price? _price;

    // any other text brings its own pictures
    private bool _isBareNumber;

    /// <param name="parent">Where it goes.</param>
    /// <param name="money">The currency of costs that are mere numbers. A price brings its own.</param>
    /// <param name="label">A word before the price.</param>
    public static UIIAPElement Create(Spot parent, Currency money, Term? label = null) => Create(parent, new UIIAPElement(), money, label);

    /// <summary>The same for a kind of its own.</summary>
    public static T Create<T>(Spot parent, T element, Currency money, Term? label = null) where T : UIIAPElement
    {
        var key = Key.Create(parent, GetTone(money)).Sized(200, 50);
        (element.Key, element.CostText, element.Money) = (key, key.Caption, money);
        element.LabelText = TextStyle.Key.Write(key.Content, label).Edged(key.Tone);
        element.LabelText.Object.SiblingIndex = 0;
        return Attach(key.Button, element);
    }

    protected override void OnAfterWorld()
    {
        Key.IsTooDear = _price is { } price && IsTooDear(price);
        LabelText.EdgeColor = CostText.EdgeColor;
        // without words it takes no room
        LabelText.Object.GetOrAdd<LayoutElement>().IsFree = LabelText.Text.Length == 0;
    }

    private void ShowMoney()
    {
        Key.Tone = GetTone(_price?.Currency ?? Money);
        Key.ShowSign(_isBareNumber ? _price?.GetSprite()?.Name ?? "" : "");
    }

    private static Tone GetTone(Currency money) => money.Value switch
    {
        Currency.NotesString => Tone.Purple,
        Currency.EventTicketsString => Tone.Orange,
        _ => Tone.Green,
    };

    private static bool IsTooDear(Price price) => PlayerData.Client is { } player && price.Currency.Value switch
    {
        Currency.CoinsString => price.Amount > player.Coins,
        Currency.NotesString => price.Amount > player.Notes,
        Currency.FuelString => price.Amount > player.Fuel && !player.HasInfiniteFuel,
        _ => false,
    };
}
