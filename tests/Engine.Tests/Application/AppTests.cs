/*
 * Checks that only web addresses are passed on to the platform, and how a chosen resolution
 * changes the size at which the world is drawn.
 */
using Engine.Application;

namespace Engine.Tests.Application;

public class AppTests : EngineTest
{
    [TestCase("https://example.com/help?topic=roads", true)]
    [TestCase("http://example.com", true)]
    [TestCase("file:///etc/passwd", false)]
    [TestCase("javascript:alert(1)", false)]
    [TestCase("example.com", false)]
    [TestCase("-x", false)]
    [TestCase("", false)]
    [TestCase(null, false)]
    public void OnlyWebAddressesOpen(string? address, bool opens)
    {
        var platform = new NoPlatform();
        App.Platform = platform;

        Assert.That(App.OpenAddress(address), Is.EqualTo(opens));
        // The platform records what reaches it, so a refused address must leave no trace there,
        // besides returning false.
        Assert.That(platform.Opened, Has.Count.EqualTo(opens ? 1 : 0));
    }

    [Test]
    public void ALowerResolutionDrawsTheWorldSmallerOnly()
    {
        Display.NativeSize = new(2400, 1080);
        Display.Resolution = new(1800, 810);

        Assert.That(Display.Resolution, Is.EqualTo(new Vector2(1800, 810)));
        // 1800 of 2400 is 0.75, and 0.75 of 1920 by 1080 is 1440 by 810.
        Assert.That(Display.WorldSize, Is.EqualTo((1440, 810)), "three quarters of a window of 1920 by 1080");
    }
}
