using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>How much of something the player has, with its picture, and a key to get more.</summary>
public sealed class Counter : Component
{
    public Image Picture = null!;
    public Label Value = null!;

    /// <summary>A second line, such as when more will come. Without a text it takes no room.</summary>
    public Label Note = null!;
    [Optional] public Key? More;

    /// <summary>Writes the amount and the note.</summary>
    public void Show(string value, string note = "")
    {
        (Value.Text, Note.Text) = (value, note);
        Note.Object.SetActive(note.Length > 0);
        Value.FontSize = note.Length > 0 ? 21 : TextStyle.Counter.Size;
    }

    public static Counter Create(Spot parent, string picture, bool withMore = true)
    {
        const float pictureSize = 62, moreSize = 33;
        var plate = Part.Plate(parent, "counter").Sized(200, 44);
        var counter = plate.Object.Add<Counter>();
        counter.Picture = Part.Picture(plate, picture).At(Alignment.MiddleLeft, 16 - pictureSize / 2, -1, pictureSize, pictureSize);
        var lines = Part.Column(plate, "lines", -7, Alignment.MiddleCenter).Filling(44, withMore ? moreSize + 10 : 14);
        counter.Value = TextStyle.Counter.Write(lines, alignment: Alignment.MiddleCenter);
        counter.Note = TextStyle.Note.Write(lines, alignment: Alignment.MiddleCenter);
        if (withMore) counter.More = Key.CreateSquare(plate, Tone.Green, "PlusThick").At(Alignment.MiddleRight, 6, 0, moreSize + 1, moreSize);
        counter.Show("");
        return counter;
    }
}
