using Client.Views.Roads;
using Engine.Drawing;
using Engine.Scenes;

namespace Client.Views.Towns;

/// <summary>The ground of a town: pavement under its houses, and the roundabout in the middle, where all roads end.</summary>
public sealed class TownSquare : Component
{
    /// <summary>Metres from the middle to the outer edge of the roundabout.</summary>
    public const float RingRadius = 6.5f;

    private const int Corners = 40;

    private const int FirstPavedLevel = 4, FirstStonyLevel = 8;

    private static readonly Dictionary<(float Radius, TownGround Ground), Mesh> Pavements = [];

    public MeshRenderer Pavement = null!;
    public RoadPaving Roundabout = null!;

    /// <summary>As far as its houses reach.</summary>
    /// <param name="street">Metres from the middle to the street between the two rings of houses.</param>
    /// <param name="level">A village has gravel paths and a green around its square, a town has streets, a city is paved all over.</param>
    public void Cover(float radius, float street, int level)
    {
        var ground = level >= FirstStonyLevel ? TownGround.City : level >= FirstPavedLevel ? TownGround.Town : TownGround.Village;
        if (!Pavements.TryGetValue((radius, ground), out var mesh)) Pavements[(radius, ground)] = mesh = Pave(radius, street, ground);
        Pavement.Mesh = mesh;
    }

    private static Mesh Pave(float radius, float street, TownGround ground) => ground switch
    {
        TownGround.Village => Rings((street - 1, Slabs), (street + 1, Gravel), (radius - 1.3f, Green), (radius, Gravel)),
        TownGround.Town => Rings((7.4f, Kerb), (street - 1, Slabs), (street + 1, Stone), (radius - 1.9f, Green), (radius - 0.4f, Stone), (radius, Kerb)),
        _ => Rings((7.4f, Kerb), (street - 1, Slabs), (street + 1, Stone), (radius - 1.9f, Slabs), (radius - 0.4f, Stone), (radius, Kerb)),
    };

    /// <summary>Puts onto the roundabout's island a sign of the kind of town.</summary>
    public void Decorate(string kind) => Templates.Load($"model/{kind.ToLowerInvariant()}-centre")?.Copy(Object);

    /// <summary>Rings around each other, from the middle outwards.</summary>
    public static Mesh Rings(params ReadOnlySpan<(float Radius, Color32 Color)> rings)
    {
        List<Vector3> vertices = [];
        List<Color32> colors = [];
        List<int> triangles = [];
        var inner = 0f;
        foreach (var (radius, color) in rings)
        {
            var first = vertices.Count;
            for (var i = 0; i <= Corners; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / Corners);
                var way = new Vector3(sin, 0, cos);
                vertices.AddRange([way * inner, way * radius]);
                colors.AddRange([color, color]);
                if (i == Corners) continue;
                var at = first + i * 2;
                triangles.AddRange([at, at + 1, at + 3, at, at + 3, at + 2]);
            }
            inner = radius;
        }
        return new("rings") { Vertices = vertices.ToArray(), Colors = colors.ToArray(), Triangles = triangles.ToArray() };
    }

    private static readonly Color32 Stone = new(0xB4, 0xC0, 0xCF), Slabs = new(0xDC, 0xCE, 0xB4), Kerb = new(0xE4, 0xE9, 0xEF),
        Green = new(0xB2, 0xDC, 0x74), Gravel = new(0xE9, 0xE2, 0xC8);
}
