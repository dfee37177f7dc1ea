using System.Collections.Concurrent;
using System.Reflection;

namespace Engine.Scenes;

/// <summary>All that the engine has to know of a component type, found out once.</summary>
internal sealed class ComponentKind
{
    private static readonly ConcurrentDictionary<Type, ComponentKind> Known = [];

    private ComponentKind(Type type)
    {
        Order = type.GetCustomAttribute<StepOrderAttribute>()?.Order ?? 0;
        Steps = [.. Enum.GetValues<StepMoment>().Where(moment => Overrides(type, "On" + moment))];
        NeedsStart = Steps.Length > 0 || Overrides(type, nameof(Component.OnStart));
    }

    public int Order { get; }

    /// <summary>Only these are called: an idle component costs a frame nothing.</summary>
    public StepMoment[] Steps { get; }

    public bool NeedsStart { get; }

    public static ComponentKind Of(Type type) => Known.GetOrAdd(type, static type => new(type));

    private static bool Overrides(Type type, string moment) =>
        type.GetMethod(moment, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)!.DeclaringType != typeof(Component);
}
