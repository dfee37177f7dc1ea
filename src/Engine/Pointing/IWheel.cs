/*
 * Hears wheel notches, in e.Wheel; those taken by a handler stay out of Pointer.WheelOverWorld.
 */
namespace Engine.Pointing;

public interface IWheel
{
    void OnWheel(PointerEvent e);
}
