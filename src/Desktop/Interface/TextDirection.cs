namespace Desktop.Interface;

/// <summary>The part of the bidirectional rules that interface text needs: one paragraph, no control characters.</summary>
public static class TextDirection
{
    /// <summary>The level of each character: odd ones run to the left.</summary>
    public static byte[] Levels(string text)
    {
        var kinds = text.Select(Kind).ToArray();
        int first = Array.FindIndex(kinds, k => k is 'L' or 'R');
        if (!kinds.Contains('R')) return new byte[text.Length];
        char whole = first >= 0 ? kinds[first] : 'L', strong = whole;
        for (int i = 0; i < kinds.Length; i++)
        {
            if (kinds[i] is 'L' or 'R') strong = kinds[i];
            else if (kinds[i] == 'N' && strong == 'L') kinds[i] = 'L';
            else if (kinds[i] == '-' && JoinsNumber(text, i)) kinds[i] = strong == 'L' ? 'L' : 'N';
        }
        for (int i = 0; i < kinds.Length; i++)
        {
            if (kinds[i] != '-') continue;
            int end = i;
            while (end < kinds.Length && kinds[end] == '-') end++;
            char before = Side(i - 1), after = Side(end);
            Array.Fill(kinds, before == after ? before : whole, i, end - i);
            i = end - 1;
        }
        // a pair of brackets never points two ways
        var open = new Stack<int>();
        for (int i = 0; i < kinds.Length; i++)
            if (text[i] is '(' or '[') open.Push(i);
            else if (text[i] is ')' or ']' && open.TryPop(out int from)) kinds[i] = kinds[from];
        return kinds.Select(k => (byte)(k == 'R' ? 1 : k == 'N' || whole == 'R' ? 2 : 0)).ToArray();

        char Side(int i) => i < 0 || i >= kinds.Length ? whole : kinds[i] == 'N' ? 'R' : kinds[i];
    }

    /// <summary>Puts pieces of text into the order in which they stand on the line.</summary>
    public static void Reorder<T>(List<T> pieces, Func<T, byte> level)
    {
        for (int v = pieces.Count == 0 ? 0 : pieces.Max(level); v > 0; v--)
            for (int i = 0; i < pieces.Count; i++)
            {
                int end = i;
                while (end < pieces.Count && level(pieces[end]) >= v) end++;
                if (end > i) pieces.Reverse(i, end - i);
                i = Math.Max(i, end - 1);
            }
    }

    private static char Kind(char c) => c switch
    {
        >= '\u0660' and <= '\u0669' or >= '0' and <= '9' => 'N',
        >= '\u0590' and < '\u0900' or >= '\uFB1D' and < '\uFE00' or >= '\uFE70' and < '\uFEFF' => 'R',
        _ => char.IsLetter(c) || c > '\u2E80' ? 'L' : '-',
    };

    // 1,250 and 85% are one number each
    private static bool JoinsNumber(string s, int i)
    {
        bool before = i > 0 && Kind(s[i - 1]) == 'N', after = i + 1 < s.Length && Kind(s[i + 1]) == 'N';
        return s[i] is '.' or ',' or ':' ? before && after : s[i] is '%' or '$' or '€' or '+' && (before || after);
    }
}
