using Engine.Scenes;
using Engine.Time;

namespace Client.Widgets;

/// <summary>Turns its object clockwise for as long as it's shown.</summary>
internal sealed class Whirl : Component
{
    public float DegreesPerSecond;

    protected override void OnFrame() => Object.LocalRotation = Quaternion.Euler(0, 0, (float)(-Clock.UnscaledNow * DegreesPerSecond % 360));
}
