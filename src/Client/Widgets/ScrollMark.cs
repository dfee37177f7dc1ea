/*
 * Lays a track along the right or lower edge of a frame and moves a thumb in it. Create fixes the
 * track; OnAfterWorld then reads the view's sizes and position and sets the thumb's anchors as
 * shares of the track, so nobody has to report a scroll.
 */
using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A thin mark at the edge of a scrolled content: as long as the part in view, and hidden when all of it is.</summary>
public sealed class ScrollMark : Component
{
    private const float Thickness = 7, Shortest = 0.06f;

    public ScrollView Scroll = null!;
    public Image Mark = null!;
    public bool IsVertical;

    internal static void Create(Spot frame, ScrollView scroll, bool isVertical)
    {
        var way = Part.Box(frame, "scroll mark");
        if (isVertical) way.At(Alignment.MiddleRight, -Thickness - 3, 0, Thickness, 0);
        else way.At(Alignment.LowerCenter, 0, -Thickness - 3, 0, Thickness);
        way.AnchorMin = isVertical ? new(1, 0) : Vector2.Zero;
        way.AnchorMax = isVertical ? Vector2.One : new(1, 0);
        var mark = Part.Plate(way, "thumb").Filling();
        mark.TakesHits = false;
        way.Object.Add(new ScrollMark { Scroll = scroll, IsVertical = isVertical, Mark = mark });
    }

    protected override void OnAfterWorld()
    {
        var window = Scroll.Viewport ?? Scroll.Get<UiRect>()!;
        // A window of 300 over a content of 1200 gives 0.25; the floor of 1 keeps an empty content
        // from dividing by zero.
        var share = IsVertical ? window.Height / MathF.Max(1, Scroll.Content.Height) : window.Width / MathF.Max(1, Scroll.Content.Width);
        var isLong = share < 0.999f;
        if (Mark.Enabled != isLong) Mark.Enabled = isLong;
        if (!isLong) return;

        share = MathF.Max(Shortest, share);
        var position = Scroll.NormalizedPosition;
        // The thumb can travel only what its own length leaves free: with a share of 0.25,
        // position 1 puts it from 0.75 to 1.
        var start = (IsVertical ? position.Y : position.X) * (1 - share);
        Mark.Rect.AnchorMin = IsVertical ? new(0, start) : new(start, 0);
        Mark.Rect.AnchorMax = IsVertical ? new(1, start + share) : new(start + share, 1);
    }
}
