using Engine.Interface;

namespace Client.Widgets;

/// <summary>Turns while an answer is awaited. It's white, until it's tinted.</summary>
public static class Spinner
{
    private const float DegreesPerSecond = 300;

    public static Image Create(Spot parent) => Part.Picture(parent, "spinner").Turning(DegreesPerSecond);
}
