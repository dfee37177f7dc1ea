using System.Runtime.InteropServices;

namespace Desktop.Drawing;

/// <summary>Where one copy of a mesh stands: the first three columns of its matrix, its tint, and four bytes of marks.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct Instance
{
    public Vector4 X, Y, Z;
    public uint Tint;

    /// <summary>Follows the world's grey; pulses; takes no shadow; runs its texture backwards. Each 0 or 255, from the lowest byte up.</summary>
    public uint Marks;

    public static Instance At(in Matrix4x4 m, uint tint = 0xFFFFFFFF, uint marks = 0xFF) => new()
    {
        X = new(m.M11, m.M21, m.M31, m.M41),
        Y = new(m.M12, m.M22, m.M32, m.M42),
        Z = new(m.M13, m.M23, m.M33, m.M43),
        Tint = tint,
        Marks = marks,
    };

    public static uint Pack(Color32 c) => c.R | (uint)c.G << 8 | (uint)c.B << 16 | (uint)c.A << 24;

    public void MoveTo(Vector3 place) => (X.W, Y.W, Z.W) = (place.X, place.Y, place.Z);
}
