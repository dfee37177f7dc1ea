namespace Engine.Values;

/// <summary>All points p with Normal · p + Distance = 0.</summary>
public readonly struct Plane
{
    public readonly Vector3 Normal;
    public readonly float Distance;

    public Plane(Vector3 normal, Vector3 point)
    {
        Normal = normal.Normalized;
        Distance = -Vector3.Dot(Normal, point);
    }

    public Plane(Vector3 normal, float distance) => (Normal, Distance) = (normal.Normalized, distance);

    /// <summary>Positive on the side to which the normal points.</summary>
    public float DistanceTo(Vector3 point) => Vector3.Dot(Normal, point) + Distance;

    /// <summary>False when the ray runs along the plane or away from it; the distance is negative then.</summary>
    public bool Raycast(Ray ray, out float distance)
    {
        var towards = Vector3.Dot(ray.Direction, Normal);
        distance = Maths.Approximately(towards, 0) ? 0 : -DistanceTo(ray.Origin) / towards;
        return distance > 0;
    }
}
