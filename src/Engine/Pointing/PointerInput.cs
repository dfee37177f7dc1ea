namespace Engine.Pointing;

/// <summary>A report of the window about a pointer, which no frame has looked at yet.</summary>
internal readonly record struct PointerInput(PointerInputKind Kind, int Pointer, Vector2 Position, Vector2 Wheel = default);
