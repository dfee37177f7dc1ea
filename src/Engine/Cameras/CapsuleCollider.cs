namespace Engine.Cameras;

/// <summary>A tube with a half sphere at each end.</summary>
public sealed class CapsuleCollider : RoundCollider
{
    /// <summary>From end to end.</summary>
    public float Height
    {
        get;
        set
        {
            field = value;
            Reshape();
        }
    } = 2;

    /// <summary>Along which it lies, of length 1.</summary>
    public Vector3 Axis
    {
        get;
        set
        {
            field = value;
            Reshape();
        }
    } = Vector3.Up;

    private float HalfTube => MathF.Max(0, Height / 2 - Radius);

    protected override Bounds LocalBounds =>
        new(Center, 2 * new Vector3(MathF.Abs(Axis.X) * HalfTube + Radius, MathF.Abs(Axis.Y) * HalfTube + Radius, MathF.Abs(Axis.Z) * HalfTube + Radius));

    protected override bool Hits(Vector3 origin, Vector3 way, out float distance, out Vector3 normal)
    {
        var from = origin - Center;
        // seen along its axis the tube is a disc
        Vector3 fromAcross = Vector3.ProjectOnPlane(from, Axis), wayAcross = Vector3.ProjectOnPlane(way, Axis);
        distance = float.PositiveInfinity;
        if (Round.HitsSphere(fromAcross, wayAcross, Radius, out var side) && MathF.Abs(Vector3.Dot(from + way * side, Axis)) <= HalfTube) distance = side;
        foreach (var end in (ReadOnlySpan<float>)[-HalfTube, HalfTube])
            if (Round.HitsSphere(from - Axis * end, way, Radius, out var cap)) distance = MathF.Min(distance, cap);

        var at = from + way * distance;
        normal = at - Axis * Math.Clamp(Vector3.Dot(at, Axis), -HalfTube, HalfTube);
        return distance < float.PositiveInfinity;
    }
}
