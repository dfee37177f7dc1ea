using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A sign on a white-rimmed disc: red a problem, orange a warning, blue at work, purple fuel, green ready.</summary>
public sealed class Marker : Component
{
    public Image Knob = null!;
    public Image Sign = null!;

    public void Show(Tone tone, string sign) => (Knob.Sprite, Sign.Sprite) = (new($"knob/{tone}"), new(Part.SignName(sign, null)));

    public static Marker Create(Spot parent, Tone tone, string sign)
    {
        var knob = Part.Picture(parent, $"knob/{tone}").Sized(44, 44);
        return knob.Object.Add(new Marker { Knob = knob, Sign = Part.Sign(knob, sign).Covering(0.6f) });
    }
}
