using Engine.Time;

namespace Client.Views.Vehicles;

/// <summary>The way that a vehicle has come lately. It is shown a little further back on it while another one is too near in front.</summary>
public sealed class VehicleTrail
{
    private const int Count = 128;
    private const float Spacing = 0.5f; // metres, or half of it

    /// <summary>The further back it is already, the less it brakes; here no more. The delay must not grow without end.</summary>
    private const float MostBehind = 24;

    /// <summary>Parts of its speed.</summary>
    private const float MostBraking = 0.7f, MostHurry = 0.25f;

    /// <summary>How much of what is missing it wins in a second, and how soon it takes to another speed.</summary>
    private const float Rate = 2.5f, Easing = 8;

    private readonly Mark[] _marks = new Mark[Count];
    private int _last;
    private float _fallingBack; // metres a second

    /// <summary>Where the vehicle would be if it were alone.</summary>
    public Vector3 Position => _marks[_last].Position;

    public Vector3 Forward => _marks[_last].Forward;

    /// <summary>Metres to the vehicle in front beyond those that it must keep; less than none if it is too near.</summary>
    public float Room { get; set; }

    /// <summary>How many metres back it is shown.</summary>
    public float Behind { get; private set; }

    private float Length => (float)(_marks[_last].Way - _marks[After(_last)].Way);

    /// <summary>Forgets how it came here.</summary>
    public void Restart(Vector3 position, Vector3 forward)
    {
        Array.Fill(_marks, new(position, forward, 0));
        (Behind, _fallingBack) = (0, 0);
    }

    /// <param name="rest">Metres that it drives on in this frame if it would be there already.</param>
    public void Extend(Vector3 position, Vector3 forward, float rest)
    {
        var step = Vector3.Distance(Position, position);
        var mark = new Mark(position, forward.Normalized, _marks[_last].Way + step);
        // the last one goes along with the vehicle until it is far enough from the one before
        if (mark.Way - _marks[Before(_last)].Way > Spacing) _last = After(_last);
        _marks[_last] = mark;
        if (Clock.Delta > 0) KeepDistance(step, MathF.Max(step, rest) / Clock.Delta);
    }

    public (Vector3 Position, Vector3 Forward) GetShownPlace()
    {
        if (Behind == 0) return (Position, Forward);

        var way = Math.Max(_marks[_last].Way - Behind, _marks[After(_last)].Way);
        var next = _last;
        while (_marks[Before(next)].Way > way) next = Before(next);
        var (from, to) = (_marks[Before(next)], _marks[next]);
        var share = (float)((way - from.Way) / (to.Way - from.Way));
        return (Vector3.Lerp(from.Position, to.Position, share), Vector3.Lerp(from.Forward, to.Forward, share));
    }

    private static int After(int mark) => (mark + 1) % Count;
    private static int Before(int mark) => (mark + Count - 1) % Count;

    /// <summary>Drops back when it must, and makes up for it as soon as there is room. It never reverses.</summary>
    private void KeepDistance(float step, float speed)
    {
        var braking = MostBraking * Maths.Clamp01(1 - Behind / MostBehind);
        var wanted = Math.Clamp(-Room * Rate, -MostHurry * speed, braking * speed);
        _fallingBack = Maths.Lerp(_fallingBack, wanted, Clock.Delta * Easing);
        var advance = MathF.Max(speed - _fallingBack, 0) * Clock.Delta;
        Behind = Math.Clamp(Behind + step - advance, 0, Length);
    }

    /// <param name="Way">Metres since the trail began; a float would tremble after an hour's drive.</param>
    private readonly record struct Mark(Vector3 Position, Vector3 Forward, double Way);
}
