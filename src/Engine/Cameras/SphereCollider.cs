namespace Engine.Cameras;

public sealed class SphereCollider : RoundCollider
{
    protected override Bounds LocalBounds => new(Center, Vector3.One * (2 * Radius));

    protected override bool Hits(Vector3 origin, Vector3 way, out float distance, out Vector3 normal)
    {
        var isHit = Round.HitsSphere(origin - Center, way, Radius, out distance);
        normal = origin + way * distance - Center;
        return isHit;
    }
}
