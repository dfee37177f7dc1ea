/*
 * Stores a rectangle as its lower left corner and size, and works out the edges, corners and
 * centre from these on each read. FromEdges leads back from edges to size, and Within and Around
 * build their results through it. Comparisons are exact: both operators and the object overload
 * end in the typed Equals.
 */
namespace Engine.Values;

/// <summary>An upright rectangle; y grows upwards.</summary>
public struct Rect(float x, float y, float width, float height) : IEquatable<Rect>
{
    public float X = x;
    public float Y = y;
    public float Width = width;
    public float Height = height;

    /// <summary>
    /// Edges must come in ascending order, since a swapped pair gives a negative size; 2 to 5 is
    /// stored as 2 with a width of 3.
    /// </summary>
    public static Rect FromEdges(float xMin, float yMin, float xMax, float yMax) => new(xMin, yMin, xMax - xMin, yMax - yMin);

    public readonly float XMin => X;
    public readonly float YMin => Y;
    public readonly float XMax => X + Width;
    public readonly float YMax => Y + Height;
    public readonly Vector2 Min => new(X, Y);
    public readonly Vector2 Max => new(XMax, YMax);
    public readonly Vector2 Size => new(Width, Height);
    public readonly Vector2 Center => new(X + Width / 2, Y + Height / 2);

    /// <summary>
    /// The lower edges count as inside and the upper ones don't: from 0 with a width of 10, 0 is in
    /// and 10 is out. Without width or height it contains nothing.
    /// </summary>
    public readonly bool Contains(Vector2 point) => point.X >= X && point.X < XMax && point.Y >= Y && point.Y < YMax;
    public readonly bool Overlaps(Rect other) => other.XMax > X && other.X < XMax && other.YMax > Y && other.Y < YMax;

    /// <summary>The part that lies inside another one; without width or height if there is none.</summary>
    public readonly Rect Within(Rect other)
    {
        float left = MathF.Max(X, other.X), bottom = MathF.Max(Y, other.Y);
        // The outer Max keeps the size from going negative: 0 to 4 against 6 to 8 gives left 6 and
        // right Max(6, 4) = 6, so the width is 0.
        return FromEdges(left, bottom, MathF.Max(left, MathF.Min(XMax, other.XMax)), MathF.Max(bottom, MathF.Min(YMax, other.YMax)));
    }

    /// <summary>The smallest one that holds both.</summary>
    public readonly Rect Around(Rect other) =>
        FromEdges(MathF.Min(X, other.X), MathF.Min(Y, other.Y), MathF.Max(XMax, other.XMax), MathF.Max(YMax, other.YMax));

    public static bool operator ==(Rect a, Rect b) => a.Equals(b);
    public static bool operator !=(Rect a, Rect b) => !a.Equals(b);

    public readonly bool Equals(Rect other) => X == other.X && Y == other.Y && Width == other.Width && Height == other.Height;
    public override readonly bool Equals(object? other) => other is Rect r && Equals(r);
    public override readonly int GetHashCode() => HashCode.Combine(X, Y, Width, Height);
    public override readonly string ToString() => FormattableString.Invariant($"({X:0.##}, {Y:0.##}, {Width:0.##} x {Height:0.##})");
}
