using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Interface.Controls;

/// <summary>A key and the label of its price, as one field of a dialog.</summary>
[Authored]
public sealed class PricedButton
{
    public Button Button = null!;
    public Label PriceText = null!;

    /// <summary>The player has too little for the price.</summary>
    [NotAuthored] public bool IsTooDear { set => Button.Get<Key>()?.IsTooDear = value; }

    /// <summary>From a key that has its place already.</summary>
    public static PricedButton Create(Key key) => new() { Button = key.Button, PriceText = key.Caption };

    public void SetActive(bool state)
    {
        if (IsThere(Button)) Button.SetActive(state);
    }

    public void SetText(string text)
    {
        if (IsThere(PriceText)) PriceText.Text = text;
    }

    public void UpdateLanguageFont()
    {
        if (PriceText.IsAlive()) LocalizationHelper.UpdateLanguageFont(PriceText);
    }

    private static bool IsThere(Component? part)
    {
        if (!part.IsAlive()) Logger.LogError("PricedButton: Missing Component reference!");
        return part.IsAlive();
    }
}
