using Newtonsoft.Json;

namespace Simulation.Catalog;

/// <summary>The assets of one kind by their keys; in the data file simply a list of keys and values.</summary>
[JsonConverter(typeof(AssetCatalogConverter))]
public abstract class AssetCatalog<TKey, TValue>(ReferenceCollection<TKey, TValue> collection) : IAssetCatalog
{
    protected AssetCatalog() : this([]) { }

    public ReferenceCollection<TKey, TValue> Collection { get; } = collection;

    /// <summary>Fails for a key without an asset: the data must have one for every key that somebody asks for.</summary>
    public TValue this[TKey key]
    {
        get => Collection[key];
        set => Collection[key] = value;
    }

    object IAssetCatalog.Entries => Collection;
}
