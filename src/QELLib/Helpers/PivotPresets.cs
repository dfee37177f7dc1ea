/*
 * SetPivot computes points from these numbers, three to a row, so their order matters.
 */
namespace QELLib.Helpers;

public enum PivotPresets
{
    TopLeft,
    TopCenter,
    TopRight,
    MiddleLeft,
    MiddleCenter,
    MiddleRight,
    BottomLeft,
    BottomCenter,
    BottomRight,
}
