using Art.Modelling;

namespace Art.Models.Fleet;

/// <summary>Vehicles after years in the grass: faded, sunken, and home to others.</summary>
public static class Wrecks
{
    public static Shape Of(string vehicle)
    {
        var rusty = FleetBook.Make(vehicle, VehicleBuilder.Wrecked);
        for (int i = 0; i < rusty.Corners.Count; i++) rusty.Corners[i] = Age(rusty.Corners[i], i / 3);
        var (low, high) = rusty.Bounds();

        // one wheel is gone, so it leans
        var m = new Shape().Add(rusty, Matrix4x4.CreateRotationX(0.09f) * Matrix4x4.CreateRotationZ(-0.05f) * Matrix4x4.CreateTranslation(0, -0.1f, 0));
        float nose = high.X - 1, tail = low.X + 0.6f;
        m.Add(new Shape().Lathe(0, 0, 0, 12, 0x4A4E60, (0.3f, 0.06f), (0.6f, 0), (0.6f, 0.4f), (0.3f, 0.34f)), nose + 0.1f, 0, 2.1f);
        (float X, float Z, float Size)[] tufts = [(nose + 0.9f, 0.9f, 1), (nose, -1.5f, 0.8f), (0, 1.55f, 1.1f), (-0.6f, -1.5f, 0.9f), (tail, 1.4f, 1), (tail - 0.7f, -0.4f, 1.2f)];
        foreach (var (x, z, size) in tufts)
            for (int i = 0; i < 5; i++)
            {
                float a = i * 1.3f + x;
                m.Tube(i % 2 == 0 ? 0x5FB446u : 0x8CCB52u, 4, (x + MathF.Cos(a) * 0.1f, 0, z + MathF.Sin(a) * 0.1f, 0.13f * size),
                    (x + MathF.Cos(a) * 0.32f * size, 0.85f * size, z + MathF.Sin(a) * 0.32f * size, 0.01f));
            }
        // somebody has moved in
        float roof = high.Y - 0.15f;
        return m.Ball(-0.4f, 1.7f, 0.3f, 0.3f, 0xF585A8, 7).Ball(-0.9f, 1.65f, -0.2f, 0.26f, 0xFFCB3D, 7)
            .Ball(-0.6f, 1.45f, 0.1f, 0.5f, 0x5FB446, 8, 0.6f).Ball(0.2f, MathF.Min(roof, 1.55f), -0.4f, 0.42f, 0x5FB446, 8, 0.6f);
    }

    /// <summary>Paint turns to rust in patches, and no lamp shines.</summary>
    private static Corner Age(Corner corner, int triangle)
    {
        float worn = 0.35f + triangle * 0.618f % 1 * 0.25f;
        return corner with { Colour = Vector3.Lerp(corner.Colour, Paint.Rgb(0xA8714E), worn), Glow = 0 };
    }
}
