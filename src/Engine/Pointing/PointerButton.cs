/*
 * The values index Pointer's tracks and become ids -1, -2 and -3, so they must run from 0 without
 * gaps.
 */
namespace Engine.Pointing;

public enum PointerButton
{
    Primary,
    Secondary,
    Middle,
}
