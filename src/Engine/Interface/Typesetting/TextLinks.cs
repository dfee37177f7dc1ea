/*
 * Gathers the links of a whole block of text by walking its pieces in order, joining neighbouring
 * pieces under one link into one range.
 */
namespace Engine.Interface.Typesetting;

internal static class TextLinks
{
    public static List<TextLink> Find(TextBlock block)
    {
        var links = new List<TextLink>();
        Chain<string>? open = null;
        var first = 0;
        foreach (var paragraph in block.Paragraphs)
        {
            foreach (var piece in paragraph.Pieces)
            {
                var isSame = piece.State.Links is not null && piece.State.Links == open;
                open = piece.State.Links;
                if (open is null) continue;
                if (isSame) links[^1] = links[^1] with { Length = first + piece.End - links[^1].FirstCharacter };
                else links.Add(new(open.Value, first + piece.Start, piece.End - piece.Start));
            }
            // Piece positions start anew in each paragraph; the extra 1 counts the break, so a
            // link running over it covers that too.
            first += paragraph.Text.Length + 1;
        }
        return links;
    }
}
