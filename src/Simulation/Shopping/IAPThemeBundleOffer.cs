using Simulation.Configuration;

namespace Simulation.Shopping;

/// <summary>A bundle that stands until its season is over.</summary>
public sealed class IAPThemeBundleOffer(IAPThemeBundleOffer.Serialized data)
    : BundleOffer<Parameters.ThemeBundle>(data.BundleID, Find(Parameters.Current.ThemeBundles, data.BundleID), data.EndStamp)
{
    /// <summary>Its season may end while the player plays; the record forgets it only at the next check.</summary>
    public bool IsOpen => Bundle is not null && !GetRemainingTime().IsNegative;

    public static IAPThemeBundleOffer Create(Parameters.ThemeBundle bundle, Timestamp now) =>
        new(new() { BundleID = bundle.BundleID, EndStamp = bundle.GetSeason(now).End });
}
