/*
 * Sets the gradient converter for the dictionary's values, which an attribute on the field holding
 * it would not do.
 */
using Newtonsoft.Json;

namespace Simulation.Catalog;

[JsonDictionary(ItemConverterType = typeof(TextGradientConverter))]
internal sealed class GradientCollection<TKey> : ReferenceCollection<TKey, TextGradient>;
