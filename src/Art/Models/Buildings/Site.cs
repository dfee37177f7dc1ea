using Art.Modelling;
using Art.Models.Fleet;
using Engine.Scenes;

namespace Art.Models.Buildings;

/// <summary>
/// A place in the making. X runs to the right, Y up and Z towards the road; one unit is a metre of the map.
/// Everything stands in a circle of 8.5 metres, and in front, from z = 3.8 on, is room for the loading station.
/// </summary>
public sealed partial class Site(Coat coat, int level = 1, int topLevel = 6)
{
    public const float Reach = 8.5f;

    private readonly Shape _m = new();
    private readonly List<MovingPart> _moving = [];
    private int _halls;

    /// <summary>The start of the parts that line the rim. Pictures leave them out, or the place itself would be smaller on them.</summary>
    private (int Corners, int Parts)? _rim;

    /// <summary>From above everything looks lower than it is, so plots are built a little too high.</summary>
    private float _rise = 1;

    public int Level { get; } = level;
    public Coat Coat { get; } = coat;

    /// <summary>Its road runs along the far side: the game itself turns such a place by half.</summary>
    public bool IsTurned { get; init; }

    public bool IsBest => Level == topLevel;

    /// <summary>A green or a white one would be lost in the country.</summary>
    private uint RimColour =>
        Paint.Rgb(Coat.Strong) is var paint && paint.Y > paint.X && paint.Y > paint.Z + 0.2f || Coat.Strong == Paint.White
            ? Coat.Dark : Coat.Strong;

    /// <summary>From this level on.</summary>
    public bool Has(int from) => Level >= from;

    /// <summary>Grows evenly up to the last level; the first one is a little smaller than given, for the first step should be seen.</summary>
    public float Grow(float second, float last) => last - (last - second) * (topLevel - Level) / (topLevel - 2);

    /// <summary>As many as the level has earned.</summary>
    public int Count(float first, float last) => (int)MathF.Round(first + (last - first) * (Level - 1) / (topLevel - 1));

    public Site Put(Shape part, float x, float z, float turn = 0, float scale = 1, float y = 0)
    {
        if (Shape.Far && part.IsSmall(scale)) return this;
        _m.Add(part, x, y, z, turn, scale);
        return this;
    }

    public Site Box(float x, float y, float z, float wide, float high, float deep, uint colour, float bevel = 0.06f)
    {
        _m.Box(x, y, z, wide, high, deep, colour, bevel);
        return this;
    }

    /// <summary>The whole place, with its moving parts at rest if a picture is taken.</summary>
    public Shape Finish(bool isPortrait = false)
    {
        var all = new Shape().AddStretched(_m, new(1, _rise, 1), Vector3.Zero);
        if (isPortrait && _rim is { } rim) all.Corners.RemoveRange(rim.Corners, all.Corners.Count - rim.Corners);
        if (_plot is var (edge, ground))
            all.AddStretched(isPortrait ? TightPlot(ground, edge) : RoundPlot(ground, RimColour), new(1, _rise, 1), Vector3.Zero);
        if (!isPortrait) return Facing(all, IsTurned);

        foreach (var part in _moving.Take(_rim?.Parts ?? int.MaxValue)) all.Add(part.Make(), part.At.X, part.At.Y * _rise, part.At.Z, part.Heading);
        return Facing(all, IsTurned);
    }

    /// <summary>Gives a template the parts that move.</summary>
    public void Furnish(SceneObject root)
    {
        float side = IsTurned ? -1 : 1;
        foreach (var part in _moving)
        {
            var thing = new SceneObject(part.Name, root)
            {
                LocalPosition = new(part.At.X * side, part.At.Y * _rise, -part.At.Z * side),
                LocalRotation = Engine.Values.Quaternion.AngleAxis((IsTurned ? 180 : 0) - part.Heading * 180 / MathF.PI, Engine.Values.Vector3.Up),
            };
            part.Start(thing);
            // a shadow that moves would have all others drawn anew
            if (!part.ShowsItself)
                ModelTemplates.Show(thing, ModelBook.Make("part " + part.Name, () => Facing(part.Make()), LampLight.BeamsOf)).CastsShadow = false;
        }
    }

    /// <summary>Turns a shape so that in the world x still runs to the right and z towards the viewer, where the road arrives.</summary>
    public static Shape Facing(Shape shape, bool isTurned = false) => new Shape().Add(shape, 0, 0, 0, isTurned ? MathF.PI / 2 : -MathF.PI / 2);
}
