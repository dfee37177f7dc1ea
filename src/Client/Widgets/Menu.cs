using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A small plate with an arrow towards what it belongs to. It's a column, as high as what is built into it: text, tiles, keys.</summary>
public sealed class Menu : Component
{
    private const float ArrowReach = 7;

    public UiRect Arrow = null!;

    public static Menu Create(Spot parent, float width = 240)
    {
        var column = Part.Column(parent, "menu", 12).Stock().Padded(16, 16).StretchingChildren().FittingHeight().Wide(width);
        Part.Ground(column, "plate/tooltip").TakesHits = true;
        var menu = new Menu { Arrow = Part.Picture(column, "arrow").Centered(36, 20).Free().Rect };
        menu.PointFrom(Edge.Bottom);
        return column.Object.Add(menu);
    }

    public Key AddKey(Tone tone, Term? text = null, string sign = "") => Key.Create(this, tone, text, sign).High(46);

    /// <summary>Puts the arrow in the middle of one side.</summary>
    public void PointFrom(Edge side)
    {
        var (way, degrees) = side switch
        {
            Edge.Top => (Vector2.Up, 180),
            Edge.Left => (new Vector2(-1, 0), -90),
            Edge.Right => (new Vector2(1, 0), 90),
            _ => (new Vector2(0, -1), 0),
        };
        Arrow.AnchorMin = Arrow.AnchorMax = (Vector2.One + way) / 2;
        (Arrow.AnchoredPosition, Arrow.Rotation) = (way * ArrowReach, Quaternion.Euler(0, 0, degrees));
    }
}
