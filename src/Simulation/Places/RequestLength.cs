/*
 * Grades requests by length; JSON holds the names, not the numbers.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Simulation.Places;

[JsonConverter(typeof(StringEnumConverter))]
public enum RequestLength { Small, Medium, Large, None }
