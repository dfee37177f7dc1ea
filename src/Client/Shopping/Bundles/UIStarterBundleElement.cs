/*
 * Fills a card for one variant of the starter bundle and finds the vehicle that represents the
 * bundle. Set lets BundleCard do the common part and then replaces what differs for a starter: the
 * reward lines, the poster, the stickers and, with a discount, the price. The static methods serve
 * callers that need the vehicle or its level without a card.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Shopping;

namespace Client.Shopping.Bundles;

/// <summary>One size of the starter bundle. The line of its vehicle opens that vehicle's figures.</summary>
public sealed class UIStarterBundleElement : Component
{
    /// <summary>Its price is the one that a discount strikes out.</summary>
    private const string ReferenceProduct = "vrg.starterpack.new1";

    public BundleCard Card = null!;
    public Ribbon specialSticker = null!;
    public Ribbon disountSticker = null!;

    public static UIStarterBundleElement Create(Spot parent)
    {
        var card = BundleCard.Create(parent);
        return card.Object.Add(new UIStarterBundleElement
        {
            Card = card,
            specialSticker = Ribbon.Create(card, Tone.Green),
            disountSticker = Ribbon.Create(card, Tone.Red).At(Alignment.UpperRight, -6, 10),
        });
    }

    /// <summary>The vehicle that the whole bundle stands for, as its first variant brings it; none if that has none.</summary>
    public static Parameters.VehicleInfo? GetRewardVehicle(IAPStarterBundleOffer bundleOffer) =>
        FindVehicle(bundleOffer) is { } vehicle ? Parameters.Current.VehicleInfos[vehicle.VehicleType] : null;

    /// <summary>
    /// 0 when the first variant brings no vehicle.
    /// </summary>
    public static int GetRewardVehicleLevel(IAPStarterBundleOffer bundleOffer) => FindVehicle(bundleOffer)?.LevelValue ?? 0;

    public void Set(IAPStarterBundleOffer bundleOffer, Parameters.BundleVariant product)
    {
        var bundle = bundleOffer.Bundle!;
        // Must come before the rest, which overrides parts of what it sets.
        Card.Set(bundleOffer, product);
        Card.HasDeadline = false;
        Card.SetRewards(product.Rewards, static (line, proxy) => line.SetStarter(proxy.BundleReward));
        Card.Stage.Stage.Sprite = bundle.GetPosterSprite();
        Card.Promo.SetActive(false);
        Show(specialSticker, "General/SEGMENTED_OFFER_PANEL_PERCENTAGE_VALUE_PARAM_0", bundle.valueGained);
        Show(disountSticker, "UI/DISCOUNT_OFF_PARAM_01", bundle.discountValue);
        // Without a discount the button keeps the caption from Card.Set.
        if (bundle.discountValue < 1) return;

        // The struck price belongs to one fixed product, whatever variant is shown, so that
        // product has to stay in the catalog.
        var (before, now) = (Parameters.Current.FindProduct(ReferenceProduct)!, product.GetProduct()!);
        Card.PurchaseButton.Caption.Say(Term.Of("Utility/STRIKETHROUGH_PARAMS_01", Term.Of(before.GetLocalizedPrice), Term.Of(now.GetLocalizedPrice)));
    }

    /// <summary>
    /// Takes the last vehicle of the first variant: with two vehicles among its rewards, the second
    /// counts. A missing bundle, an empty list of variants or rewards without a vehicle give null.
    /// </summary>
    private static Parameters.VehicleBundleReward? FindVehicle(IAPStarterBundleOffer offer) =>
        offer.Bundle?.Variants.FirstOrDefault()?.Rewards.Select(proxy => proxy.BundleReward).OfType<Parameters.VehicleBundleReward>().LastOrDefault();

    private static void Show(Ribbon sticker, string term, int percent)
    {
        // A value of 0 hides the sticker, so a bundle with valueGained 0 and discountValue 30
        // shows the red one alone.
        sticker.SetActive(percent > 0);
        sticker.Caption.Say(Term.Of(term, percent));
    }
}
