namespace Engine.Scenes;

/// <summary>While a template or a scene is being built, new objects belong to it, and none of them comes to life.</summary>
internal static class Construction
{
    private static bool _isBuilding;
    private static Scene? _scene;

    /// <summary>None while a template is being built.</summary>
    public static Scene? SceneForRoots => _isBuilding ? _scene : Stage.Active;

    public static void Build(Scene? scene, Action build)
    {
        var before = (_isBuilding, _scene);
        (_isBuilding, _scene) = (true, scene);
        try { build(); }
        finally { (_isBuilding, _scene) = before; }
    }
}
