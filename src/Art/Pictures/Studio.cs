using Art.Modelling;
using SkiaSharp;

namespace Art.Pictures;

/// <summary>
/// Takes pictures of models for shop, cargo and counters: see-through around them, with a dark line that keeps them readable on any ground.
/// It draws without a graphics card, so it can work in the background and gives the same picture everywhere.
/// </summary>
public static class Studio
{
    private const int Over = 4; // drawn larger and averaged: smooth edges
    private const float Reach = 24; // all models are brought to one size, so that shadows fit all
    private const float Lift = 0.3f; // how far off a face its shadow is looked up

    private static readonly Vector3 Lit = new(1.12f, 1.08f, 1.04f), Sky = new(0.05f, 0.06f, 0.08f);

    public static SKBitmap Take(Func<Shape> make, int size, Pose pose)
    {
        var model = Shape.Build(make);
        var (low, high) = model.Bounds();
        float r = Vector3.Distance(low, high) / 2;
        model.BakeShade(r * 0.3f, r * 0.45f, 0.4f, false);
        var corners = model.ToWorld().Corners.ToArray();
        foreach (ref var corner in corners.AsSpan()) corner.Position = (corner.Position - Turned((low + high) / 2)) * (Reach / r);

        using var plain = Draw(corners, size, pose);
        return Outlined(plain, size, pose.Line * size);

        static Vector3 Turned(Vector3 v) => new(v.Z, v.Y, v.X);
    }

    private static SKBitmap Draw(Corner[] corners, int size, Pose pose)
    {
        var sun = Vector3.Normalize(new(MathF.Cos(pose.Yaw - 0.55f), 0.95f, MathF.Sin(pose.Yaw - 0.55f))); // over the viewer's left shoulder
        var shadow = new SunShadow(corners, sun, Reach);
        var shade = Vector3.Lerp(new(0.86f, 0.79f, 0.88f), Lit, pose.Soft);
        var places = Places(corners, size * Over, pose);
        return Darkroom.Develop(size, size, Over, (picture, colours, top) =>
        {
            var down = new Vector3(0, top, 0);
            for (int i = 0; i < corners.Length; i += 3)
            {
                Vector3 p = places[i] - down, q = places[i + 1] - down, r = places[i + 2] - down;
                if (picture.Shows(p, q, r)) picture.Draw(p, q, r, PainterOf(corners[i], corners[i + 1], corners[i + 2], colours));
            }
        });

        Action<int, Vector3> PainterOf(Corner a, Corner b, Corner c, uint[] colours)
        {
            float up = a.Normal.Y * 0.5f + 0.5f, facing = MathF.Min(1, MathF.Max(0, Vector3.Dot(a.Normal, sun)) * 1.25f);
            Vector3 dark = shade * (0.86f + 0.14f * up), direct = (Lit - dark) * facing;
            return (at, part) =>
            {
                var place = a.Position * part.X + b.Position * part.Y + c.Position * part.Z + a.Normal * Lift;
                var light = facing > 0 ? dark + direct * shadow.Open(place) : dark;
                colours[at] = Darkroom.Pack((a.Colour * part.X + b.Colour * part.Y + c.Colour * part.Z) * light + Sky * up);
            };
        }
    }

    /// <summary>Where the corners lie on the picture, through a lens that the model just fills.</summary>
    private static Vector3[] Places(Corner[] corners, int size, Pose pose)
    {
        var back = new Vector3(MathF.Cos(pose.Pitch) * MathF.Cos(pose.Yaw), MathF.Sin(pose.Pitch), MathF.Cos(pose.Pitch) * MathF.Sin(pose.Yaw));
        var view = Matrix4x4.CreateLookAtLeftHanded(back * Reach * 8, Vector3.Zero, Vector3.UnitY);
        var places = new Vector3[corners.Length];
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        for (int i = 0; i < places.Length; i++)
        {
            var p = Vector3.Transform(corners[i].Position, view);
            places[i] = new(p.X / p.Z, p.Y / p.Z, p.Z);
            (low, high) = (Vector2.Min(low, places[i].AsVector2()), Vector2.Max(high, places[i].AsVector2()));
        }
        float free = 1 - 2 * (pose.Line + 0.012f), scale = size * free / MathF.Max(high.X - low.X, (high.Y - low.Y) / pose.High);
        var middle = (low + high) / 2;
        foreach (ref var p in places.AsSpan()) p = new((p.X - middle.X) * scale + size / 2f, size / 2f - (p.Y - middle.Y) * scale, p.Z);
        return places;
    }

    private static SKBitmap Outlined(SKBitmap plain, int size, float line)
    {
        using var image = SKImage.FromBitmap(plain);
        var smooth = new SKSamplingOptions(SKFilterMode.Linear);
        var done = new SKBitmap(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(done);
        canvas.Clear();
        var all = SKRect.Create(size, size);
        using (var edge = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(new SKColor(0xFF000000 | Ink.Text), SKBlendMode.SrcIn) })
            for (int i = 0; i < 24 && line > 0; i++)
            {
                var moved = all;
                moved.Offset(MathF.Cos(i * MathF.Tau / 24) * line, MathF.Sin(i * MathF.Tau / 24) * line);
                canvas.DrawImage(image, moved, smooth, edge);
            }
        canvas.DrawImage(image, all, smooth);
        return done;
    }
}
