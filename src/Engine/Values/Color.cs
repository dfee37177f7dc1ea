/*
 * Holds a colour as floats and does its arithmetic part by part, alpha included, without clamping,
 * so sums and unclamped mixes may leave 0 to 1. Text goes through Color32 in both directions:
 * TryParse builds the bytes and converts them, ToString converts back and prints them.
 */
using System.Globalization;

namespace Engine.Values;

/// <summary>A colour of four parts from 0 to 1.</summary>
public struct Color(float r, float g, float b, float a = 1) : IEquatable<Color>
{
    public float R = r;
    public float G = g;
    public float B = b;
    public float A = a;

    public static Color White => new(1, 1, 1);
    public static Color Black => new(0, 0, 0);
    public static Color Clear => default;

    public readonly Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color Lerp(Color a, Color b, float t) => LerpUnclamped(a, b, Maths.Clamp01(t));
    public static Color LerpUnclamped(Color a, Color b, float t) =>
        new(a.R + (b.R - a.R) * t, a.G + (b.G - a.G) * t, a.B + (b.B - a.B) * t, a.A + (b.A - a.A) * t);

    /// <summary>Reads "#RRGGBB" and "#RRGGBBAA".</summary>
    public static bool TryParse(string? text, out Color color)
    {
        // Set first, so each failing return leaves Clear in the result.
        color = Clear;
        if (text is not { Length: 7 or 9 } || text[0] != '#') return false;
        // The hex style admits no sign or blanks, and at most eight digits always fit a uint.
        if (!uint.TryParse(text.AsSpan(1), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value)) return false;

        // Makes room for an opaque alpha, so both forms unpack alike: 102030 becomes 102030FF.
        if (text.Length == 7) value = value << 8 | 0xFF;
        color = new Color32((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value);
        return true;
    }

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
    public static Color operator *(Color a, float f) => new(a.R * f, a.G * f, a.B * f, a.A * f);
    public static Color operator +(Color a, Color b) => new(a.R + b.R, a.G + b.G, a.B + b.B, a.A + b.A);
    public static bool operator ==(Color a, Color b) => (Vector4)a == (Vector4)b;
    public static bool operator !=(Color a, Color b) => !(a == b);

    public static implicit operator Vector4(Color c) => new(c.R, c.G, c.B, c.A);
    public static implicit operator Color(Vector4 v) => new(v.X, v.Y, v.Z, v.W);

    /// <summary>
    /// Compares part by part with float.Equals, under which NaN equals NaN, in keeping with
    /// GetHashCode.
    /// </summary>
    public readonly bool Equals(Color other) => R.Equals(other.R) && G.Equals(other.G) && B.Equals(other.B) && A.Equals(other.A);
    public override readonly bool Equals(object? other) => other is Color c && Equals(c);
    public override readonly int GetHashCode() => HashCode.Combine(R, G, B, A);
    /// <summary>
    /// Clamps and rounds to bytes, so different colours can print the same.
    /// </summary>
    public override readonly string ToString() => ((Color32)this).ToString();
}
