using Engine.Scenes;

namespace Client.Cameras;

/// <summary>Holds the view still while its object is active.</summary>
public sealed class CameraEnabler : Component
{
    protected override void OnEnabled() => Lock(true);
    protected override void OnDisabled() => Lock(false);

    private static void Lock(bool isLocked)
    {
        if (CameraScript.Current is { } camera) camera.DisableDragging = isLocked;
    }
}
