using Engine.Interface;
using Engine.Logs;
using Engine.Pictures;
using Engine.Scenes;
using Engine.Time;
using CollectionsMarshal = System.Runtime.InteropServices.CollectionsMarshal;

namespace Engine.Drawing;

/// <summary>Throws out many small pictures or models: smoke, sparks, dust, confetti. Each lives on where it was thrown, though the object moves away.</summary>
public sealed class ParticleSystem : Renderer
{
    /// <summary>Marks objects that do nothing but smoke or glitter all the time: the first thing that a weak machine can do without.</summary>
    public const string LastingTag = "Particles";

    private readonly List<Particle> _particles = [];
    private readonly Dice _dice = new(1);
    private float _due;
    private float _time;
    private bool _isThrowing, _isTurnedWithCanvas;

    public ParticleSystem() => (Material, CastsShadow) = (Materials.Ink, false);

    /// <summary>The picture that each particle shows, facing the viewer, unless it shows a small model.</summary>
    [Optional] public Sprite? Sprite { get; set; }
    [Optional] public Model? Model { get; set; }

    /// <summary>Starts by itself whenever it is switched on.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>Goes on until it is stopped.</summary>
    public bool Loops { get; set; } = true;

    /// <summary>How fast all of it goes on.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Seconds of throwing, if it doesn't loop.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Off, it throws none of its own; what is in the air flies on.</summary>
    public bool Emission { get; set; } = true;

    /// <summary>Thrown in a second.</summary>
    public float Rate { get; set; } = 10;

    /// <summary>Thrown together at the start.</summary>
    public int Burst { get; set; }

    /// <summary>Metres in a second, along the object's y axis.</summary>
    public float Speed { get; set; } = 2;

    /// <summary>Degrees by which their ways differ from that axis.</summary>
    public float Spread { get; set; } = 20;

    /// <summary>Metres around the object where they begin.</summary>
    public float Radius { get; set; }

    /// <summary>A pull that draws particles away, in metres per second each second: weight, wind, rising heat.</summary>
    public Vector3 Pull { get; set; }

    /// <summary>Begins as if it had played for a lifetime already.</summary>
    public bool StartsFull { get; set; }

    /// <summary>Seconds that each lives, and its size in metres. Both differ by up to a quarter.</summary>
    public float Lifetime { get; set; } = 1.5f;
    public float Size { get; set; } = 0.5f;

    /// <summary>Degrees in a second, either way.</summary>
    public float Spin { get; set; }

    /// <summary>Over each one's life, from 0 to 1.</summary>
    public AnimationCurve SizeOverLife { get; set; } = AnimationCurve.EaseInOut(0, 1, 1, 1);
    public Gradient ColorOverLife { get; set; } = new(Color.White, Color.White.WithAlpha(0));

    public int MostAtOnce { get; set; } = 200;

    /// <summary>The last one has vanished, after <see cref="Stop"/> or the end of its time.</summary>
    public event Action<ParticleSystem>? Stopped;

    /// <summary>Throwing, or still something in the air.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>The system lies on a canvas, which draws it among its graphics. All its lengths are canvas units then.</summary>
    [NotAuthored] public bool IsOnCanvas { get; private set; }

    public ReadOnlySpan<Particle> Particles => CollectionsMarshal.AsSpan(_particles);

    public override Bounds Bounds
    {
        get
        {
            var bounds = new Bounds(Object.Position, Vector3.One * Size);
            foreach (ref readonly var particle in Particles) bounds.Encapsulate(new Bounds(particle.Position, Vector3.One * (2 * particle.Size)));
            return bounds;
        }
    }

    /// <summary>Whether anything on the object or below it is still playing.</summary>
    public static bool AnyPlaying(SceneObject root)
    {
        foreach (var system in root.GetBelow<ParticleSystem>())
            if (system.IsPlaying) return true;
        return false;
    }

    public void Play()
    {
        if (_isThrowing) return;
        (_isThrowing, IsPlaying, _time, _due) = (true, true, 0, 0);
        if (Emission) Emit(Burst);
        for (var past = 0f; StartsFull && past < Lifetime; past += 0.1f)
        {
            Throw(0.1f);
            Fly(0.1f);
        }
    }

    /// <summary>Throws no more; what is in the air flies to its end.</summary>
    public void Stop() => _isThrowing = false;

    public void Restart()
    {
        _particles.Clear();
        _isThrowing = false;
        Play();
    }

    /// <summary>Throws some now, playing or not, with a picture of their own if one is given.</summary>
    public void Emit(int count, Sprite? sprite = null)
    {
        for (var i = 0; i < count && _particles.Count < MostAtOnce; i++) _particles.Add(New(sprite));
        if (_particles.Count > 0) IsPlaying = true;
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        var canvas = Object.GetAbove<UiCanvas>();
        (IsOnCanvas, _isTurnedWithCanvas) = (canvas is not null, canvas is { Root.IsWorld: true });
        if (PlaysAtOnce) Play();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        _particles.Clear();
        (_isThrowing, IsPlaying) = (false, false);
    }

    protected internal override void OnFrame()
    {
        if (!IsPlaying) return;
        Throw(Clock.Delta * TimeScale);
        Fly(Clock.Delta * TimeScale);
        if (_isThrowing || _particles.Count > 0) return;

        IsPlaying = false;
        try { Stopped?.Invoke(this); }
        catch (Exception e) { Log.Exception(e, this); }
    }

    private void Throw(float elapsed)
    {
        if (!_isThrowing) return;
        _time += elapsed;
        if (!Loops && _time >= Duration) _isThrowing = false;
        if (!Emission) return;
        _due += elapsed * Rate;
        Emit((int)_due);
        _due -= (int)_due;
    }

    private void Fly(float elapsed)
    {
        var particles = CollectionsMarshal.AsSpan(_particles);
        var scale = IsOnCanvas ? Object.Scale.Y : 1;
        var pull = _isTurnedWithCanvas ? Object.Rotation * Pull : Pull;
        var kept = 0;
        foreach (ref var particle in particles)
        {
            particle.Age += elapsed;
            if (particle.Age >= particle.Life) continue;
            particle.Velocity += pull * (scale * elapsed);
            particle.Position += particle.Velocity * elapsed;
            particle.Turn += particle.Spin * elapsed;
            particles[kept++] = particle;
        }
        _particles.RemoveRange(kept, particles.Length - kept);
    }

    private Particle New(Sprite? sprite)
    {
        var aside = Quaternion.AngleAxis(_dice.Range(0f, 360), Vector3.Up) * Vector3.Right;
        var way = Object.Rotation * (Quaternion.AngleAxis(_dice.Range(0, Spread), Vector3.Cross(Vector3.Up, aside)) * Vector3.Up);
        return new Particle
        {
            Position = Object.ToWorld(aside * (Radius * MathF.Sqrt(_dice.Value))),
            Velocity = way * (Speed * (IsOnCanvas ? Object.Scale.Y : 1) * _dice.Range(0.75f, 1.25f)),
            Life = Lifetime * _dice.Range(0.75f, 1.25f),
            Size = Size * Object.Scale.Y * _dice.Range(0.75f, 1.25f),
            Turn = _dice.Range(0f, 360),
            Spin = _dice.Range(-Spin, Spin),
            Sprite = sprite,
        };
    }
}
