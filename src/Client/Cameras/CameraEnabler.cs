using Engine.Scenes;

namespace Client.Cameras;

/// <summary>Holds the view still while its object is active.</summary>
public sealed class CameraEnabler : Component
{
    protected override void OnEnabled() => CameraScript.Current?.ChangeLockCamera(true);
    protected override void OnDisabled() => CameraScript.Current?.ChangeLockCamera(false);
}
