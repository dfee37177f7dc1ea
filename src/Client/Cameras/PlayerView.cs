using Client.Flows;
using Client.Interface.Dialogs;
using Client.Overlays;
using Client.Routes;
using Client.Tutorial;
using Engine.Cameras;
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Time;
using Engine.Tweening;

namespace Client.Cameras;

/// <summary>
/// Owns what the player sees of the country. A visit shows him a place while he is busy with it, and then gives him the view back that he
/// had chosen: as soon as nothing is picked on the map, the tray of a route is closed, and he isn't away from it to buy something.
/// All other ways to move the view take him there for good.
/// </summary>
[StepOrder(10)]
public sealed partial class PlayerView : SceneSingleton<PlayerView>
{
    /// <summary>Seconds without a click after which the view may move by itself.</summary>
    private const float Calm = 1.5f;

    /// <summary>Seconds of the way back from a visit: the player aims at the next place already.</summary>
    private const float Homeward = 0.35f;

    // The view that the player had before a visit, until he or something else chooses another.
    private (Vector3 Place, float Zoom)? _home;
    private UIDialog? _host;
    private bool _isBusy, _isAway, _isReturning;

    // Something has stopped the view on its way home.
    private bool _isHalfway;

    // While he was away, he has looked at something else.
    private bool _hasLookedAround;
    private Tween? _flight;

    // A flight that waits until the player has stopped clicking.
    private Vector3? _waiting;

    // Since his last click, or since that flight was asked for.
    private float _calmSeconds;

    /// <summary>In the guided start Mira shows the player what he is to see, and he has no view of his own.</summary>
    private static bool IsGuided => TutorialTrigger.IsActive;

    private static bool IsPlayerBusy => UIOverlayManager.Current is { HasPick: true } || UIRouteCreatorPanel.Current is { IsVisible: true };
    private static bool IsPlayerAway => BackButtonManager.Current is { HasBookmark: true };

    private CameraScript Rig => Get<CameraScript>()!;
    private Camera Lens => Rig.MainCamera;

    /// <summary>What has stopped the view has come to nothing.</summary>
    private bool IsLeftHalfway => _isHalfway && _calmSeconds >= Calm && Rig.FollowedObject is null;

    /// <summary>Shows a place for as long as a screen is open.</summary>
    public void Visit(Vector3 place, UIDialog host)
    {
        Visit(new CameraEffect { Target = place });
        _host = host;
    }

    public void Visit(CameraEffect effect) => Visit(() => Go(effect));

    /// <summary>Moves as far as it takes to read a plate over the map whole.</summary>
    /// <param name="plate">In the world.</param>
    /// <param name="room">The part of the picture in which it may lie.</param>
    public void Visit(UiRect plate, Rect room)
    {
        if (IsGuided) return;

        UiLayout.Rebuild(plate);
        if (Overshoot(plate, room) is var part && part != Vector2.Zero) Visit(() => Shift(part));
    }

    /// <summary>Ends early when the player moves the view himself, or something else is to be shown.</summary>
    public void Go(CameraEffect effect)
    {
        Leave();
        if (effect.HasTarget) _flight = Rig.AnimatePosition(effect.Target, effect.Duration);
        if (effect.HasZoom) Rig.SetZoomSequence(effect.Zoom, effect.Duration);
    }

    /// <summary>The map never moves under a player who goes on clicking, nor for a place that he sees anyway.</summary>
    public void GoWhenCalm(Vector3 place)
    {
        EndFlight();
        (_waiting, _calmSeconds) = (place, 0);
    }

    /// <summary>Moves as far as it takes to see two places, and looks from farther away if they need that.</summary>
    /// <param name="room">The part of the picture in which they may lie.</param>
    public void Go(Vector3 one, Vector3 other, Rect room)
    {
        if (IsGuided) return;

        // near the lower edge of the picture, the same way looks longer than in its middle
        var toCenter = Object.Position - (one + other) / 2;
        var span = GetSpan(one + toCenter, other + toCenter);
        var growth = MathF.Max(MathF.Abs(span.X) / room.Width, MathF.Abs(span.Y) / room.Height);
        if (growth > 1) Rig.SetZoomRelative(Maths.InverseLerp(Rig.MinZoomInfo.Distance, Rig.MaxZoomInfo.Distance, Rig.CurrentDistance * growth));

        Vector2 first = Lens.WorldToViewport(one), second = Lens.WorldToViewport(other);
        var part = Overshoot(Vector2.Min(first, second), Vector2.Max(first, second), room);
        if (part != Vector2.Zero) Shift(part);
    }

    /// <summary>Ends what moves the view, and moves it only as far as it takes to see a place.</summary>
    /// <param name="room">The part of the picture in which it may lie.</param>
    public void Hold(Vector3 place, Rect room)
    {
        Rig.EndZoomSequence();
        var at = Lens.WorldToViewport(place);
        Shift(Overshoot(at, at, room));
    }

    /// <summary>The player stays where the visit has led him.</summary>
    public void Stay() => _home = null;

    /// <summary>Whether a plate over the map lies in that part of the picture.</summary>
    public bool Shows(UiRect plate, Rect room) => Overshoot(plate, room) == Vector2.Zero;

    /// <summary>Whatever moves the view leads to another, and the player gets back his own.</summary>
    internal void Visit(Action move)
    {
        PauseReturn();
        _hasLookedAround = true;
        var home = _home ?? (Object.Position, Rig.CurrentZoomLevel);
        move();
        (_home, _host, _isHalfway) = (IsGuided ? null : home, null, false);
    }

    /// <summary>Something moves the view from here on.</summary>
    internal void Leave()
    {
        Stay();
        EndFlight();
    }

    protected override void OnFrame()
    {
        if (Pointer.IsPressed(PointerButton.Primary)) PauseReturn();
        CountCalm();
        GoIfCalm();
        if (!IsGuided) EndVisit();
    }

    private static Vector2 Overshoot(Vector2 low, Vector2 high, Rect room) =>
        Vector2.Min(low - room.Min, Vector2.Zero) + Vector2.Max(high - room.Max, Vector2.Zero);

    private Vector2 Overshoot(UiRect plate, Rect room) =>
        Overshoot(Lens.WorldToViewport(plate.Object.ToWorld(plate.Rect.Min)), Lens.WorldToViewport(plate.Object.ToWorld(plate.Rect.Max)), room);

    /// <param name="part">How far, as a part of the picture's size. Up and to the right positive.</param>
    private void Shift(Vector2 part)
    {
        if (Rig.GroundAt(part) is var place && place != Vector3.Zero) Rig.SetPosition(place);
    }

    private void EndVisit()
    {
        var (wasBusy, wasAway) = (_isBusy, _isAway);
        (_isBusy, _isAway) = (IsPlayerBusy || _host is { IsVisible: true }, IsPlayerAway);
        if (_isAway && !wasAway) _hasLookedAround = false;
        if (_isBusy) PauseReturn();
        if (_isBusy || _isAway) return;

        // he hasn't come back to what the view has waited with
        if (wasAway && !_hasLookedAround) Stay();
        else if (wasAway || wasBusy || IsLeftHalfway) Return();
    }

    private void Return()
    {
        if (_home is not { } home) return;

        // what waits is looked at from there
        var waiting = _waiting;
        Visit(new CameraEffect { Target = home.Place, Zoom = home.Zoom, Duration = Homeward });
        (_isReturning, _waiting) = (true, waiting);
        _flight!.OnComplete(() => (_home, _isReturning) = (null, false));
    }

    /// <summary>On its way home the view stops for whoever clicks on: he has aimed, and the next visit may begin here.</summary>
    private void PauseReturn()
    {
        if (!_isReturning) return;

        EndFlight();
        Rig.EndZoomSequence();
    }

    private void CountCalm()
    {
        // the click that asked for a flight may have ended in this very frame
        var isClicking = Pointer.IsPressed(PointerButton.Primary) || Pointer.IsHeld(PointerButton.Primary) || Pointer.Touches.Count > 0;
        var hasClickedOn = _calmSeconds > 0 && isClicking;
        if (hasClickedOn) (_waiting, _calmSeconds) = (null, 0);
        else _calmSeconds += Clock.UnscaledDelta;
    }

    private void GoIfCalm()
    {
        if (_waiting is not { } place || _calmSeconds < Calm) return;

        if (Rig.ClampViewport(place, out var position) && Lens.WorldToViewport(place) is not { X: > 0 and < 1, Y: > 0 and < 1 })
            // no farther than it takes: he may already aim at something else
            Go(new CameraEffect { Target = position });
        else _waiting = null;
    }

    private void EndFlight()
    {
        _flight?.Kill();
        (_flight, _waiting, _isHalfway, _isReturning) = (null, null, _isHalfway || _isReturning, false);
    }
}
