using Newtonsoft.Json;

namespace Simulation.Catalog;

/// <summary>Letters change from one colour to another on their way down.</summary>
public sealed record TextGradient(
    [property: JsonConverter(typeof(CatalogColorConverter))] Color Top,
    [property: JsonConverter(typeof(CatalogColorConverter))] Color Bottom);
