using Engine.Interface;
using Engine.Interface.Typesetting;
using Engine.Pictures;

namespace QELLib.Texts;

/// <summary>Cleans what players write before anybody sees it.</summary>
public static class TextSanitizer
{
    // Shows nothing, and no tag begins with it.
    private const string Joiner = "\u2060";

    /// <summary>Puts something else in the place of each character that the font can't show.</summary>
    /// <param name="font">Draws the text.</param>
    /// <param name="text">The words of a player.</param>
    /// <param name="replacement">Empty to leave the character out.</param>
    /// <param name="searchFallbacks">Whether the fonts that step in for this one count.</param>
    /// <param name="tryAddChar">Whether the font may take the character in. Ours draw all that they have when it is needed, so it makes no difference.</param>
    public static string ReplaceMissingCharacters(Font font, string text, string replacement, bool searchFallbacks, bool tryAddChar)
    {
        foreach (var missing in font.FindMissing(text, searchFallbacks)) text = text.Replace(missing.ToString(), replacement, StringComparison.Ordinal);
        return text;
    }

    public static string SanitizeInputField(TextField inputField, string text, bool searchFallbacks, bool removeNewLines, bool tryAddChar, bool doTrim)
    {
        text = ReplaceMissingCharacters(inputField.Label.Font, text, "", searchFallbacks, tryAddChar);
        if (removeNewLines) text = text.ReplaceLineEndings("");
        return doTrim ? text.Trim() : text;
    }

    /// <summary>Cleans what the field holds.</summary>
    public static void SanitizeInputField(TextField inputField, bool searchFallbacks, bool tryAddChar, bool removeNewLines, bool doTrim) =>
        inputField.Text = SanitizeInputField(inputField, inputField.Text, searchFallbacks, removeNewLines, tryAddChar, doTrim);

    public static string SanitizeTextObject(Label textObject, string text, bool searchFallbacks, bool tryAddChar, bool doTrim)
    {
        text = ReplaceMissingCharacters(textObject.Font, text, "", searchFallbacks, tryAddChar);
        return doTrim ? text.Trim() : text;
    }

    /// <summary>Cleans what the label shows.</summary>
    public static void SanitizeTextObject(Label textObject, bool searchFallbacks, bool tryAddChar, bool doTrim) =>
        textObject.Text = SanitizeTextObject(textObject, textObject.Text, searchFallbacks, tryAddChar, doTrim);

    /// <summary>
    /// Makes a player's words harmless inside a text of ours: their tags are shown letter by letter.
    /// A label that holds nothing else switches its tags off instead.
    /// </summary>
    public static string EscapeTags(string text) => text.Replace("<", "<" + Joiner);
}
