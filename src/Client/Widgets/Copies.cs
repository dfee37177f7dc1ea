using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Makes copies for the few rows, tiles or pictures that need no list.</summary>
public static class Copies
{
    /// <summary>
    /// Shows a copy of a hidden pattern for each item, beside the pattern. Copies are used again, and those that aren't needed are hidden;
    /// so the pattern's parent must hold nothing else of its type.
    /// </summary>
    public static void ShowEach<TItem, TRow>(this TRow pattern, IEnumerable<TItem> items, Action<TRow, TItem> bind) where TRow : Component
    {
        var parent = pattern.Object.Parent!;
        var spare = new Queue<TRow>();
        foreach (var child in parent.Children)
            if (child != pattern.Object && child.Get<TRow>() is { } copy) spare.Enqueue(copy);

        foreach (var item in items)
        {
            var row = spare.TryDequeue(out var used) ? used : pattern.Copy(parent);
            row.SetActive(true);
            bind(row, item);
        }
        foreach (var row in spare) row.SetActive(false);
    }
}
