using Client.Tutorial;
using Engine.Cameras;
using Engine.Scenes;
using Engine.Time;
using Engine.Tweening;
using Simulation.Model.Entities;

namespace Client.Cameras;

public sealed partial class CameraScript
{
    /// <summary>Whoever is nearer than this is in the middle already.</summary>
    public const float FollowMagnitudeThreshold = 0.1f;

    private const float UnsetDistance = 0.2f;

    private static readonly int Ground = 1 << Layers.Terrain;

    /// <summary>Tens of metres in a second, on the way to a place.</summary>
    public float MoveSpeed = 100;

    /// <summary>The same while the player drags.</summary>
    public float CameraDragSpeed = 50;

    /// <summary>Part of the picture in which what the player has tapped may stay where it is; 0 to 1.</summary>
    public Vector2 ViewportMin;
    public Vector2 ViewportMax = Vector2.One;
    public bool UseSafePosition = true;

    private float _moveSpeedOverride = -1;
    private bool _isFollowing;

    /// <summary>Where the view is going. A place at the world's origin counts as none.</summary>
    [NotAuthored] public Vector3 SupposedPosition { get; set; }
    [NotAuthored] public MoveType CurrentMoveType { get; private set; }

    [NotAuthored] public SceneObject? FollowedObject { get; private set; }

    /// <summary>Where in the picture it is kept, as a part of the picture's size from the middle.</summary>
    [NotAuthored] public Vector2 FollowedObjectRelativeViewportOffset { get; private set; }

    public float CameraMoveSpeed => _moveSpeedOverride >= 0 ? _moveSpeedOverride : MoveSpeed;

    private PlayerView Owner => Get<PlayerView>()!;

    public void SetPosition(Vector3 position)
    {
        if (CameraBehaviour == CameraBehaviour.Freeze) return;
        Owner.Leave();
        _slideVelocity = 0;
        CurrentMoveType = MoveType.MoveTo;
        SupposedPosition = ClampToBounds(position);
    }

    public void SetPositionOnNode(SandboxDataChildNode node, Action? onBegin = null)
    {
        onBegin?.Invoke();
        SetPosition(node.Position);
    }

    /// <summary>Moves only if the place lies too near to the edge of the picture, or outside.</summary>
    public void SetSafePosition(Vector3 targetPosition)
    {
        if (UseSafePosition && ClampViewport(targetPosition, out var position)) Owner.Visit(() => SetPosition(position));
    }

    public bool IsInSight(Vector3 place) => new Rect(0, 0, 1, 1).Contains(MainCamera.WorldToViewport(place));

    /// <param name="targetPosition">A place in the world.</param>
    /// <param name="position">The point to look at, so that the place lies in the safe part of the picture.</param>
    /// <returns>Whether it lies outside of that part now.</returns>
    public bool ClampViewport(Vector3 targetPosition, out Vector3 position)
    {
        var at = MainCamera.WorldToViewport(targetPosition);
        var over = new Vector2(Overshoot(at.X, ViewportMin.X, ViewportMax.X), Overshoot(at.Y, ViewportMin.Y, ViewportMax.Y));
        position = GroundAt(over);
        return over.X != 0 || over.Y != 0;

        static float Overshoot(float value, float min, float max) => value > max ? value - max : value < min ? value - min : 0;
    }

    /// <param name="target">To keep in view.</param>
    /// <param name="relativeViewportOffset">Where in the picture, as a part of its size from the middle.</param>
    /// <param name="ignoreMagnitude">Also when it is in the middle already.</param>
    /// <param name="moveSpeedOverride">Tens of metres in a second; negative for the usual speed.</param>
    public void StartFollowVehicle(SceneObject target, Vector2 relativeViewportOffset = default, bool ignoreMagnitude = false, float moveSpeedOverride = -1)
    {
        if (!ignoreMagnitude && Vector3.Distance(Object.Position, target.Position) <= FollowMagnitudeThreshold) return;

        Owner.Visit(Owner.Leave);
        (FollowedObject, FollowedObjectRelativeViewportOffset, _isFollowing) = (target, relativeViewportOffset, true);
        ForgetTouches();
        if (moveSpeedOverride >= 0) _moveSpeedOverride = moveSpeedOverride;
        SupposedPosition = target.Position;
        CurrentMoveType = MoveType.Follow;
    }

    public void StopFollowVehicle()
    {
        (FollowedObject, FollowedObjectRelativeViewportOffset, _isFollowing) = (null, Vector2.Zero, false);
        _moveSpeedOverride = -1;
        CurrentMoveType = MoveType.None;
    }

    /// <summary>The caller sets its ease and callbacks.</summary>
    public Tween AnimatePosition(Vector3 toPosition, float time)
    {
        Owner.Stay();
        return Tweens.To(this, static camera => camera.SupposedPosition, static (camera, position) => camera.OnAnimateMove(position), toPosition, time);
    }

    public void Play(CameraEffect effect) => Owner.Go(effect);

    /// <summary>A step of a scripted flight. The guided start may show places that the player can't reach yet.</summary>
    public void OnAnimateMove(Vector3 position)
    {
        if (!TutorialTrigger.IsActive) position = ClampToBounds(position);
        Object.Position = SupposedPosition = position;
        CurrentMoveType = MoveType.Animate;
    }

    /// <summary>Finds the point to look at, so that a place lies away from the middle of the picture.</summary>
    public Vector3 GetWorldPositionWithViewportOffset(Vector3 targetPosition, Vector2 offset)
    {
        var before = Object.Position;
        Object.Position = targetPosition;
        var position = GroundAt(offset);
        Object.Position = before;
        return position == Vector3.Zero ? targetPosition : position;
    }

    /// <summary>Finds the point of the ground that is seen there.</summary>
    /// <param name="offset">As a part of the picture's size from the middle.</param>
    /// <returns>The origin if there is no ground.</returns>
    internal Vector3 GroundAt(Vector2 offset) =>
        Rays.Cast(MainCamera.ViewportToRay(new Vector2(0.5f, 0.5f) + offset), out var hit, mask: Ground) ? hit.Point.X0Z() : Vector3.Zero;

    protected override void OnAfterWorld()
    {
        if (SupposedPosition.Length < UnsetDistance)
        {
            SupposedPosition = Object.Position;
            return;
        }
        var speed = CurrentMoveType == MoveType.Drag ? CameraDragSpeed : CameraMoveSpeed;
        Object.Position = Vector3.MoveTowards(Object.Position, SupposedPosition, speed * Clock.Delta * 10);
    }

    private Vector3 ClampToBounds(Vector3 position) => position.Clamp(Bounds.Min, Bounds.Max);

    private bool Follow()
    {
        if (!_isFollowing) return false;
        if (!FollowedObject.IsAlive())
        {
            StopFollowVehicle();
            return false;
        }
        SupposedPosition = GetWorldPositionWithViewportOffset(FollowedObject.Position, FollowedObjectRelativeViewportOffset);
        CurrentMoveType = MoveType.Follow;
        return true;
    }
}
