using Client.Hud.Offers;
using Client.Shopping.Bundles;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Shopping;

namespace Client.Spare;

/// <summary>Shows a bundle that a server has chosen for this player. Ours chooses none, so the column has no such key.</summary>
public sealed class UISegmentedOfferHUDElement : OfferSlot
{
    private Sprite Icon => field ??= AssetManager.Instance.Graphic.GetRandomOfferSprite()!;

    public void SetData(List<IAPBundleOffer> offers)
    {
        if (offers.Count == 0) Clear();
        else Fill(Icon, id: "", static () => OpenBundles(BundleType.Segmented));
    }
}
