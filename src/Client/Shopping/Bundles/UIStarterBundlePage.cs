/*
 * Builds a sheet with a row of three cards once, then refills it for each starter offer it is
 * given. Cards and the bundle's variants are matched by position. SetContents has to run before
 * TitleKey is read, because the title comes from the bundle stored there.
 */
using Client.Services.Analytics;
using Client.Widgets;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Shopping;

namespace Client.Shopping.Bundles;

/// <summary>The offer for those who haven't bought anything yet, in three sizes.</summary>
public sealed class UIStarterBundlePage : UIBundlePageBase
{
    private const int CardCount = 3;

    public List<UIStarterBundleElement> BundleElements = [];

    private Parameters.IAPBundle? _starterBundle;

    protected override string TitleKey => _starterBundle!.TitleKey;

    public static UIStarterBundlePage Create(Spot parent)
    {
        var sheet = CreateSheet(parent);
        var row = Part.Row(sheet, "cards", 2 * Frame.Gap, Alignment.MiddleCenter).Filling();
        var page = new UIStarterBundlePage();
        for (var i = 0; i < CardCount; i++) page.BundleElements.Add(UIStarterBundleElement.Create(row));
        return Finish(sheet, page);
    }

    public void SetContents(IAPStarterBundleOffer bundleOffer)
    {
        _starterBundle = bundleOffer.Bundle!;
        var variants = _starterBundle.Variants;
        foreach (var (place, card) in BundleElements.Index())
        {
            // With two variants, places 0 and 1 are shown and filled and place 2 is hidden without
            // being filled, since there is no variant to index.
            card.SetActive(place < variants.Count);
            if (place < variants.Count) card.Set(bundleOffer, variants[place]);
        }

        UIBundleView.StopScheduleShow(bundleOffer.BundleID);
        // The first variant's product stands for the whole offer; an empty list doesn't match the
        // pattern, so nothing is reported.
        if (variants is [var first, ..]) AnalyticsManager.ShowIAPOffer(_starterBundle, first.GetProduct()!, Source);
    }

    protected override void SetKeys(bool areOn) => BundleElements.ForEach(element => element.Card.PurchaseButton.Button.Interactable = areOn);
}
