using Engine.Scenes;

namespace Engine.Cameras;

/// <summary>Finds what lies in a ray's way, among the colliders that are switched on.</summary>
public static class Rays
{
    private static readonly LiveList<Collider> Colliders = new();

    /// <summary>The nearest.</summary>
    public static bool Cast(Ray ray, out RayHit hit, float length = float.PositiveInfinity, int mask = Layers.Usual)
    {
        hit = default;
        for (var i = 0; i < Colliders.Count; i++)
            if (Layers.Contains(mask, Colliders[i].Object.Layer) && Colliders[i].Raycast(ray, out var found, length)) (hit, length) = (found, found.Distance);
        return hit.Collider is not null;
    }

    /// <summary>Adds all of them, nearest first.</summary>
    public static void CastAll(Ray ray, List<RayHit> hits, float length = float.PositiveInfinity, int mask = Layers.Usual)
    {
        var first = hits.Count;
        for (var i = 0; i < Colliders.Count; i++)
        {
            if (!Layers.Contains(mask, Colliders[i].Object.Layer) || !Colliders[i].Raycast(ray, out var hit, length)) continue;
            var at = hits.Count;
            while (at > first && hits[at - 1].Distance > hit.Distance) at--;
            hits.Insert(at, hit);
        }
    }

    internal static void Add(Collider collider) => Colliders.Add(collider);
    internal static void Remove(Collider collider) => Colliders.Remove(collider);
}
