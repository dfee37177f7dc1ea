/*
 * Keys colours by ResourceUIColorTypes, with a ColorCollection handed to the base as the store.
 */
namespace Simulation.Catalog;

public sealed class ResourceUIColors() : AssetCatalog<ResourceUIColorTypes, Color>(new ColorCollection<ResourceUIColorTypes>());
