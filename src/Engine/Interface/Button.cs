using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using Engine.Time;

namespace Engine.Interface;

public sealed class Button : Control, IPointerClick
{
    // a click and its double are no farther apart
    private const float SamePlace = 24;

    /// <summary>Clicks that wait through slow frames were meant for what the player saw before them.</summary>
    private const int FramesToRest = 3;

    /// <summary>Where a button rests, so does whatever has taken its place.</summary>
    private static (Vector2 Place, Moment End, float Renewal) _quiet;

    private static Vector2? _clickedAt;

    private Moment _restsUntil;

    static Button() => Statics.AtReload(static () => _quiet = default);

    /// <summary>The one whose listeners are running.</summary>
    public static Button? Answering { get; private set; }

    public Signal Clicked { get; } = new();

    /// <summary>Whether a click there comes too early for what has just opened or changed at that place. It may have to wait longer then.</summary>
    public static bool IsQuiet(Vector2 place)
    {
        if (!_quiet.End.IsAhead || (place - _quiet.Place).Length >= SamePlace) return false;

        // a hand that clicks on and on drifts
        if (_quiet.Renewal > 0) (_quiet.Place, _quiet.End) = (place, Moment.In(_quiet.Renewal));
        return true;
    }

    /// <summary>As if it had been clicked; nothing happens while it doesn't work.</summary>
    public void Click()
    {
        if (!IsInteractable || _restsUntil.IsAhead) return;

        var outer = Answering;
        Answering = this;
        try { Clicked.Raise(); }
        finally { Answering = outer; }
    }

    /// <summary>The button takes no clicks for a moment, and looks as ever.</summary>
    /// <param name="seconds">The length of that moment.</param>
    /// <param name="untilCalm">Each click that comes too early makes it begin anew.</param>
    public void Rest(float seconds, bool untilCalm = false)
    {
        _restsUntil = Moment.In(seconds);
        if (Answering == this && _clickedAt is { } place) _quiet = (place, _restsUntil, untilCalm ? seconds : 0);
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (e.Button != PointerButton.Primary || IsQuiet(e.Position)) return;

        _clickedAt = e.Position;
        try { Click(); }
        finally { _clickedAt = null; }
    }

    internal override void Activate() => Click();

    private readonly record struct Moment(double Time, long Frame)
    {
        public static Moment In(float seconds) => new(Clock.UnscaledNow + seconds, Clock.FrameCount + FramesToRest);
        public bool IsAhead => Clock.UnscaledNow < Time || Clock.FrameCount < Frame;
    }
}
