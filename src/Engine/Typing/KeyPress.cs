namespace Engine.Typing;

/// <param name="Key">The key that went down.</param>
/// <param name="Shift">Held at the same time.</param>
/// <param name="Shortcut">The key of the platform's shortcuts is held: Control, or Command on a Mac.</param>
/// <param name="Alt">Held at the same time.</param>
/// <param name="IsRepeat">The key is being held and repeats itself.</param>
public readonly record struct KeyPress(KeyboardKey Key, bool Shift = false, bool Shortcut = false, bool Alt = false, bool IsRepeat = false);
