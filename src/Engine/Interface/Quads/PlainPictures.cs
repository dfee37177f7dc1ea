using Engine.Pictures;

namespace Engine.Interface.Quads;

/// <summary>
/// Stands in where nothing is drawn. Every picture is there, and 100 by 100 large;
/// letters lie on a page of their own, at the place of their number.
/// </summary>
public sealed class PlainPictures : IPictures
{
    public const int LetterPage = 1;

    public int Generation { get; set; }
    public Patch White => new(0, 1, 1, 1, 1);
    public Vector2 GetSize(Sprite sprite) => new(100, 100);

    public bool TryGet(Sprite sprite, int width, int height, float scale, out Patch patch)
    {
        patch = new(0, 0, 0, 100, 100);
        return true;
    }

    public Patch GetGlyph(in GlyphLook look) => look.Id == ' ' ? default : new(LetterPage, look.Id, 0, look.Size / 2, look.Size);
}
