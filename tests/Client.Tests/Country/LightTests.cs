/*
 * Sets the clock or the hour on a LightController and reads back what it did to the sun and to the
 * global shader switches. The controller needs its Sun from the start, so Open adds that to the
 * same object first. Shader switches are shared by all tests, hence the reset in Close.
 */
using Client.Country;
using Engine.Drawing;
using Engine.Scenes;
using Simulation.Model;

namespace Client.Tests.Country;

public class LightTests
{
    private Quillow _quillow = null!;
    private LightController _light = null!;

    [SetUp]
    public void Open()
    {
        _quillow = new();
        var sun = new SceneObject("sun");
        _light = (LightController)sun.Add(new LightController { SceneLight = sun.Add<Sun>() });
    }

    [TearDown]
    public void Close()
    {
        _quillow.Dispose();
        Shading.Reset();
    }

    /// <summary>
    /// The two cases lie either side of the limit: 71 hours is too young, and exactly 72 hours,
    /// three days, is enough.
    /// </summary>
    [TestCase(71, false)]
    [TestCase(72, true)]
    public void NightsBeginWhenTheCompanyIsThreeDaysOld(int hours, bool on)
    {
        Timekeeper.CurrentPhysicsStamp = _quillow.Player.StartedStamp + QelTimespan.FromHours(hours);
        _light.Init();
        Assert.That((_light.EnableDayNightCycle, Shading.IsOn("LUM")), Is.EqualTo((on, on)));

        // With EnableDayNightOnce set, a second Init must leave the cycle off even at 72 hours,
        // where the first Init turned it on.
        _light.EnableDayNightCycle = false;
        _light.EnableDayNightOnce = true; // as the settings do
        _light.Init();
        Assert.That(_light.EnableDayNightCycle, Is.False, "the player has chosen");
    }

    /// <summary>
    /// Both limits belong to the day: at exactly 8 and 18 the windows are dark, and a tenth of an
    /// hour outside they shine.
    /// </summary>
    [TestCase(12, false)]
    [TestCase(18, false)]
    [TestCase(18.1f, true)]
    [TestCase(7.9f, true)]
    [TestCase(8, false)]
    public void WindowsShineFromDuskToDawn(float hour, bool shine)
    {
        _light.EnableDayNightCycle = true;
        _light.AdjustTimeFromCheatConsole(hour);
        Assert.That((Shading.IsOn("WINDOWLIGHTS"), Shading.Globals.GetFloat("_ZTestHeadlight")), Is.EqualTo((shine, shine ? 2f : 1f)));
    }

    [Test]
    public void TheSunMovesOnlyWhileThereAreNights()
    {
        _light.EnableDayNightCycle = true;
        _light.AdjustTimeFromCheatConsole(12);
        Assert.That(_light.SceneLight.Object.Rotation.EulerAngles.Y, Is.EqualTo(127.28f).Within(0.1f));
        Assert.That(_light.SceneLight.ShadowStrength, Is.EqualTo(0.325f).Within(1e-4f));

        _light.EnableDayNightCycle = false;
        // The direction is taken after the cycle has been switched off, so what follows shows that
        // setting the hour to 3 no longer turns the sun.
        var fixedLight = _light.SceneLight.Object.Forward;
        _light.AdjustTimeFromCheatConsole(3);
        Assert.That((_light.SceneLight.Object.Forward, _light.SceneLight.ShadowStrength), Is.EqualTo((fixedLight, 0.5f)));
    }

    [Test]
    public void ATimeLapseEndsAtMidnight()
    {
        // A whole day is squeezed into two seconds, so one second of play reaches noon, give or
        // take an hour.
        _light.AnimationDuration = 2;
        _light.DayCycleAnimation();
        _quillow.Host.Run(1);
        Assert.That(_light.PlayerLocalTime, Is.EqualTo(12).Within(1));
        _quillow.Host.Run(1.2f);
        // The run has gone on past the end by then, and the time stays at 24 instead of wrapping
        // to 0.
        Assert.That(_light.PlayerLocalTime, Is.EqualTo(24));
    }
}
