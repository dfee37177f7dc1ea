using Art.Modelling;
using SkiaSharp;

namespace Art.Pictures;

/// <summary>Draws a whole landscape through a lens that stands in it. Where nothing is, the picture stays see-through. No graphics card is needed.</summary>
internal sealed class Panorama
{
    private const int Over = 2; // drawn larger and averaged: smooth edges
    private const float Nearest = 0.6f;
    private const float ShadowReach = 46; // metres around the origin; nobody misses shadows farther off
    private const float Lift = 0.3f; // how far off a face its shadow is looked up
    private const float HazeStart = 60, HazeDepth = 420;

    private static readonly Vector3 Lit = new(1.10f, 1.06f, 1.00f), Shade = new(0.70f, 0.76f, 0.93f),
        Sky = new(0.05f, 0.06f, 0.08f), Haze = new(0.74f, 0.90f, 1);

    private readonly Corner[] _corners;
    private readonly Vector3[] _places;
    private readonly Vector3 _eye, _sun;
    private readonly SunShadow _shadow;
    private readonly int _width, _height;

    /// <param name="land">Around the origin.</param>
    /// <param name="width">The picture's width; <paramref name="height"/> is its height.</param>
    /// <param name="eye">Where the viewer stands.</param>
    /// <param name="target">The point that the viewer looks at.</param>
    /// <param name="fieldOfView">From top to bottom.</param>
    /// <param name="sun">Towards it.</param>
    public Panorama(Shape land, int width, int height, Vector3 eye, Vector3 target, float fieldOfView, Vector3 sun)
    {
        (_width, _height, _eye, _sun) = (width * Over, height * Over, eye, sun);
        _corners = [.. land.ToWorld().Corners];
        _shadow = new(
            [.. _corners.Chunk(3).Where(triangle => triangle[0].Position.Length() < ShadowReach * 2).SelectMany(triangle => triangle)], sun, ShadowReach);

        var view = Matrix4x4.CreateLookAtLeftHanded(eye, target, Vector3.UnitY);
        var scale = _height / (2 * MathF.Tan(fieldOfView / 2));
        _places = Array.ConvertAll(_corners, corner =>
        {
            var place = Vector3.Transform(corner.Position, view);
            return new Vector3(place.X / place.Z * scale + _width / 2f, _height / 2f - place.Y / place.Z * scale, place.Z);
        });
    }

    public SKBitmap Draw() => Darkroom.Develop(_width / Over, _height / Over, Over, DrawBand);

    private void DrawBand(DepthPicture picture, uint[] colours, int top)
    {
        var down = new Vector3(0, top, 0);
        for (int i = 0; i < _corners.Length; i += 3)
        {
            Vector3 p = _places[i] - down, q = _places[i + 1] - down, r = _places[i + 2] - down;
            if (picture.Shows(p, q, r) && MathF.Min(p.Z, MathF.Min(q.Z, r.Z)) >= Nearest) DrawTriangle(picture, colours, i, p, q, r);
        }
    }

    private void DrawTriangle(DepthPicture picture, uint[] colours, int first, Vector3 p, Vector3 q, Vector3 r)
    {
        Corner a = _corners[first], b = _corners[first + 1], c = _corners[first + 2];
        float up = a.Normal.Y * 0.5f + 0.5f, facing = MathF.Min(1, MathF.Max(0, Vector3.Dot(a.Normal, _sun)) * 1.25f);
        Vector3 dark = Shade * (0.86f + 0.14f * up), direct = (Lit - dark) * facing, depths = new(p.Z, q.Z, r.Z);
        float haze = Math.Clamp((Vector3.Distance(a.Position, _eye) - HazeStart) / HazeDepth, 0, 0.8f);
        picture.Draw(p, q, r, (at, part) =>
        {
            // near things have more of the picture than far ones, so the share in it isn't the share in the triangle
            part /= depths;
            part /= part.X + part.Y + part.Z;
            var place = a.Position * part.X + b.Position * part.Y + c.Position * part.Z + a.Normal * Lift;
            var light = facing > 0 ? dark + direct * _shadow.Open(place) : dark;
            var colour = Vector3.Lerp((a.Colour * part.X + b.Colour * part.Y + c.Colour * part.Z) * light + Sky * up, Haze, haze);
            colours[at] = Darkroom.Pack(colour);
        });
    }
}
