/*
 * Finds the static methods marked as previews in two assemblies by reflection, and keeps an action
 * for each under its name. Nothing is invoked until such an action is called.
 */
using System.Reflection;
using Engine.Application;

namespace Desktop.Previews;

/// <summary>Everything that can be opened alone, by name.</summary>
public static class PreviewList
{
    /// <summary>
    /// Must stay above All: static fields are set in the order of the text, and Find would
    /// otherwise get null.
    /// </summary>
    private static readonly string[] Homes = ["Velora", "Client"];

    public static readonly SortedDictionary<string, Action> All = Find(Homes);

    /// <summary>The names of those that the client brings along. The others show land and models.</summary>
    public static IEnumerable<string> Screens => Find(["Client"]).Keys;

    private static SortedDictionary<string, Action> Find(string[] homes)
    {
        // Add throws on a name that is already there, so names must differ across both assemblies
        // by more than upper and lower case.
        var found = new SortedDictionary<string, Action>(StringComparer.OrdinalIgnoreCase);
        foreach (var type in homes.SelectMany(home => Assembly.Load(home).GetTypes()))
            foreach (var method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (method.GetCustomAttribute<PreviewAttribute>() is { } preview)
                    found.Add(preview.Name ?? method.Name.ToLowerInvariant(), () => Open(method));
        return found;
    }

    /// <summary>
    /// Invoke wraps what the preview throws. The inner exception is thrown on with its own stack
    /// trace, so that callers can catch it by its type, as Main does.
    /// </summary>
    private static void Open(MethodInfo preview)
    {
        try { preview.Invoke(null, null); }
        catch (TargetInvocationException e) when (e.InnerException is not null)
        {
            System.Runtime.ExceptionServices.ExceptionDispatchInfo.Throw(e.InnerException);
        }
    }
}
