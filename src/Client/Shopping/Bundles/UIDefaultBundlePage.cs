/*
 * Presents the simple bundle offer as a row of up to three variant cards beside a character.
 * Create makes the cards once, and SetContents refills them each time the page is given an offer,
 * hiding those without a variant. SetContents has to run before TitleKey is read, since the title
 * comes from the bundle it stores.
 */
using Client.Services.Analytics;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Simulation.Configuration;
using Simulation.Shopping;

namespace Client.Shopping.Bundles;

/// <summary>A bundle for a limited time: its variants side by side, the dearest in gold, and somebody who presents them.</summary>
public sealed class UIDefaultBundlePage : UIBundlePageBase
{
    private const int CardCount = 3;

    /// <summary>
    /// The weights are 2 and 1, so the pointing picture is drawn two times out of three.
    /// </summary>
    private static readonly SpriteAndWeight[] Speakers = [new(new("thing/amy-pointing"), Weight: 2), new(new("thing/amy-greeting"))];

    public List<UISegmentedOfferElement2> Bundles = [];
    public Image CharacterImage = null!;

    private Parameters.IAPBundle? _iapBundle;

    protected override string TitleKey => _iapBundle!.TitleKey;

    public static UIDefaultBundlePage Create(Spot parent)
    {
        var sheet = CreateSheet(parent);
        var row = Part.Row(sheet, "cards", Frame.Gap, Alignment.MiddleCenter).Filling();
        var page = new UIDefaultBundlePage { CharacterImage = Part.Slot(row).Sized(460, 460) };
        Part.Panel(page.CharacterImage, "plate/thumb").Across(Edge.Bottom, 6, 10, 0, 60);
        for (var i = 0; i < CardCount; i++) page.Bundles.Add(UISegmentedOfferElement2.Create(row).Wide(BundleCard.Width));
        return Finish(sheet, page);
    }

    public void SetContents(IAPSimpleBundleOffer simpleBundleOffer)
    {
        _iapBundle = simpleBundleOffer.Bundle!;
        var variants = _iapBundle.Variants;
        // A fourth variant gets no card, just this warning.
        if (variants.Count > CardCount) Logger.LogWarning($"A page has room for {CardCount} variants, not {variants.Count}");

        CharacterImage.Sprite = Speakers.GetRandomWeighted(speaker => speaker.Weight).Sprite;

        // a full row of cards leaves her no room
        CharacterImage.SetActive(variants.Count < CardCount);
        // With two variants, card 0 is plain, card 1 highlighted as the last variant, card 2 off,
        // and the character is shown.
        foreach (var (place, card) in Bundles.Index())
        {
            card.SetActive(place < variants.Count);
            if (place >= variants.Count) continue;

            card.Set(simpleBundleOffer, variants[place], highlighted: place == variants.Count - 1);
            // Sent once for each card filled, and again whenever the page is refilled.
            AnalyticsManager.ShowIAPOffer(_iapBundle, variants[place].GetProduct()!, Source);
        }
    }

    protected override void SetKeys(bool areOn)
    {
        foreach (var card in Bundles)
        {
            if (areOn) card.ActivateButtons();
            else card.DisableButtons();
        }
    }

    private readonly record struct SpriteAndWeight(Sprite Sprite, int Weight = 1);
}
