namespace Client.Cameras;

public enum CameraBehaviour
{
    Free,

    /// <summary>Only what is already being followed still moves the view.</summary>
    Freeze,
}
