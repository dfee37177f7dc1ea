using Engine.Scenes;

namespace Engine.Interface;

/// <summary>From what a list makes its items.</summary>
[Authored]
public sealed class ListTemplate
{
    /// <summary>It's copied, and never shown itself.</summary>
    public ListItem Item = null!;

    /// <summary>Left free behind each of its items.</summary>
    public float Spacing;

    public string Name => Item.Object.Name;
}
