using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>The coloured head of a page: a logo, a name and one sentence. It's a row; what is built into it stands at the right.</summary>
public sealed class Banner : Component
{
    public Image Ground = null!;

    /// <summary>An empty square at the left, for a logo, an emblem or a picture.</summary>
    public UiRect Logo = null!;
    public Label Name = null!;
    public Label Sentence = null!;

    public Tone Tone
    {
        set
        {
            Ground.Sprite = new($"banner/{value}");
            Name.Edged(value);
            Sentence.Edged(value);
        }
    }

    public static Banner Create(Spot parent, Tone tone, Term? name = null, Term? sentence = null)
    {
        var row = Part.Row(parent, "banner", 18).Stock().Padded(24, 0).High(112);
        var banner = new Banner { Ground = Part.Ground(row, "banner/blue"), Logo = Part.Box(row, "logo").Sized(82, 82) };
        var lines = Part.Column(row, "lines", 0, Alignment.MiddleLeft).Stretching();
        (banner.Name, banner.Sentence, banner.Tone) = (TextStyle.Large.Write(lines, name), TextStyle.Sentence.Write(lines, sentence), tone);
        return row.Object.Add(banner);
    }

    /// <summary>The large one at its right.</summary>
    public Amount AddCounter(string sprite)
    {
        var plate = Part.Plate(this, "counter").Sized(224, 60);
        var value = TextStyle.Large.Write(plate, alignment: Alignment.MiddleCenter).Tinted(Color.White).Filling(52, 16);
        return plate.Object.Add(new Amount { Value = value, Picture = Part.Picture(plate, sprite).At(Alignment.MiddleLeft, -34, -2, 84, 84) });
    }
}
