using Engine.Scenes;

namespace Client.Overlays.Elements;

/// <summary>The icons over one thing on the map.</summary>
public abstract class UIOverlayElementBase : Component
{
    public abstract void Refresh();
}
