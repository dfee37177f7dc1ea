using Desktop.Shell;
using Engine.Interface;

namespace Desktop.Interface;

/// <summary>Shares what is copied with all other programs.</summary>
internal sealed class SystemClipboard : IClipboard
{
    public string Text { get => GameWindow.Clipboard; set => GameWindow.Clipboard = value; }
}
