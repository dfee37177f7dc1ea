/*
 * Builds a column that fits its width to the name, with a star over its left end. Both public
 * factories share the private Create. Only the town's adds a bar, so other plates leave the
 * experience fields null.
 */
using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>The name of a place on the map with its level, as wide as the name needs. A town's has a bar for its experience.</summary>
public sealed class NamePlate : Component
{
    public Label Name = null!;
    public LevelMark Level = null!;
    [Optional] public Slider? Experience;
    [Optional] public Label? ExperienceText;

    public static NamePlate Create(Spot parent) => Create(parent, 30, TextStyle.SmallKey with { Edge = 0 }, 40, Tone.Blue);

    public static NamePlate CreateForTown(Spot parent)
    {
        var plate = Create(parent, 60, TextStyle.Value with { Color = Color.White }, 56, Tone.Gold);
        plate.Experience = Bar.Create(plate, Tone.Gold, out plate.ExperienceText).Sized(140, 19);
        plate.ExperienceText.Overflow = Overflow.Visible;
        return plate;
    }

    private static NamePlate Create(Spot parent, float height, TextStyle style, float starSize, Tone starTone)
    {
        var column = Part.Column(parent, "name plate", 1, Alignment.MiddleCenter).Stock().High(height).FittingWidth();
        // The star reaches 60% of its size into the plate, and 4 more keep the name off it: 24 + 4
        // = 28 for a star of 40.
        column.Padding = new(starSize * 0.6f + 4, 14, 0, 2);
        Part.Ground(column, "plate/label");
        // Free keeps the star out of the column's layout, so 40% of it can hang out at the left.
        var level = LevelMark.Star(column, starSize, starTone).At(Alignment.MiddleLeft, -starSize * 0.4f).Free();
        return column.Object.Add(new NamePlate { Level = level, Name = style.Write(column, alignment: Alignment.MiddleCenter) });
    }
}
