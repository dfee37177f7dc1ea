/*
 * Builds one row of the long list in Create, which also fills the fields, and gives it new content
 * in Show each time the list uses it for another row.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Gallery;

public sealed class ListRow : Component
{
    public Image Picture = null!;
    public Label Name = null!;
    public Slider Amount = null!;

    public static ListRow Create(Spot parent)
    {
        var plate = Part.Plate(parent, "card").Sized(600, 64);
        var row = plate.Object.Add<ListRow>();
        var line = Part.Row(plate, "line", 14).Filling(12, 12);
        row.Picture = Part.Picture(line, "thing/milk").Sized(50, 50);
        row.Name = TextStyle.CardName.Write(line).Stretching();
        row.Amount = Bar.Create(line, Tone.Green).Sized(150, 18);
        Key.Create(line, Tone.Green, "Load").Sized(110, 42);
        return row;
    }

    public void Show(int number, string cargo)
    {
        Picture.Sprite = new($"thing/{cargo}");
        Name.Text = $"{number + 1}. {cargo}";
        // Spreads the amounts without chance, from 0 to 0.99: row 3 gives 111, then 11, then 0.11.
        // The float divisor prevents a whole-number division.
        Amount.Value = number * 37 % 100 / 100f;
    }
}
