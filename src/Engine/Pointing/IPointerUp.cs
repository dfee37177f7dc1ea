namespace Engine.Pointing;

/// <summary>Hears the release of a press that began on the object, wherever the pointer is by then.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent e);
}
