using Engine.Logs;
using Engine.Pointing;

namespace Engine.Typing;

/// <summary>The keys as they are in this frame. The window reports them through the methods at the end; the selected object gets what is typed.</summary>
public static class Keyboard
{
    private static readonly Queue<TypingInput> Waiting = [];
    private static readonly HashSet<KeyboardKey> Held = [];
    private static readonly HashSet<KeyboardKey> Pressed = [];
    private static readonly HashSet<KeyboardKey> Released = [];

    public static bool IsHeld(KeyboardKey key) => Held.Contains(key);

    /// <summary>Went down in this frame.</summary>
    public static bool IsPressed(KeyboardKey key) => Pressed.Contains(key);

    /// <summary>Came up in this frame.</summary>
    public static bool IsReleased(KeyboardKey key) => Released.Contains(key);

    public static void KeyDown(KeyPress press) => Waiting.Enqueue(new(TypingInputKind.Down, press));
    public static void KeyUp(KeyboardKey key) => Waiting.Enqueue(new(TypingInputKind.Up, new KeyPress(key)));
    public static void Text(string text) => Waiting.Enqueue(new(TypingInputKind.Text, Text: text));

    /// <summary>Reports the text that an input method is still working on.</summary>
    public static void Composing(string text) => Waiting.Enqueue(new(TypingInputKind.Composing, Text: text));

    /// <summary>At the start of a frame.</summary>
    internal static void Deliver()
    {
        Pressed.Clear();
        Released.Clear();
        for (var left = Waiting.Count; left > 0; left--) Handle(Waiting.Dequeue());
    }

    /// <summary>The program is put aside, and may never hear of a key coming up.</summary>
    internal static void ReleaseAll()
    {
        Waiting.Clear();
        Held.Clear();
    }

    internal static void Reset()
    {
        ReleaseAll();
        Pressed.Clear();
        Released.Clear();
    }

    private static void Handle(TypingInput input)
    {
        var key = input.Press.Key;
        switch (input.Kind)
        {
            case TypingInputKind.Down:
                if (Held.Add(key)) Pressed.Add(key);
                Send(input, static (field, input) => field.OnKey(input.Press));
                break;
            case TypingInputKind.Up:
                if (Held.Remove(key)) Released.Add(key);
                break;
            case TypingInputKind.Text:
                Send(input, static (field, input) => field.OnText(input.Text));
                break;
            case TypingInputKind.Composing:
                Send(input, static (field, input) => field.OnComposing(input.Text));
                break;
        }
    }

    private static void Send(TypingInput input, Action<ITextInput, TypingInput> call)
    {
        if (Selection.Current is not { } selected) return;
        foreach (var component in selected.Components)
        {
            if (component is not ITextInput field || !component.IsActiveAndEnabled) continue;
            try { call(field, input); }
            catch (Exception e) { Log.Exception(e, component); }
        }
    }
}
