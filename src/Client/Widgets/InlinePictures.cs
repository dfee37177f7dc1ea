using Engine.Interface;

namespace Client.Widgets;

/// <summary>The pictures that texts show for the numbers in their picture tags.</summary>
public static class InlinePictures
{
    private static readonly Dictionary<int, string> Sprites = new()
    {
        [0] = "thing/notes",
        [1] = "thing/coin",
        [2] = "thing/fuel",
        [3] = $"solid/{Signs.Extra}/blue",
        [4] = "solid/ClockOutline/gold",
        [5] = "solid/ArrowUpBold/green",
        [7] = "thing/voyage-token",
        [16] = "solid/Star/gold",
        [17] = "solid/NotebookOutline/orange",
        [18] = "solid/Cellphone/teal",
        [19] = "solid/Laptop/blue",
        [29] = "thing/ticket",
        [30] = "sign/Earth/blue",
    };

    /// <summary>Sets each picture off from what stands before it, for prices in two currencies.</summary>
    public static string Space(string text) => text.Replace("<sprite", " <sprite", StringComparison.Ordinal).TrimStart();

    public static void Register()
    {
        foreach (var (number, sprite) in Sprites) InlineSprites.Register(number, new(sprite));
    }
}
