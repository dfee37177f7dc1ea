namespace Engine.Cameras;

/// <summary>Hit where its triangles are, from their front. It follows every change of its mesh.</summary>
public sealed class MeshCollider : Collider
{
    /// <summary>Without one the collider can't be hit.</summary>
    [Scenes.Optional]
    public ITriangleMesh? Mesh
    {
        get;
        set
        {
            field = value;
            Reshape();
        }
    }

    protected override int ShapeVersion => HashCode.Combine(base.ShapeVersion, Mesh?.Version);

    protected override Bounds LocalBounds
    {
        get
        {
            if (Mesh is null || Mesh.Vertices.Length == 0) return default;
            Vector3 min = Mesh.Vertices[0], max = min;
            foreach (var vertex in Mesh.Vertices) (min, max) = (Vector3.Min(min, vertex), Vector3.Max(max, vertex));
            return Bounds.FromCorners(min, max);
        }
    }

    protected override bool Hits(Vector3 origin, Vector3 way, out float distance, out Vector3 normal)
    {
        (distance, normal) = (float.PositiveInfinity, default);
        if (Mesh is null) return false;

        var vertices = Mesh.Vertices;
        var triangles = Mesh.Triangles;
        for (var i = 0; i + 2 < triangles.Length; i += 3)
        {
            var corner = vertices[triangles[i]];
            Vector3 side = vertices[triangles[i + 1]] - corner, other = vertices[triangles[i + 2]] - corner;
            if (HitsTriangle(origin - corner, way, side, other, out var found) && found < distance) (distance, normal) = (found, Vector3.Cross(side, other));
        }
        return distance < float.PositiveInfinity;
    }

    private static bool HitsTriangle(Vector3 from, Vector3 way, Vector3 side, Vector3 other, out float distance)
    {
        distance = 0;
        var across = Vector3.Cross(way, other);
        var facing = Vector3.Dot(side, across);
        if (facing <= 0) return false; // from behind, or along it

        var u = Vector3.Dot(from, across);
        if (u < 0 || u > facing) return false;
        var turned = Vector3.Cross(from, side);
        var v = Vector3.Dot(way, turned);
        if (v < 0 || u + v > facing) return false;
        distance = Vector3.Dot(other, turned) / facing;
        return distance >= 0;
    }
}
