namespace Engine.Pointing;

/// <summary>Takes drags that start on the object or below it. Without this handler the others of a drag are not asked.</summary>
public interface IDrag
{
    void OnDrag(PointerEvent e);
}
