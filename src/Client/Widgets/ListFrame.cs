using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>The window onto a long list, with a mark at its edge that tells where in it one is.</summary>
public static class ListFrame
{
    private const float ShadowRoom = 8;

    /// <param name="parent">Where it goes.</param>
    /// <param name="direction">From the first row to the last.</param>
    /// <param name="spacing">Between two rows.</param>
    /// <param name="rows">What rows are made from. They are built below the content, and told apart by the names of their objects.</param>
    public static RecyclingList Create(Spot parent, ListDirection direction, float spacing, params ReadOnlySpan<Func<Spot, Component>> rows)
    {
        var frame = Part.Add<Touchable>(parent, "list");
        var scroll = frame.Object.Add<ScrollView>();
        // the edges and shadows of rows must not be cut off
        scroll.Viewport = Part.Add<RectMask>(frame, "window").Filling().Object.Get<UiRect>();
        scroll.Content = Part.Box(scroll.Viewport!, "content").Filling();
        var list = frame.Object.Add<RecyclingList>();
        (list.Scroll, list.Direction, list.Padding) = (scroll, direction, new(ShadowRoom));
        foreach (var build in rows)
        {
            var row = build(scroll.Content);
            list.Templates.Add(new() { Item = row.Object.GetOrAdd<ListItem>(), Spacing = spacing });
        }
        ScrollMark.Create(frame, scroll, direction is ListDirection.Down or ListDirection.Up);
        return list;
    }
}
