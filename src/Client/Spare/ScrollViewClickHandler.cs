using Engine.Pointing;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>A click on the bare ground of a scroll view, which no drag is.</summary>
public sealed class ScrollViewClickHandler : Component, IPointerDown, IDrag
{
    private bool _isDragging;

    public Signal onClick { get; } = new();

    public void OnPointerDown(PointerEvent e) => _isDragging = false;
    public void OnDrag(PointerEvent e) => _isDragging = true;

    protected override void OnFrame()
    {
        if (!Pointer.IsReleased(PointerButton.Primary) || _isDragging) return;
        if (Pointer.RaycastAll(Pointer.Position) is [var topmost, ..] && topmost.Object == Object) onClick.Raise();
    }
}
