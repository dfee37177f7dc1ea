using Engine.Drawing;
using Engine.Scenes;

namespace Client.Views;

/// <summary>The ground of a town: pavement under its houses, and the roundabout in the middle, where all roads end.</summary>
public sealed class TownSquare : Component
{
    private const int Corners = 40;

    private static readonly Dictionary<(float Radius, bool IsPaved), Mesh> Pavements = [];

    public MeshRenderer Pavement = null!;

    /// <summary>As far as its houses reach.</summary>
    /// <param name="isPaved">A village stands on a green.</param>
    public void Cover(float radius, bool isPaved)
    {
        if (!Pavements.TryGetValue((radius, isPaved), out var mesh))
            Pavements[(radius, isPaved)] = mesh = isPaved ? Rings((radius - 0.5f, Stone), (radius, Kerb)) : Rings((radius - 0.6f, Green), (radius, Gravel));
        Pavement.Mesh = mesh;
    }

    /// <summary>What stands on the roundabout's island shows what kind of town this is.</summary>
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

    private static readonly Color32 Stone = new(0xAE, 0xBB, 0xCB), Kerb = new(0xCD, 0xD5, 0xDF), Green = new(0xA6, 0xDA, 0x6C), Gravel = new(0xE9, 0xE2, 0xC8);
}
