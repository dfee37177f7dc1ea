using System.Runtime.InteropServices;
using Engine.Drawing;

namespace Art.Modelling;

/// <summary>Meshes as bytes, for the next start: the soft shade on them takes long to work out.</summary>
internal static class MeshFile
{
    private const int CornerSize = 12 + 12 + 4; // place, normal, colour

    public static byte[] Write(Mesh mesh)
    {
        using var file = new MemoryStream();
        file.Write(BitConverter.GetBytes(mesh.VertexCount));
        file.Write(MemoryMarshal.AsBytes(mesh.Vertices));
        file.Write(MemoryMarshal.AsBytes(mesh.Normals));
        file.Write(MemoryMarshal.AsBytes(mesh.Colors));
        file.Write(MemoryMarshal.AsBytes(mesh.Triangles));
        return file.ToArray();
    }

    /// <summary>None when the file is damaged.</summary>
    public static Mesh? Read(string name, ReadOnlySpan<byte> file)
    {
        if (file.Length < 4) return null;
        int corners = BitConverter.ToInt32(file), triangles = file.Length - 4 - corners * CornerSize;
        if (corners is < 0 or > 1 << 20 || triangles < 0 || triangles % 12 != 0) return null;

        var (normals, colours, order) = (4 + corners * 12, 4 + corners * 24, 4 + corners * CornerSize);
        try
        {
            return new Mesh(name)
            {
                Vertices = MemoryMarshal.Cast<byte, Engine.Values.Vector3>(file[4..normals]),
                Normals = MemoryMarshal.Cast<byte, Engine.Values.Vector3>(file[normals..colours]),
                Colors = MemoryMarshal.Cast<byte, Color32>(file[colours..order]),
                Triangles = MemoryMarshal.Cast<byte, int>(file[order..]),
            };
        }
        catch (ArgumentException) { return null; }
    }
}
