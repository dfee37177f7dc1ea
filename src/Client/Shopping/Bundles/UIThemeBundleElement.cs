/*
 * Puts a component on a bundle card's own object and fills that card from the one product of a
 * season's bundle.
 */
using Client.Widgets;
using Engine.Scenes;
using Simulation.Shopping;

namespace Client.Shopping.Bundles;

/// <summary>The card of a season's offer. Buying it closes the offers.</summary>
public sealed class UIThemeBundleElement : Component
{
    public BundleCard Card = null!;

    public static UIThemeBundleElement Create(Spot parent)
    {
        var card = BundleCard.Create(parent);
        return card.Object.Add(new UIThemeBundleElement { Card = card });
    }

    public void Set(IAPThemeBundleOffer bundleOffer)
    {
        var variant = bundleOffer.Bundle!.BundleProduct;
        // The view is looked up when the callback runs, not when the card is filled, and if none
        // is current by then nothing is hidden.
        Card.Set(bundleOffer, variant, onOrdered: static () => UIBundleView.Current?.InstantHide());
        Card.SetRewards(variant.Rewards, static (line, proxy) => line.Set(proxy.BundleReward, useDefaultSprite: false));
    }
}
