using Client.Tutorial;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Interface;
using Engine.Pointing;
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

    /// <summary>Seconds without a click after which the view may move by itself.</summary>
    private const float Calm = 1.5f;

    /// <summary>Seconds of the way back from an excursion: the player aims at the next place already.</summary>
    private const float Homeward = 0.35f;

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
    private Tween? _flight;

    // A flight that waits until the player has stopped clicking, and for how long he has.
    private CameraEffect? _waiting;
    private float _calmSeconds;

    // The view that the player had before an excursion, until he or something else chooses another.
    private (Vector3 Place, float Zoom)? _home;
    private bool _isReturning;

    /// <summary>Where the view is going. A place at the world's origin counts as none.</summary>
    [NotAuthored] public Vector3 SupposedPosition { get; set; }
    [NotAuthored] public MoveType CurrentMoveType { get; private set; }

    [NotAuthored] public SceneObject? FollowedObject { get; private set; }

    /// <summary>Where in the picture it is kept, as a part of the picture's size from the middle.</summary>
    [NotAuthored] public Vector2 FollowedObjectRelativeViewportOffset { get; private set; }

    public float CameraMoveSpeed => _moveSpeedOverride >= 0 ? _moveSpeedOverride : MoveSpeed;

    public void SetPosition(Vector3 position)
    {
        _home = null;
        MoveTo(position);
    }

    public void SetPositionOnNode(SandboxDataChildNode node, Action? onBegin = null)
    {
        onBegin?.Invoke();
        SetPosition(node.Position);
    }

    /// <param name="part">How far, as a part of the picture's size. Up and to the right positive.</param>
    public void ShiftView(Vector2 part)
    {
        if (part != Vector2.Zero) EndAt(part);
    }

    /// <summary>Ends what moves the view, and moves it only as far as it takes to see a place.</summary>
    /// <param name="place">In the world.</param>
    /// <param name="room">The part of the picture in which it may lie.</param>
    public void HoldInView(Vector3 place, Rect room)
    {
        EndZoomSequence();
        var at = MainCamera.WorldToViewport(place);
        EndAt(Overshoot(at, at, room));
    }

    /// <summary>Moves as far as it takes to see two places.</summary>
    /// <param name="room">The part of the picture in which they may lie.</param>
    public void BringIntoView(Vector3 one, Vector3 other, Rect room)
    {
        Vector2 first = MainCamera.WorldToViewport(one), second = MainCamera.WorldToViewport(other);
        ShiftView(Overshoot(Vector2.Min(first, second), Vector2.Max(first, second), room));
    }

    /// <summary>Moves as far as it takes to read a plate over the map whole.</summary>
    /// <param name="plate">In the world.</param>
    /// <param name="room">The part of the picture in which it may lie.</param>
    public void BringIntoView(UiRect plate, Rect room)
    {
        UiLayout.Rebuild(plate);
        if (Overshoot(plate, room) is var part && part != Vector2.Zero) Glance(() => EndAt(part));
    }

    /// <summary>Whether a plate over the map lies in that part of the picture.</summary>
    public bool Shows(UiRect plate, Rect room) => Overshoot(plate, room) == Vector2.Zero;

    /// <summary>Moves only if the place lies too near to the edge of the picture, or outside.</summary>
    public void SetSafePosition(Vector3 targetPosition)
    {
        if (UseSafePosition && ClampViewport(targetPosition, out var position)) Glance(() => MoveTo(position));
    }

    /// <summary>In the picture, and not behind what lies along its lower edge.</summary>
    public bool IsInSight(Vector3 place) => IsInPicture(place) && MainCamera.WorldToViewport(place).Y > 0.14f;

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

        Glance(LeaveHome);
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
        _home = null;
        return Tweens.To(this, static camera => camera.SupposedPosition, static (camera, position) => camera.OnAnimateMove(position), toPosition, time);
    }

    /// <summary>Ends early when the player moves the view himself, or something else is to be shown.</summary>
    public void Play(CameraEffect effect)
    {
        LeaveHome();
        if (effect.HasTarget) _flight = AnimatePosition(effect.Target, effect.Duration);
        if (effect.HasZoom) SetZoomSequence(effect.Zoom, effect.Duration);
    }

    /// <summary>The same, but the player gets the view back that he had chosen.</summary>
    public void PlayExcursion(CameraEffect effect)
    {
        var home = _home ?? (Object.Position, CurrentZoomLevel);
        Play(effect);
        _home = home;
    }

    /// <summary>Ends an excursion, unless the player has found another view meanwhile.</summary>
    public void ReturnHome()
    {
        if (_home is not { } home || _isReturning) return;

        // what waits is looked at from there
        var waiting = _waiting;
        PlayExcursion(new() { Target = home.Place, Zoom = home.Zoom, Duration = Homeward });
        (_isReturning, _waiting) = (true, waiting);
        _flight?.OnComplete(() => _home = null);
    }

    /// <summary>The player stays where the excursion has led him.</summary>
    public void ForgetHome() => _home = null;

    /// <summary>On its way home the view stops for whoever clicks on: he has aimed, and the next excursion may begin here.</summary>
    public void PauseReturn()
    {
        if (!_isReturning) return;

        EndFlight();
        EndZoomSequence();
    }

    /// <summary>The map never moves under a player who goes on clicking, nor for a place that he sees anyway.</summary>
    public void PlayWhenCalm(CameraEffect effect)
    {
        EndFlight();
        (_waiting, _calmSeconds) = (effect, 0);
    }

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

    private static Vector2 Overshoot(Vector2 low, Vector2 high, Rect room) =>
        Vector2.Min(low - room.Min, Vector2.Zero) + Vector2.Max(high - room.Max, Vector2.Zero);

    private Vector2 Overshoot(UiRect plate, Rect room) => Overshoot(
        MainCamera.WorldToViewport(plate.Object.ToWorld(plate.Rect.Min)), MainCamera.WorldToViewport(plate.Object.ToWorld(plate.Rect.Max)), room);

    private void EndAt(Vector2 part)
    {
        if (GroundAt(part) is var place && place != Vector3.Zero) SetPosition(place);
    }

    /// <summary>The view leaves for what the player has picked. He gets his own back as after an excursion.</summary>
    private void Glance(Action move)
    {
        var home = _home ?? (Object.Position, CurrentZoomLevel);
        move();
        if (!TutorialTrigger.IsActive) _home = home;
    }

    private void MoveTo(Vector3 position)
    {
        if (CameraBehaviour == CameraBehaviour.Freeze) return;
        EndFlight();
        _slideVelocity = 0;
        CurrentMoveType = MoveType.MoveTo;
        SupposedPosition = ClampToBounds(position);
    }

    private void PlayWaiting()
    {
        if (_waiting is not { } effect) return;

        // the click that asked for it may have ended in this very frame
        var hasClickedOn = _calmSeconds > 0 && (Pointer.IsPressed(PointerButton.Primary) || Pointer.Touches.Count > 0);
        _calmSeconds += Clock.UnscaledDelta;
        if (hasClickedOn) _waiting = null;
        else if (_calmSeconds < Calm) return;
        else if (IsInPicture(effect.Target) || !ClampViewport(effect.Target, out var position)) _waiting = null;
        // no farther than it takes: he may already aim at something else
        else Play(new() { Target = position });
    }

    private bool IsInPicture(Vector3 place) => MainCamera.WorldToViewport(place) is { X: > 0 and < 1, Y: > 0 and < 1 };

    private void LeaveHome()
    {
        _home = null;
        EndFlight();
    }

    private void EndFlight()
    {
        _flight?.Kill();
        (_flight, _waiting, _isReturning) = (null, null, false);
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

    /// <param name="offset">As a part of the picture's size from the middle.</param>
    /// <returns>The origin if there is no ground.</returns>
    private Vector3 GroundAt(Vector2 offset) =>
        Rays.Cast(MainCamera.ViewportToRay(new Vector2(0.5f, 0.5f) + offset), out var hit, mask: Ground) ? hit.Point.X0Z() : Vector3.Zero;
}
