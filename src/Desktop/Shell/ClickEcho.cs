using SDL;

namespace Desktop.Shell;

/// <summary>
/// Under some window managers a click that is shorter than a few milliseconds comes twice, as touchpads and remote control send it:
/// once from the mouse itself, once from the window manager, which has held it back.
/// </summary>
public sealed class ClickEcho
{
    /// <summary>
    /// In nanoseconds. A button that was held for longer is never repeated, and nobody clicks again so soon after a release. Both are
    /// the times at which the game has looked: in a slow frame two ordinary clicks come close together.
    /// </summary>
    private const ulong LongestHold = 10_000_000, LongestPause = 40_000_000;

    private SDL_MouseButtonEvent _pressed, _released;
    private SDLButton? _repeated;

    /// <summary>Whether this event only repeats one that has come before. Ask once for each.</summary>
    public bool Contains(in SDL_MouseButtonEvent e)
    {
        if (e.down)
        {
            var isRepeated = e.Button == _released.Button && (e.x, e.y) == (_released.x, _released.y)
                && _released.timestamp - _pressed.timestamp < LongestHold && e.timestamp - _released.timestamp < LongestPause;
            _repeated = isRepeated ? e.Button : null;
            if (!isRepeated) _pressed = e;
            return isRepeated;
        }
        if (_repeated == e.Button)
        {
            _repeated = null;
            return true;
        }
        _released = e;
        return false;
    }
}
