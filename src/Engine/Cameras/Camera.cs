using Engine.Pictures;
using Engine.Running;
using Engine.Scenes;
using Matrix4x4 = System.Numerics.Matrix4x4;

namespace Engine.Cameras;

/// <summary>An eye in the world, looking along its object's z axis. Drawing, picking and icons over the map go through the same matrices.</summary>
public sealed class Camera : Component
{
    private static readonly LiveList<Camera> Seeing = new();

    private (int Place, Vector2 Size, float FieldOfView, float Near, float Far) _known;
    private Matrix4x4 _view;
    private Matrix4x4 _projection;

    /// <summary>Those that are switched on, in the order in which they draw.</summary>
    public static LiveList<Camera> All => Seeing;

    /// <summary>Degrees from the lower to the upper edge.</summary>
    public float FieldOfView { get; set; } = 60;
    public float Near { get; set; } = 0.3f;
    public float Far { get; set; } = 1000;

    /// <summary>A bit for each layer that it sees.</summary>
    public int CullingMask { get; set; } = Layers.Everything;

    /// <summary>Higher ones draw later, over the others.</summary>
    public int Order
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (Seeing.Remove(this)) Join();
        }
    }

    public ClearMode Clear { get; set; }
    public Color Background { get; set; }

    /// <summary>Others want to read how far away each pixel is.</summary>
    public bool DepthTexture { get; set; }

    /// <summary>Draws everything in this one instead of its own material, for developers who look for what is painted over too often.</summary>
    [Optional] public Material? Replacement { get; set; }

    /// <summary>From the world to the eye: x right, y up, z away.</summary>
    public Matrix4x4 View
    {
        get
        {
            Refresh();
            return _view;
        }
    }

    /// <summary>From the eye to the picture: -1 to 1 from the lower left, depths from 0 to 1.</summary>
    public Matrix4x4 Projection
    {
        get
        {
            Refresh();
            return _projection;
        }
    }

    /// <summary>Pixels from the lower left; z is the distance along the view, negative behind the camera.</summary>
    public Vector3 WorldToScreen(Vector3 point)
    {
        var place = WorldToViewport(point);
        return new(place.X * Screen.Size.X, place.Y * Screen.Size.Y, place.Z);
    }

    /// <summary>0 to 1 from the lower left; z is the distance along the view, negative behind the camera.</summary>
    public Vector3 WorldToViewport(Vector3 point)
    {
        var eye = System.Numerics.Vector3.Transform(point, View);
        if (eye.Z == 0) return new(0.5f, 0.5f, 0);
        return new(eye.X * _projection.M11 / eye.Z / 2 + 0.5f, eye.Y * _projection.M22 / eye.Z / 2 + 0.5f, eye.Z);
    }

    public Ray ScreenToRay(Vector2 pixel) => ViewportToRay(pixel / Screen.Size);

    /// <summary>From the near plane outwards, through a point from 0 to 1.</summary>
    public Ray ViewportToRay(Vector2 point)
    {
        Refresh();
        var way = new Vector3((point.X * 2 - 1) / _projection.M11, (point.Y * 2 - 1) / _projection.M22, 1);
        return new(Object.Position + Object.Rotation * (way * Near), Object.Rotation * way);
    }

    protected internal override void OnEnabled() => Join();
    protected internal override void OnDisabled() => Seeing.Remove(this);

    private void Join()
    {
        var at = Seeing.Count;
        while (at > 0 && Seeing[at - 1].Order > Order) at--;
        Seeing.Insert(at, this);
    }

    private void Refresh()
    {
        var known = (Object.PlaceVersion, Screen.Size, FieldOfView, Near, Far);
        if (_known.Equals(known)) return;
        Vector3 position = Object.Position;
        _view = Matrix4x4.CreateLookAtLeftHanded(position, position + Object.Forward, Object.Up);
        _projection = Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(FieldOfView / Maths.Degrees, Screen.Size.X / Screen.Size.Y, Near, Far);
        _known = (Object.PlaceVersion, known.Size, FieldOfView, Near, Far);
    }
}
