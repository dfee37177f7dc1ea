namespace Simulation.Localization;

/// <summary>Marks inside a text that the interface draws and doesn't read out.</summary>
public static class TextTags
{
    public static string InColor(this string text, Color color) => $"<color={color.ToString()[..7]}>{text}</color>";
}
