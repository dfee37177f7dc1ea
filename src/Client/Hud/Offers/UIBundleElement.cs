/*
 * Fills the HUD's offer key from a simple bundle, or clears and hides it when there is no offer or
 * no bundle. Only the first reward of the bundle's first variant decides whether the podium shows.
 */
using Client.Shopping.Bundles;
using Client.Widgets;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Shopping;

namespace Client.Hud.Offers;

/// <summary>A bundle that begins with a vehicle or a ship shows that on a podium.</summary>
public sealed class UIBundleElement : OfferSlot
{
    public Image PodiumParentGo = null!;

    public static UIBundleElement Create(Spot column)
    {
        var slot = Create<UIBundleElement>(column, "Hud/OFFER");
        slot.PodiumParentGo = Part.Panel(slot.IconImage.Object.Parent!, "stage/gold").Centered(50, 46).Free().Hidden();
        slot.PodiumParentGo.Object.SiblingIndex = 0;
        return slot;
    }

    public void SetData(IAPSimpleBundleOffer? offer)
    {
        if (offer?.Bundle is not { } bundle)
        {
            Clear();
            return;
        }

        var first = bundle.Variants.FirstOrDefault()?.Rewards.FirstOrDefault()?.BundleReward;
        var isOnPodium = first?.Type is Parameters.PlayerRewardType.Vehicle or Parameters.PlayerRewardType.Ship;
        // A reward on the podium shows its own picture instead of the bundle's. On that branch
        // first can't be null, since isOnPodium needs its type.
        Fill(isOnPodium ? first!.GetSprite(useDefault: false) : bundle.GetIconSprite(), bundle.BundleID, static () => OpenBundles(BundleType.Simple));
        PodiumParentGo.SetActive(isOnPodium);
    }
}
