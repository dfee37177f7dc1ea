namespace Client.Cameras;

public sealed partial class CameraScript
{
    /// <summary>The cause that moves the view now.</summary>
    public enum MoveType { None, Drag, Follow, MoveTo, Animate }
}
