/*
 * Lays out a poster, a centred column of words with a picture, and one card at the right edge.
 * Create builds the parts empty, apart from the fixed promotion line, and SetContents fills them
 * from an offer, handing the card its own share.
 */
using Client.Services.Analytics;
using Client.Widgets;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Shopping;

namespace Client.Shopping.Bundles;

/// <summary>The offer of a season: a poster with its words, and one card.</summary>
public sealed class UIThemeBundlePage : UIBundlePageBase
{
    public Image Background = null!;
    public Image Picture = null!;
    public Label Title = null!;
    public Label Description = null!;
    public Label Promotion = null!;
    public UIThemeBundleElement BundleElement = null!;

    private Parameters.ThemeBundle? _themeBundle;

    /// <summary>
    /// Needs SetContents first: the bundle is null until then, and reading the key would throw.
    /// </summary>
    protected override string TitleKey => _themeBundle!.TitleKey;

    public static UIThemeBundlePage Create(Spot parent)
    {
        var sheet = CreateSheet(parent);
        var poster = Part.Panel(sheet, "stage/blue").Filling();
        // Keeps the words clear of the card: it stands 40 from the right edge, so an inset of its
        // width plus 90 leaves a gap of 50, the same as on the left.
        var words = Part.Column(sheet, "words", 14, Alignment.MiddleCenter).Filling(50, BundleCard.Width + 90, 20, 20).StretchingChildren();
        var page = new UIThemeBundlePage
        {
            Background = poster,
            Title = new TextStyle("title", 64).Write(words, alignment: Alignment.MiddleCenter).Edged(),
            Description = TextStyle.Large.WriteLines(words, alignment: Alignment.MiddleCenter).Edged(),
            Picture = Part.Slot(words).High(380),
            Promotion = TextStyle.Heading.Write(words, "General/THEME_BUNDLE_GENERAL_DESC", Alignment.MiddleCenter).Edged(),
            BundleElement = UIThemeBundleElement.Create(sheet).At(Alignment.MiddleRight, 40, 0),
        };
        return Finish(sheet, page);
    }

    public void SetContents(IAPThemeBundleOffer bundleOffer)
    {
        // Stored before anything else, as the title key and the lines below read it.
        _themeBundle = bundleOffer.Bundle!;
        Title.Say(Term.Of(_themeBundle.GetLocalizedName));
        Description.Say(Term.Of(_themeBundle.GetLocalizedDesc));
        (Background.Sprite, Picture.Sprite) = (_themeBundle.GetPosterSprite(), _themeBundle.GetIconSprite());
        BundleElement.Set(bundleOffer);
        AnalyticsManager.ShowIAPOffer(_themeBundle, _themeBundle.BundleProduct.GetProduct()!, Source);
    }

    protected override void SetKeys(bool areOn) => BundleElement.Card.PurchaseButton.Button.Interactable = areOn;
}
