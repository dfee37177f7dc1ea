using Engine.Scenes;

namespace Client.Cameras;

/// <summary>The player's view of the country. It doesn't move yet.</summary>
public sealed class CameraScript : SceneSingleton<CameraScript>
{
    /// <summary>The only thing that a tap may reach; empty for anything.</summary>
    public string RaycastTargetID { get; set; } = "";

    /// <summary>0 is closest, 1 farthest.</summary>
    public float CurrentZoomLevel => 0;

    [NotAuthored] public SceneObject? FollowedObject { get; private set; }

    /// <summary>Things of this kind don't hear taps now.</summary>
    public bool IsBlockRaycastFlag(RaycastFlags flag) => false;
    public void SetSafePosition(Vector3 targetPosition) { }
    public void StopFollowVehicle() => FollowedObject = null;
}
