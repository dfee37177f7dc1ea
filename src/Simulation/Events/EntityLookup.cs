using Simulation.Model.Entities;

namespace Simulation.Events;

/// <summary>Finds what an event names. Something that this world doesn't hold ends the event there.</summary>
public static class EntityLookup
{
    public static T Require<T>(this List<T> entities, int id) where T : SandboxDataChildEntity
    {
        foreach (var entity in entities)
            if (entity.ID == id) return entity;
        throw Missing<T>(id);
    }

    public static T Require<T>(this Dictionary<int, T> entities, int id) where T : SandboxDataChildEntity =>
        entities.TryGetValue(id, out var entity) ? entity : throw Missing<T>(id);

    /// <param name="levels">A table of levels.</param>
    /// <param name="level">From 1.</param>
    public static T RequireLevel<T>(this List<T> levels, int level) =>
        level >= 1 && level <= levels.Count
            ? levels[level - 1]
            : throw new ArgumentOutOfRangeException(nameof(level), level, $"{typeof(T).Name} has {levels.Count} levels");

    private static KeyNotFoundException Missing<T>(int id) => new($"There is no {typeof(T).Name} {id}");
}
