using Client.Widgets;
using Engine.Interface;

namespace Client.Cheats;

/// <summary>Fills a page of the cheats from the top.</summary>
public sealed class CheatPage(LineLayout content)
{
    private const int KeysInALine = 3;
    private const float KeyHeight = 44, Spacing = 8;

    public LineLayout Content { get; } = content;

    public static Key AddKey(Spot line, string text)
    {
        var key = Key.Create(line, Tone.Blue).Sized(0, KeyHeight).Stretching().Named(text);
        key.Text = text;
        return key;
    }

    public static Label Write(Spot parent, TextStyle style, string text = "")
    {
        var label = style.Write(parent);
        label.Text = text;
        return label;
    }

    public Label AddHeading(string text) => Write(Content, TextStyle.Heading, text).High(34);
    public RowLayout AddLine() => Part.Row(Content, "line", Spacing).High(KeyHeight);

    /// <returns>The keys, in the order given.</returns>
    public List<Key> AddKeys(params (string Text, Action Pressed)[] keys)
    {
        List<Key> made = [];
        foreach (var chunk in keys.Chunk(KeysInALine))
        {
            var line = AddLine();
            made.AddRange(chunk.Select(key => AddKey(line, key.Text).Calling(key.Pressed)));
        }
        return made;
    }

    /// <summary>A field with the keys that act on it.</summary>
    public TextField AddField(string hint, params (string Text, Action Pressed)[] keys)
    {
        var line = AddLine();
        var field = Field.Create(line).Sized(240, KeyHeight);
        (field.Hint!.Text, field.CharacterLimit) = (hint, 100);
        foreach (var (text, pressed) in keys) AddKey(line, text).Calling(pressed);
        return field;
    }

    public Slider AddSlider(string sign, string name, (float Min, float Value, float Max) range, out Label caption)
    {
        var row = FactRow.Create(Content, sign, null);
        row.Value.Hidden();
        caption = row.Name;
        caption.Text = name;
        var slider = Bar.CreateSlider(row, Tone.Blue).Sized(340, 22);
        (slider.Max, slider.Min) = (range.Max, range.Min);
        slider.Value = range.Value;
        return slider;
    }

    /// <summary>Adds a list that unfolds into the page, in columns: its choices are too many to float over it.</summary>
    public Dropdown AddDropdown()
    {
        // A dropdown comes to the front of its parent, so it needs one of its own.
        var holder = Part.Column(Content, "holder", 0).StretchingChildren();
        var column = Part.Column(holder, "dropdown", 6).StretchingChildren();
        var field = Part.Plate(column, "input").High(KeyHeight);
        field.TakesHits = true;
        var caption = TextStyle.CardName.Write(field).Filling(14, 40);
        Part.Sign(field, "ChevronDown").At(Alignment.MiddleRight, 8, 0, 28, 28).Tinted(Palette.SoftSign);

        var choice = Part.Add<GridLayout>(column, "choice");
        (choice.CellSize, choice.Spacing) = (new(226, 32), new(4, 4));
        var row = Part.Plate(choice, "field");
        TextStyle.Figure.Write(row).Filling(10, 10);
        return column.Object.Add(new Dropdown { Caption = caption, Choice = choice.Hidden().Object, RowTemplate = row.Hidden().Clickable(growth: 0) });
    }
}
