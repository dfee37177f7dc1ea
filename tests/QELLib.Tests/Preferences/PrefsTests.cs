using Engine.Running;
using Engine.Scenes;
using Engine.Storage;

namespace QELLib.Tests.Preferences;

public class PrefsTests
{
    private TestStage _stage = null!;

    [SetUp] public void Open() => _stage = new TestStage();
    [TearDown] public void Close() => _stage.Dispose();

    [Test]
    public void ValuesAreStoredAsJson()
    {
        var entry = new PrefsEntry<bool>("flag");
        Assert.That((entry.Value, entry.HasKey()), Is.EqualTo((false, false)));
        entry.Value = true;
        PrefsHelper.Set("text", "abc");

        Assert.That((Settings.GetText("flag"), Settings.GetText("text"), entry.Value), Is.EqualTo(("true", "\"abc\"", true)));
        entry.DeleteKey();
        Assert.That(entry.HasKey(), Is.False);
    }

    [TestCase("12", 12)]
    [TestCase("1.5", 7)]
    [TestCase("\"letters\"", 7)]
    [TestCase("null", 7)]
    [TestCase("{", 7)]
    [TestCase("", 7)]
    public void WhatCannotBeReadGivesTheDefault(string stored, int expected)
    {
        Settings.Set("number", stored);

        Assert.That(PrefsHelper.Get("number", 7), Is.EqualTo(expected));
    }

    [Test]
    public void ChangesReachTheDiskTogether()
    {
        new SceneObject("main").Add<MainThreadUtils>();
        PrefsHelper.Set("a", 1);
        _stage.RunFrames(10, 1);
        PrefsHelper.Set("a", 2);
        _stage.RunFrames(29, 1);
        Assert.That(_stage.Flushes, Is.EqualTo(0));
        _stage.RunFrames(2, 1);
        Assert.That(_stage.Flushes, Is.EqualTo(1));

        PrefsHelper.Set("a", 3);
        _stage.RunFrames(39, 1);
        Assert.That(_stage.Flushes, Is.EqualTo(1));
        _stage.RunFrames(2, 1);
        Assert.That(_stage.Flushes, Is.EqualTo(2));
    }

    [Test]
    public void NothingIsLostWhenTheGameEndsSooner()
    {
        new SceneObject("main").Add<MainThreadUtils>();
        PrefsHelper.Set("a", 1);

        GameLoop.SetPaused(true);

        Assert.That(_stage.Flushes, Is.EqualTo(1));
        GameLoop.SetPaused(false);
    }

    [Test]
    public void WithoutFramesEachChangeIsWrittenAtOnce()
    {
        PrefsHelper.Set("a", 1);
        PrefsHelper.DeleteKey("a");

        Assert.That(_stage.Flushes, Is.EqualTo(2));
    }
}
