/*
 * Reflects over the instance fields of a type to list what a copy takes over, and caches the
 * answer by type. Of runs Find, which walks FieldsOf, leads backing fields to their properties,
 * and filters by attribute, type and access. IsPlain and CanBeAuthored judge the types, looking
 * into struct fields and list elements.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using Engine.Storage;

namespace Engine.Scenes;

/// <summary>Finds out, once for each type, what its copies take over.</summary>
internal static class AuthoredMembers
{
    /// <summary>
    /// GetFields leaves out private fields of base types, so FieldsOf asks each level for its own;
    /// DeclaredOnly keeps inherited ones from coming twice.
    /// </summary>
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, AuthoredMember[]> Known = [];
    private static readonly ConcurrentDictionary<Type, bool> Plain = [];

    /// <summary>
    /// The array is shared by all callers for this type, so it must not be changed.
    /// </summary>
    public static AuthoredMember[] Of(Type type) => Known.GetOrAdd(type, static type => [.. Find(type)]);

    /// <summary>No reference in it, however deep; texts count as values.</summary>
    public static bool IsPlain(Type type) => Plain.GetOrAdd(type, static type =>
        type == typeof(string) || type.IsPrimitive || type.IsEnum
            || type.IsValueType && FieldsOf(type).All(field => field.FieldType != type && IsPlain(field.FieldType)));

    /// <summary>All fields, those of its bases first.</summary>
    public static IEnumerable<FieldInfo> FieldsOf(Type type) =>
        type.BaseType is { } parent && parent != typeof(object) && parent != typeof(ValueType)
            ? FieldsOf(parent).Concat(type.GetFields(Own))
            : type.GetFields(Own);

    /// <summary>Whether values of a type can be part of a template at all. What the type doesn't tell, the value will.</summary>
    public static bool CanBeAuthored(Type type)
    {
        // Arrays and lists count as their elements do, at any depth: List<int[]> is judged as int.
        if (type.IsArray) return CanBeAuthored(type.GetElementType()!);
        if (IsList(type)) return CanBeAuthored(type.GetGenericArguments()[0]);
        return IsPlain(type) || type.IsValueType || type.IsInterface || type == typeof(object)
            || type.IsAssignableTo(typeof(IMortal)) || type.IsAssignableTo(typeof(IAsset)) || type.IsAssignableTo(typeof(SignalBase)) || IsRecord(type);
    }

    public static bool IsRecord(Type type) => type.IsDefined(typeof(AuthoredAttribute), inherit: true);
    public static bool IsList(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);

    private static IEnumerable<AuthoredMember> Find(Type type)
    {
        foreach (var field in FieldsOf(type))
        {
            // Attributes written on an auto-property sit on the property, not on its field, so the
            // checks below ask the property where there is one.
            var property = field.IsDefined(typeof(CompilerGeneratedAttribute)) ? PropertyOf(field) : null;
            MemberInfo member = property is null ? field : property;
            if (member.IsDefined(typeof(NotAuthoredAttribute))) continue;
            if (!CanBeAuthored(field.FieldType)) continue;

            // An init accessor counts as a public setter here; a get-only property has none and
            // needs AuthoredAttribute.
            var isOpen = property is null
                ? field.IsPublic && !field.IsInitOnly
                : property.SetMethod is { IsPublic: true } && property.GetMethod is { IsPublic: true };
            // Signals are taken even when private or read-only.
            var isSignal = field.FieldType.IsAssignableTo(typeof(SignalBase));
            if (!isOpen && !isSignal && !member.IsDefined(typeof(AuthoredAttribute))) continue;

            yield return new(field, member.Name,
                IsPlain(field.FieldType), field.FieldType.IsValueType || field.FieldType == typeof(string) || member.IsDefined(typeof(OptionalAttribute)));
        }
    }

    private static PropertyInfo? PropertyOf(FieldInfo field)
    {
        // the compiler calls the field of a property <Name>k__BackingField
        var end = field.Name.IndexOf('>');
        // "<Speed>k__BackingField" has end 6, and [1..6] is "Speed"; a name starting "<>" has end
        // 1 and gives null.
        return field.Name.StartsWith('<') && end > 1 ? field.DeclaringType!.GetProperty(field.Name[1..end], Own) : null;
    }
}
