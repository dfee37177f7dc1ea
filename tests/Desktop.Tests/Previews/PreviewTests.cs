using Desktop.Previews;
using Desktop.Shell;
using Engine.Running;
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
        using var picture = host.Capture();

        Assert.That(ColorsIn(picture), Is.GreaterThan(50), "the picture is all but empty");
    }

    private static int ColorsIn(SKBitmap picture) => picture.Pixels.Select(color => (color.Red >> 3, color.Green >> 3, color.Blue >> 3)).Distinct().Count();
}
