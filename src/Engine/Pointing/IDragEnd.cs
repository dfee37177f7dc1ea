/*
 * Hears the end of a drag that started on the object or below it.
 */
namespace Engine.Pointing;

public interface IDragEnd
{
    void OnDragEnd(PointerEvent e);
}
