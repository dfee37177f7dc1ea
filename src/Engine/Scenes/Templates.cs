namespace Engine.Scenes;

/// <summary>Prepared trees of scene objects, by name. Nothing in them comes to life; copies of them do.</summary>
public static class Templates
{
    /// <summary>The method runs when somebody asks for the template first.</summary>
    public static void Register(string name, Func<SceneObject> build) => throw new NotSupportedException();

    public static SceneObject? Load(string name) => throw new NotSupportedException();
}
