using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Somebody who says something, and a key to answer.</summary>
public sealed class SpeechBox : Component
{
    public Image Portrait = null!;
    public Label Speaker = null!;
    public Label Words = null!;
    public Key Answer = null!;

    /// <param name="portrait">The picture of the one who speaks, by its name.</param>
    /// <param name="name">As the player reads it.</param>
    /// <param name="words">What is said.</param>
    /// <param name="answer">On the key; without one there's no key.</param>
    public void Say(string portrait, string name, string words, string answer = "")
    {
        Portrait.Sprite = new($"thing/{portrait}");
        (Speaker.Text, Words.Text, Answer.Text) = (name, words, answer);
        Answer.Object.SetActive(answer.Length > 0);
    }

    public static SpeechBox Create(Spot parent)
    {
        const float portraitSize = 172;
        var plate = Part.Plate(parent, "speech").Sized(470, 108);
        var box = plate.Object.Add<SpeechBox>();
        box.Portrait = Part.Picture(plate, "thing/Mira").At(Alignment.LowerLeft, 12 - portraitSize * 0.62f, -14, portraitSize, portraitSize);
        box.Speaker = TextStyle.Tab.Write(plate).Across(Edge.Top, 10, 28, 84, 20);
        box.Speaker.Color = Palette.Speaker;
        box.Words = TextStyle.Body.WriteLines(plate).Filling(84, 76, 38, 8);
        box.Answer = Key.Create(plate, Tone.Green).At(Alignment.LowerRight, -20, -13, 86, 50);
        return box;
    }
}
