using Engine.Cameras;
using Engine.Drawing;

namespace Desktop.Drawing;

/// <summary>
/// The part of the world that one camera sees in this frame. Its planes for the nearest and farthest depth close up to what is really there:
/// so flat layers that lie a millimetre over each other stay apart from far away, too.
/// </summary>
internal sealed class CameraView
{
    private const float NearestShare = 0.02f; // of the farthest depth, so that something close to the eye doesn't spoil the rest

    private Vector4 _depth;
    private Plane _left, _right, _below, _above;
    private float _pixels;
    private Vector3 _rightWay, _upWay, _farWay;
    private float _nearest, _farthest;

    /// <summary>None when the sun looks.</summary>
    public Camera? Camera { get; private set; }

    /// <summary>Nothing has been noted yet.</summary>
    public bool IsEmpty => _farthest <= 0;

    /// <summary>From the world to the picture, as OpenGL wants it.</summary>
    public Matrix4x4 Matrix { get; private set; }

    public void Look(Camera camera, int height)
    {
        var view = camera.View;
        Look(view * camera.Projection);
        (Camera, _pixels) = (camera, height * camera.Projection.M22 / 2);
        (_rightWay, _upWay, _farWay) = (new(view.M11, view.M21, view.M31), new(view.M12, view.M22, view.M32), new(view.M13, view.M23, view.M33));
    }

    public void Look(in Matrix4x4 m)
    {
        (Camera, Matrix, _nearest, _farthest) = (null, m, float.MaxValue, 0);
        Vector4 x = new(m.M11, m.M21, m.M31, m.M41), y = new(m.M12, m.M22, m.M32, m.M42);
        _depth = new(m.M14, m.M24, m.M34, m.M44);
        // the four sides, their normals pointing inwards
        _left = Plane.Normalize(new Plane(_depth + x));
        _right = Plane.Normalize(new Plane(_depth - x));
        _below = Plane.Normalize(new Plane(_depth + y));
        _above = Plane.Normalize(new Plane(_depth - y));
    }

    /// <summary>Whether any part of a ball shows, and how far away its middle is.</summary>
    public bool Sees(Vector3 middle, float radius, out float depth)
    {
        depth = Vector4.Dot(_depth, new Vector4(middle, 1));
        if (Camera is not null && (depth + radius < Camera.Near || depth - radius > Camera.Far)) return false;
        return Plane.DotCoordinate(_left, middle) > -radius && Plane.DotCoordinate(_right, middle) > -radius
            && Plane.DotCoordinate(_below, middle) > -radius && Plane.DotCoordinate(_above, middle) > -radius;
    }

    public float PixelsPerMetre(float depth) => _pixels / MathF.Max(depth, 0.1f);

    /// <summary>Notes that something solid is there.</summary>
    public void Include(float depth, float radius)
    {
        _nearest = MathF.Min(_nearest, depth - radius);
        _farthest = MathF.Max(_farthest, depth + radius);
    }

    /// <summary>Closes the planes up to what has been noted.</summary>
    public void Tighten()
    {
        if (Camera is null) return;
        float far = Math.Clamp(_farthest, Camera.Near * 2, Camera.Far), near = Math.Clamp(_nearest, MathF.Max(Camera.Near, far * NearestShare), far * 0.9f);
        var lens = Camera.Projection;
        lens.M33 = far / (far - near);
        lens.M43 = -near * lens.M33;
        Matrix = Camera.View * lens * Shader.DepthForGl;
    }

    /// <summary>Turns what faces back along z towards the camera, keeping its size.</summary>
    public void FaceCamera(ref Instance instance, Vector3 at)
    {
        // a flat thing has two ways, of which only the lengths and their own turn count
        Vector2 across = new(instance.X.X, instance.Y.X), up = new(instance.X.Y, instance.Y.Y);
        Vector3 x = _rightWay * across.X + _upWay * across.Y, y = _rightWay * up.X + _upWay * up.Y;
        instance.X = new(x.X, y.X, _farWay.X, at.X);
        instance.Y = new(x.Y, y.Y, _farWay.Y, at.Y);
        instance.Z = new(x.Z, y.Z, _farWay.Z, at.Z);
    }

    /// <summary>Where the corners of the picture lie on the lowest and highest ground, no farther than shadows reach.</summary>
    public void GroundCorners(Span<Vector3> places)
    {
        for (int i = 0; i < 4; i++)
        {
            var ray = Camera!.ViewportToRay(new(i & 1, i >> 1));
            places[i * 2] = At(ray, -1);
            places[i * 2 + 1] = At(ray, 9);
        }

        static Vector3 At(in Engine.Values.Ray ray, float height)
        {
            float down = -ray.Direction.Y, distance = down > 0.001f ? (ray.Origin.Y - height) / down : Sun.ShadowDistance;
            return ray.At(Math.Clamp(distance, 0, Sun.ShadowDistance));
        }
    }
}
