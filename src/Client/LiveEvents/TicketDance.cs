/*
 * Swings the scale and tilt of its object once a second while IsOn is set, on unscaled time. After
 * IsOn is cleared, one more frame runs with age 0 and puts the object upright at normal size;
 * later frames return early.
 */
using Engine.Scenes;
using Engine.Time;

namespace Client.LiveEvents;

/// <summary>Tickets that wait to be collected swell and tilt, again and again.</summary>
public sealed class TicketDance : Component
{
    private const float Degrees = 15, Scale = 1.4f, Seconds = 1;

    private float _age;

    public bool IsOn { get; set; }

    protected override void OnFrame()
    {
        if (!IsOn && _age == 0) return;

        _age = IsOn ? _age + Clock.UnscaledDelta : 0;
        // The fourth power keeps the swing near rest for longer: at 0.25 s it is 0.25 (scale 1.1,
        // tilt 3.75 degrees), at 0.5 s it is 1 (scale 1.4, tilt 15 degrees).
        var swing = MathF.Pow(MathF.Sin(_age / Seconds * MathF.PI), 4);
        Object.LocalScale = Vector3.One * float.Lerp(1, Scale, swing);
        Object.LocalRotation = Quaternion.Euler(0, 0, Degrees * swing);
    }
}
