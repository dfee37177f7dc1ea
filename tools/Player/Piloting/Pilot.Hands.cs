using Engine.Interface;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using Engine.Typing;

namespace Player.Piloting;

/// <summary>Pixels count from the upper left, as in a picture.</summary>
public sealed partial class Pilot
{
    private const int FramesOfADrag = 12;

    /// <summary>Waits for it, scrolls to it, and fails if it is switched off or something else takes the click.</summary>
    public void Click(string query) => Click(Locate(query), $"the click on \"{query}\"");

    public void Click(Component thing) => Click(thing.Object);
    public void Click(SceneObject thing) => Click(Locate(thing), $"the click on {thing}");

    /// <summary>In a list whose rows are alike, and only there while they are in view.</summary>
    /// <param name="pick">The key on the row that is meant; none for any other row.</param>
    public void ClickIn<T>(Func<T, Component?> pick) where T : Component =>
        Click(Locate(typeof(T).Name, look => look.Find(pick)), $"the click in a {typeof(T).Name}");

    /// <summary>Whatever is there.</summary>
    public void Click(Vector2 pixel) => Click(pixel, $"the click at {pixel}");

    /// <summary>Twice, as quickly as a hand can.</summary>
    public void DoubleClick(Vector2 pixel)
    {
        Tap(pixel);
        Click(pixel, $"the double click at {pixel}");
    }

    /// <summary>A click after which nothing is waited for or checked: for what must happen in the middle of a transition.</summary>
    public void Tap(Vector2 pixel)
    {
        Host.MoveTo(Lookout.Flip(pixel));
        Host.Press(Pointer.Position);
        Host.Release();
    }

    /// <summary>The pixel at which a click comes to it, once it is free and stands still.</summary>
    /// <param name="query">Also a thing on the map, "@Merribrook", or something over it, "@Merribrook > Request".</param>
    public Vector2 Locate(string query) => query.StartsWith(MapMark) ? LocateOnMap(query) : Locate(query, look => look.Find(query));

    public Vector2 Locate(SceneObject thing) => Locate($"{thing}", look => look.Find(thing) is { } target ? [target] : []);

    public void Hover(string query) => Hover(LocateAnything(query));

    public void Hover(Vector2 pixel)
    {
        Host.MoveTo(Lookout.Flip(pixel));
        LookAround($"hovering at {pixel}");
    }

    public void Drag(string from, string to) => Drag(LocateAnything(from), LocateAnything(to));
    public void Drag(string from, Vector2 to) => Drag(LocateAnything(from), to);

    /// <summary>Presses, moves through all the other pixels, rests a moment, and lets go.</summary>
    public void Drag(Vector2 from, params Vector2[] way)
    {
        Hold(from);
        foreach (var pixel in way) Host.DragTo(Lookout.Flip(pixel), FramesOfADrag);
        LetGo();
    }

    /// <summary>The button stays down until <see cref="LetGo"/>; <see cref="Hover(Vector2)"/> moves meanwhile.</summary>
    public void Hold(Vector2 pixel)
    {
        Host.MoveTo(Lookout.Flip(pixel));
        Host.Press(Pointer.Position);
    }

    public void LetGo()
    {
        Play(0.2);
        Host.Release();
        LookAround($"letting go at {Lookout.Flip(Pointer.Position)}");
    }

    /// <summary>Where the mouse is, or in the middle if it has never moved.</summary>
    /// <param name="steps">Positive is away from the player: up in a list, nearer on the map.</param>
    public void Wheel(float steps)
    {
        Host.Wheel(Pointer.Position == Vector2.Zero ? Screen.Size / 2 : Pointer.Position, steps);
        LookAround("turning the wheel");
    }

    /// <summary>Into the field that was clicked last.</summary>
    public void Type(string text)
    {
        if (Selection.Current?.Get<ITextInput>() is null) throw Fail($"No field has the keyboard, so \"{text}\" can't be typed");
        Host.Type(text);
        LookAround($"typing \"{text}\"");
    }

    /// <param name="keys">Such as "Escape" or "Control+A".</param>
    public void Press(string keys)
    {
        var all = Array.ConvertAll(keys.Split('+'), ReadKey);
        foreach (var key in all) Keyboard.KeyDown(new(key, all.Contains(KeyboardKey.Shift), all.Contains(KeyboardKey.Control), all.Contains(KeyboardKey.Alt)));
        Host.Frame();
        foreach (var key in all) Keyboard.KeyUp(key);
        LookAround($"pressing {keys}");

        static KeyboardKey ReadKey(string name) =>
            Enum.TryParse<KeyboardKey>(name is [>= '0' and <= '9'] ? $"Digit{name}" : name, ignoreCase: true, out var key)
                ? key
                : throw new FormatException($"There is no key \"{name}\"");
    }

    private void Click(Vector2 pixel, string deed)
    {
        // Down and up in the frame after the look: lorries and bubbles move on.
        Pointer.MouseMoved(Lookout.Flip(pixel));
        Host.Click(Lookout.Flip(pixel));
        LookAround(deed);
    }

    private Vector2 Locate(string what, Func<Lookout, List<Target>> find)
    {
        const int mostLooks = 10;
        var target = Seek(what, find, CanBeClicked);
        // Things that bob or drive never stand still.
        for (var looks = 0; looks < mostLooks; looks++)
        {
            var before = target.Box.Center;
            Play(Glance / 3);
            target = Seek(what, find, CanBeClicked);
            if (Vector2.Distance(before, target.Box.Center) < 0.5f) break;
        }
        return Lookout.Flip(target.FindPixel()!.Value);
    }

    private static bool CanBeClicked(Target target) =>
        (target.IsInView || !target.Parts.Exists(part => part.IsPainted) || target.Taker == target.Thing)
        && target.Taker?.Get<Control>() is not { IsInteractable: false }
        && target.FindPixel() is not null;

    /// <summary>Finds a thing to drag or point at, which need not take clicks.</summary>
    private Vector2 LocateAnything(string query) =>
        query.StartsWith(MapMark) ? Locate(query) : Lookout.Flip(Seek(query, look => look.Find(query), target => target.IsInView).Unmasked.Center);
}
