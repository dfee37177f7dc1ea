using Engine.Scenes;

namespace Engine.Cameras;

/// <summary>A shape around an object that pointers and rays hit.</summary>
public abstract class Collider : Component
{
    /// <summary>An upright box in the world around the whole shape.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>Against this one alone, whatever its layer.</summary>
    public abstract bool Raycast(Ray ray, out RayHit hit, float length = float.PositiveInfinity);
}
