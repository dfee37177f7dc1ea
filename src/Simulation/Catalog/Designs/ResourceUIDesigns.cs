/*
 * Maps a resource type to its counter's look; ResourceUIAssets searches it and copes with absent
 * types.
 */
namespace Simulation.Catalog.Designs;

public sealed class ResourceUIDesigns : AssetCatalog<ResourceTypes, ResourceUIDesign>;
