using Engine.Scenes;
using Engine.Time;

namespace Client.Widgets;

/// <summary>Turns while an answer is awaited.</summary>
public sealed class Spinner : Component
{
    private const float DegreesPerSecond = 360;

    public static Spinner Create(Spot parent) => Part.Sign(parent, "Loading", Tone.Navy).Object.Add<Spinner>();

    protected override void OnFrame() => Object.LocalRotation *= Quaternion.Euler(0, 0, -DegreesPerSecond * Clock.UnscaledDelta);
}
