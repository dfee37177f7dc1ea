namespace Engine.Application;

/// <summary>Stands in on servers and in tests: remembers what would have been shown, and closes every box.</summary>
public sealed class NoPlatform : IPlatform
{
    public List<Uri> Opened { get; } = [];
    public List<string> Asked { get; } = [];

    /// <summary>The button that answers.</summary>
    public int Answer { get; set; } = -1;

    public bool Open(Uri address)
    {
        Opened.Add(address);
        return true;
    }

    public byte[]? TakeScreenshot() => null;

    public int Ask(string title, string text, ReadOnlySpan<string> buttons)
    {
        Asked.Add(text);
        return Answer;
    }
}
