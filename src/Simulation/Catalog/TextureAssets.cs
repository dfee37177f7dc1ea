/*
 * Keys the textures of widgets by TextureNames.
 */
namespace Simulation.Catalog;

public sealed class TextureAssets : AssetCatalog<TextureNames, BaseTextureAsset>;
