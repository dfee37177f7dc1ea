namespace Simulation.Catalog;

/// <summary>Large pictures by key, each loaded by its path when somebody wants to see it.</summary>
public abstract class ResourceCollection<TKey> : AssetCatalog<TKey, ResourceAsset>;
