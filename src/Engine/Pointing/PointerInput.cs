namespace Engine.Pointing;

/// <summary>What the window has reported and no frame has looked at yet.</summary>
internal readonly record struct PointerInput(PointerInputKind Kind, int Pointer, Vector2 Position, Vector2 Wheel = default);
