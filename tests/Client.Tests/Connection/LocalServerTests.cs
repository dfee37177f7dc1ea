/*
 * Checks how LocalServer reads the output of the process it starts, with short shell scripts in
 * place of the server. Command and the state behind Ensure are static, so Forget restores them
 * after each case.
 */
using System.Diagnostics;
using Client.Connection;
using Engine.Running;
using Simulation.Protocol;

namespace Client.Tests.Connection;

[Platform(Exclude = "Win", Reason = "the stand-in is a shell script")]
public sealed class LocalServerTests
{
    private readonly Func<int, ProcessStartInfo> _command = LocalServer.Command;

    [TearDown]
    public void Forget()
    {
        LocalServer.Command = _command;
        MainThreadUtils.UpdateRunQueue.Clear();
        Statics.ResetAll();
    }

    /// <summary>
    /// In the first case cat keeps the process alive after it is ready; in the second the process
    /// ends, but the port it named still counts.
    /// </summary>
    [TestCase("echo Good morning; echo port 77; echo ready; exec cat", 77, null, TestName = "one that becomes ready")]
    [TestCase("echo port 88", 88, null, TestName = "one that gives way")]
    [TestCase("echo 'A file of the game is missing or damaged: x' >&2", null, TroubleKind.DamagedData, TestName = "one that says what is wrong")]
    [TestCase("exit 3", null, TroubleKind.NoServer, TestName = "one that ends without a word")]
    public async Task TheOneThatIsStartedSaysWhereToPlay(string script, int? port, TroubleKind? trouble)
    {
        var started = 0;
        LocalServer.Command = _ =>
        {
            started++;
            // The short sleep keeps the first start unfinished while the second Ensure is called.
            return new("sh", ["-c", "sleep 0.1; " + script]) { RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true };
        };
        var first = LocalServer.Ensure();
        Assert.That(LocalServer.Ensure(), Is.SameAs(first), "two that ask at once get the same");
        // A start that never completes fails the test after ten seconds instead of blocking it.
        await first.WaitAsync(TimeSpan.FromSeconds(10));
        Assert.That((started, LocalServer.Port, LocalServer.Trouble?.Kind), Is.EqualTo((1, port, trouble)));
    }
}
