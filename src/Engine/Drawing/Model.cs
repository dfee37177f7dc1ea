using Engine.Logs;
using Engine.Storage;

namespace Engine.Drawing;

/// <summary>
/// One kind of thing in the world, in three degrees of detail. Each is made in the background when it is first wanted;
/// until then the nearest one at hand is shown, or nothing.
/// </summary>
public sealed class Model(string name, Func<int, Mesh> make) : IAsset
{
    /// <summary>0 is for the far distance, the last one for a close look.</summary>
    public const int Levels = 3;

    /// <summary>The reach of things that one looks at closely.</summary>
    public static readonly (float First, float Second) UsualReach = (4, 28);

    private readonly Task<Mesh>?[] _making = new Task<Mesh>?[Levels];
    private readonly Mesh?[] _ready = new Mesh?[Levels];
    private readonly Mesh?[] _lights = new Mesh?[Levels];
    private int _wanted;
    private int _arrived;

    /// <summary>Made already, such as a piece of ground: the same for a close look and for the map.</summary>
    public Model(string name, Mesh far, Mesh near) : this(name, level => level == 0 ? far : near)
    {
        (_ready[0], _ready[1], _ready[2]) = (far, near, near);
        (_wanted, _arrived) = (Levels, Levels);
        Bounds = near.Bounds;
    }

    public string Name { get; } = name;

    /// <summary>Up to how many pixels a metre its first levels will do.</summary>
    public (float First, float Second) Reach { get; init; } = UsualReach;

    /// <summary>Works out from a mesh of it what light its lamps throw around it.</summary>
    public Func<Mesh, Mesh?>? ThrowLight { get; init; }

    /// <summary>Lies around it at night, as <see cref="Surface.Light"/>. None as long as it has no lamps.</summary>
    public Mesh? Light { get; private set; }

    /// <summary>Around everything that has arrived.</summary>
    public Bounds Bounds { get; private set; }

    /// <summary>How many degrees of detail there are by now.</summary>
    public int Arrived
    {
        get
        {
            Collect();
            return _arrived;
        }
    }

    public bool IsWaiting => Arrived < _wanted;

    public int LevelFor(float pixelsPerMetre) => pixelsPerMetre <= Reach.First ? 0 : pixelsPerMetre <= Reach.Second ? 1 : 2;

    /// <summary>The mesh to show at a degree of detail, if any is ready.</summary>
    public Mesh? Get(int level)
    {
        if (_making[level] is null && _ready[level] is null) Begin(level);
        Collect();
        return _ready[level] ?? _ready[1] ?? _ready[0] ?? _ready[2];
    }

    public override string ToString() => Name;

    private void Begin(int level)
    {
        _making[level] = Task.Run(() => Make(level));
        _wanted++;
    }

    private void Collect()
    {
        if (_arrived == _wanted) return;
        for (var i = 0; i < Levels; i++)
        {
            if (_ready[i] is not null || _making[i] is not { IsCompleted: true } made) continue;
            _ready[i] = made.Result;
            _making[i] = null;
            if (Array.FindLast(_lights, light => light is not null) is { } brightest) Light = brightest;
            var bounds = made.Result.Bounds;
            if (_arrived > 0) bounds.Encapsulate(Bounds);
            Bounds = bounds; // the same in whatever order they arrive
            _arrived++;
        }
    }

    private Mesh Make(int level)
    {
        try
        {
            var made = make(level);
            _lights[level] = ThrowLight?.Invoke(made);
            return made;
        }
        catch (Exception e)
        {
            Log.Exception(e, this);
            return new Mesh(Name);
        }
    }
}
