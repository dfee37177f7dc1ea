/*
 * Describes a logo by up to four parts from the configured catalog, each of which may be missing.
 * It adds up the price of its parts, and it can pick out those that cost something and aren't
 * owned yet, as another, usually incomplete, logo. That makes the cost of a new logo the price of
 * its unowned premium parts.
 */
using Simulation.Configuration;

namespace Simulation.Alliances;

/// <summary>An alliance's logo, or some parts of one.</summary>
public partial class AllianceLogoData
{
    public Parameters.AllianceLogoInfo.ColorInfo? BackgroundColor;
    public Parameters.AllianceLogoInfo.ColorInfo? ForegroundColor;
    public Parameters.AllianceLogoInfo.Frame? Frame;
    public Parameters.AllianceLogoInfo.Illustration? Illustration;

    public AllianceLogoData() { }

    /// <summary>
    /// An ID that the catalog doesn't have leaves its part null instead of failing, so check
    /// IsWhole where a complete logo is needed.
    /// </summary>
    public AllianceLogoData(Serialized data)
    {
        var catalog = Parameters.Current.AllianceLogo;
        BackgroundColor = catalog.BackgroundColors.Find(part => part.ID == data.BackgroundColor);
        ForegroundColor = catalog.ForegroundColors.Find(part => part.ID == data.ForegroundColor);
        Frame = catalog.Frames.Find(part => part.ID == data.Frame);
        Illustration = catalog.Illustrations.Find(part => part.ID == data.Illustration);
    }

    public bool IsWhole => this is { BackgroundColor: not null, ForegroundColor: not null, Frame: not null, Illustration: not null };

    public AlliancePriceTriple GetPrice()
    {
        AlliancePrice?[] prices = [BackgroundColor?.Price, ForegroundColor?.Price, Frame?.Price, Illustration?.Price];
        // A missing part counts as a price of 0. Parts at 20 notebooks, 5 phones and 10 notebooks
        // add up to 30 notebooks, 5 phones and 0 laptops.
        return prices.Aggregate(new AlliancePriceTriple(), (sum, price) => sum + price.GetValueOrDefault());
    }

    public int GetCostNotes() => GetPrice().GetNotesValue();

    /// <summary>The parts that the alliance must buy before it can show this logo.</summary>
    public AllianceLogoData GetUnownedPremiumParts(AllianceData alliance) => GetPremiumPartsBeyond(alliance.LogoOwnedParts);

    /// <summary>
    /// Leaves a part null if it is missing, free or already owned; the pattern on the price fails
    /// for null as well. On the right-hand sides the names mean the parts of this logo, not those
    /// of the new one.
    /// </summary>
    internal AllianceLogoData GetPremiumPartsBeyond(AllianceLogoPartsSetData owned) => new()
    {
        BackgroundColor = BackgroundColor is { Price.Amount: > 0 } back && !owned.BackgroundColors.Contains(back.ID) ? back : null,
        ForegroundColor = ForegroundColor is { Price.Amount: > 0 } fore && !owned.ForegroundColors.Contains(fore.ID) ? fore : null,
        Frame = Frame is { Price.Amount: > 0 } && !owned.Frames.Contains(Frame.ID) ? Frame : null,
        Illustration = Illustration is { Price.Amount: > 0 } && !owned.Illustrations.Contains(Illustration.ID) ? Illustration : null,
    };
}
