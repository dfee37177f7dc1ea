using Engine.Interface.Quads;

namespace Engine.Interface.Typesetting;

/// <summary>A paragraph where it stands in its text's rectangle, with what draws it.</summary>
/// <param name="paragraph">What it says.</param>
/// <param name="lines">Those that are shown.</param>
/// <param name="top">Its upper edge, from the rectangle's upper edge downwards.</param>
/// <param name="firstCharacter">Of the whole text.</param>
internal sealed class PlacedParagraph(Paragraph paragraph, IReadOnlyList<TextLine> lines, float top, int firstCharacter)
{
    private readonly QuadMesh _mesh = new();
    private float _sharpness;
    private int _generation = -1;

    public Paragraph Paragraph => paragraph;
    public IReadOnlyList<TextLine> Lines => lines;
    public float Top => top;
    public int FirstCharacter => firstCharacter;
    public float Height { get; } = lines.Sum(line => line.Height);

    public void Redraw() => _generation = -1;

    public QuadMesh GetMesh(in TextLook look, List<ColoredRange> ranges, float sharpness)
    {
        var generation = UiBackend.Pictures.Generation;
        if (_generation == generation && _sharpness == sharpness) return _mesh;

        (_generation, _sharpness) = (generation, sharpness);
        _mesh.Clear();
        var own = ranges.ConvertAll(range => range with { First = range.First - firstCharacter });
        if (!new TextMesh(paragraph, look, sharpness) { Ranges = own }.Build(_mesh, lines)) Redraw();
        _mesh.Measure();
        return _mesh;
    }
}
