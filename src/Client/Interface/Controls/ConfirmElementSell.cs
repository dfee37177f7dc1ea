/*
 * Swaps a sell key's caption for a price and a coin sign once it has been clicked, while the
 * inherited two-click logic decides when to sell. ResetElement brings the caption back.
 */
using Client.Widgets;
using Engine.Interface;
using Simulation.Localization;

namespace Client.Interface.Controls;

/// <summary>Says "Sell", and after the first click what that brings.</summary>
public sealed class ConfirmElementSell : ConfirmElement
{
    public Label PriceLabel = null!;
    public Label SellLabel = null!;

    public static ConfirmElementSell Create(Spot parent)
    {
        var key = Key.Create(parent, Tone.Red, "Tooltips/SELL");
        // Starts hidden, so the new key shows its caption alone.
        var price = TextStyle.Key.Write(key.Content).Edged(Tone.Red).Hidden();
        return Attach(key.Button, new ConfirmElementSell { SellLabel = key.Caption, PriceLabel = price });
    }

    public void SetElement(Action? elementTapped, int price)
    {
        SetElement(elementTapped, ConfirmTerm);
        UpdatePrice(price);
    }

    /// <summary>
    /// Changes the text only; ShowPrice decides whether it is seen.
    /// </summary>
    public void UpdatePrice(int price) => PriceLabel.Text = LocalizationHelper.FormatInt(price);

    public override void ResetElement()
    {
        base.ResetElement();
        ShowPrice(false);
    }

    protected override void OnFirstTap()
    {
        // Takes the place of the base step, so its sound is not played here.
        ShowPrice(true);
        Ask(isWorld: false);
    }

    protected override void UpdateFonts()
    {
        LocalizationHelper.UpdateLanguageFont(PriceLabel);
        LocalizationHelper.UpdateLanguageFont(SellLabel);
    }

    /// <summary>
    /// The two labels share the key's content, so exactly one is active at a time.
    /// </summary>
    private void ShowPrice(bool isShown)
    {
        PriceLabel.SetActive(isShown);
        SellLabel.SetActive(!isShown);
        Get<Key>()?.ShowSign(isShown ? "thing/coin" : "");
    }
}
