/*
 * Populates an existing record from a JSON token and turns what goes wrong into entries in
 * Problems. Fill builds a serializer for each call; its Resolver gives types with a cell notation
 * a CellConverter, so their strings go through the same Cells parsing as table cells. KindNames
 * looks up the type names that the serializer asks for. Exceptions thrown on the way end in Fill's
 * error handler, which lets reading go on, so one call can report several mistakes and leave the
 * record partly filled.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Newtonsoft.Json.Serialization;
using Simulation.Configuration;

namespace World.Tables;

/// <summary>
/// JSON as people write it: prices, times and rewards look as they do in a cell ("Notes:60", "4h"), a "$type" is the bare name
/// of the kind, and a name that the record does not have is an error instead of a silent loss.
/// </summary>
public static class Notation
{
    /// <summary>
    /// A resolver caches the contracts it builds, so sharing one spares the reflection on later
    /// calls.
    /// </summary>
    private static readonly Resolver Shared = new();

    public static void Fill(object record, string file, JToken part, Problems problems)
    {
        var serializer = new JsonSerializer
        {
            ContractResolver = Shared,
            SerializationBinder = new KindNames(),
            MissingMemberHandling = MissingMemberHandling.Error
        };
        serializer.Error += (_, e) =>
        {
            // An error climbs through all levels; the innermost one knows the place.
            e.ErrorContext.Handled = true;
            var (line, message) = e.ErrorContext.Error switch
            {
                JsonSerializationException error => (error.LineNumber, error.Message),
                JsonReaderException error => (error.LineNumber, error.Message),
                var error => (0, error.Message),
            };
            problems.Add($"{file}, line {line}, {e.ErrorContext.Path}", message.StartsWith("Could not find member", StringComparison.Ordinal)
                ? "the game knows no such value; is the name misspelt?"
                : message.Split(" Path '")[0]);
        };
        // Line numbers survive only if the token was loaded with line info, as WorldTables.Json
        // does.
        using var reader = part.CreateReader();
        serializer.Populate(reader, record);
    }

    private sealed class Resolver : DefaultContractResolver
    {
        protected override JsonContract CreateContract(Type objectType)
        {
            var contract = base.CreateContract(objectType);
            if (Cells.HasNotation(objectType)) contract.Converter = new CellConverter();
            return contract;
        }
    }

    private sealed class CellConverter : JsonConverter
    {
        public override bool CanConvert(Type objectType) => true;

        public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
        {
            // Only JSON strings are tried: a bare 60 goes on to the error below.
            if (reader.Value is string text && Cells.TryRead(objectType, text, out var value)) return value;
            var place = reader as IJsonLineInfo;
            // An object, array or null has no Value, so the whole token is loaded and quoted as
            // compact JSON.
            var found = reader.Value ?? JToken.Load(reader).ToString(Formatting.None);
            throw new JsonSerializationException($"\"{found}\" is not {Cells.Expected(objectType)}",
                reader.Path, place?.LineNumber ?? 0, place?.LinePosition ?? 0, null);
        }

        public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) =>
            throw new NotSupportedException("only people write this form");
    }

    private sealed class KindNames : ISerializationBinder
    {
        /// <summary>
        /// Matches the bare, case-sensitive name among the types of the assembly that holds
        /// Parameters; the assembly name in the JSON is ignored.
        /// </summary>
        public Type BindToType(string? assemblyName, string typeName) =>
            Array.Find(typeof(Parameters).Assembly.GetTypes(), type => type.Name == typeName)
                ?? throw new JsonSerializationException($"there is no kind \"{typeName}\"");

        public void BindToName(Type serializedType, out string? assemblyName, out string? typeName) =>
            throw new NotSupportedException("only people write this form");
    }
}
