using Engine.Drawing;
using Engine.Scenes;
using Engine.Time;

namespace Client.Widgets;

/// <summary>Plays short effects on its object by their names. One at a time: a new one ends the one before.</summary>
public sealed class EffectPlayer : Component
{
    public const string Upgrade = "Upgrade", Pulse = "Pulse", Tap = "Tap", DragEnter = "DragEnter", DragExit = "DragExit";

    private const float Pressed = 0.82f;
    private const int StarCount = 18;

    private static readonly Dictionary<string, Effect> All = new()
    {
        [Upgrade] = new(0.55f, static t => 1 + 0.2f * MathF.Sin(t * 3 * MathF.PI) * (1 - t)),
        [Pulse] = new(0.4f, static t => 1 + 0.1f * MathF.Sin(t * MathF.PI)),
        [Tap] = new(0.9f, static t => float.Lerp(1, Pressed, MathF.Max(0, MathF.Sin(t * MathF.Tau))), Repeats: true),
        [DragEnter] = new(0.2f, static t => float.Lerp(1, Pressed, t)),
        [DragExit] = new(0.2f, static t => float.Lerp(Pressed, 1, t)),
    };

    /// <summary>Thrown by an upgrade.</summary>
    public ParticleSystem Stars = null!;

    private Effect? _playing;
    private float _share, _applied = 1;

    public static EffectPlayer Create(Spot target)
    {
        var stars = Part.Box(target, "stars").Centered(0, 0).Free().Object.Add(new ParticleSystem
        {
            Sprite = new("solid/Star/gold"),
            PlaysAtOnce = false,
            Speed = 330,
            Spread = 80,
            Pull = new(0, -620, 0),
            Lifetime = 0.9f,
            Size = 36,
            Spin = 220,
        });
        return target.Object.Add(new EffectPlayer { Stars = stars });
    }

    public void Play(string name)
    {
        if (!All.TryGetValue(name, out var effect)) throw new ArgumentException($"There is no effect \"{name}\"");
        (_playing, _share) = (effect, 0);
        if (name == Upgrade && IsActiveAndEnabled) Stars.Emit(StarCount);
    }

    /// <summary>Back to rest. An effect that was asked for while the object was hidden is forgotten, too.</summary>
    public void Stop()
    {
        _playing = null;
        Scale(1);
    }

    protected override void OnFrame()
    {
        if (_playing is null) return;
        _share += Clock.UnscaledDelta / _playing.Seconds;
        Scale(_playing.Scale(_playing.Repeats ? _share % 1 : MathF.Min(1, _share)));
        if (_share >= 1 && !_playing.Repeats) _playing = null;
    }

    protected override void OnDisabled() => Stop();

    // as a factor, so that whoever else scales the object keeps his share
    private void Scale(float factor)
    {
        Object.LocalScale *= factor / _applied;
        _applied = factor;
    }

    /// <summary>The scale goes by the share of the time that is over.</summary>
    private sealed record Effect(float Seconds, Func<float, float> Scale, bool Repeats = false);
}
