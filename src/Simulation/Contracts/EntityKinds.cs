using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts;

/// <summary>Contracts name a kind of entity by its class, such as "CityData".</summary>
internal static class EntityKinds
{
    private static readonly Dictionary<string, Type> ByName = typeof(SandboxDataChildEntity).Assembly.GetTypes()
        .Where(typeof(SandboxDataChildEntity).IsAssignableFrom)
        .ToDictionary(type => type.Name);

    public static Type? Find(string? name) => ByName.GetValueOrDefault(name ?? "");

    /// <summary>Finds the things of exactly that class.</summary>
    public static SandboxDataChildEntity[] FindAll(SandboxData sandbox, string? name) =>
        [.. sandbox.DataChildEntityList.Where(entity => entity.GetType().Name == name)];
}
