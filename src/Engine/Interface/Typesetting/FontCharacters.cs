using System.Text;
using Engine.Pictures;

namespace Engine.Interface.Typesetting;

public static class FontCharacters
{
    /// <summary>The characters of a text that a font can't show, each once, in the order in which they come first.</summary>
    public static List<Rune> FindMissing(this Font font, string text, bool searchFallbacks = true)
    {
        var missing = new List<Rune>();
        foreach (var rune in text.EnumerateRunes())
            if (!Rune.IsControl(rune) && !missing.Contains(rune) && !UiBackend.Typesetter.CanShow(font, rune.Value, searchFallbacks)) missing.Add(rune);
        return missing;
    }
}
