using Client.Connection;
using Engine.Application;
using Engine.Running;

namespace Client.Diagnostics;

/// <summary>Sends the log to the support, with a picture of the game behind the panel that asks for it.</summary>
internal static class ScreenshotLog
{
    public const string LocalRefusal = "Cannot send while playing in local mode";

    public static IEnumerator<Wait?> Send(Action hide, Action show, Action<string> reportSent, Action<string> reportFailure)
    {
        hide();
        yield return null;

        var screenshot = App.Platform.TakeScreenshot();
        show();
        if (SimulatorClientProtocol.Instance is { } link) reportSent("Log and screenshot sent with timestamp " + link.SendLog(screenshot, "console", ""));
        else reportFailure("Not able to send log and screenshot without a network connection");
    }
}
