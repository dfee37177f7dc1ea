namespace Engine.Interface.Typesetting;

/// <summary>Which way each part of a text runs: the part of the bidirectional rules that interface text needs, without control characters.</summary>
internal static class WritingDirection
{
    private enum Kind : byte { Neutral, Left, Right, Number }

    public static bool HasLeftwards(ReadOnlySpan<char> text)
    {
        foreach (var c in text)
            if (GetKind(c) == Kind.Right) return true;
        return false;
    }

    /// <summary>The level of each character: odd ones run to the left, higher ones lie inside lower ones.</summary>
    public static byte[] GetLevels(ReadOnlySpan<char> text)
    {
        var kinds = new Kind[text.Length];
        for (var i = 0; i < text.Length; i++) kinds[i] = GetKind(text[i]);
        var whole = Array.Find(kinds, kind => kind is Kind.Left or Kind.Right);
        if (whole == Kind.Neutral) whole = Kind.Left;

        SettleNumbers(text, kinds, whole);
        SettleNeutrals(kinds, whole);
        SettleBrackets(text, kinds);
        return Array.ConvertAll(kinds, kind => (byte)(kind == Kind.Right ? 1 : kind == Kind.Number || whole == Kind.Right ? 2 : 0));
    }

    /// <summary>Puts the pieces of a line into the order in which they stand, left to right.</summary>
    public static void Reorder<T>(Span<T> pieces, Func<T, byte> getLevel)
    {
        byte highest = 0;
        foreach (var piece in pieces) highest = Math.Max(highest, getLevel(piece));
        for (var level = highest; level > 0; level--)
            for (var i = 0; i < pieces.Length; i++)
            {
                var end = i;
                while (end < pieces.Length && getLevel(pieces[end]) >= level) end++;
                if (end > i) pieces[i..end].Reverse();
                i = Math.Max(i, end - 1);
            }
    }

    /// <summary>A number in a text that runs to the right is like its letters, and so are the signs inside a number.</summary>
    private static void SettleNumbers(ReadOnlySpan<char> text, Kind[] kinds, Kind whole)
    {
        var strong = whole;
        for (var i = 0; i < kinds.Length; i++)
        {
            if (kinds[i] is Kind.Left or Kind.Right) strong = kinds[i];
            else if (kinds[i] == Kind.Number && strong == Kind.Left) kinds[i] = Kind.Left;
            else if (kinds[i] == Kind.Neutral && IsPartOfNumber(text, i)) kinds[i] = strong == Kind.Left ? Kind.Left : Kind.Number;
        }
    }

    /// <summary>Neutral characters between two parts of one direction join them; others follow the whole text.</summary>
    private static void SettleNeutrals(Kind[] kinds, Kind whole)
    {
        for (var i = 0; i < kinds.Length; i++)
        {
            if (kinds[i] != Kind.Neutral) continue;
            var end = i;
            while (end < kinds.Length && kinds[end] == Kind.Neutral) end++;
            var before = GetSide(i - 1);
            Array.Fill(kinds, before == GetSide(end) ? before : whole, i, end - i);
            i = end - 1;
        }

        Kind GetSide(int i) => i < 0 || i >= kinds.Length ? whole : kinds[i] == Kind.Number ? Kind.Right : kinds[i];
    }

    /// <summary>A pair of brackets never points two ways.</summary>
    private static void SettleBrackets(ReadOnlySpan<char> text, Kind[] kinds)
    {
        var open = new Stack<int>();
        for (var i = 0; i < kinds.Length; i++)
            if (text[i] is '(' or '[') open.Push(i);
            else if (text[i] is ')' or ']' && open.TryPop(out var from)) kinds[i] = kinds[from];
    }

    private static Kind GetKind(char c) => c switch
    {
        >= '0' and <= '9' or >= '\u0660' and <= '\u0669' => Kind.Number,
        >= '\u0590' and < '\u0900' or >= '\uFB1D' and < '\uFE00' or >= '\uFE70' and < '\uFEFF' => Kind.Right,
        Paragraph.PictureMark => Kind.Neutral,
        _ => char.IsLetter(c) || c > '\u2E80' ? Kind.Left : Kind.Neutral,
    };

    // 1,250 and 85% are one number each
    private static bool IsPartOfNumber(ReadOnlySpan<char> text, int i)
    {
        bool before = i > 0 && GetKind(text[i - 1]) == Kind.Number, after = i + 1 < text.Length && GetKind(text[i + 1]) == Kind.Number;
        return text[i] is '.' or ',' or ':' ? before && after : text[i] is '%' or '$' or '€' or '+' && (before || after);
    }
}
