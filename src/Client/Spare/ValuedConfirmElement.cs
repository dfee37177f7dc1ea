/*
 * Runs an action from a key that can carry a price. SetElement sets price, text and action, and
 * UpdateCost changes the price alone. A tap on a free key confirms at once, while a priced one
 * goes through the base's two steps. Pending and interactable are kept apart and joined in
 * RefreshPending.
 */
using Client.Interface.Controls;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Spare;

/// <summary>An action that may have a price. Only then it wants two clicks.</summary>
public sealed class ValuedConfirmElement : ConfirmElement
{
    public Key Key = null!;
    public Image ValueImage = null!;
    public Label ValueLabel = null!;

    /// <summary>
    /// The price last shown. The starting value differs from any real price, so the first
    /// UpdateCost always draws; until then a tap counts as free.
    /// </summary>
    private int _lastCost = int.MinValue;

    public bool IsInteractable { get; private set; } = true;

    [NotAuthored]
    public bool IsPending
    {
        get;
        set
        {
            field = value;
            RefreshPending();
        }
    }

    protected override bool IsWaiting => IsPending;

    /// <param name="parent">Where it goes.</param>
    /// <param name="text">The deed in words.</param>
    /// <param name="money">"coin" or "notes".</param>
    public static ValuedConfirmElement Create(Spot parent, Term text, string money)
    {
        var key = Key.Create(parent, money == "notes" ? Tone.Purple : Tone.Green, text);
        return Attach(key.Button, new ValuedConfirmElement
        {
            ValueImage = Part.Picture(key.Content, $"thing/{money}").Sized(34, 34).Hidden(),
            ValueLabel = TextStyle.Key.Write(key.Content).Edged(key.Tone).Hidden(),
            Key = key,
        });
    }

    public void SetElement(Action? elementTapped, int price, string localizationKey)
    {
        ShowCost(price);
        LocalizationKey = localizationKey;
        Bind(elementTapped);
    }

    public void UpdateCost(int cost)
    {
        // Skips formatting the text again when the price is the same, so it can be called often.
        if (cost != _lastCost) ShowCost(cost);
    }

    public void SetInteractable(bool value)
    {
        IsInteractable = value;
        RefreshPending();
    }

    public void RefreshPending()
    {
        Key.IsPending = IsPending;
        // Both must allow it: a key made interactable while pending stays locked, and opens once
        // IsPending turns false.
        Key.Button.Interactable = !IsPending && IsInteractable;
    }

    public override void OnElementTap()
    {
        // Zero and negative prices count as free, matching ShowCost, which hides label and picture
        // for them.
        if (_lastCost < 1) Confirm();
        else base.OnElementTap();
    }

    protected override void OnFirstTap() => Ask(isWorld: false);
    protected override void UpdateFonts() => LocalizationHelper.UpdateLanguageFont(ValueLabel);

    private void ShowCost(int cost)
    {
        (_lastCost, ValueLabel.Text) = (cost, LocalizationHelper.FormatInt(cost));
        ValueLabel.SetActive(cost > 0);
        ValueImage.SetActive(cost > 0);
    }
}
