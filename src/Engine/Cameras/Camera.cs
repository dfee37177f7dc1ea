using System.Numerics;
using Engine.Running;
using Engine.Scenes;
using Vector2 = Engine.Values.Vector2;
using Vector3 = Engine.Values.Vector3;

namespace Engine.Cameras;

/// <summary>An eye in the world, looking along its object's z axis. Drawing, picking and icons over the map go through the same matrices.</summary>
public sealed class Camera : Component
{
    /// <summary>Degrees from the lower to the upper edge.</summary>
    public float FieldOfView { get; set; } = 60;
    public float Near { get; set; } = 0.3f;
    public float Far { get; set; } = 1000;

    /// <summary>A bit for each layer that it sees.</summary>
    public int CullingMask { get; set; } = -1;

    /// <summary>Higher ones draw later, over the others.</summary>
    public int Order { get; set; }
    public ClearMode Clear { get; set; }
    public Color Background { get; set; }

    /// <summary>Others want to read how far away each pixel is.</summary>
    public bool DepthTexture { get; set; }

    /// <summary>From the world to the eye: x right, y up, z away. Depths of the projection run from 0 to 1.</summary>
    public Matrix4x4 View => throw new NotSupportedException();
    public Matrix4x4 Projection => throw new NotSupportedException();

    /// <summary>Pixels from the lower left; z is the distance along the view.</summary>
    public Vector3 WorldToScreen(Vector3 point) => throw new NotSupportedException();

    /// <summary>0 to 1 from the lower left; z is the distance along the view.</summary>
    public Vector3 WorldToViewport(Vector3 point) => throw new NotSupportedException();

    public Ray ScreenToRay(Vector2 pixel) => throw new NotSupportedException();
    public Ray ViewportToRay(Vector2 point) => throw new NotSupportedException();
}
