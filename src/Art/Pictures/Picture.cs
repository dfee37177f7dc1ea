using SkiaSharp;

namespace Art.Pictures;

/// <summary>
/// A sprite's content, drawn at whatever size it's wanted, so it's crisp everywhere. Measures are those of a screen 1080 high;
/// the canvas is scaled to pixels, and the box to fill is given in those measures.
/// </summary>
public sealed class Picture(Action<SKCanvas, SKRect> paint)
{
    /// <summary>How far shadow and edge reach beyond the box.</summary>
    public float Margin { get; init; }

    /// <summary>The length at both ends that keeps its shape while the middle stretches; 0 if the whole is drawn anew for each width.</summary>
    public float Ends { get; init; }

    /// <summary>Width by height; 1 for what fits a square.</summary>
    public float Aspect { get; init; } = 1;

    /// <summary>A soft one is painted no larger than this and stretched: filling the window at once would cost several frames.</summary>
    public int MostPixels { get; init; } = int.MaxValue;

    /// <summary>Some take a while to be made; they show nothing until then.</summary>
    public Func<bool> IsReady { get; init; } = () => true;

    public void Paint(SKCanvas canvas, SKRect box) => paint(canvas, box);
}
