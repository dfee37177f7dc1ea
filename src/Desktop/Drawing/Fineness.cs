namespace Desktop.Drawing;

/// <summary>The settings of drawing that belong to a quality level.</summary>
/// <param name="Samples">In each pixel; 0 looks for steps along edges afterwards, which a processor alone does faster.</param>
/// <param name="SoftShadows">Four look-ups for each pixel in place of one.</param>
/// <param name="ShadowSize">Pixels along a side of the sun's picture.</param>
public sealed record Fineness(int Samples, bool SoftShadows, int ShadowSize)
{
    /// <param name="level">0 is best.</param>
    /// <param name="hasCard">False when the processor draws.</param>
    public static Fineness For(int level, bool hasCard) => (level, hasCard) switch
    {
        (0, _) => new(4, true, 4096),
        (1, true) => new(4, true, 2048),
        (2, true) => new(2, false, 2048),
        (_, true) => new(1, false, 1024),
        ( < 3, false) => new(0, false, 2048),
        _ => new(0, false, 1024),
    };
}
