using Client.Services.Notifications;
using Engine.Interface;

namespace Client.Services.Platform.Local;

/// <summary>On a desktop a text is passed on by pasting it.</summary>
internal sealed class ClipboardShare : IShareSheet
{
    public void Share(string title, string subject, string text)
    {
        UiBackend.Clipboard.Text = text;
        FloatingNotices.Post("Services/COPIED");
    }
}
