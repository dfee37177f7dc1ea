namespace Client.Shopping.Bundles;

/// <param name="BundleType">Its kind.</param>
/// <param name="TypeIndex">Which of the theme bundles; 0 for all other kinds.</param>
public readonly record struct BundlePage(BundleType BundleType, int TypeIndex = 0);
