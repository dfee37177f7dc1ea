using Client.Widgets;
using Engine.Drawing;
using Engine.Interface;

namespace Client.Hud;

/// <summary>Small stars that rise from the end of a bar when it grows.</summary>
internal static class Sparks
{
    public static ParticleSystem Create(Slider bar) => Part.Box(bar.Fill!, "sparks").At(Alignment.MiddleRight, 0, 0, 0, 0).Object.Add(Create());

    private static ParticleSystem Create() => new()
    {
        Sprite = new("solid/Star/gold"),
        PlaysAtOnce = false,
        Rate = 14,
        Speed = 70,
        Spread = 60,
        Lifetime = 0.6f,
        Size = 18,
        Spin = 200,
    };
}
