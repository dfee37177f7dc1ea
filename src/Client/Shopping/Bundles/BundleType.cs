namespace Client.Shopping.Bundles;

/// <summary>The kinds of page among the offers.</summary>
public enum BundleType { Segmented, Simple, Theme, Starter, Subscription }
