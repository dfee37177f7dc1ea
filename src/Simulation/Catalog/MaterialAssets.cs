/*
 * Ties the names in MaterialNames to BaseMaterialAsset entries through AssetCatalog, adding
 * nothing itself.
 */
namespace Simulation.Catalog;

public sealed class MaterialAssets : AssetCatalog<MaterialNames, BaseMaterialAsset>;
