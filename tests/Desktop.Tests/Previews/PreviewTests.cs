using Client.Samples;
using Desktop.Previews;
using Desktop.Shell;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using SkiaSharp;

namespace Desktop.Tests.Previews;

public class PreviewTests
{
    private static IEnumerable<string> Names => PreviewList.All.Keys;

    [TestCaseSource(nameof(Names))]
    public void APreviewDrawsAndLogsNoError(string name)
    {
        using var engine = new TestHost(); // throws at the end for whatever was logged as an error
        using var host = new GameHost(640, 360, hidden: true);
        PreviewList.All[name]();

        engine.Frame(30);
        // Pictures of things are made in the background.
        while (host.IsWaiting) host.Capture().Dispose();
        using var picture = host.Capture();

        if (PreviewList.Screens.Contains(name)) Assert.That(PixelsOfTheScreen(host, picture), Is.GreaterThan(300), "the screen itself isn't seen");
        else Assert.That(ColorsIn(picture), Is.GreaterThan(50), "the picture is all but empty");
    }

    /// <summary>Those that change when it's taken away: whatever lies behind it doesn't count.</summary>
    private static int PixelsOfTheScreen(GameHost host, SKBitmap picture)
    {
        if (Sample.Subject is { } subject) subject.SetActive(false);
        else Stage.FindAll<UiCanvas>().FindAll(canvas => canvas.Order >= 0).ForEach(canvas => canvas.Enabled = false);
        using var without = host.Capture();
        return picture.Pixels.Zip(without.Pixels).Count(pair => pair.First != pair.Second);
    }

    private static int ColorsIn(SKBitmap picture) => picture.Pixels.Select(color => (color.Red >> 3, color.Green >> 3, color.Blue >> 3)).Distinct().Count();
}
