using Engine.Logs;

namespace QELLib.Tests;

/// <summary>Catches what is logged while it lives. A line that no test asked about makes the test fail.</summary>
public sealed class TestLog : IDisposable
{
    private readonly Action<LogLine> _output = Log.Output;
    private readonly List<LogLine> _lines = [];

    public TestLog() => Log.Output = _lines.Add;

    /// <summary>Gives the lines since the last call.</summary>
    public string[] Take()
    {
        var texts = _lines.Select(line => line.Text).ToArray();
        _lines.Clear();
        return texts;
    }

    public void Dispose()
    {
        Log.Output = _output;
        Assert.That(Take(), Is.Empty);
    }
}
