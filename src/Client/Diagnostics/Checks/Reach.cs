using Engine.Interface.Surveys;
using Engine.Pointing;
using Engine.Scenes;

namespace Client.Diagnostics.Checks;

/// <summary>Finds the part that would get a click.</summary>
public static class Reach
{
    /// <summary>In a rectangle, from its middle outwards.</summary>
    private static readonly float[] Shares = [0.5f, 0.25f, 0.75f, 0.08f, 0.92f];

    /// <summary>The thing itself if it takes clicks, else the nearest one above it that does.</summary>
    public static SceneObject? FindTaker(SceneObject? thing) =>
        Pointer.FindHandler<IPointerClick>(thing) is var clicked && Pointer.FindHandler<IPointerDown>(thing) is { } pressed
        && (clicked is null || pressed.IsWithin(clicked)) ? pressed : clicked;

    /// <summary>The topmost thing at a pixel, whether it does anything with clicks or only stands in their way.</summary>
    public static SceneObject? FindHit(Vector2 pixel) => Pointer.RaycastAll(pixel) is [var first, ..] ? first.Object : null;

    /// <summary>Pixels spread over the part of a rectangle that is in the window, the middle first.</summary>
    public static IEnumerable<Vector2> Spread(Rect box)
    {
        box = box.Within(ScreenSurvey.Window);
        return box is { Width: >= 1, Height: >= 1 } ? Shares.SelectMany(y => Shares.Select(x => box.Min + box.Size * new Vector2(x, y))) : [];
    }

    /// <summary>A pixel in a rectangle at which a click comes to this taker.</summary>
    public static Vector2? FindPixel(SceneObject taker, Rect box) =>
        Spread(box).Where(pixel => FindTaker(FindHit(pixel)) == taker).Cast<Vector2?>().FirstOrDefault();
}
