using Engine.Application;
using Engine.Logs;
using static SDL.SDL3;

namespace Desktop.Shell;

/// <summary>Asks the system for what the game can't do itself.</summary>
public sealed class SystemPlatform(GameWindow window, bool hidden, Func<byte[]> takeScreenshot) : IPlatform
{
    public bool Open(Uri address)
    {
        if (hidden) return true;
        if (SDL_OpenURL(address.AbsoluteUri)) return true;
        Log.Warning($"The browser did not open {address}: {SDL_GetError()}");
        return false;
    }

    public byte[] TakeScreenshot() => takeScreenshot();

    // nobody could press a button where nothing shows
    public int Ask(string title, string text, ReadOnlySpan<string> buttons) => hidden ? -1 : window.Ask(title, text, buttons);
}
