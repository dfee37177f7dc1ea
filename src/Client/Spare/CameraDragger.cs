using Client.Cameras;
using Engine.Pointing;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>Lets the player drag the map by a part of the interface.</summary>
public sealed class CameraDragger : Component, IDragBegin, IDrag, IDragEnd
{
    public void OnDragBegin(PointerEvent e) => TerrainRenderer.Current?.OnDragBegin(e);
    public void OnDrag(PointerEvent e) => TerrainRenderer.Current?.OnDrag(e);
    public void OnDragEnd(PointerEvent e) => TerrainRenderer.Current?.OnDragEnd(e);
}
