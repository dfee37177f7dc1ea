using Client.Cameras;
using Engine.Logs;
using Engine.Tweening;

namespace Client.Sequences.Steps;

/// <summary>Moves and zooms at the same time. A far place takes longer.</summary>
public sealed class CameraAnimation(CameraAnimation.AnimationParams way) : SequenceStep
{
    public override void ExecuteActions()
    {
        Log.Line("CameraAnimation.ExecuteActions() : Start Animations");
        var camera = CameraScript.Instance;
        var distance = (camera.SupposedPosition - way.ToPosition).Length;
        var zoom = Tweens.To(camera, static eye => eye.CurrentZoomLevel, static (eye, level) => eye.SetZoomRelative(level), way.ToZoom, way.ZoomTime);
        PlayToEnd(Tweens.Sequence()
            .Append(camera.AnimatePosition(way.ToPosition, distance / way.MoveSpeed).SetEase(way.MoveEase))
            .Join(zoom.SetEase(way.ZoomEase)));
    }

    /// <summary>A zoom of 0 is the closest view, 1 the farthest.</summary>
    public readonly record struct AnimationParams(Vector3 ToPosition, Ease MoveEase, float MoveSpeed, float ToZoom, Ease ZoomEase, float ZoomTime);
}
