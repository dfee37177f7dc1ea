using Engine.Scenes;

namespace Client.Overlays;

/// <summary>A part of an overlay that leaves it for a layer, so that no label of one place covers a key of another.</summary>
public interface IOverlayChild
{
    OverlayChildType ChildType { get; }

    void SetParent(SceneObject parent);
}
