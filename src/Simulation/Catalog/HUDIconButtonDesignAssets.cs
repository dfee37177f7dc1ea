/*
 * Maps a HUD key to its design; LoadHUDIconButtonDesign searches it through Collection and logs a
 * key it lacks.
 */
namespace Simulation.Catalog;

public sealed class HUDIconButtonDesignAssets : AssetCatalog<HUDIconButtons, HUDIconButtonDesignAsset>;
