namespace Engine.Pointing;

/// <summary>A finger on the screen. A mouse is none.</summary>
public readonly record struct Touch(int Finger, Vector2 Position, Vector2 Delta);
