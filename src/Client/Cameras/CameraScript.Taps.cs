using Engine.Scenes;

namespace Client.Cameras;

public sealed partial class CameraScript
{
    [NotAuthored] public RaycastFlags RaycastState { get; private set; } = RaycastFlags.All;

    /// <summary>The only thing whose tap counts, once; empty for anything.</summary>
    [NotAuthored] public string RaycastTargetID { get; set; } = "";

    public void SetRaycastFlag(RaycastFlags value) => RaycastState = value;
    public void SetRaycastFlagAdd(RaycastFlags value) => RaycastState |= value;
    public void SetRaycastFlagRemove(RaycastFlags value) => RaycastState &= ~value;
    public bool IsRaycastFlagActive(RaycastFlags value) => (RaycastState & value) == value;

    /// <summary>Things of this kind don't hear taps now, as none does during a drag.</summary>
    public bool IsBlockRaycastFlag(RaycastFlags flag) => !IsRaycastFlagActive(flag) || IsDragging;
}
