namespace Engine.Scenes;

/// <summary>How to find things from here. Types may be classes, abstract or generic bases, and interfaces.</summary>
public sealed partial class SceneObject
{
    /// <summary>The first component of a type.</summary>
    public T? Get<T>() where T : class
    {
        for (var i = 0; i < _components.Count; i++)
            if (_components[i] is T found) return found;
        return null;
    }

    /// <summary>True for the other object itself, and for all below it.</summary>
    public bool IsWithin(SceneObject other) => this == other || Parent?.IsWithin(other) == true;

    public List<T> GetAll<T>() where T : class
    {
        var found = new List<T>();
        GetHere(found);
        return found;
    }

    /// <summary>On this object or the nearest one above.</summary>
    public T? GetAbove<T>() where T : class => Get<T>() ?? Parent?.GetAbove<T>();

    /// <summary>On this object and below it, in the order of the tree. Switched-off branches are left out unless asked for.</summary>
    public List<T> GetBelow<T>(bool evenInactive = false) where T : class
    {
        var found = new List<T>();
        GetBelow(found, evenInactive);
        return found;
    }

    /// <summary>The same into a list that is there already.</summary>
    public void GetBelow<T>(List<T> found, bool evenInactive = false) where T : class
    {
        GetHere(found);
        for (var i = 0; i < _children.Count; i++)
            if (evenInactive || _children[i].ActiveSelf) _children[i].GetBelow(found, evenInactive);
    }

    /// <summary>The first of those that <see cref="GetBelow{T}(bool)"/> finds.</summary>
    public T? GetFirstBelow<T>(bool evenInactive = false) where T : class
    {
        var found = Get<T>();
        for (var i = 0; i < _children.Count && found is null; i++)
            if (evenInactive || _children[i].ActiveSelf) found = _children[i].GetFirstBelow<T>(evenInactive);
        return found;
    }

    /// <summary>A descendant by the names on the way to it: "Head/Close".</summary>
    public SceneObject? Find(string path)
    {
        SceneObject? at = this;
        foreach (var name in path.Split('/')) at = at?.FindChild(name);
        return at;
    }

    /// <summary>The first descendant, each branch to its end before the next, with this name or one that contains it.</summary>
    public SceneObject? FindBelow(string name, bool containing = false)
    {
        foreach (var child in _children)
        {
            if (containing ? child.Name.Contains(name, StringComparison.Ordinal) : child.Name == name) return child;
            if (child.FindBelow(name, containing) is { } found) return found;
        }
        return null;
    }

    private SceneObject? FindChild(string name)
    {
        foreach (var child in _children)
            if (child.Name == name) return child;
        return null;
    }

    private void GetHere<T>(List<T> found) where T : class
    {
        for (var i = 0; i < _components.Count; i++)
            if (_components[i] is T one) found.Add(one);
    }
}
