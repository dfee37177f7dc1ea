using System.Collections.Concurrent;
using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace QELLib.Json;

/// <summary>
/// The closed list of types that a "$type" may name, and the names that they have there. A family joins by itself as soon
/// as a record holds a member marked for type names; kinds that live in another assembly than their base are registered.
/// </summary>
public sealed class JsonTypes : ISerializationBinder
{
    private const string CoreModule = "QELLib";

    /// <summary>All of the game's own types carry this name, whichever assembly they come from: it stands in saved games.</summary>
    private const string GameModule = "Simulation";

    private static readonly Assembly Core = typeof(JsonTypes).Assembly;
    private static readonly ConcurrentDictionary<string, Type> Types = new();
    private static readonly ConcurrentDictionary<Type, bool> Families = new();

    public static void Register(params IEnumerable<Type> types)
    {
        foreach (var type in types)
        {
            if (type is { IsAbstract: true } or { ContainsGenericParameters: true }) throw new ArgumentException($"{type} cannot be created");
            if (Types.GetOrAdd(NameOf(type), type) != type) throw new ArgumentException($"there are two types {type}");
        }
    }

    /// <summary>Every kind of a base type or interface, as far as they share its assembly.</summary>
    public static void RegisterFamily(Type root)
    {
        if (!Families.TryAdd(root, true)) return;
        Register(root.Assembly.GetTypes().Where(type => root.IsAssignableFrom(type) && type is { IsAbstract: false, ContainsGenericParameters: false }));
    }

    /// <summary>Types of the library below, such as lists and numbers, never belong to the list.</summary>
    internal static bool IsOurs(Type type) =>
        type.Assembly == Core || Array.Exists(type.Assembly.GetReferencedAssemblies(), reference => reference.Name == CoreModule);

    Type ISerializationBinder.BindToType(string? assemblyName, string typeName) =>
        Types.TryGetValue($"{typeName}, {assemblyName}", out var type)
            ? type
            : throw new JsonSerializationException($"unknown type {typeName}, {assemblyName}");

    void ISerializationBinder.BindToName(Type serializedType, out string? assemblyName, out string? typeName)
    {
        if (!Types.ContainsKey(NameOf(serializedType)))
            throw new JsonSerializationException($"{serializedType} is not among the types that may be named in JSON: register it");
        assemblyName = ModuleOf(serializedType);
        typeName = serializedType.FullName;
    }

    private static string NameOf(Type type) => $"{type.FullName}, {ModuleOf(type)}";
    private static string ModuleOf(Type type) => type.Assembly == Core ? CoreModule : GameModule;
}
