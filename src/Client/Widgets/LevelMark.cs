using System.Globalization;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A level: on a gold shield a company's, on a blue star a thing's or an alliance's, on a gold star a town's.</summary>
public sealed class LevelMark : Component
{
    public Image Shape = null!;
    public Label Number = null!;

    public int Level { set => Number.Text = value.ToString(CultureInfo.InvariantCulture); }

    public static LevelMark Shield(Spot parent, float size) => Create(parent, "solid/Shield/gold", Tone.Gold, size, 0.38f, -0.04f);

    /// <summary>With a white rim it stands out on a stage.</summary>
    public static LevelMark Star(Spot parent, float size, Tone tone = Tone.Blue, bool hasRim = false) =>
        Create(parent, $"solid/Star/{tone}/{(hasRim ? "rim" : "large")}", tone, size, 0.36f, 0.01f);

    private static LevelMark Create(Spot parent, string sprite, Tone tone, float size, float numberShare, float drop)
    {
        var shape = Part.Picture(parent, sprite).Sized(size, size);
        var number = new TextStyle("title", MathF.Max(14, MathF.Round(size * numberShare))).Write(shape, alignment: Alignment.MiddleCenter).Edged(tone);
        number.At(Alignment.MiddleCenter, 0, size * drop, size, size);
        return shape.Object.Add(new LevelMark { Shape = shape, Number = number });
    }
}
