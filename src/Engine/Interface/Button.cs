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
    private static (Vector2 Place, Moment End) _quiet;

    private static Vector2? _clickedAt;

    private Moment _restsUntil;

    static Button() => Statics.AtReload(static () => _quiet = default);

    /// <summary>The one whose listeners are running.</summary>
    public static Button? Answering { get; private set; }

    public Signal Clicked { get; } = new();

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
    public void Rest(float seconds)
    {
        _restsUntil = new(Clock.UnscaledNow + seconds, Clock.FrameCount + FramesToRest);
        if (Answering == this && _clickedAt is { } place) _quiet = (place, _restsUntil);
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (e.Button != PointerButton.Primary || _quiet.End.IsAhead && (e.Position - _quiet.Place).Length < SamePlace) return;

        _clickedAt = e.Position;
        try { Click(); }
        finally { _clickedAt = null; }
    }

    internal override void Activate() => Click();

    private readonly record struct Moment(double Time, long Frame)
    {
        public bool IsAhead => Clock.UnscaledNow < Time || Clock.FrameCount < Frame;
    }
}
