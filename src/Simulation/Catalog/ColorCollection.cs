/*
 * Sets the hex converter for the dictionary's values, because a converter on a field holding the
 * dictionary would apply to the dictionary itself.
 */
using Newtonsoft.Json;

namespace Simulation.Catalog;

[JsonDictionary(ItemConverterType = typeof(CatalogColorConverter))]
internal sealed class ColorCollection<TKey> : ReferenceCollection<TKey, Color>;
