namespace Client.Cameras;

/// <summary>Where the player left the view, as the device remembers it.</summary>
public sealed class CameraPosition
{
    public Vector3 Position;
    public float Zoom;
}
