/*
 * Selects how Keyboard handles a queued report: Down and Up use its Press, Text and Composing its
 * Text.
 */
namespace Engine.Typing;

internal enum TypingInputKind
{
    Down,
    Up,
    Text,
    Composing,
}
