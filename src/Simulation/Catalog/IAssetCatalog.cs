namespace Simulation.Catalog;

/// <summary>Lets JSON see a catalog as its entries.</summary>
internal interface IAssetCatalog
{
    object Entries { get; }
}
