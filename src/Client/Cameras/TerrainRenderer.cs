using Engine.Pointing;

namespace Client.Cameras;

/// <summary>Hears taps and drags on the ground. It does nothing with them yet.</summary>
public sealed class TerrainRenderer : SceneSingleton<TerrainRenderer>, IPointerClick, IDragBegin, IDrag, IDragEnd
{
    public void OnPointerClick(PointerEvent e) { }
    public void OnDragBegin(PointerEvent e) { }
    public void OnDrag(PointerEvent e) { }
    public void OnDragEnd(PointerEvent e) { }
}
