/*
 * Keys the sprite assets of profile borders by their ProfileColor.
 */
namespace Simulation.Catalog;

public sealed class ProfileBorderFrames : AssetCatalog<ProfileColor, BaseSpriteAsset>;
