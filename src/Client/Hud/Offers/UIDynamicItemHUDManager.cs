/*
 * Decides which offers and survey invitation the HUD shows, and what a click on the survey or the
 * vehicle offer opens. Refresh first hands each element its data and then sets what is visible,
 * since visibility depends on HasData. Four of the offers compete for TotalVisibleCount places,
 * while the vehicle offer and the survey are shown whenever they have data. Both check again when
 * clicked, because what they lead to may be gone by then.
 */
using Client.Flows;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Rewards;

namespace Client.Hud.Offers;

/// <summary>The column of what is on offer now, and the invitation to a survey.</summary>
public sealed class UIDynamicItemHUDManager : Component
{
    public UIOfferElementTimed DoubleOfferElement = null!;
    public UIStarterBundleHUD StarterBundleElement = null!;
    public UIBundleElement BundleElement = null!;
    public UIThemeBundleHUD ThemeBundleElement = null!;
    public UIOfferElement VehicleOfferElement = null!;
    /// <summary>
    /// Create leaves this one unset. It must be assigned before Refresh, which uses it without a
    /// check.
    /// </summary>
    public UIFeedbackRequestElement FeedbackElement = null!;

    /// <summary>The most that show of the first four; the offer for vehicles comes below them.</summary>
    public int TotalVisibleCount = 3;

    public interface IVisibilityToggle
    {
        bool HasData { get; }

        void ToggleVisibility(bool state);
    }

    public static UIDynamicItemHUDManager Create(Spot place)
    {
        var column = Part.Column(place, "offers", 32).Filling().FittingHeight();
        column.Get<UiRect>()!.Pivot = new(0.5f, 1);
        return column.Object.Add(new UIDynamicItemHUDManager
        {
            DoubleOfferElement = UIOfferElementTimed.Create(column),
            StarterBundleElement = OfferSlot.Create<UIStarterBundleHUD>(column, "Hud/OFFER"),
            BundleElement = UIBundleElement.Create(column),
            ThemeBundleElement = OfferSlot.Create<UIThemeBundleHUD>(column, "Hud/OFFER"),
            VehicleOfferElement = UIOfferElement.Create(column),
        });
    }

    public void Refresh()
    {
        if (PlayerData.Client is not { } player) return;

        RefreshBundles(player);
        RefreshDoubleOffer(player);
        RefreshFeedback();
        // This must follow the filling above. Hiding an OfferSlot also drops its click action, and
        // only a new Fill brings that back before it shows again.
        RefreshVisibility();
        RefreshVehicleOffer();
    }

    public void RefreshFeedback()
    {
        FeedbackElement.Set(PlayerData.Client is { } player && UIFeedbackRequestElement.CanTriggerFeedback(player));
        FeedbackElement.ToggleVisibility(FeedbackElement.HasData);
    }

    public void OnFeedbackElementTapped()
    {
        if (UIFeedbackRequestElement.FindSurvey() is not { } survey)
        {
            Logger.LogWarning("Attempting to open survey, no survey found!");
            RefreshFeedback();
            return;
        }

        var text = Term.Of("General/SURVEY_DIALOG_TEXT", "<sprite=0>" + survey.RewardContainer.Reward.GetRewardValue(doShort: true));
        UIManager.GenericDialog.Show(
            "General/SURVEY_TITLE", text, "General/SURVEY_GO_BUTTON", () => OnGiveFeedbackTapped(survey), ObjectParams.Current.GetSprite("Survey"));
    }

    public static void OnGiveFeedbackTapped(Surveys.Parameter survey) => survey.Open();

    private void RefreshBundles(PlayerData player)
    {
        BundleElement.SetData(player.SimpleBundleOffer);
        var latest = player.ThemeBundleOffers.Where(static offer => offer.IsOpen)
            .OrderBy(static offer => offer.Bundle!.monthStart * 100 + offer.Bundle.dayStart).LastOrDefault();
        ThemeBundleElement.SetData(latest);
        StarterBundleElement.SetData(player.StarterBundleOffer);
    }

    private void RefreshDoubleOffer(PlayerData player) =>
        DoubleOfferElement.SetData(player.Offers.Get(Parameters.OfferType.DoublePurchaseValue) is { } offer && offer.IsActive() ? offer : null);

    private void RefreshVisibility()
    {
        var shown = 0;
        // The order of this list is the order of preference. The counter rises only for slots with
        // data, so empty ones take no place: with a limit of 3 and four filled slots, the counts
        // 0, 1 and 2 pass and the theme bundle is hidden.
        foreach (var slot in (ReadOnlySpan<IVisibilityToggle>)[DoubleOfferElement, StarterBundleElement, BundleElement, ThemeBundleElement])
            slot.ToggleVisibility(slot.HasData && shown++ < TotalVisibleCount);
    }

    private void RefreshVehicleOffer()
    {
        VehicleOfferElement.SetData(UIOfferElement.AreVehicleOffersAvailable(out var offer) ? offer : null, OpenVehicleOffer);
        VehicleOfferElement.ToggleVisibility(VehicleOfferElement.HasData);
    }

    /// <summary>The fleet may have changed since the key was filled.</summary>
    private void OpenVehicleOffer()
    {
        if (!UIOfferElement.AreVehicleOffersAvailable(out var offer))
        {
            RefreshVehicleOffer();
            return;
        }

        UIOfferPurchasePrompt.Current?.SetContents(offer, "HUD", RefreshVehicleOffer);
        UIOfferPurchasePrompt.Current?.Show();
    }
}
