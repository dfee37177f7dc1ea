/*
 * Maps a profile colour to the frame picture of its border; GraphicAssetManager looks None up as
 * White.
 */
namespace Simulation.Catalog;

public sealed class FrameAssets : AssetCatalog<ProfileColor, BaseSpriteAsset>;
