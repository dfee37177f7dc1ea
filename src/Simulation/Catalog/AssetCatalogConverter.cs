/*
 * Writes a catalog as its bare entries and reads them back into a catalog, so the file needs no
 * wrapper around them.
 */
using Newtonsoft.Json;

namespace Simulation.Catalog;

internal sealed class AssetCatalogConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => objectType.IsAssignableTo(typeof(IAssetCatalog));

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) =>
        serializer.Serialize(writer, ((IAssetCatalog)value!).Entries);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        // Populate needs something to fill, so a catalog type must have a public constructor
        // without parameters.
        var catalog = (IAssetCatalog)(existingValue ?? Activator.CreateInstance(objectType)!);
        serializer.Populate(reader, catalog.Entries);
        return catalog;
    }
}
