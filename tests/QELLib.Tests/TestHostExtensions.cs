using Engine.Running;

namespace QELLib.Tests;

public static class TestHostExtensions
{
    /// <summary>The texts that were logged since the last call.</summary>
    public static string[] TakeTexts(this TestHost host) => [.. host.TakeLines().Select(line => line.Text)];
}
