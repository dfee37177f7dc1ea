namespace Engine.Typing;

/// <summary>What the window has reported and no frame has looked at yet.</summary>
internal readonly record struct TypingInput(TypingInputKind Kind, KeyPress Press = default, string Text = "");
