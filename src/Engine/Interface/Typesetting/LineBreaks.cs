namespace Engine.Interface.Typesetting;

/// <summary>Where a line may end.</summary>
internal static class LineBreaks
{
    private const string NeverFirst =
        ")]}!?,.:;%…‥’”»›、。，．・：；？！ー々ゝゞヽヾ）］｝〕〉》」』】〙〗〟％" +
        "ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ";

    private const string NeverLast = "([{‘“«‹（［｛〔〈《「『【〘〖〝$€£¥";

    // emoji are made of several characters
    private const char Joiner = '\u200D', PictureMark = '\uFE0F';

    public static bool CanBreakBefore(ReadOnlySpan<char> text, int at)
    {
        char before = text[at - 1], next = text[at];
        if (IsSpace(next) || char.IsLowSurrogate(next) || before == Joiner || next is Joiner or PictureMark) return false;
        if (IsSpace(before)) return true;
        if (NeverFirst.Contains(next) || NeverLast.Contains(before)) return false;
        if (before is '-' or '\u2013' or '\u2014' or '/' or '\u200B') return char.IsLetter(next);
        return IsIdeograph(before) || IsIdeograph(next) || IsThaiStart(next);
    }

    public static bool IsSpace(char c) => c is ' ' or '\t' or '\u3000';

    /// <summary>Scripts that write no spaces: Chinese, and Japanese with its two alphabets. Korean does write them.</summary>
    private static bool IsIdeograph(char c) =>
        c is >= '\u2E80' and <= '\u312F' or >= '\u3190' and <= '\uA4CF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF66' and <= '\uFF9F' || char.IsSurrogate(c);

    /// <summary>Thai has no spaces between words either; these vowels always begin a syllable.</summary>
    private static bool IsThaiStart(char c) => c is >= '\u0E40' and <= '\u0E44';
}
