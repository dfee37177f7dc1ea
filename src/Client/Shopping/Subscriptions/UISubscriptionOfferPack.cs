/*
 * Draws one subscription tier as a card with picture, name, benefits and a key that buys it.
 * Create builds the empty card, and SetContent fills it and may be called again with another
 * product, for instance when the tab changes. The key's look depends on whether the tier is
 * active, can be bought and is affordable.
 */
using Client.Shopping.Bundles;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Shopping.Subscriptions;

/// <summary>One tier of the subscriptions, with its benefits ticked.</summary>
public sealed class UISubscriptionOfferPack : Component
{
    public StagePicture Stage = null!;
    public Label Name = null!;

    /// <summary>The original of the lines.</summary>
    public Amount Benefit = null!;

    public Key button = null!;

    /// <summary>
    /// Set by SetContent and read by Buy, so the card needs its content before the key can be
    /// pressed.
    /// </summary>
    private Parameters.InAppProduct? _product;

    public static UISubscriptionOfferPack Create(Spot parent, Tone stage)
    {
        var paper = Part.Plate(parent, stage == Tone.Gold ? "chosen" : "card").Sized(BundleCard.Width, 604);
        var benefits = Part.Column(paper, "benefits", 6).Filling(16, 16, 262, 88).StretchingChildren();
        var pack = new UISubscriptionOfferPack
        {
            Stage = StagePicture.Create(paper, stage).Across(Edge.Top, 7, 200, 7, 7),
            Name = TextStyle.Large.Write(paper, alignment: Alignment.MiddleCenter).Across(Edge.Top, 212, 44, 14, 14),
            Benefit = Amount.Create(benefits, TextStyle.Body, "solid/CheckBold/green").High(44).Hidden(),
        };
        // The hidden benefit line is styled here, before SetContent uses it to show one line for
        // each benefit.
        Part.Ground(pack.Benefit.Get<RowLayout>()!.Padded(10, 0), "plate/field");
        pack.Benefit.Value.Wide(0).Stretching();
        pack.button = Key.Create(paper, Tone.Green).Across(Edge.Bottom, 14, 62, 16, 16).Calling(pack.Buy);
        return paper.Object.Add(pack);
    }

    public void SetContent(Parameters.InAppProduct product, bool weeklyPrice, bool active, bool canPurchase)
    {
        (_product, Stage.Picture.Sprite) = (product, product.GetIconSprite());
        Name.Say(Term.Of(product.GetOwnName));
        Benefit.ShowEach(product.BundleSubscriptions, static (line, benefit) => line.Value.Say(Term.Of(benefit.GetLocalizedText)));

        var price = Term.Of(weeklyPrice ? "General/PRICE_PER_WEEK_PARAM_0" : "General/MONTLY_COST_PARAM_0", Term.Of(product.GetLocalizedPrice));
        // An active tier shows its key with a tick, but it can't be pressed. A tier that can be
        // bought shows its price and can be pressed. One that is neither, such as a tier below the
        // held one, has no key.
        button.SetActive(active || canPurchase);
        button.Button.Interactable = canPurchase && !active;
        button.Caption.Say(active ? "Alliance/TAG_ACTIVE" : price);
        button.ShowSign(active ? "CheckBold" : "");
        // Marks the price as too high only for a tier that isn't active, since an active one shows
        // no price. Coins equal to the price are enough. The key stays pressable, as Interactable
        // doesn't look at coins.
        button.IsTooDear = !active && Store.GetPrice(PlayerData.Client!, product) > PlayerData.Client!.Coins;
    }

    private void Buy() => Store.Buy(_product!, "OfferPanel");
}
