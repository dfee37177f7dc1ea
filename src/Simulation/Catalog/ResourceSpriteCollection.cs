/*
 * Closes ResourceCollection over ResourceSprites, so that ResourceAssetManager can look up a
 * picture's path.
 */
namespace Simulation.Catalog;

public sealed class ResourceSpriteCollection : ResourceCollection<ResourceSprites>;
