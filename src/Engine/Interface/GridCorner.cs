/*
 * Names the corner where a grid's first cell lies, UpperLeft by default.
 */
namespace Engine.Interface;

public enum GridCorner
{
    UpperLeft,
    UpperRight,
    LowerLeft,
    LowerRight,
}
