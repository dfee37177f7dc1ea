/*
 * Asks the player to confirm a purchase and runs a callback when he does. Both opening methods end
 * in ShowBuyConfirmation, which stores the callback, fills the parts and shows the dialog.
 * ConfirmCallback closes the dialog and then runs what was stored, while OnHideEnd drops it, so
 * that each opening has to bring its own callback.
 */
using Client.Interface.Dialogs;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;

namespace Client.Shopping;

/// <summary>The store's question before it takes the coins.</summary>
public sealed partial class IAPConfirmationWindow : UIDialog<IAPConfirmationWindow>
{
    public Label DescriptionText = null!;

    /// <summary>The player's gain.</summary>
    public Amount PriceElement = null!;

    public Key ConfirmButton = null!;
    public Key CancelButton = null!;

    private Action? _purchaseConfirmedCallback;

    public void ShowNoNotes(Term title, Term description, Term buttonText, Action? onConfirm) =>
        ShowBuyConfirmation(title, description, "", null, null, buttonText, isSubscription: false, onConfirm);

    public void ShowBuyConfirmation(
        Term title, Term description, Term value, Sprite? valueIcon, Sprite? priceIcon, Term buttonText, bool isSubscription, Action? onConfirm)
    {
        _purchaseConfirmedCallback = onConfirm;
        Frame.Title.Say(title);
        DescriptionText.Say(description);
        PriceElement.Value.Say(value);
        PriceElement.Picture.Sprite = valueIcon;
        PriceElement.Picture.SetActive(valueIcon is not null);
        PriceElement.SetActive(!isSubscription && value.Text.Length > 0);
        ConfirmButton.Caption.Say(buttonText);
        ConfirmButton.ShowSign(isSubscription ? "" : priceIcon?.Name ?? "");
        CancelButton.SetActive(isSubscription);
        Show();
    }

    public void ConfirmCallback()
    {
        // Taken into a local first, because OnHideEnd sets the field to null. Hiding comes before
        // the call, so a callback that opens this dialog again isn't closed by it afterwards.
        var confirmed = _purchaseConfirmedCallback;
        InstantHide();
        confirmed?.Invoke();
    }

    protected override void OnHideEnd(bool visualize)
    {
        _purchaseConfirmedCallback = null;
        base.OnHideEnd(visualize);
    }
}
