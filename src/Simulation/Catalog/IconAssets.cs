/*
 * Maps an icon name to its picture; GraphicAssetManager.GetIcon catches None before it looks here.
 */
namespace Simulation.Catalog;

public sealed class IconAssets : AssetCatalog<IconNames, BaseSpriteAsset>;
