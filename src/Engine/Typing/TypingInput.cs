namespace Engine.Typing;

/// <summary>A report of the window about the keyboard, which no frame has looked at yet.</summary>
internal readonly record struct TypingInput(TypingInputKind Kind, KeyPress Press = default, string Text = "");
