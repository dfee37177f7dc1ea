/*
 * Keys by string the VehicleSpriteAssets that hold a vehicle's pictures by level.
 */
namespace Simulation.Catalog;

public sealed class VehicleIconAssets : AssetCatalog<string, VehicleSpriteAssets>;
