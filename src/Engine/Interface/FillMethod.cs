namespace Engine.Interface;

/// <summary>From where a picture is shown while it's not yet full.</summary>
public enum FillMethod
{
    FromLeft,
    FromRight,
    FromBottom,
    FromTop,

    /// <summary>Round the middle like a clock's hand, from the top.</summary>
    Clockwise,
    CounterClockwise,
}
