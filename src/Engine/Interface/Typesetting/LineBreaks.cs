namespace Engine.Interface.Typesetting;

/// <summary>Where a line may end.</summary>
internal static class LineBreaks
{
    private const string NeverFirst =
        ")]}!?,.:;%…‥’”»›、。，．・：；？！ー々ゝゞヽヾ）］｝〕〉》」』】〙〗〟％" +
        "ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ";

    private const string NeverLast = "([{‘“«‹（［｛〔〈《「『【〘〖〝$€£¥";

    private const string PhraseEnds = "、。，．！？・：）」』…";

    // in 受け取る and 食べ物 they join two halves of one word
    private const string WordJoints = "いきぎしちびみりえけげせねべめれっ";

    // emoji are made of several characters
    private const char Joiner = '\u200D', PictureMark = '\uFE0F';

    public static bool CanBreakBefore(ReadOnlySpan<char> text, int at)
    {
        char before = text[at - 1], next = text[at];
        if (IsSpace(next) || char.IsLowSurrogate(next) || before == Joiner || next is Joiner or PictureMark) return false;
        if (IsSpace(before)) return true;
        if (NeverFirst.Contains(next) || NeverLast.Contains(before)) return false;
        if (char.IsAsciiDigit(before) && IsIdeograph(next)) return false;
        if (before is '-' or '\u2013' or '\u2014' or '/' or '\u200B') return char.IsLetter(next);
        return IsIdeograph(before) || IsIdeograph(next) || IsThaiStart(next);
    }

    /// <summary>
    /// Whether a Japanese reader would pause at this break: a phrase ends with a particle or an ending, both in hiragana,
    /// and the next one begins with another kind of letter.
    /// </summary>
    public static bool IsPhraseStart(ReadOnlySpan<char> text, int at)
    {
        char before = text[at - 1], next = text[at];
        if (IsSpace(before) || PhraseEnds.Contains(before)) return true;
        if (!IsHiragana(before) || before is 'お' or 'ご') return false;
        if (IsHiragana(next)) return next == 'お' && at + 1 < text.Length && IsKanji(text[at + 1]);

        var earlier = at > 1 ? text[at - 2] : ' ';
        return !IsKanji(next) || !(before == 'し' || WordJoints.Contains(before) && IsKanji(earlier) || before == 'か' && char.IsAsciiDigit(earlier));
    }

    /// <summary>Only Japanese has these letters.</summary>
    public static bool IsKana(char c) => c is >= '\u3041' and <= '\u30FF';

    public static bool IsSpace(char c) => c is ' ' or '\t' or '\u3000';

    private static bool IsHiragana(char c) => c is >= '\u3041' and <= '\u309F';

    private static bool IsKanji(char c) => c is '々' or >= '\u4E00' and <= '\u9FFF';

    /// <summary>Scripts that write no spaces: Chinese, and Japanese with its two alphabets. Korean does write them.</summary>
    private static bool IsIdeograph(char c) =>
        c is >= '\u2E80' and <= '\u312F' or >= '\u3190' and <= '\uA4CF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF66' and <= '\uFF9F' || char.IsSurrogate(c);

    /// <summary>Thai has no spaces between words either; these vowels always begin a syllable.</summary>
    private static bool IsThaiStart(char c) => c is >= '\u0E40' and <= '\u0E44';
}
