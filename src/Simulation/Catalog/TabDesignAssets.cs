/*
 * Keys the design of a tab by its TabDesignTypes value.
 */
namespace Simulation.Catalog;

public sealed class TabDesignAssets : AssetCatalog<TabDesignTypes, TabDesignAsset>;
