/*
 * Translates between the "$type" names in module files and the classes they stand for, in both
 * directions. NameOf builds the names for the table and for writing, so what is written can be
 * read back.
 */
using Client.Tutorial.Authoring;
using Client.Tutorial.Modules.Triggers;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Client.Tutorial.Modules;

/// <summary>The closed list of records that a "$type" in a module's files may name.</summary>
internal sealed class ModuleKinds : ISerializationBinder
{
    private const string Prefix = "QEL.Tutorial.", Library = "Client";

    private static readonly Type[] Families =
    [
        typeof(Trigger), typeof(Step), typeof(StepComponent), typeof(StepContainer), typeof(Database.DatabaseEntity), typeof(Entity), typeof(Condition),
    ];

    /// <summary>
    /// Built once, from Families, which must stay declared above it because static fields are
    /// initialised in order. Two kinds with the same name would make ToDictionary throw.
    /// </summary>
    private static readonly Dictionary<string, Type> Kinds = typeof(ModuleKinds).Assembly.GetTypes()
        .Where(type => !type.IsAbstract && Array.Exists(Families, family => family.IsAssignableFrom(type)))
        .ToDictionary(NameOf);

    /// <summary>
    /// The assembly name is ignored. An unknown name throws a JsonException, which
    /// TutorialFileHelper.Load logs.
    /// </summary>
    public Type BindToType(string? assemblyName, string typeName) =>
        Kinds.GetValueOrDefault(typeName) ?? throw new JsonSerializationException($"{typeName} is no record of a module");

    public void BindToName(Type serializedType, out string? assemblyName, out string? typeName) =>
        (assemblyName, typeName) = (Library, NameOf(serializedType));

    /// <summary>
    /// The namespace is dropped but outer classes stay, as in
    /// "QEL.Tutorial.Database+DatabaseEntity+DatabaseVehicle". Kinds nested directly in Entity go
    /// by their bare name. Renaming a class therefore breaks stored files.
    /// </summary>
    private static string NameOf(Type kind) =>
        Prefix + (kind.DeclaringType == typeof(Entity) ? kind.Name : kind.FullName![(kind.Namespace!.Length + 1)..]);
}
