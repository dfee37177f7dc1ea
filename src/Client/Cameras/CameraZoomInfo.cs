using Engine.Scenes;

namespace Client.Cameras;

/// <summary>The view at one end of the zoom.</summary>
[Authored]
public sealed class CameraZoomInfo
{
    /// <summary>Degrees from the lower to the upper edge.</summary>
    public float Fov;

    /// <summary>Along the view; negative is back from what it looks at.</summary>
    public float Distance;

    /// <summary>Euler angles in degrees.</summary>
    public Vector3 Rotation;
}
