using Engine.Interface.Quads;

namespace Engine.Interface.Typesetting;

/// <summary>A paragraph where it stands in its text's rectangle, with what draws it.</summary>
/// <param name="paragraph">The text of the paragraph.</param>
/// <param name="lines">Those that are shown.</param>
/// <param name="top">Its upper edge, from the rectangle's upper edge downwards.</param>
/// <param name="firstCharacter">The place of its first character in the whole text.</param>
/// <param name="mesh">Filled when it's first seen.</param>
internal sealed class PlacedParagraph(Paragraph paragraph, IReadOnlyList<TextLine> lines, float top, int firstCharacter, QuadMesh mesh)
{
    private float _sharpness;
    private int _generation = -1;

    public Paragraph Paragraph => paragraph;
    public IReadOnlyList<TextLine> Lines => lines;
    public float Top => top;
    public QuadMesh Mesh => mesh;
    public int FirstCharacter => firstCharacter;
    public float Height { get; } = Sum(lines);

    public void Redraw() => _generation = -1;

    public QuadMesh GetMesh(in TextLook look, List<ColoredRange> ranges, float sharpness)
    {
        var generation = UiBackend.Pictures.Generation;
        if (_generation == generation && _sharpness == sharpness) return mesh;

        (_generation, _sharpness) = (generation, sharpness);
        mesh.Clear();
        var own = ranges.ConvertAll(range => range with { First = range.First - firstCharacter });
        if (!new TextMesh(paragraph, look, sharpness) { Ranges = own }.Build(mesh, lines)) Redraw();
        mesh.Measure();
        return mesh;
    }

    private static float Sum(IReadOnlyList<TextLine> lines)
    {
        float height = 0;
        for (var i = 0; i < lines.Count; i++) height += lines[i].Height;
        return height;
    }
}
