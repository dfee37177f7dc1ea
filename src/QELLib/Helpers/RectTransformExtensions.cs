using Engine.Interface;

namespace QELLib.Helpers;

public static class RectTransformExtensions
{
    /// <summary>
    /// Fastens a rectangle to a point, a side or all of its parent, at a distance.
    /// <see cref="AnchorPresets.BottomStretch"/> only sets the distance.
    /// </summary>
    public static void SetAnchor(this UiRect source, AnchorPresets align, int offsetX = 0, int offsetY = 0)
    {
        source.AnchoredPosition = new(offsetX, offsetY);
        (Vector2 Min, Vector2 Max)? anchors = align switch
        {
            >= AnchorPresets.TopLeft and <= AnchorPresets.BottomRight => (PointOf((int)align), PointOf((int)align)),
            AnchorPresets.VertStretchLeft => (new(0, 0), new(0, 1)),
            AnchorPresets.VertStretchRight => (new(1, 0), new(1, 1)),
            AnchorPresets.VertStretchCenter => (new(0.5f, 0), new(0.5f, 1)),
            AnchorPresets.HorStretchTop => (new(0, 1), new(1, 1)),
            AnchorPresets.HorStretchMiddle => (new(0, 0.5f), new(1, 0.5f)),
            AnchorPresets.HorStretchBottom => (new(0, 0), new(1, 0)),
            AnchorPresets.StretchAll => (new(0, 0), new(1, 1)),
            _ => null,
        };
        if (anchors is { } found) (source.AnchorMin, source.AnchorMax) = found;
    }

    public static void SetPivot(this UiRect source, PivotPresets preset)
    {
        if (Enum.IsDefined(preset)) source.Pivot = PointOf((int)preset);
    }

    /// <summary>The nine points of a rectangle, from the upper left as one reads.</summary>
    private static Vector2 PointOf(int place) => new(place % 3 * 0.5f, 1 - place / 3 * 0.5f);
}
