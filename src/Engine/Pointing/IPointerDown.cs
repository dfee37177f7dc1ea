/*
 * Hears a press; the object that gets it also gets the release, wherever that happens.
 */
namespace Engine.Pointing;

public interface IPointerDown
{
    void OnPointerDown(PointerEvent e);
}
