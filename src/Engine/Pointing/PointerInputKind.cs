/*
 * Tells which kind of window report a PointerInput carries.
 */
namespace Engine.Pointing;

internal enum PointerInputKind
{
    Move,
    Down,
    Up,
    Wheel,
    Leave,
}
