using Engine.Drawing;

namespace Client.Country;

/// <summary>Light that can be seen in the air and on the ground: bright at the lamp, nothing at its end.</summary>
public static class LightShapes
{
    /// <summary>Two beams of a lighthouse, opposite each other.</summary>
    public static Mesh Beams() => Fans(new(0xFF, 0xD4, 0x80), 0.38f, (Vector3.Zero, 0, 0.09f, 30), (Vector3.Zero, MathF.PI, 0.09f, 30));

    /// <summary>On the road before a vehicle of some width, its nose at the origin.</summary>
    public static Mesh Headlights(float width) =>
        Fans(new(0xFF, 0xC5, 0x6A), 0.34f, (new(-width * 0.3f, 0.06f, -1), 0, 0.17f, 9), (new(width * 0.3f, 0.06f, -1), 0, 0.17f, 9));

    private static Mesh Fans(Color32 colour, float strength, params ReadOnlySpan<(Vector3 From, float Heading, float Half, float Length)> fans)
    {
        var mesh = new Mesh("light");
        var places = new List<Engine.Values.Vector3>();
        var colours = new List<Color32>();
        foreach (var (from, heading, half, length) in fans)
            foreach (float side in (ReadOnlySpan<float>)[-half, half])
            {
                places.AddRange([from, Far(from, heading, length), Far(from, heading + side, length)]);
                colours.AddRange([colour with { A = (byte)(strength * 255) }, colour with { A = 0 }, colour with { A = 0 }]);
            }
        mesh.Vertices = places.ToArray();
        mesh.Colors = colours.ToArray();
        mesh.Triangles = Enumerable.Range(0, places.Count).ToArray();
        return mesh;

        static Vector3 Far(Vector3 from, float heading, float length) => from + new Vector3(MathF.Sin(heading), 0, MathF.Cos(heading)) * length;
    }
}
