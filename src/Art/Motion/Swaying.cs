using Engine.Scenes;
using Engine.Time;

namespace Art.Motion;

/// <summary>Moves and tilts to and fro around the place where it was put: boats, carts, hammers.</summary>
public sealed class Swaying : Component
{
    private Engine.Values.Vector3 _middle;
    private Engine.Values.Quaternion _rest;

    /// <summary>Metres to either side.</summary>
    public Engine.Values.Vector3 Reach { get; set; }

    /// <summary>Degrees to either side.</summary>
    public Engine.Values.Vector3 Tilt { get; set; }

    /// <summary>Seconds for the way there and back.</summary>
    public float Period { get; set; } = 4;

    protected override void OnStart() => (_middle, _rest) = (Object.LocalPosition, Object.LocalRotation);

    protected override void OnFrame()
    {
        float share = MathF.Sin((float)(Clock.Now / Period % 1) * MathF.Tau);
        Object.LocalPosition = _middle + Reach * share;
        if (Tilt != Engine.Values.Vector3.Zero) Object.LocalRotation = _rest * Engine.Values.Quaternion.Euler(Tilt * share);
    }
}
