using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Overlays;

/// <summary>The pieces that overlays are laid out from, in canvas units.</summary>
public static class OverlayLayout
{
    /// <summary>The share by which all that can be clicked on the map grows under the pointer.</summary>
    public const float Growth = 0.08f;

    /// <summary>Adds a point for a floating key to stand on.</summary>
    public static UiRect PointAbove(Spot icon) => Part.Box(icon, "point above").At(Alignment.UpperCenter, 0, -8, 0, 0).Free();

    /// <summary>Grows upwards from its parent's point; the last child is the lowest.</summary>
    public static ColumnLayout Stack(Spot anchor, float spacing = 16) =>
        Part.Column(anchor, "above", spacing, Alignment.LowerCenter).At(Alignment.LowerCenter, 0, 0, 0, 0).FittingWidth().FittingHeight();

    public static RowLayout Row(Spot parent, string name, float spacing = 8) =>
        Part.Row(parent, name, spacing, Alignment.MiddleCenter).FittingWidth().FittingHeight();

    public static Key ActionKey(Spot keys, Tone tone, Term text, string sign) => Key.CreateAction(keys, tone, text, sign);

    /// <summary>On a grey key: the level that it waits for.</summary>
    public static LevelMark LevelLock(Key key) => LevelMark.Shield(key, 40).At(Alignment.UpperRight, -10, -14).Hidden();

    /// <summary>A figure on a small plate, with a picture at its left end.</summary>
    public static RowLayout Tag(Spot parent, string sprite, Tone tone, out Image picture, out Label figure)
    {
        var row = Part.Row(parent, "tag", 0, Alignment.MiddleCenter).High(26).FittingWidth();
        row.Padding = new(26, 10, 0, 0);
        Part.Ground(row, $"count/{tone}");
        picture = Part.Slot(row, sprite).At(Alignment.MiddleLeft, -12, 0, 36, 36).Free();
        figure = TextStyle.SmallKey.Write(row, alignment: Alignment.MiddleCenter).Edged(tone);
        figure.Overflow = Overflow.Visible;
        return row;
    }

    public static void PutTooltipsInWorld(SceneObject root)
    {
        foreach (var target in root.GetBelow<UITooltipTarget>(evenInactive: true)) target.IsWorld = true;
    }
}
