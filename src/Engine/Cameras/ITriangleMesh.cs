using Engine.Storage;

namespace Engine.Cameras;

/// <summary>Triangles that rays can hit. Front faces are clockwise.</summary>
public interface ITriangleMesh : IAsset
{
    ReadOnlySpan<Vector3> Vertices { get; }
    ReadOnlySpan<int> Triangles { get; }

    /// <summary>Another number after each change.</summary>
    int Version { get; }
}
