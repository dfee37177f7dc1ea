/*
 * Puts a ribbon on a card with the banner and text of one promo type, and shows it only for a
 * variant whose OfferValue is above zero. The component sits on the ribbon's own object, so
 * switching it switches the ribbon.
 */
using Client.Widgets;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;

namespace Client.Shopping.Bundles;

/// <summary>The sticker that praises a variant of a bundle. One without a value has none.</summary>
public sealed class UIOfferPromoWidget : Component
{
    public Ribbon Ribbon = null!;
    public ObjectParams.Promos.PromoType Type;

    /// <summary>
    /// PromoInfos must hold an entry whose Type is spelt like the enum member, since Set reads the
    /// banner from it directly.
    /// </summary>
    public ObjectParams.Promos.Info ObjectInfo => ObjectParams.Current.PromoInfos.Find(info => info.Type == Type.ToString())!;

    public static UIOfferPromoWidget Create(Spot card, ObjectParams.Promos.PromoType type)
    {
        var ribbon = Ribbon.Create(card, Tone.Green).Hidden();
        return ribbon.Object.Add(new UIOfferPromoWidget { Ribbon = ribbon, Type = type });
    }

    public void Set(Parameters.BundleVariant variant)
    {
        Ribbon.Face.Sprite = ObjectInfo.Banner;
        Ribbon.Caption.Say(Term.Of(() => ObjectInfo.GetPromoText(variant)));
        this.SetActive(variant.OfferValue > 0);
    }
}
