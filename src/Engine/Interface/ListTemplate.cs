using Engine.Scenes;

namespace Engine.Interface;

/// <summary>From what a list makes its items.</summary>
[Authored]
public sealed class ListTemplate
{
    /// <summary>The original of all items. It's never shown itself.</summary>
    public ListItem Item = null!;

    /// <summary>Left free behind each of its items.</summary>
    public float Spacing;

    public string Name => Item.Object.Name;
}
