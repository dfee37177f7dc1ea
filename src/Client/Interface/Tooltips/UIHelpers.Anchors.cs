/*
 * Min and Max are fractions of the parent, Pivot of the rectangle itself.
 */
namespace Client.Interface.Tooltips;

public static partial class UIHelpers
{
    public readonly record struct Anchors(Vector2 Min, Vector2 Max, Vector2 Pivot);
}
