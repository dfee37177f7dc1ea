using Engine.Application;
using Engine.Interface;
using Engine.Pointing;
using Engine.Running;
using Engine.Typing;
using SDL;
using static SDL.SDL3;

namespace Desktop.Shell;

/// <summary>Hands everything that happens to the window over to the engine.</summary>
public sealed unsafe class WindowInput(GameWindow window)
{
    private readonly Dictionary<SDL_FingerID, int> _fingers = [];
    private readonly ClickEcho _echo = new();

    /// <summary>Once a frame.</summary>
    public void Take()
    {
        window.IsTyping = Selection.Current?.Get<ITextInput>() is not null;
        if (TextField.Edited is { } field) window.PlaceInputMethod(field.CursorOnScreen);
        while (window.Next(out var e)) Handle(e);
    }

    private void Handle(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_TERMINATING:
                App.Quit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WILL_ENTER_BACKGROUND:
                GameLoop.SetPaused(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_DID_ENTER_FOREGROUND:
                GameLoop.SetPaused(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED or SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                GameLoop.SetFocus(e.Type == SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED);
                break;
            case SDL_EventType.SDL_EVENT_LOW_MEMORY:
                App.ReportLowMemory();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                Pointer.MouseLeft();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION when e.motion.which != SDL_TOUCH_MOUSEID:
                Pointer.MouseMoved(Place(e.motion.x, e.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when _echo.Contains(e.button):
                break;
            // macOS tells of presses on the title, on the menu bar and on other programs, too
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.windowID == 0:
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.which != SDL_TOUCH_MOUSEID && ButtonOf(e.button.button) is { } button:
                Pointer.MouseDown(button, Place(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.which != SDL_TOUCH_MOUSEID && ButtonOf(e.button.button) is { } button:
                Pointer.MouseUp(button, Place(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Pointer.MouseWheel(new(e.wheel.x, e.wheel.y), Place(e.wheel.mouse_x, e.wheel.mouse_y));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN or SDL_EventType.SDL_EVENT_FINGER_MOTION or SDL_EventType.SDL_EVENT_FINGER_UP or SDL_EventType.SDL_EVENT_FINGER_CANCELED
                when e.tfinger.touchID != SDL_PEN_TOUCHID: // a pen is a mouse already
                Touch(e.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Press(e.key);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                Keyboard.KeyUp(KeyNames.Find(e.key.key));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Keyboard.Text(Text(e.text.text));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                Keyboard.Composing(Text(e.edit.text));
                break;
        }
    }

    private static void Press(in SDL_KeyboardEvent key)
    {
        var held = key.mod;
        // Alt and Enter, or F11, as in most games
        if (!key.repeat && (key.key == SDL_Keycode.SDLK_F11 || key.key == SDL_Keycode.SDLK_RETURN && (held & SDL_Keymod.SDL_KMOD_ALT) != 0))
        {
            Display.IsFullScreen = !Display.IsFullScreen;
            return;
        }
        var shortcut = OperatingSystem.IsMacOS() ? SDL_Keymod.SDL_KMOD_GUI : SDL_Keymod.SDL_KMOD_CTRL;
        Keyboard.KeyDown(new(KeyNames.Find(key.key), (held & SDL_Keymod.SDL_KMOD_SHIFT) != 0, (held & shortcut) != 0, (held & SDL_Keymod.SDL_KMOD_ALT) != 0, key.repeat));
    }

    private void Touch(in SDL_TouchFingerEvent touch)
    {
        if (!_fingers.TryGetValue(touch.fingerID, out int finger))
        {
            while (_fingers.ContainsValue(finger)) finger++;
            _fingers[touch.fingerID] = finger;
        }
        // fingers come as shares of the window
        var place = new Engine.Values.Vector2(touch.x * window.Width, (1 - touch.y) * window.Height);
        switch (touch.type)
        {
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                Pointer.TouchDown(finger, place);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                Pointer.TouchMoved(finger, place);
                break;
            default:
                if (touch.type == SDL_EventType.SDL_EVENT_FINGER_UP) Pointer.TouchUp(finger, place);
                else Pointer.TouchLost(finger, place);
                _fingers.Remove(touch.fingerID);
                break;
        }
    }

    /// <summary>Events come in window units from the upper left.</summary>
    private Engine.Values.Vector2 Place(float x, float y) => new(x * Screen.Scale, window.Height - y * Screen.Scale);

    private static PointerButton? ButtonOf(byte button) => button switch
    {
        1 => PointerButton.Primary,
        2 => PointerButton.Middle,
        3 => PointerButton.Secondary,
        _ => null,
    };

    private static string Text(byte* text) => System.Runtime.InteropServices.Marshal.PtrToStringUTF8((nint)text) ?? "";
}
