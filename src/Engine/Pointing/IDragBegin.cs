/*
 * Hears a drag begin, after which its press no longer becomes a click.
 */
namespace Engine.Pointing;

public interface IDragBegin
{
    void OnDragBegin(PointerEvent e);
}
