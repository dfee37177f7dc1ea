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
    private Homecoming _homecoming;
    private UIDialog? _host;
    private bool _isAway;
    private Tween? _flight;

    // A flight that waits until the player has stopped clicking.
    private Vector3? _waiting;

    // Since his last click, or since that flight was asked for.
    private float _calmSeconds;

    /// <summary>In the guided start Mira shows the player what he is to see, and he has no view of his own.</summary>
    private static bool IsGuided => TutorialTrigger.IsActive;

    private static bool IsPlayerBusy => UIOverlayManager.Current is { HasPick: true } || UIRouteCreatorPanel.Current is { IsVisible: true };
    private static bool IsPlayerAway => BackButtonManager.Current is { HasBookmark: true };

    /// <summary>What the player has chosen to see. While something else is shown, he gets it back, tomorrow at the latest.</summary>
    internal (Vector3 Place, float Zoom) Home => _home ?? (Object.Position, Rig.CurrentZoomLevel);

    private CameraScript Rig => Get<CameraScript>()!;
    private Camera Lens => Rig.MainCamera;

    /// <summary>What has stopped the view has come to nothing.</summary>
    private bool IsLeftHalfway => _homecoming == Homecoming.Stopped && _calmSeconds >= Calm && Rig.FollowedObject is null;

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
        if (part == Vector2.Zero) return;

        var (place, at) = Overshoot(first, first, room).Length > Overshoot(second, second, room).Length ? (one, first) : (other, second);
        Rig.SetPosition(FindView(place, at - part));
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

    /// <summary>What the player was busy with has closed by itself, and he may be aiming at something.</summary>
    public void ReturnWhenCalm() => (_homecoming, _calmSeconds) = (Homecoming.Stopped, 0);

    /// <summary>Whether a plate over the map lies in that part of the picture.</summary>
    public bool Shows(UiRect plate, Rect room) => Overshoot(plate, room) == Vector2.Zero;

    /// <summary>Whatever moves the view leads to another, and the player gets back his own.</summary>
    internal void Visit(Action move)
    {
        PauseReturn();
        var home = Home;
        move();
        (_home, _host) = (IsGuided ? null : home, null);
        _homecoming = _isAway || _homecoming == Homecoming.Due ? Homecoming.Due : Homecoming.None;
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

    /// <summary>Finds the point to look at, so that a place is seen at that point of the picture.</summary>
    private Vector3 FindView(Vector3 place, Vector2 at) =>
        Rig.GroundAt(at - Vector2.One / 2) is var seen && seen != Vector3.Zero ? Object.Position + place - seen : place;

    private void EndVisit()
    {
        (var wasAway, _isAway) = (_isAway, IsPlayerAway);
        var isBusy = IsPlayerBusy || _host is { IsVisible: true };
        if (isBusy) PauseReturn();
        if (_isAway && !wasAway) _homecoming = Homecoming.Forgone;
        if (_isAway) return;

        if (isBusy) _homecoming = Homecoming.Due;
        else if (_homecoming == Homecoming.Due || IsLeftHalfway) Return();
        else if (wasAway) Stay();
    }

    private void Return()
    {
        _homecoming = Homecoming.None;
        if (_home is not { } home) return;

        // what waits is looked at from there
        var waiting = _waiting;
        Visit(new CameraEffect { Target = home.Place, Zoom = home.Zoom, Duration = Homeward });
        (_homecoming, _waiting) = (Homecoming.Taken, waiting);
        _flight!.OnComplete(() => (_home, _homecoming) = (null, Homecoming.None));
    }

    /// <summary>On its way home the view stops for whoever clicks on: he has aimed, and the next visit may begin here.</summary>
    private void PauseReturn()
    {
        if (_homecoming != Homecoming.Taken) return;

        EndFlight();
        Rig.EndZoomSequence();
    }

    private void CountCalm()
    {
        // the click that asked for a flight may have ended in this very frame
        var isClicking = Pointer.IsPressed(PointerButton.Primary) || Pointer.IsHeld(PointerButton.Primary);
        var hasClickedOn = _calmSeconds > 0 && isClicking;
        if (hasClickedOn) (_waiting, _calmSeconds) = (null, 0);
        else _calmSeconds += Clock.UnscaledDelta;
    }

    private void GoIfCalm()
    {
        if (_waiting is not { } place || _calmSeconds < Calm) return;

        if (Rig.IsInSight(place))
        {
            _waiting = null;
            return;
        }

        // no farther than it takes: he may already aim at something else
        Vector2 at = Lens.WorldToViewport(place);
        var border = at - Overshoot(at, at, FreeView.ForPlace);
        Go(new CameraEffect { Target = FindView(place, border) });
    }

    private void EndFlight()
    {
        _flight?.Kill();
        (_flight, _waiting) = (null, null);
        if (_homecoming == Homecoming.Taken) _homecoming = Homecoming.Stopped;
    }

    /// <summary>What becomes of the player's own view.</summary>
    private enum Homecoming
    {
        /// <summary>Nothing until he is busy: what a click has brought into view stays there.</summary>
        None,

        /// <summary>He is busy, and gets it back when he is free.</summary>
        Due,

        /// <summary>He has gone away from what he was busy with. It is due again only if he comes back, or looks at something else meanwhile.</summary>
        Forgone,

        /// <summary>The view is on its way there.</summary>
        Taken,

        /// <summary>The view stands still under his hand, and goes there when he has been calm.</summary>
        Stopped,
    }
}
