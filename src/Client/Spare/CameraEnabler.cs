using Client.Cameras;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>Holds the view still while its object is active.</summary>
public sealed class CameraEnabler : Component
{
    protected override void OnEnabled() => CameraScript.Current?.ChangeLockCamera(true);
    protected override void OnDisabled() => CameraScript.Current?.ChangeLockCamera(false);
}
