namespace Engine.Pointing;

/// <summary>Hears a press and release on the same object, without a drag between them.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent e);
}
