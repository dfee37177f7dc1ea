namespace Engine.Interface;

/// <summary>Knows only what this program has copied.</summary>
public sealed class PlainClipboard : IClipboard
{
    public string Text { get; set; } = "";
}
