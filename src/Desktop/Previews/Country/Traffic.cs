using Art.Country;
using Engine.Scenes;
using Engine.Time;

namespace Desktop.Previews.Country;

/// <summary>All streams of vehicles. Each new one starts when it best keeps clear of the others.</summary>
internal sealed class Traffic : Component
{
    private const float Every = 26, Speed = 4.2f, Scale = 0.62f;

    private readonly List<TrafficStream> _streams = [];

    /// <summary>Vehicles from one end of a way to the other.</summary>
    public void Through(Track way, float height, params string[] models)
    {
        float start = Enumerable.Range(0, (int)Every).MaxBy(second => Room(way, second));
        _streams.Add(new(Object, way, start, Every, Speed, Scale, height, models));
    }

    /// <summary>Vehicles that go round and round.</summary>
    public void Round(Track way, float speed, float scale, float height, params string[] models) =>
        _streams.Add(new(Object, way, 0, way.Length / speed / models.Length, speed, scale, height, models));

    protected override void OnFrame()
    {
        foreach (var stream in _streams) stream.Drive((float)Clock.Now);
    }

    /// <summary>The least distance to any other vehicle in a whole round, oncoming ones aside.</summary>
    private float Room(Track way, float start)
    {
        var trial = new TrafficStream(Object, way, start, Every, Speed, Scale, 0, []);
        List<(Vector2 Nose, Vector2 Tail)> own = [], others = [];
        float least = float.MaxValue;
        for (float time = 0; time < Every; time += 0.4f)
        {
            own.Clear();
            others.Clear();
            trial.AddEnds(time, own);
            foreach (var stream in _streams) stream.AddEnds(time, others);
            foreach (var a in own)
                foreach (var b in others)
                    if (Vector2.Dot(Vector2.Normalize(a.Nose - a.Tail), Vector2.Normalize(b.Nose - b.Tail)) > -0.9f) least = MathF.Min(least, Gap(a, b));
        }
        return least;
    }

    private static float Gap((Vector2 Nose, Vector2 Tail) a, (Vector2 Nose, Vector2 Tail) b) => MathF.Min(
        MathF.Min(Vector2.DistanceSquared(a.Nose, b.Nose), Vector2.DistanceSquared(a.Nose, b.Tail)),
        MathF.Min(Vector2.DistanceSquared(a.Tail, b.Nose), Vector2.DistanceSquared(a.Tail, b.Tail)));
}
