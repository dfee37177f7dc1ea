using Engine.Scenes;
using Matrix4x4 = System.Numerics.Matrix4x4;

namespace Engine.Cameras;

/// <summary>A shape around an object that pointers and rays hit from outside. It moves, turns and grows with the object.</summary>
public abstract class Collider : Component
{
    private (int Place, int Shape) _known = (-1, -1);
    private Matrix4x4 _toLocal;
    private Bounds _bounds;

    /// <summary>An upright box in the world around the whole shape.</summary>
    public Bounds Bounds
    {
        get
        {
            Refresh();
            return _bounds;
        }
    }

    /// <summary>Around the shape, in the object's own units.</summary>
    protected abstract Bounds LocalBounds { get; }

    /// <summary>Another number after each change of the shape.</summary>
    protected virtual int ShapeVersion { get; private set; }

    /// <summary>Against this one alone, whatever its layer.</summary>
    public bool Raycast(Ray ray, out RayHit hit, float length = float.PositiveInfinity)
    {
        hit = default;
        Refresh();
        if (!_bounds.IntersectRay(ray, out var near) || near > length) return false;

        // the way keeps its units, so distances on it are those of the world
        Vector3 origin = System.Numerics.Vector3.Transform(ray.Origin, _toLocal), way = System.Numerics.Vector3.TransformNormal(ray.Direction, _toLocal);
        if (!Hits(origin, way, out var distance, out var normal) || distance > length) return false;

        // normals turn with the inverse, read the other way round
        var upright = System.Numerics.Vector3.TransformNormal(normal, Matrix4x4.Transpose(_toLocal));
        hit = new(this, ray.At(distance), ((Vector3)upright).Normalized, distance);
        return true;
    }

    protected internal override void OnEnabled() => Rays.Add(this);
    protected internal override void OnDisabled() => Rays.Remove(this);

    /// <summary>Where a way from outside first meets the shape, in multiples of its own length.</summary>
    protected abstract bool Hits(Vector3 origin, Vector3 way, out float distance, out Vector3 normal);

    protected void Reshape() => ShapeVersion++;

    private void Refresh()
    {
        if (_known == (Object.PlaceVersion, ShapeVersion)) return;
        var toWorld = Object.ToWorldMatrix;
        // what is squeezed to nothing can't be hit
        if (!Matrix4x4.Invert(toWorld, out _toLocal)) _toLocal = default;

        var local = LocalBounds;
        Vector3 extents = local.Extents, center = System.Numerics.Vector3.Transform(local.Center, toWorld);
        _bounds = new Bounds(center, Vector3.Zero)
        {
            Extents = new(
                MathF.Abs(toWorld.M11) * extents.X + MathF.Abs(toWorld.M21) * extents.Y + MathF.Abs(toWorld.M31) * extents.Z,
                MathF.Abs(toWorld.M12) * extents.X + MathF.Abs(toWorld.M22) * extents.Y + MathF.Abs(toWorld.M32) * extents.Z,
                MathF.Abs(toWorld.M13) * extents.X + MathF.Abs(toWorld.M23) * extents.Y + MathF.Abs(toWorld.M33) * extents.Z),
        };
        _known = (Object.PlaceVersion, ShapeVersion);
    }
}
