namespace Engine.Interface;

/// <summary>From the first row to the last.</summary>
public enum ListDirection
{
    Down,
    Up,
    Right,
    Left,
}
