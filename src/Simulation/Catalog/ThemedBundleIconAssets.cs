/*
 * Keys the sprites of themed bundles by ThemedIconNames.
 */
namespace Simulation.Catalog;

public sealed class ThemedBundleIconAssets : AssetCatalog<ThemedIconNames, BaseSpriteAsset>;
