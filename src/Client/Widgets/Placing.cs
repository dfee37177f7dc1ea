using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Puts widgets into their places, in canvas units.</summary>
public static class Placing
{
    /// <summary>Fastened to a corner, a side or the middle of its parent.</summary>
    /// <param name="part">Any component of the object.</param>
    /// <param name="side">Where it's fastened, with the same point of its own.</param>
    /// <param name="x">Inwards from the left or the right; to the right from the middle.</param>
    /// <param name="y">Inwards from the top or the bottom; downwards from the middle.</param>
    /// <param name="width">Its own.</param>
    /// <param name="height">Its own.</param>
    public static T At<T>(this T part, Alignment side, float x, float y, float width, float height) where T : Component
    {
        var rect = RectOf(part);
        Vector2 point = new((int)side % 3 * 0.5f, 1 - (int)side / 3 * 0.5f);
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = point;
        rect.SizeDelta = new(width, height);
        rect.AnchoredPosition = new(point.X == 1 ? -x : x, point.Y == 0 ? y : -y);
        return part;
    }

    /// <summary>As wide as its parent, and fastened to its top or its bottom.</summary>
    public static T Across<T>(this T part, Edge side, float distance, float height, float left = 0, float right = 0) where T : Component
    {
        var rect = RectOf(part);
        rect.Fill(new(left, right, 0, 0));
        rect.SetInset(side, distance, height);
        return part;
    }

    /// <summary>Covers its parent, less what stays free at the sides.</summary>
    public static T Filling<T>(this T part, float left = 0, float right = 0, float top = 0, float bottom = 0) where T : Component
    {
        RectOf(part).Fill(new(left, right, top, bottom));
        return part;
    }

    /// <summary>Its size alone: rows, columns and lists find its place. They keep to it even if its content wants another.</summary>
    public static T Sized<T>(this T part, float width, float height) where T : Component
    {
        RectOf(part).SizeDelta = new(width, height);
        if (part.Object.Get<IWishesSize>() is null) return part;
        var element = part.Object.GetOrAdd<LayoutElement>();
        (element.PreferredWidth, element.PreferredHeight) = (width, height);
        return part;
    }

    /// <summary>Takes the room that is left over in a row or a column.</summary>
    public static T Stretching<T>(this T part, float width = 1, float height = -1) where T : Component
    {
        var element = part.Object.GetOrAdd<LayoutElement>();
        (element.FlexibleWidth, element.FlexibleHeight) = (width, height);
        return part;
    }

    private static UiRect RectOf(Component part) => part.Object.GetOrAdd<UiRect>();
}
