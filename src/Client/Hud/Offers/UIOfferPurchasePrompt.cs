/*
 * SetContents hands one offer to the window: it keeps the offer, prepares the report, sets the
 * button and draws the rest through Refresh. It comes before Show, which sends the report. While
 * an offer is held, a change of language draws it again; a purchase or the end of hiding drops it,
 * and then Refresh and Buy do nothing.
 */
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Services.Analytics;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;

namespace Client.Hud.Offers;

/// <summary>Shows what the offer for vehicles brings, and sells it.</summary>
public sealed partial class UIOfferPurchasePrompt : UIDialog<UIOfferPurchasePrompt>
{
    public Label Description = null!, OriginalPriceValueText = null!, TargetLevelValueText = null!;
    public Image FromImage = null!, ToImage = null!;
    public UIIAPElement PurchaseIAPElement = null!;

    private UIOfferElement.VehicleOffer? _offer;

    /// <summary>The report of its opening; none once it is closed.</summary>
    [NotAuthored] public Func<Analytics>? EventStringFunc { get; private set; }

    /// <param name="offer">The vehicles that are sold.</param>
    /// <param name="placement">From where the player has come.</param>
    /// <param name="action">Runs after each attempt to buy, paid or not.</param>
    public void SetContents(UIOfferElement.VehicleOffer offer, string placement, Action? action)
    {
        _offer = offer;
        // Built only when it is called, so the report carries the price at the opening, while the
        // button keeps the price of this moment.
        EventStringFunc = () => new(offer.ToString(), placement, offer.GetCostDiscountedHC());
        PurchaseIAPElement.SetElement(() => Buy(action), offer.GetCostDiscountedHC());
        Refresh();
    }

    public void Refresh()
    {
        if (_offer is not null) Refresh(_offer);
    }

    public void Refresh(UIOfferElement.VehicleOffer offer)
    {
        UpdateTexts(offer);
        TargetLevelValueText.Text = LocalizationHelper.FormatInt(offer.TargetLevel);
        OriginalPriceValueText.Text = LocalizationHelper.FormatInt(offer.GetCostHC());
        (FromImage.Sprite, ToImage.Sprite) = (offer.GetRelatedSpriteBaseLevel(), offer.GetOfferSprite());
    }

    public void UpdateTexts(UIOfferElement.VehicleOffer offer)
    {
        var discount = LocalizationHelper.FormatPercent(Parameters.Current.VehicleOffer.DiscountMultiplier);
        Description.Text = string.Format(
            Texts.Translate("General/VEHICLE_UPGRADE_OFFER_DESC_PARAMS_0123"),
            offer.RelatedVehicles.Count, offer.GetOfferTargetName(), offer.TargetLevel, discount);
    }

    public override void Show(bool visualize = true)
    {
        base.Show(visualize);
        if (EventStringFunc?.Invoke() is { } shown) AnalyticsManager.ShowVehicleUpgradeOffer(shown.BundleID, shown.Source, shown.RewardValue);
    }

    protected override void OnLanguageChanged() => Refresh();

    /// <summary>
    /// Waits for the end of hiding, so that the pictures stay in the window while it closes.
    /// </summary>
    protected override void OnHideEnd(bool visualize)
    {
        (_offer, EventStringFunc, FromImage.Sprite, ToImage.Sprite) = (null, null, null, null);
        base.OnHideEnd(visualize);
    }

    private void Buy(Action? action)
    {
        // After a purchase, a further tap finds no offer here; it buys nothing and does not run
        // the action.
        if (_offer is not { } offer) return;

        offer.Purchase(() =>
        {
            // Dropped before Hide, so the window cannot sell the same offer again while it closes.
            // The event below uses the local variable and still has its ID.
            _offer = null;
            SandboxData.Client!.SendEvent.UIReminderEnd(Parameters.UIReminderType.NewTag, offer.ID);
            Hide();
        });
        action?.Invoke();
    }

    public sealed record Analytics(string BundleID, string Source, int RewardValue);
}
