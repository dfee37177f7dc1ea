/*
 * Builds a green price key with an empty amount, which SetElement fills later, together with the
 * action that is bound to it.
 */
using Client.Widgets;
using Engine.Interface;
using Simulation.Localization;

namespace Client.Interface.Controls;

/// <summary>Shows an amount, and wants two clicks.</summary>
public sealed class ValueConfirmElement : ConfirmElement
{
    public Label PriceLabel = null!;

    public override string TooltipText => Texts.Translate(ConfirmTerm);

    /// <param name="parent">Where it goes.</param>
    /// <param name="money">"coin" or "notes".</param>
    public static ValueConfirmElement Create(Spot parent, string money)
    {
        var key = Key.Create(parent, Tone.Green);
        key.ShowPrice(money, "");
        // The caption doubles as PriceLabel, so SetElement can change the number without building
        // the key again.
        return Attach(key.Button, new ValueConfirmElement { PriceLabel = key.Caption });
    }

    public void SetElement(Action? elementTapped, int value)
    {
        IsWorld = false;
        Bind(elementTapped);
        PriceLabel.Text = LocalizationHelper.FormatInt(value);
    }

    /// <summary>
    /// Passes the same false that SetElement stores in IsWorld; the two should stay in step.
    /// </summary>
    protected override void OnFirstTap() => Ask(isWorld: false);
    protected override void UpdateFonts() => LocalizationHelper.UpdateLanguageFont(PriceLabel);
}
