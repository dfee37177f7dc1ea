using HarfBuzzSharp;
using SkiaSharp;

namespace Desktop.Interface;

/// <summary>A font file in one of its uses, ready to shape and to draw.</summary>
/// <param name="skia">Draws the letters.</param>
/// <param name="fat">Thickens them with a round pen, which rounds their corners; a share of their size.</param>
/// <param name="isOwn">One of the game's fonts, not the system's.</param>
internal sealed class Typeface(SKTypeface skia, float fat, bool isOwn)
{
    /// <summary>Units of the shaper in the size of a letter.</summary>
    public const int Scale = 4096;

    /// <summary>Sizes in pixels between which the pen grows from nothing to its full width.</summary>
    private const float ThinUpTo = 10, FatFrom = 19;

    private readonly SKFont _probe = new(skia);
    private HarfBuzzSharp.Font? _shaper;

    public SKTypeface Skia => skia;

    /// <summary>Room between letters that have become thicker. Joined scripts must not be torn apart.</summary>
    public float Gap => isOwn ? fat * 0.7f : 0;

    /// <summary>Its letters bring their colours along.</summary>
    public bool IsColored { get; } = skia.FamilyName.Contains("Emoji");

    public HarfBuzzSharp.Font Shaper => _shaper ??= CreateShaper();

    /// <summary>Small letters get less of it, or it would fill the eyes of an 8 and the gap in an i.</summary>
    public float GetPen(float size) => fat * size * Math.Clamp((size - ThinUpTo) / (FatFrom - ThinUpTo), 0, 1);

    public bool Has(int character) => _probe.GetGlyph(character) != 0;

    private HarfBuzzSharp.Font CreateShaper()
    {
        using var stream = skia.OpenStream(out var index);
        var data = SKData.Create(stream);
        var blob = new Blob(data.Data, (int)data.Size, MemoryMode.ReadOnly, data.Dispose);
        var face = new Face(blob, index) { Index = index, UnitsPerEm = skia.UnitsPerEm };
        var font = new HarfBuzzSharp.Font(face);
        font.SetScale(Scale, Scale);
        font.SetFunctionsOpenType();
        return font;
    }
}
