namespace Engine.Application;

/// <summary>What only the system around a window can do.</summary>
public interface IPlatform
{
    /// <summary>Already checked: an absolute web address.</summary>
    bool Open(Uri address);

    /// <summary>The number of the chosen button, -1 when the box was closed.</summary>
    int Ask(string title, string text, ReadOnlySpan<string> buttons);

    /// <summary>What the window shows now, as a PNG file; none where nothing is drawn.</summary>
    byte[]? TakeScreenshot();
}
