/*
 * Holds the starter bundle on offer: the constructor looks it up by ID among StarterBundles, and
 * Create sets the end one bundle duration after the given moment.
 */
using Simulation.Configuration;

namespace Simulation.Shopping;

/// <summary>The bundle for somebody who has bought nothing yet.</summary>
public sealed class IAPStarterBundleOffer(IAPStarterBundleOffer.Serialized data)
    : BundleOffer<Parameters.IAPBundle>(data.BundleID, Find(Parameters.Current.StarterBundles, data.BundleID), data.EndStamp)
{
    public static IAPStarterBundleOffer Create(Parameters.IAPBundle bundle, Timestamp now) =>
        new(new() { BundleID = bundle.BundleID, EndStamp = now + bundle.Duration });
}
