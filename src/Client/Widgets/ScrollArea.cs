using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A column or a row that scrolls when it's longer than its place. In a sheet it asks for as much height as its content has.</summary>
public sealed class ScrollArea : Component, IWishesSize
{
    public ScrollView Scroll = null!;

    /// <summary>The part that scrolls; build into it.</summary>
    public LineLayout Content = null!;

    public static ScrollArea Create(Spot parent, float spacing = 10, bool isSideways = false)
    {
        var scroll = ListFrame.CreateWindow(parent, "scroll area", !isSideways);
        var rect = scroll.Content;
        LineLayout line = isSideways ? rect.Object.Add<RowLayout>().FittingWidth() : rect.Object.Add<ColumnLayout>().FittingHeight();
        line.Padded(ListFrame.ShadowRoom, ListFrame.ShadowRoom).StretchingChildren().Spacing = spacing;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (isSideways ? Vector2.Zero : Vector2.Up, isSideways ? Vector2.Up : Vector2.One, Vector2.Up);
        rect.SizeDelta = rect.AnchoredPosition = Vector2.Zero;
        return scroll.Object.Add(new ScrollArea { Scroll = scroll, Content = line });
    }

    public void MoveToStart() => Scroll.NormalizedPosition = Vector2.Up;

    public SizeWish GetWish(Axis axis) => axis == Axis.Vertical ? new(0, Content.GetWish(axis).Preferred) : new(0, 0, 1);
}
