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

    /// <summary>The same for something that has its size already.</summary>
    public static T At<T>(this T part, Alignment side, float x = 0, float y = 0) where T : Component =>
        part.At(side, x, y, RectOf(part).SizeDelta.X, RectOf(part).SizeDelta.Y);

    public static T Centered<T>(this T part, float width, float height) where T : Component => part.At(Alignment.MiddleCenter, 0, 0, width, height);

    /// <summary>As high as its parent, and fastened to its left or its right side.</summary>
    public static T Along<T>(this T part, Edge side, float distance, float width, float top = 0, float bottom = 0) where T : Component
    {
        var rect = RectOf(part);
        rect.Fill(new(0, 0, top, bottom));
        rect.SetInset(side, distance, width);
        return part;
    }

    /// <summary>Covers its parent, less the same margin all round.</summary>
    public static T Inset<T>(this T part, float margin) where T : Component => part.Filling(margin, margin, margin, margin);

    /// <summary>Covers the middle of its parent, and grows with it.</summary>
    public static T Covering<T>(this T part, float share) where T : Component
    {
        var rect = RectOf(part.Filling());
        rect.AnchorMin = Vector2.One * (1 - share) / 2;
        rect.AnchorMax = Vector2.One - rect.AnchorMin;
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

    /// <summary>In a row or a column: exactly so wide, whatever its content wants.</summary>
    public static T Wide<T>(this T part, float width) where T : Component
    {
        var element = part.Object.GetOrAdd<LayoutElement>();
        (element.MinWidth, element.PreferredWidth, element.FlexibleWidth) = (width, width, 0);
        RectOf(part).SizeDelta = RectOf(part).SizeDelta with { X = width };
        return part;
    }

    /// <summary>In a row or a column: exactly so high, whatever its content wants.</summary>
    public static T High<T>(this T part, float height) where T : Component
    {
        var element = part.Object.GetOrAdd<LayoutElement>();
        (element.MinHeight, element.PreferredHeight, element.FlexibleHeight) = (height, height, 0);
        RectOf(part).SizeDelta = RectOf(part).SizeDelta with { Y = height };
        return part;
    }

    /// <summary>The row or column above leaves it where it was put.</summary>
    public static T Free<T>(this T part) where T : Component
    {
        part.Object.GetOrAdd<LayoutElement>().IsFree = true;
        return part;
    }

    /// <summary>Room between a layout's edge and its children.</summary>
    public static T Padded<T>(this T layout, float sides, float topAndBottom) where T : LayoutGroup
    {
        layout.Padding = new(sides, sides, topAndBottom, topAndBottom);
        return layout;
    }

    /// <summary>Its children are as wide as the column, or as high as the row.</summary>
    public static T StretchingChildren<T>(this T line) where T : LineLayout
    {
        line.StretchesAcross = true;
        return line;
    }

    public static T FittingWidth<T>(this T part) where T : Component
    {
        part.Object.GetOrAdd<FitToContent>().FitsWidth = true;
        return part;
    }

    public static T FittingHeight<T>(this T part) where T : Component
    {
        part.Object.GetOrAdd<FitToContent>().FitsHeight = true;
        return part;
    }

    private static UiRect RectOf(Component part) => part.Object.GetOrAdd<UiRect>();

    /// <summary>The part of the screen that it covers, in pixels.</summary>
    public static Engine.Values.Rect GetPixels(this UiRect part)
    {
        var (from, to) = (part.Object.ToWorld(new(part.Rect.XMin, part.Rect.YMin, 0)), part.Object.ToWorld(new(part.Rect.XMax, part.Rect.YMax, 0)));
        return new(from.X, from.Y, to.X - from.X, to.Y - from.Y);
    }
}
