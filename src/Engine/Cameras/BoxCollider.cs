namespace Engine.Cameras;

public sealed class BoxCollider : Collider
{
    public Vector3 Center
    {
        get;
        set
        {
            field = value;
            Reshape();
        }
    }

    public Vector3 Size
    {
        get;
        set
        {
            field = value;
            Reshape();
        }
    } = Vector3.One;

    protected override Bounds LocalBounds => new(Center, Size);

    protected override bool Hits(Vector3 origin, Vector3 way, out float distance, out Vector3 normal)
    {
        normal = Vector3.Zero;
        distance = float.NegativeInfinity;
        var far = float.PositiveInfinity;
        Vector3 from = origin - Center, half = Size / 2;
        if (!Slab(from.X, way.X, half.X, Vector3.Right, ref distance, ref far, ref normal)) return false;
        if (!Slab(from.Y, way.Y, half.Y, Vector3.Up, ref distance, ref far, ref normal)) return false;
        if (!Slab(from.Z, way.Z, half.Z, Vector3.Forward, ref distance, ref far, ref normal)) return false;
        return distance >= 0;
    }

    private static bool Slab(float from, float way, float half, Vector3 axis, ref float near, ref float far, ref Vector3 normal)
    {
        half = MathF.Abs(half);
        if (way == 0) return MathF.Abs(from) <= half;
        var side = MathF.Sign(way);
        var entry = (-side * half - from) / way;
        if (entry > near) (near, normal) = (entry, axis * -side);
        far = MathF.Min(far, (side * half - from) / way);
        return near <= far;
    }
}
