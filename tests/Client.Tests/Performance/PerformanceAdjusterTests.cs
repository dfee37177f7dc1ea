/*
 * Checks how the measured frame rate moves the quality level, where 0 is the best and 3 the
 * lowest, and what the levels change on screen. The length of a frame is set on the test host,
 * which then runs for a given number of seconds. Setup marks the game as loaded and resets the
 * frame average after a few frames, so that those do not count in the tests.
 */
using Client.Performance;
using Client.Startup;
using Engine.Application;
using Engine.Drawing;
using Engine.Running;
using Engine.Scenes;
using Simulation.Model;

namespace Client.Tests.Performance;

public sealed class PerformanceAdjusterTests
{
    private TestHost _host = null!;
    private PerformanceAdjuster _adjuster = null!;

    [SetUp]
    public void Open()
    {
        _host = new TestHost();
        new SceneObject("clock").Add<Timekeeper>();
        _adjuster = new SceneObject("adjuster").Add<PerformanceAdjuster>();
        GameLoader.State = GameLoader.LoadingState.Loaded;
        _host.Frame(3);
        Timekeeper.ResetFPSAverage();
    }

    [TearDown]
    public void Close()
    {
        // The loading state is static and outlasts the host, so it is put back for later tests.
        GameLoader.State = GameLoader.LoadingState.NotLoaded;
        _host.Dispose();
    }

    /// <summary>
    /// 50 frames a second improve the quality by one step, 30 leave it and 20 lower it; at 0 and 3
    /// there is nowhere further to go.
    /// </summary>
    [TestCase(1, 50, 0)]
    [TestCase(0, 50, 0)]
    [TestCase(1, 30, 1)]
    [TestCase(2, 20, 3)]
    [TestCase(3, 20, 3)]
    public void TheSpeedOfHalfAMinuteMovesTheQualityOneStep(int before, int framesInASecond, int after)
    {
        Display.Quality = before;
        _host.FrameLength = 1f / framesInASecond;
        // Nothing may change after 29 seconds; 3 more cross the half minute and allow one step.
        _host.Run(29);
        Assert.That(Display.Quality, Is.EqualTo(before));
        _host.Run(3);
        Assert.That(Display.Quality, Is.EqualTo(after));
    }

    [Test]
    public void NeitherASleepNorTimeWithoutTheFocusMakesAMachineSlow()
    {
        _host.LongFrame(3600);
        _host.TakeLines(); // the stall
        _host.Run(20);
        GameLoop.SetFocus(false);
        // These 40 seconds at 10 frames a second would lower the quality if they counted. The 31
        // seconds at 30 frames that follow fill a whole measurement, which must leave the level at
        // 1.
        _host.FrameLength = 1 / 10f;
        _host.Run(40);
        GameLoop.SetFocus(true);
        _host.FrameLength = 1 / 30f;
        _host.Run(31);
        Assert.That(Display.Quality, Is.EqualTo(1));
    }

    /// <summary>
    /// The larger display is drawn at three quarters of both sides, 2400 to 1800 and 1080 to 810,
    /// while 1280 by 720 stays as it is.
    /// </summary>
    [TestCase(2400, 1080, 1800, 810)]
    [TestCase(1280, 720, 1280, 720)]
    public void LargeDisplaysAreDrawnWithFewerPixelsAtTheThirdLevel(int width, int height, int drawnWidth, int drawnHeight)
    {
        Display.NativeSize = new(width, height);
        _adjuster.DecreaseQualityLevel();
        Assert.That((Display.Quality, Display.Resolution), Is.EqualTo((2, new Vector2(drawnWidth, drawnHeight))));
        _adjuster.IncreaseQualityLevel();
        Assert.That((Display.Quality, Display.Resolution), Is.EqualTo((1, new Vector2(width, height))));
    }

    [Test]
    public void TheLowestLevelDoesWithoutSmoke()
    {
        // The tag is what marks the object as smoke; the step from 2 to 3 switches it off and the
        // step back switches it on.
        var smoke = new SceneObject("smoke") { Tag = ParticleSystem.LastingTag };
        Display.Quality = 2;
        _adjuster.DecreaseQualityLevel();
        Assert.That(smoke.ActiveSelf, Is.False);
        _adjuster.IncreaseQualityLevel();
        Assert.That(smoke.ActiveSelf);
    }

    [Test]
    public void WhoSetsTheQualityByHandKeepsIt()
    {
        Display.Quality = 3;
        _adjuster.SimulateDecreaseQualityLevel();
        _host.Run(31);
        Assert.That(Display.Quality, Is.EqualTo(3));
    }
}
