/*
 * Maps a colour type to the colours of a widget's four states; LoadColor is the lookup that logs a
 * null.
 */
namespace Simulation.Catalog.Designs;

public sealed class InteractableUIColorAssets : AssetCatalog<InteractableUIColorTypes, InteractableUIColorAsset>;
