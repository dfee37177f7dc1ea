/*
 * Walks the object graph breadth first from the static fields of the listed assemblies, so the
 * first way that reaches an object is a shortest one. Find takes steps from a queue, and Follow
 * adds one for each field or array item that may lead further. Each step points back to the one
 * before, from which Way builds the text once an object is reported.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Player;

/// <summary>Tells who holds on to something that should be gone: follows all references from the static fields of the game.</summary>
public static class Keepers
{
    /// <summary>
    /// GetFields leaves out the private fields of base types, so each type is asked for its own
    /// only and Lineage supplies the bases.
    /// </summary>
    private const BindingFlags Own = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly string[] Assemblies = ["Engine", "QELLib", "Simulation", "Client", "Art", "Velora"];
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Fields = [];

    /// <summary>The shortest way to each such object, as a row of fields. What lies behind one isn't looked at.</summary>
    public static List<string> Find(Func<object, bool> isUnwanted)
    {
        List<string> found = [];
        // Compared by reference, so circles end, and objects that count as equal are still looked
        // at one by one.
        HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
        Queue<Step> open = new(ListStatics());
        while (open.TryDequeue(out var step))
        {
            if (step.Value is not { } value || !seen.Add(value)) continue;
            if (isUnwanted(value)) found.Add($"{step.Way} ({value.GetType().Name})");
            else foreach (var next in Follow(step, value)) open.Enqueue(next);
        }
        return found;
    }

    /// <summary>
    /// Static fields of open generic types can't be read; closed forms come in as bases of other
    /// types, through Lineage.
    /// </summary>
    private static IEnumerable<Step> ListStatics() =>
        AppDomain.CurrentDomain.GetAssemblies().Where(assembly => Assemblies.Contains(assembly.GetName().Name))
            .SelectMany(assembly => assembly.GetTypes()).SelectMany(Lineage).Distinct()
            .Where(type => !type.ContainsGenericParameters && Assemblies.Contains(type.Assembly.GetName().Name))
            .SelectMany(type => type.GetFields(Own | BindingFlags.Static)).Where(field => !field.IsLiteral && MayLeadOn(field.FieldType))
            .Select(field => new Step(null, $"{field.DeclaringType!.Name}.{field.Name}", field.GetValue(null)));

    private static IEnumerable<Step> Follow(Step from, object value)
    {
        if (value is Array array) return MayLeadOn(array.GetType().GetElementType()!) ? array.Cast<object?>().Select(item => new Step(from, "[]", item)) : [];
        return FieldsOf(value.GetType()).Select(field => new Step(from, field.Name, field.GetValue(value)));
    }

    private static FieldInfo[] FieldsOf(Type type) => Fields.GetOrAdd(type, static type =>
        [.. Lineage(type).SelectMany(at => at.GetFields(Own | BindingFlags.Instance)).Where(field => MayLeadOn(field.FieldType))]);

    /// <summary>
    /// Primitives must be ruled out before FieldsOf, or the recursion would not end: an int has a
    /// field of type int. Other structs count only if some field of theirs leads on.
    /// </summary>
    private static bool MayLeadOn(Type type) =>
        !type.IsPrimitive && !type.IsPointer && !type.IsFunctionPointer && type != typeof(string) && !type.IsAssignableTo(typeof(MemberInfo))
        && (!type.IsValueType || FieldsOf(type).Length > 0);

    private static IEnumerable<Type> Lineage(Type type) => type.BaseType is { } parent ? Lineage(parent).Append(type) : [type];

    private sealed record Step(Step? From, string Field, object? Value)
    {
        public string Way => From is null ? Field : $"{From.Way} > {Field}";
    }
}
