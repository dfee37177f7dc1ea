using System.Reflection;
using Client.Widgets;
using Engine.Running;
using Engine.Scenes;

namespace Client.Startup;

/// <summary>Finds and runs what is marked with <see cref="WorldReadyAttribute"/>.</summary>
internal static class LoadSteps
{
    private static readonly ILookup<LoadStep, MethodInfo> Marked = Marks.Find<WorldReadyAttribute>()
        .OrderBy(found => found.Mark.Order).ThenBy(found => $"{found.Method.DeclaringType}.{found.Method.Name}", StringComparer.Ordinal)
        .ToLookup(found => found.Mark.Step, found => found.Method);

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
