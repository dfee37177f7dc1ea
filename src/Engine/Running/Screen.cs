namespace Engine.Running;

/// <summary>The area that the program draws on. The window keeps it up to date.</summary>
public static class Screen
{
    private const float UsualDensity = 96;

    /// <summary>In pixels.</summary>
    public static Vector2 Size { get; set; } = new(1920, 1080);

    /// <summary>Pixels in one of the units in which the system measures windows: more than 1 on fine displays.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>Pixels in what the system takes for an inch, by the size at which the player wants to see things.</summary>
    public static float Density { get; set => field = value > 0 ? value : UsualDensity; } = UsualDensity;

    /// <summary>The pixels that no notch or round corner hides: in a window, all of them.</summary>
    public static Rect SafeArea => new(0, 0, Size.X, Size.Y);

    internal static void Reset() => (Size, Scale, Density) = (new(1920, 1080), 1, UsualDensity);
}
