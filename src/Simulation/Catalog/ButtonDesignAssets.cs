/*
 * Maps a button design to its record; LoadDesign searches it through Collection, where a missing
 * key can be noticed.
 */
namespace Simulation.Catalog;

public sealed class ButtonDesignAssets : AssetCatalog<ButtonDesign, ButtonDesignAsset>;
