/*
 * Draws wire shapes by breaking them into single calls of DebugLines.Draw, handing colour,
 * duration and depth test on unchanged. Boxes and flat rectangles share DrawLevel for a four-sided
 * outline at one height, and Turn to rotate its corners. Crosses, circles and triangles work out
 * their own end points. Nothing is kept between calls.
 */
using Engine.Drawing;

namespace QELLib.Geometry;

/// <summary>Shapes made of debug lines.</summary>
public static class DebugHelper
{
    public static void DrawCross(Vector3 p, Vector3 offset, Color color, float duration, bool depthTest = true)
    {
        DebugLines.Draw(p + offset, p - offset, color, duration, depthTest);
        // Mirrors the offset in Y and Z: (1, 0, 1) gives (1, 0, -1), an X on the ground. With an X
        // of 0 both lines fall together.
        var across = new Vector3(offset.X, -offset.Y, -offset.Z);
        DebugLines.Draw(p + across, p - across, color, duration, depthTest);
    }

    /// <summary>A flat rectangle half-way between the two heights.</summary>
    public static void Draw2DBoxXZ(Vector3 min, Vector3 max, Color color, float duration, bool depthTest = true) =>
        Draw2DBoxXZ(min, max, Quaternion.Identity, color, duration, depthTest);

    public static void Draw2DBoxXZ(Vector3 min, Vector3 max, Quaternion rotation, Color color, float duration, bool depthTest = true) =>
        DrawLevel(min, max, (min.Y + max.Y) / 2, rotation, color, duration, depthTest);

    public static void DrawBox(Vector3 min, Vector3 max, Color color, float duration, bool depthTest = true) =>
        DrawBox(min, max, Quaternion.Identity, color, duration, depthTest);

    /// <summary>Turned about its centre.</summary>
    public static void DrawBox(Vector3 min, Vector3 max, Quaternion rotation, Color color, float duration, bool depthTest = true)
    {
        DrawLevel(min, max, min.Y, rotation, color, duration, depthTest);
        DrawLevel(min, max, max.Y, rotation, color, duration, depthTest);
        // The four uprights; with four edges from each level they complete the twelve of a box.
        foreach (var (x, z) in ((float, float)[])[(min.X, min.Z), (min.X, max.Z), (max.X, max.Z), (max.X, min.Z)])
            DebugLines.Draw(Turned(new(x, min.Y, z)), Turned(new(x, max.Y, z)), color, duration, depthTest);

        Vector3 Turned(Vector3 corner) => Turn(corner, min, max, rotation);
    }

    /// <summary>Lies flat.</summary>
    public static void DrawCircle(Vector3 pos, float radius, Color color, int segments, float duration, bool depthTest = true)
    {
        // The sine and cosine of one step are enough, as the loop turns the last spoke by the same
        // angle each time. With 0 segments the loop never runs and nothing is drawn.
        var (sin, cos) = MathF.SinCos(MathF.Tau / segments);
        var spoke = new Vector3(radius, 0, 0);
        for (var i = 0; i < segments; i++)
        {
            // A quarter step (sine 1, cosine 0) takes (2, 0, 0) to (0, 0, -2).
            var next = new Vector3(spoke.X * cos + spoke.Z * sin, 0, -spoke.X * sin + spoke.Z * cos);
            DebugLines.Draw(pos + next, pos + spoke, color, duration, depthTest);
            spoke = next;
        }
    }

    public static void DrawTriangle(Vector3 a, Vector3 b, Vector3 c, Color color, float duration, bool depthTest = true)
    {
        DebugLines.Draw(a, b, color, duration, depthTest);
        DebugLines.Draw(c, b, color, duration, depthTest);
        DebugLines.Draw(a, c, color, duration, depthTest);
    }

    private static void DrawLevel(Vector3 min, Vector3 max, float height, Quaternion rotation, Color color, float duration, bool depthTest)
    {
        Vector3 a = Corner(min.X, min.Z), b = Corner(min.X, max.Z), c = Corner(max.X, max.Z), d = Corner(max.X, min.Z);
        DebugLines.Draw(a, b, color, duration, depthTest);
        DebugLines.Draw(a, d, color, duration, depthTest);
        DebugLines.Draw(d, c, color, duration, depthTest);
        DebugLines.Draw(b, c, color, duration, depthTest);

        Vector3 Corner(float x, float z) => Turn(new(x, height, z), min, max, rotation);
    }

    /// <summary>
    /// The centre is that of the whole box and not of one level, so that bottom, top and uprights
    /// turn together and still meet at the corners.
    /// </summary>
    private static Vector3 Turn(Vector3 corner, Vector3 min, Vector3 max, Quaternion rotation)
    {
        var centre = (min + max) / 2;
        return centre + rotation * (corner - centre);
    }
}
