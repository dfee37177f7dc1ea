/*
 * Passes a ColorCollection to the base, so that the palette is read and written as hex text.
 */
namespace Simulation.Catalog.Designs;

public sealed class ResourceUIColors() : AssetCatalog<ResourceUIColorTypes, Color>(new ColorCollection<ResourceUIColorTypes>());
