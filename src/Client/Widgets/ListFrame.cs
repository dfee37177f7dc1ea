using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>The window onto a long list, with a mark at its edge that tells where in it one is.</summary>
public static class ListFrame
{
    /// <summary>Between the window and its rows: their edges and shadows must not be cut off.</summary>
    public const float ShadowRoom = 8;

    /// <param name="parent">Where it goes.</param>
    /// <param name="direction">From the first row to the last.</param>
    /// <param name="spacing">Between two rows.</param>
    /// <param name="rows">The originals of the rows. They are built below the content, and told apart by the names of their objects.</param>
    public static RecyclingList Create(Spot parent, ListDirection direction, float spacing, params ReadOnlySpan<Func<Spot, Component>> rows)
    {
        var scroll = CreateWindow(parent, "list", direction is ListDirection.Down or ListDirection.Up);
        var list = scroll.Object.Add(new RecyclingList { Scroll = scroll, Direction = direction, Padding = new(ShadowRoom) });
        foreach (var build in rows)
        {
            var row = build(scroll.Content).Hidden();
            list.Templates.Add(new() { Item = row.Object.GetOrAdd<ListItem>(), Spacing = spacing });
        }
        return list;
    }

    internal static ScrollView CreateWindow(Spot parent, string name, bool isVertical)
    {
        var frame = Part.Add<Touchable>(parent, name).Stock();
        var window = Part.Add<RectMask>(frame, "window").Filling().Get<UiRect>()!;
        var content = Part.Box(window, "content").Filling();
        var scroll = frame.Object.Add(new ScrollView { Viewport = window, Content = content, IsVertical = isVertical, IsHorizontal = !isVertical });
        ScrollMark.Create(frame, scroll, isVertical);
        if (!isVertical) ScrollArrows.Create(frame, scroll);
        return scroll;
    }
}
