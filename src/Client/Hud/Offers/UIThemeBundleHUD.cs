/*
 * Fills the slot with a theme bundle, or clears it without one; a tap opens the theme bundles at
 * this offer.
 */
using Client.Shopping.Bundles;
using Simulation.Catalog;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Hud.Offers;

public sealed class UIThemeBundleHUD : OfferSlot
{
    public void SetData(IAPThemeBundleOffer? offer)
    {
        if (offer?.Bundle is not { } bundle)
        {
            Clear();
            return;
        }

        var icon = Enum.TryParse<ThemedIconNames>(bundle.BundleID, out var theme)
            ? AssetManager.Instance.Graphic.GetThemedBundleSprite(theme)
            : bundle.GetIconSprite();
        // The index is looked up at the tap, as the list may have changed by then.
        Fill(icon, bundle.BundleID, () => OpenBundles(BundleType.Theme, PlayerData.Client?.ThemeBundleOffers.IndexOf(offer) ?? 0));
    }
}
