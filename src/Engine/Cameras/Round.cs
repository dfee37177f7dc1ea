namespace Engine.Cameras;

internal static class Round
{
    /// <summary>Where a way from outside enters a sphere about the origin.</summary>
    public static bool HitsSphere(Vector3 from, Vector3 way, float radius, out float distance)
    {
        distance = 0;
        float a = way.LengthSquared, b = Vector3.Dot(from, way), c = from.LengthSquared - radius * radius;
        if (a == 0 || b >= 0 || c < 0) return false;
        var root = b * b - a * c;
        if (root < 0) return false;
        distance = (-b - MathF.Sqrt(root)) / a;
        return true;
    }
}
