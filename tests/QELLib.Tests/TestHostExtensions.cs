using Engine.Running;

namespace QELLib.Tests;

public static class TestHostExtensions
{
    /// <summary>What was logged since the last call, by its text alone.</summary>
    public static string[] TakeTexts(this TestHost host) => [.. host.TakeLines().Select(line => line.Text)];
}
