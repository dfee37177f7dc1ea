/*
 * Keys the interactable colours of a tab by TabColors.
 */
namespace Simulation.Catalog;

public sealed class TabColorAssets : AssetCatalog<TabColors, InteractableUIColorAsset>;
