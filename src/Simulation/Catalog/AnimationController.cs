using Newtonsoft.Json;

namespace Simulation.Catalog;

/// <summary>A way in which a button moves, by name.</summary>
[JsonConverter(typeof(NameConverter))]
public sealed record AnimationController(string Name);
