namespace Engine.Application;

/// <summary>Services that only the system around a window can give.</summary>
public interface IPlatform
{
    /// <summary>Already checked: an absolute web address.</summary>
    bool Open(Uri address);

    /// <summary>The number of the chosen button, -1 when the box was closed.</summary>
    int Ask(string title, string text, ReadOnlySpan<string> buttons);

    /// <summary>A picture of the window as a PNG file; none where nothing is drawn.</summary>
    byte[]? TakeScreenshot();
}
