/*
 * Keys addressable ship sprites by a string, not by an enum.
 */
namespace Simulation.Catalog;

public sealed class ShipIconAssets : AssetCatalog<string, BaseAddressableSpriteAsset>;
