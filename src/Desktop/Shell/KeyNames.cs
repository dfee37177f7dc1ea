/*
 * Turns SDL key codes into the engine's keys: Find works out letters, digits and function keys by
 * their distance from the first of their row, and looks up the rest in a fixed table that nothing
 * here changes.
 */
using Engine.Typing;
using SDL;

namespace Desktop.Shell;

/// <summary>Which key of the engine a key of the system is.</summary>
internal static class KeyNames
{
    /// <summary>
    /// Several codes may lead to one key, so whoever gets the result can't tell left Shift from
    /// right, or the keypad's Enter from the main one. The equals key counts as Plus, since on many
    /// keyboards both signs share it. A code entered twice would silently keep its last value.
    /// </summary>
    private static readonly Dictionary<SDL_Keycode, KeyboardKey> Others = new()
    {
        [SDL_Keycode.SDLK_ESCAPE] = KeyboardKey.Escape,
        [SDL_Keycode.SDLK_AC_BACK] = KeyboardKey.Escape,
        [SDL_Keycode.SDLK_RETURN] = KeyboardKey.Enter,
        [SDL_Keycode.SDLK_KP_ENTER] = KeyboardKey.Enter,
        [SDL_Keycode.SDLK_TAB] = KeyboardKey.Tab,
        [SDL_Keycode.SDLK_SPACE] = KeyboardKey.Space,
        [SDL_Keycode.SDLK_BACKSPACE] = KeyboardKey.Backspace,
        [SDL_Keycode.SDLK_DELETE] = KeyboardKey.Delete,
        [SDL_Keycode.SDLK_INSERT] = KeyboardKey.Insert,
        [SDL_Keycode.SDLK_LEFT] = KeyboardKey.Left,
        [SDL_Keycode.SDLK_RIGHT] = KeyboardKey.Right,
        [SDL_Keycode.SDLK_UP] = KeyboardKey.Up,
        [SDL_Keycode.SDLK_DOWN] = KeyboardKey.Down,
        [SDL_Keycode.SDLK_HOME] = KeyboardKey.Home,
        [SDL_Keycode.SDLK_END] = KeyboardKey.End,
        [SDL_Keycode.SDLK_PAGEUP] = KeyboardKey.PageUp,
        [SDL_Keycode.SDLK_PAGEDOWN] = KeyboardKey.PageDown,
        [SDL_Keycode.SDLK_PLUS] = KeyboardKey.Plus,
        [SDL_Keycode.SDLK_EQUALS] = KeyboardKey.Plus,
        [SDL_Keycode.SDLK_KP_PLUS] = KeyboardKey.Plus,
        [SDL_Keycode.SDLK_MINUS] = KeyboardKey.Minus,
        [SDL_Keycode.SDLK_KP_MINUS] = KeyboardKey.Minus,
        [SDL_Keycode.SDLK_COMMA] = KeyboardKey.Comma,
        [SDL_Keycode.SDLK_PERIOD] = KeyboardKey.Period,
        [SDL_Keycode.SDLK_SLASH] = KeyboardKey.Slash,
        [SDL_Keycode.SDLK_LSHIFT] = KeyboardKey.Shift,
        [SDL_Keycode.SDLK_RSHIFT] = KeyboardKey.Shift,
        [SDL_Keycode.SDLK_LCTRL] = KeyboardKey.Control,
        [SDL_Keycode.SDLK_RCTRL] = KeyboardKey.Control,
        [SDL_Keycode.SDLK_LALT] = KeyboardKey.Alt,
        [SDL_Keycode.SDLK_RALT] = KeyboardKey.Alt,
        [SDL_Keycode.SDLK_LGUI] = KeyboardKey.Command,
        [SDL_Keycode.SDLK_RGUI] = KeyboardKey.Command,
    };

    /// <summary>
    /// Each range needs the engine's keys to stand in the same unbroken order as SDL's: SDLK_C is 2
    /// after SDLK_A, so it gives KeyboardKey.A + 2. A code in neither the ranges nor the table,
    /// such as F13, gives the enum's zero value and no exception.
    /// </summary>
    public static KeyboardKey Find(SDL_Keycode code) => code switch
    {
        >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z => KeyboardKey.A + (int)(code - SDL_Keycode.SDLK_A),
        >= SDL_Keycode.SDLK_0 and <= SDL_Keycode.SDLK_9 => KeyboardKey.Digit0 + (int)(code - SDL_Keycode.SDLK_0),
        >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F12 => KeyboardKey.F1 + (int)(code - SDL_Keycode.SDLK_F1),
        _ => Others.GetValueOrDefault(code),
    };
}
