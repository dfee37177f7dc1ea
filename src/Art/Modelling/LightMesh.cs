using Engine.Drawing;

namespace Art.Modelling;

/// <summary>Collects flat shapes of light, each bright at its lamp and nothing at its rim.</summary>
internal sealed class LightMesh
{
    private const int Sides = 10;

    private readonly List<Engine.Values.Vector3> _places = [];
    private readonly List<Color32> _colours = [];
    private readonly List<int> _triangles = [];

    /// <summary>Around a place, as bright as in its middle up to the radius of its core.</summary>
    public void AddPool(Vector3 middle, float core, float radius, Color32 colour, float strength)
    {
        int centre = Add(middle, colour, strength);
        for (int i = 0; i < Sides; i++)
        {
            var way = Way(i * MathF.Tau / Sides);
            Add(middle + way * core, colour, strength);
            Add(middle + way * (core + (radius - core) * 0.4f), colour, strength * 0.45f);
            Add(middle + way * radius, colour, 0);
        }
        for (int i = 0; i < Sides; i++)
        {
            int here = centre + 1 + i * 3, next = centre + 1 + (i + 1) % Sides * 3;
            _triangles.AddRange([centre, here, next]);
            AddQuad(here, here + 1, next + 1, next);
            AddQuad(here + 1, here + 2, next + 2, next + 1);
        }
    }

    /// <param name="from">The lamp.</param>
    /// <param name="heading">Clockwise from z, in radians.</param>
    /// <param name="length">Metres.</param>
    /// <param name="spread">How much wider it gets to each side with every metre.</param>
    /// <param name="colour">At the lamp.</param>
    /// <param name="strength">At the lamp.</param>
    public void AddBeam(Vector3 from, float heading, float length, float spread, Color32 colour, float strength)
    {
        const float lamp = 0.3f; // metres to each side
        Vector3 ahead = Way(heading), right = Way(heading + MathF.PI / 2);
        foreach (var (share, left) in (ReadOnlySpan<(float, float)>)[(0, 1), (0.35f, 0.5f), (1, 0)])
        {
            var side = right * (lamp + share * length * spread);
            var middle = from + ahead * (share * length);
            int row = Add(middle - side, colour, 0);
            Add(middle, colour, strength * left);
            Add(middle + side, colour, 0);
            if (share == 0) continue;
            AddQuad(row - 3, row - 2, row + 1, row);
            AddQuad(row - 2, row - 1, row + 2, row + 1);
        }
    }

    /// <summary>None if there is no light.</summary>
    public Mesh? Finish(string name) => _places.Count == 0 ? null : new Mesh("light of " + name)
    {
        Vertices = _places.ToArray(),
        Colors = _colours.ToArray(),
        Triangles = _triangles.ToArray(),
    };

    private static Vector3 Way(float heading) => new(MathF.Sin(heading), 0, MathF.Cos(heading));

    private int Add(Vector3 place, Color32 colour, float strength)
    {
        _places.Add(place);
        _colours.Add(colour with { A = (byte)(strength * 255) });
        return _places.Count - 1;
    }

    private void AddQuad(int a, int b, int c, int d) => _triangles.AddRange([a, b, c, a, c, d]);
}
