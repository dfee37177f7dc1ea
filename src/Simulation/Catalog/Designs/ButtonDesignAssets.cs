/*
 * Maps a button design to its record; LoadDesign searches it through Collection, so a missing
 * design is logged there.
 */
namespace Simulation.Catalog.Designs;

public sealed class ButtonDesignAssets : AssetCatalog<ButtonDesign, ButtonDesignAsset>;
