using Simulation.Configuration;

namespace Simulation.Shopping;

/// <summary>A bundle that stands until its season is over.</summary>
public sealed class IAPThemeBundleOffer(IAPThemeBundleOffer.Serialized data)
    : BundleOffer<Parameters.ThemeBundle>(data.BundleID, Find(Parameters.Current.ThemeBundles, data.BundleID), data.EndStamp)
{
    public static IAPThemeBundleOffer Create(Parameters.ThemeBundle bundle, Timestamp now) =>
        new(new() { BundleID = bundle.BundleID, EndStamp = bundle.GetSeason(now).End });
}
