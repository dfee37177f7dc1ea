/*
 * Gives each readable property a test that compares its value with that of a newly made record of
 * the same runtime type, and skips it if they are the same. Whoever reads the files must therefore
 * start from the same defaults.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Newtonsoft.Json.Serialization;

namespace World.Output;

/// <summary>Leaves out what a new record has anyway, so that a file shows what somebody decided.</summary>
public sealed class SparseRecords : QELContractResolver
{
    private static readonly JsonSerializer Plain =
        JsonSerializer.Create(new() { ContractResolver = new QELContractResolver(), SerializationBinder = new JsonTypes() });

    /// <summary>
    /// One new record for each type, made on first need by a constructor without parameters. They
    /// are shared, so nothing may change them.
    /// </summary>
    private readonly ConcurrentDictionary<Type, object> _fresh = new();

    protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
    {
        var property = base.CreateProperty(member, memberSerialization);
        if (property is { Readable: true, Ignored: false, ValueProvider: { } values })
            property.ShouldSerialize = record =>
                !IsSame(values.GetValue(record), values.GetValue(_fresh.GetOrAdd(record.GetType(), type => Activator.CreateInstance(type)!)));
        return property;
    }

    /// <summary>
    /// Simple values compare by Equals, so a 0 is written where a new record has 5. Records compare
    /// property by property; what has a converter or is no plain object compares as the JSON that
    /// Plain makes.
    /// </summary>
    private bool IsSame(object? value, object? fresh) => (value, fresh) switch
    {
        (null, null) => true,
        (null, _) or (_, null) => false,
        (IConvertible, _) => value.Equals(fresh),
        (ICollection list, ICollection { Count: 0 }) => list.Count == 0,
        _ when value.GetType() != fresh.GetType() => false,
        _ => ResolveContract(value.GetType()) is JsonObjectContract { Converter: null } contract
            ? contract.Properties.All(property => property.Ignored || IsSame(property.ValueProvider!.GetValue(value), property.ValueProvider.GetValue(fresh)))
            : JToken.DeepEquals(JToken.FromObject(value, Plain), JToken.FromObject(fresh, Plain)),
    };
}
