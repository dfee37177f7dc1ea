using Newtonsoft.Json;

namespace Simulation.Catalog;

/// <summary>A picture that covers a surface, by name.</summary>
[JsonConverter(typeof(NameConverter))]
public sealed record Texture(string Name);
