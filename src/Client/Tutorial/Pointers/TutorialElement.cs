using Client.Interface.Tooltips;
using Engine.Scenes;

namespace Client.Tutorial.Pointers;

/// <summary>The facts that the guided start's pointers need to know of their target.</summary>
public abstract class TutorialElement : Component
{
    public enum Origin { World, UI, WorldUI }

    /// <summary>The side of the target on which the pointer stands.</summary>
    public UIPivot Anchor;

    public bool UseRect { get; set; }

    public abstract Origin ElementOrigin { get; }
    public abstract Vector3 ArrowPosition { get; }
    public abstract Rect Rect { get; }
    public virtual Vector2 AnchorMin => new(0.5f, 0.5f);
    public virtual Vector2 AnchorMax => new(0.5f, 0.5f);
    public virtual Vector2 Pivot => new(0.5f, 0.5f);
}
