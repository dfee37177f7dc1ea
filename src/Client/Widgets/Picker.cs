using Engine.Interface;

namespace Client.Widgets;

/// <summary>A white field with a chevron that shows what is chosen.</summary>
public static class Picker
{
    /// <summary>The words while nothing is chosen.</summary>
    public const string Hint = "Widgets/CHOOSE";

    private const float Height = 42;

    public static readonly Color HintColor = Palette.SoftInk.WithAlpha(0.6f);

    /// <summary>One whose click the screen answers, with a menu or a sheet.</summary>
    public static Button Create(Spot parent, out Label caption) => CreateField(parent, out caption).Clickable(growth: 0.02f);

    /// <summary>One that unfolds a few texts by itself. It comes to the front of its parent, so it can't stand in a row or a column.</summary>
    public static Dropdown CreateDropdown(Spot parent)
    {
        var field = CreateField(parent, out var caption);
        var choice = Part.Column(field, "choice", 4).Padded(8, 8).StretchingChildren().FittingHeight();
        choice.Rect.Pivot = new(0.5f, 1);
        choice.Across(Edge.Top, Height + 8, 0);
        Part.Ground(choice, "plate/tooltip").TakesHits = true;

        var row = Part.Plate(choice, "field").High(Height);
        TextStyle.CardName.Write(row).Filling(12, 12);
        field.Object.Add<PressSound>();
        return field.Object.Add(new Dropdown { Caption = caption, Choice = choice.Hidden().Object, RowTemplate = row.Hidden().Clickable(growth: 0.02f) });
    }

    private static Image CreateField(Spot parent, out Label caption)
    {
        var field = Part.Plate(parent, "input").Sized(260, Height);
        caption = TextStyle.CardName.Write(field).Filling(14, 40);
        Part.Sign(field, "ChevronDown").At(Alignment.MiddleRight, 8, 0, 28, 28).Tinted(Palette.SoftSign);
        return field;
    }
}
