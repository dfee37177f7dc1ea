/*
 * Keys the look of each screen counter by its ResourceTypes value.
 */
namespace Simulation.Catalog;

public sealed class ResourceUIDesigns : AssetCatalog<ResourceTypes, ResourceUIDesign>;
