using SDL;

namespace Desktop.Shell;

/// <summary>
/// Under some window managers a click that is shorter than a few milliseconds comes twice, as touchpads and remote control send it:
/// once from the mouse itself, once from the window manager, which has held it back.
/// </summary>
public sealed class ClickEcho
{
    /// <summary>In nanoseconds. Nobody clicks again so soon.</summary>
    private const ulong Longest = 25_000_000;

    private SDL_MouseButtonEvent _released;
    private SDLButton? _repeated;

    /// <summary>Whether this event only repeats one that has come before. Ask once for each.</summary>
    public bool Contains(in SDL_MouseButtonEvent e)
    {
        if (e.down)
        {
            var isRepeated = e.Button == _released.Button && (e.x, e.y) == (_released.x, _released.y) && e.timestamp - _released.timestamp < Longest;
            _repeated = isRepeated ? e.Button : null;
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
