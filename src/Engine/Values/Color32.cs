/*
 * Converts between byte and float colours, with 255 matching 1, and prints the bytes as hex.
 */
namespace Engine.Values;

/// <summary>A colour of four bytes.</summary>
public readonly record struct Color32(byte R, byte G, byte B, byte A = 255)
{
    public static implicit operator Color(Color32 c) => new(c.R / 255f, c.G / 255f, c.B / 255f, c.A / 255f);
    public static implicit operator Color32(Color c) => new(Byte(c.R), Byte(c.G), Byte(c.B), Byte(c.A));

    public override string ToString() => $"#{R:X2}{G:X2}{B:X2}{A:X2}";

    /// <summary>
    /// Clamps before the cast, so 1.2 gives 255; 0.5 gives 127.5, which rounds to 128.
    /// </summary>
    private static byte Byte(float part) => (byte)MathF.Round(Maths.Clamp01(part) * 255);
}
