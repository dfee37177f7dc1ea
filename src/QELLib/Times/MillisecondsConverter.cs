/*
 * Carries a time struct through Json.NET as a plain number. A subclass supplies the two
 * conversions and the member name that ReadObject looks up in the object form. ReadJson picks the
 * form by the current token, while WriteJson knows just the number and null.
 */
using System.Globalization;
using System.Numerics;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace QELLib.Times;

/// <summary>Writes a time value as its bare milliseconds. Older files hold an object with the number inside, which is read too.</summary>
public abstract class MillisecondsConverter<T>(string memberOfObject) : JsonConverter where T : struct
{
    protected abstract T Create(long milliseconds);
    protected abstract long MillisecondsOf(T value);

    /// <summary>
    /// Unwraps a nullable type first, so that T? is handled as well as T.
    /// </summary>
    public override bool CanConvert(Type objectType) => (Nullable.GetUnderlyingType(objectType) ?? objectType) == typeof(T);

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        if (value is null) writer.WriteNull();
        else writer.WriteValue(MillisecondsOf((T)value));
    }

    /// <summary>
    /// Null becomes 0 milliseconds for a plain T. Strings and fractions are refused, not converted.
    /// </summary>
    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer) => reader.TokenType switch
    {
        JsonToken.Integer => Create(ToLong(reader.Value)),
        // a member that may be missing stays missing
        JsonToken.Null => Nullable.GetUnderlyingType(objectType) is null ? Create(0) : null,
        JsonToken.StartObject => Create(ReadObject(reader)),
        _ => throw new JsonSerializationException($"unknown {typeof(T).Name} {reader.TokenType} {Convert.ToString(reader.Value, CultureInfo.InvariantCulture)}"),
    };

    private long ReadObject(JsonReader reader) =>
        JObject.Load(reader)[memberOfObject] is { } number
            ? number.Value<long>()
            : throw new JsonSerializationException($"no {memberOfObject} on {typeof(T).Name} object");

    /// <summary>
    /// Json.NET gives an integer beyond 64 bits as a BigInteger, which Convert can't take; the
    /// check puts the number into the error.
    /// </summary>
    private static long ToLong(object? integer) =>
        integer is BigInteger ? throw new InvalidCastException($"{integer} is no 64-bit number") : Convert.ToInt64(integer, CultureInfo.InvariantCulture);
}
