/*
 * Walks through both texts at once, comparing runs of digits as numbers and other characters by
 * their code, until something differs or one text ends.
 */
using System.Globalization;

namespace QELLib.Collections;

/// <summary>Numbers inside texts count by their value: "file2" before "file10".</summary>
public sealed class NaturalComparer : IComparer<string?>
{
    public int Compare(string? x, string? y)
    {
        // Null comes before any text, and two nulls are equal.
        if (x is null || y is null) return (x is null ? 0 : 1) - (y is null ? 0 : 1);

        int i = 0, j = 0;
        while (i < x.Length && j < y.Length)
        {
            if (char.IsDigit(x[i]) && char.IsDigit(y[j]))
            {
                ReadOnlySpan<char> a = DigitsAt(x, i), b = DigitsAt(y, j);
                var order = decimal.Parse(a, NumberStyles.None, CultureInfo.InvariantCulture)
                    .CompareTo(decimal.Parse(b, NumberStyles.None, CultureInfo.InvariantCulture));
                if (order != 0) return order;
                // With equal values the run with fewer leading zeros comes first: "7" before "07".
                if (a.Length != b.Length) return a.Length - b.Length;
                i += a.Length;
                j += b.Length;
            }
            else if (x[i] != y[j]) return x[i] - y[j];
            else
            {
                i++;
                j++;
            }
        }
        // Runs of different length have already returned, so i equals j here and one text begins
        // with the other; the shorter comes first.
        return x.Length - y.Length;
    }

    private static ReadOnlySpan<char> DigitsAt(string text, int start)
    {
        var end = start;
        while (end < text.Length && char.IsDigit(text[end])) end++;
        return text.AsSpan(start, end - start);
    }
}
