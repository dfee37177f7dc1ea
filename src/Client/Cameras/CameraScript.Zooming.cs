using Engine.Running;
using Engine.Scenes;
using Engine.Tweening;

namespace Client.Cameras;

public sealed partial class CameraScript
{
    /// <summary>The views from nearest and from farthest.</summary>
    public CameraZoomInfo MinZoomInfo = null!;
    public CameraZoomInfo MaxZoomInfo = null!;

    public float MinZoomLevel = 1;
    public float MaxZoomLevel = 5;

    /// <summary>At 1, what lies under two fingers stays under them.</summary>
    public float ZoomSpeedMultiplier = 1;

    private Sequence? _zoomSequence;
    private Routine? _zoomRoutine;

    /// <summary>0 is nearest, 1 farthest.</summary>
    [NotAuthored] public float CurrentZoomLevel { get; private set; }

    /// <summary>The same between the lowest and the highest level: what fingers change, and what the device remembers.</summary>
    [NotAuthored] public float CurrentZoomLevelRaw { get; private set; }

    public float CurrentFov => Maths.Lerp(MinZoomInfo.Fov, MaxZoomInfo.Fov, CurrentZoomLevel);
    public float CurrentDistance => DistanceAt(CurrentZoomLevel);
    public Quaternion CurrentRotation => Quaternion.Slerp(Quaternion.Euler(MinZoomInfo.Rotation), Quaternion.Euler(MaxZoomInfo.Rotation), CurrentZoomLevel);

    public float GetZoomRelative() => CurrentZoomLevel;

    public void SetZoomRelative(float zoomLevel)
    {
        (CurrentZoomLevel, CurrentZoomLevelRaw) = (zoomLevel, RawOf(zoomLevel));
        UpdateZoom();
    }

    /// <summary>In levels; positive is nearer.</summary>
    public void ModifyZoom(float distOffset)
    {
        if (DisableDragging || CameraBehaviour == CameraBehaviour.Freeze) return;
        EndZoomSequence();
        SetRawZoom(Math.Clamp(CurrentZoomLevelRaw - distOffset, MinZoomLevel, MaxZoomLevel));
    }

    /// <param name="relativeZoom">0 is nearest, 1 farthest.</param>
    /// <param name="speed">How many seconds it takes.</param>
    public void SetZoomSequence(float relativeZoom, float speed)
    {
        EndZoomSequence();
        _zoomSequence = Tweens.Sequence().Append(PositionParent.LocalMoveZTo(DistanceAt(relativeZoom), speed));
        _zoomRoutine = StartRoutine(TurnWith(_zoomSequence, relativeZoom));
    }

    /// <summary>Two at a time would pull to and fro.</summary>
    internal void EndZoomSequence()
    {
        if (_zoomSequence is not { IsActive: true }) return;

        _zoomRoutine?.Stop();
        _zoomSequence.Kill();
        CurrentZoomLevelRaw = RawOf(CurrentZoomLevel);
    }

    private float DistanceAt(float relativeZoom) => Maths.Lerp(MinZoomInfo.Distance, MaxZoomInfo.Distance, relativeZoom);
    private float RawOf(float relativeZoom) => Maths.Lerp(MinZoomLevel, MaxZoomLevel, relativeZoom);

    private void SetRawZoom(float level)
    {
        (CurrentZoomLevelRaw, CurrentZoomLevel) = (level, Maths.InverseLerp(MinZoomLevel, MaxZoomLevel, level));
        UpdateZoom();
    }

    private void UpdateZoom()
    {
        if (CameraBehaviour == CameraBehaviour.Freeze) return;
        ApplyFov();
        PositionParent.LocalPosition = new(0, 0, CurrentDistance);
        RotationParent.LocalRotation = CurrentRotation;
    }

    private void ApplyFov()
    {
        foreach (var camera in Cameras) camera.FieldOfView = CurrentFov;
    }

    /// <summary>The rest of the view keeps up with the distance, which the tween moves.</summary>
    private IEnumerator<Wait?> TurnWith(Tween zoom, float target)
    {
        for (var start = CurrentZoomLevel; zoom.IsActive;)
        {
            CurrentZoomLevel = Maths.LerpUnclamped(start, target, zoom.Elapsed);
            ApplyFov();
            RotationParent.LocalRotation = CurrentRotation;
            yield return Wait.EndOfFrame;
        }
        // the next turn of the wheel goes on from here
        (CurrentZoomLevel, CurrentZoomLevelRaw) = (target, RawOf(target));
        ApplyFov();
    }
}
