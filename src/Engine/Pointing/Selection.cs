using Engine.Scenes;

namespace Engine.Pointing;

/// <summary>The one object that was pressed last, if it takes presses; a field that is being typed in, a button that waits for its second tap.</summary>
public static class Selection
{
    public static SceneObject? Current { get; private set; }

    public static void Set(SceneObject? chosen) => Current = chosen;
    public static void Clear() => Set(null);
}
