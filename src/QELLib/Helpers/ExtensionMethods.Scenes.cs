using Engine.Scenes;

namespace QELLib.Helpers;

public static partial class ExtensionMethods
{
    /// <summary>The first object of that name below this one, or this one itself.</summary>
    /// <param name="node">Where to begin.</param>
    /// <param name="name">Upper and lower case count.</param>
    /// <param name="includeCurrentTransform">Whether the beginning itself may be the answer.</param>
    /// <param name="isExact">Off, a name that contains the text will do.</param>
    public static SceneObject? FindByName(this SceneObject node, string name, bool includeCurrentTransform, bool isExact) =>
        includeCurrentTransform && IsNamed(node, name, isExact) ? node : node.RecursiveFind(name, isExact);

    /// <summary>Looks below a child before it goes on to the next.</summary>
    public static SceneObject? RecursiveFind(this SceneObject node, string name, bool isExact)
    {
        foreach (var child in node.Children)
        {
            if (IsNamed(child, name, isExact)) return child;
            if (child.RecursiveFind(name, isExact) is { } found) return found;
        }
        return null;
    }

    public static T? FindComponent<T>(this SceneObject node, string name, bool isExact, bool includeCurrent) where T : class =>
        node.FindByName(name, includeCurrent, isExact)?.Get<T>();

    public static T? GetOrAddComponent<T>(this SceneObject? sceneObject) where T : Component, new() =>
        sceneObject.IsAlive() ? sceneObject.GetOrAdd<T>() : null;

    private static bool IsNamed(SceneObject node, string name, bool isExact) =>
        isExact ? node.Name == name : node.Name.Contains(name, StringComparison.Ordinal);
}
