/*
 * Decides how Json.NET treats each type. CreateContract attaches the fixed converters,
 * CreateObjectContract registers the types that marked members may hold with JsonTypes, and
 * CreateMemberValueProvider wraps access to members in a PatientValueProvider. The resolver keeps
 * finished contracts, so this work is done when a type is first met and not for each value.
 */
using System.Reflection;
using Engine.Pictures;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace QELLib.Json;

/// <summary>Writes the engine's values as small objects of their coordinates, and lists the kinds of polymorphic members.</summary>
public class QELContractResolver : DefaultContractResolver
{
    private static readonly Dictionary<Type, JsonConverter> Converters = new()
    {
        [typeof(Vector2)] = new Vector2Converter(),
        [typeof(Vector3)] = new Vector3Converter(),
        [typeof(Quaternion)] = new QuaternionConverter(),
        [typeof(Bounds)] = new BoundsConverter(),
        [typeof(Sprite)] = new NameConverter(),
        [typeof(Material)] = new NameConverter(),
        [typeof(Font)] = new NameConverter(),
    };

    protected override JsonContract CreateContract(Type objectType)
    {
        var contract = base.CreateContract(objectType);
        // Looked up without the nullable wrapper, so Vector3? shares the converter of Vector3. It
        // replaces whatever converter the base class has chosen.
        if (Converters.TryGetValue(Nullable.GetUnderlyingType(objectType) ?? objectType, out var converter)) contract.Converter = converter;
        return contract;
    }

    /// <summary>
    /// Passes the base method along uncalled, so that the faster provider is made only once the
    /// member is busy.
    /// </summary>
    protected override IValueProvider CreateMemberValueProvider(MemberInfo member) => new PatientValueProvider(member, base.CreateMemberValueProvider);

    protected override JsonObjectContract CreateObjectContract(Type objectType)
    {
        var contract = base.CreateObjectContract(objectType);
        // Runs while the contract is built, before a member of it is read or written, so the type
        // names are known in time.
        foreach (var member in contract.Properties)
            if (!member.Ignored && (IsMarked(member.TypeNameHandling) || IsMarked(member.ItemTypeNameHandling) || IsMarked(contract.ItemTypeNameHandling)))
                ListKinds(member.PropertyType);
        return contract;
    }

    private static bool IsMarked(TypeNameHandling? handling) => handling is not (null or TypeNameHandling.None);

    /// <summary>
    /// Digs through arrays and type arguments to the types inside: Dictionary&lt;string,
    /// List&lt;TItem&gt;&gt; leads to TItem, while the containers and string fail IsOurs and are
    /// not registered.
    /// </summary>
    private static void ListKinds(Type? declared)
    {
        if (declared is null) return;
        if (declared.IsArray) ListKinds(declared.GetElementType());
        foreach (var argument in declared.GetGenericArguments()) ListKinds(argument);
        if (JsonTypes.IsOurs(declared)) JsonTypes.RegisterFamily(declared);
    }
}
