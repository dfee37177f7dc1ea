namespace Engine.Scenes;

/// <summary>Makes living trees from templates, and from rows that are alive themselves.</summary>
public static class Copying
{
    /// <summary>Copies the whole object that a component sits on, and returns the copy's component.</summary>
    public static T Copy<T>(this T component, SceneObject? parent = null, bool keepWorld = false) where T : Component
    {
        component.Object.Copy(component, out var copy, parent, keepWorld);
        return (T)copy!;
    }
}
