using System.Reflection;
using Engine.Running;
using Engine.Scenes;

namespace Client.Startup;

/// <summary>Finds and runs what is marked with <see cref="WorldReadyAttribute"/>.</summary>
internal static class LoadSteps
{
    private const BindingFlags OwnStatic = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ILookup<LoadStep, MethodInfo> Marked = (
        from type in typeof(LoadSteps).Assembly.GetTypes()
        from method in type.GetMethods(OwnStatic)
        let mark = method.GetCustomAttribute<WorldReadyAttribute>()
        where mark is not null
        orderby mark.Order, type.FullName, method.Name
        select (mark.Step, method)).ToLookup(found => found.Step, found => found.method);

    /// <summary>The steps from one to another. No frame passes unless one of their methods waits.</summary>
    public static IEnumerator<Wait?> Run(Component runner, LoadStep first, LoadStep last)
    {
        for (var step = first; step <= last; step++)
            foreach (var method in Marked[step])
                if (Start(runner, method) is { KeepWaiting: true } work) yield return work;
    }

    /// <summary>A feature that fails must not keep the player out of the world.</summary>
    private static Wait? Start(Component runner, MethodInfo method)
    {
        try
        {
            return method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, null, null) switch
            {
                IEnumerator<Wait?> routine => runner.StartRoutine(routine),
                Task task => (Wait)task,
                _ => null,
            };
        }
        catch (Exception e)
        {
            Logger.LogException(e, method.DeclaringType!.Name, "did not get ready");
            return null;
        }
    }
}
