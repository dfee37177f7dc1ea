using Engine.Running;
using Engine.Scenes;
using Engine.Time;

namespace Engine.Pointing;

/// <summary>
/// The click that is being answered, by mouse, finger or keyboard. One that comes too early for what has just opened or changed at its place
/// was meant for what was there before, and doesn't count. So the second half of a double click is only for the thing that took the first.
/// </summary>
public static class CurrentClick
{
    /// <summary>In seconds.</summary>
    public const float LongestDoubleClick = 0.35f;

    // in inches: a click and its double are no farther apart
    private const float SamePlace = 0.25f;

    /// <summary>Clicks that wait through slow frames were meant for what the player saw before them.</summary>
    private const int FramesToSee = 3;

    private static Vector2? _place;
    private static (Vector2 Place, double Time, long Frame, float Renewal, SceneObject? Except) _pause;

    static CurrentClick() => Statics.AtReload(static () => _pause = default);

    /// <summary>False while the game acts by itself.</summary>
    public static bool Exists => _place is not null;

    /// <summary>Decided once, before anything hears of the click.</summary>
    public static bool Counts { get; private set; } = true;

    /// <summary>What this click opens or changes takes none at its place for a moment.</summary>
    /// <param name="seconds">The length of that moment.</param>
    /// <param name="untilCalm">Each click that comes too early makes it begin anew.</param>
    public static void PassOverNext(float seconds = LongestDoubleClick, bool untilCalm = false)
    {
        if (_place is { } place) _pause = (place, Clock.UnscaledNow + seconds, Clock.FrameCount + FramesToSee, untilCalm ? seconds : 0, null);
    }

    /// <param name="taker">The thing that is clicked; none after a drag.</param>
    internal static void Answer(Vector2 place, SceneObject? taker, Action deed)
    {
        var outer = (_place, Counts);
        (_place, Counts) = (place, !IsTooEarly(place) || taker is not null && taker == _pause.Except);
        // who has clicked elsewhere doesn't click on and on, but a hand that does so drifts
        if (Counts) _pause = taker is null ? default : (place, Clock.UnscaledNow + LongestDoubleClick, Clock.FrameCount + FramesToSee, 0, taker);
        else if (_pause.Renewal > 0) PassOverNext(_pause.Renewal, untilCalm: true);
        try { deed(); }
        finally { (_place, Counts) = outer; }
    }

    /// <summary>Serves what acts on the press already, before there is a click.</summary>
    public static bool IsTooEarly(Vector2 place) =>
        (Clock.UnscaledNow < _pause.Time || Clock.FrameCount < _pause.Frame) && Vector2.Distance(place, _pause.Place) < SamePlace * Screen.Density;
}
