using Engine.Running;
using Engine.Scenes;
using Engine.Storage;
using Engine.Time;

namespace QELLib.Tests;

/// <summary>An empty scene with frames and settings of its own. What the test leaves there is destroyed in the end.</summary>
public sealed class TestStage : ISettingsStore, IDisposable
{
    private readonly Func<double> _realtime = Clock.RealtimeSource;
    private readonly ISettingsStore _store = Settings.Store;
    private readonly MemorySettings _values = new();
    private double _now;

    public TestStage()
    {
        MainThread.Claim();
        Clock.RealtimeSource = () => _now;
        Settings.Store = this;
    }

    /// <summary>How often settings were brought to the disk.</summary>
    public int Flushes { get; private set; }

    public void RunFrames(int count = 1, double seconds = 0.1)
    {
        for (var i = 0; i < count; i++)
        {
            _now += seconds;
            GameLoop.RunFrame(seconds);
        }
    }

    public object? Read(string key) => _values.Read(key);
    public void Write(string key, object? value) => _values.Write(key, value);
    public void Clear() => _values.Clear();
    public void Flush() => Flushes++;

    public void Dispose()
    {
        foreach (var scene in Stage.Loaded)
            foreach (var root in scene.Roots) root.Destroy();
        Clock.RealtimeSource = _realtime;
        Settings.Store = _store;
    }
}
