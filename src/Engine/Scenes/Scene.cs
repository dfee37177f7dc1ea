namespace Engine.Scenes;

/// <summary>Trees of objects that come and go together.</summary>
public sealed class Scene
{
    internal Scene(string name, bool isLive) => (Name, IsLive) = (name, isLive);

    public string Name { get; }
    public LiveList<SceneObject> Roots { get; } = new();

    /// <summary>While it is being built nothing in it moves.</summary>
    internal bool IsLive { get; set; }

    public override string ToString() => Name;
}
