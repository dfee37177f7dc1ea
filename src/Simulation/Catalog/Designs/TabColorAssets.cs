/*
 * Maps a tab colour to the colours of its states; TabDesigns reads it after finding the tab's
 * design.
 */
namespace Simulation.Catalog.Designs;

public sealed class TabColorAssets : AssetCatalog<TabColors, InteractableUIColorAsset>;
