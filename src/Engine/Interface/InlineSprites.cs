using Engine.Logs;
using Engine.Pictures;

namespace Engine.Interface;

/// <summary>The pictures that texts can show between their letters, by the number in the tag.</summary>
public static class InlineSprites
{
    private static readonly Dictionary<int, Sprite> Sprites = [];
    private static readonly HashSet<int> Missed = [];

    public static void Register(int number, Sprite sprite) => Sprites[number] = sprite;

    /// <summary>A missing one leaves a gap in the text, and one line in the log.</summary>
    internal static Sprite? Find(int number)
    {
        if (Sprites.TryGetValue(number, out var sprite)) return sprite;
        if (Missed.Add(number)) Log.Warning($"Texts have no picture with the number {number}");
        return null;
    }
}
