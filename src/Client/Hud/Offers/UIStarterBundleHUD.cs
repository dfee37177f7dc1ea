/*
 * Fills the slot with the starter bundle on offer, or clears it if there is no offer or no bundle
 * in it; a tap opens the starter bundles.
 */
using Client.Shopping.Bundles;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Shopping;

namespace Client.Hud.Offers;

public sealed class UIStarterBundleHUD : OfferSlot
{
    public void SetData(IAPStarterBundleOffer? offer)
    {
        if (offer?.Bundle is not { } bundle)
        {
            Clear();
            return;
        }

        Fill(bundle.GetIconSprite(), bundle.BundleID, static () => OpenBundles(BundleType.Starter));
        NewNotification.SetActive(IsReminded(Parameters.UIReminderType.Glow, bundle.BundleID));
    }
}
