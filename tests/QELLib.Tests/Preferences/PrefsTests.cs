/*
 * Tests PrefsEntry and PrefsHelper, which keep values as JSON text in Settings, and the moment at
 * which changes are flushed. Disk replaces the settings store, so flushes can be counted while the
 * values stay in memory. With a MainThreadUtils in the scene, changes are gathered and flushed
 * later. Without one, each change is flushed at once.
 */
using Engine.Running;
using Engine.Scenes;
using Engine.Storage;

namespace QELLib.Tests.Preferences;

public class PrefsTests
{
    private TestHost _host = null!;
    private Disk _disk = null!;

    [SetUp]
    public void Open()
    {
        // A frame lasts one second, so the frame counts below can be read as seconds.
        _host = new TestHost { FrameLength = 1 };
        Settings.Store = _disk = new Disk();
    }

    [TearDown] public void Close() => _host.Dispose();

    [Test]
    public void ValuesAreStoredAsJson()
    {
        var entry = new PrefsEntry<bool>("flag");
        Assert.That((entry.Value, entry.HasKey()), Is.EqualTo((false, false)));
        entry.Value = true;
        PrefsHelper.Set("text", "abc");

        // Strings are stored with their JSON quotes, which is why the raw text differs from the
        // value.
        Assert.That((Settings.GetText("flag"), Settings.GetText("text"), entry.Value), Is.EqualTo(("true", "\"abc\"", true)));
        entry.DeleteKey();
        Assert.That(entry.HasKey(), Is.False);
    }

    /// <summary>
    /// Only a whole number is read as an int. A fraction, null, broken JSON and empty text give the
    /// default 7, without an exception.
    /// </summary>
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
        _host.Frame(10);
        // The second change must not restart the wait. The flush comes between 39 and 41 seconds
        // after the first change, and one flush covers both.
        PrefsHelper.Set("a", 2);
        _host.Frame(29);
        Assert.That(_disk.Flushes, Is.EqualTo(0));
        _host.Frame(2);
        Assert.That(_disk.Flushes, Is.EqualTo(1));

        // A change after a flush starts a wait of its own: nothing is written for 39 seconds, then
        // a second flush follows within two more.
        PrefsHelper.Set("a", 3);
        _host.Frame(39);
        Assert.That(_disk.Flushes, Is.EqualTo(1));
        _host.Frame(2);
        Assert.That(_disk.Flushes, Is.EqualTo(2));
    }

    [Test]
    public void NothingIsLostWhenTheGameEndsSooner()
    {
        new SceneObject("main").Add<MainThreadUtils>();
        PrefsHelper.Set("a", 1);

        // Pausing flushes the waiting change although no frame has run.
        GameLoop.SetPaused(true);

        Assert.That(_disk.Flushes, Is.EqualTo(1));
        GameLoop.SetPaused(false);
    }

    [Test]
    public void WithoutFramesEachChangeIsWrittenAtOnce()
    {
        // No MainThreadUtils exists here, so setting and deleting cause one flush each.
        PrefsHelper.Set("a", 1);
        PrefsHelper.DeleteKey("a");

        Assert.That(_disk.Flushes, Is.EqualTo(2));
    }

    /// <summary>
    /// Passes reads and writes to MemorySettings and only counts flushes.
    /// </summary>
    private sealed class Disk : ISettingsStore
    {
        private readonly MemorySettings _values = new();

        public int Flushes { get; private set; }

        public object? Read(string key) => _values.Read(key);
        public void Write(string key, object? value) => _values.Write(key, value);
        public void Clear() => _values.Clear();
        public void Flush() => Flushes++;
    }
}
