/*
 * Maps a tab type to its icon, colour key and label term, which TabDesigns then resolves.
 */
namespace Simulation.Catalog.Designs;

public sealed class TabDesignAssets : AssetCatalog<TabDesignTypes, TabDesignAsset>;
