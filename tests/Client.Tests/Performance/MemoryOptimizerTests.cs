/*
 * Checks that a low-memory warning clears computed curve data, that a second one right after it is
 * ignored, and that one after 31 seconds works again.
 */
using Client.Startup;
using Client.Tests.Connection;
using Engine.Application;
using Simulation.Model;

namespace Client.Tests.Performance;

public sealed class MemoryOptimizerTests
{
    [Test]
    public void AWarningIsHeardOnceInHalfAMinute()
    {
        using var client = new ClientWithDouble();
        client.Play();

        Assert.That((WarnAndLook(), WarnAndLook()), Is.EqualTo((false, true)));
        client.Host.Run(31);
        // so long a silence may have brought the world anew
        client.WaitFor(() => GameLoader.State == GameLoader.LoadingState.Loaded);
        Assert.That(WarnAndLook(), Is.False);

        bool WarnAndLook()
        {
            // The curve is fetched and recomputed before the warning, so a lost distance stems
            // from this warning and not from the one before.
            var curve = SandboxData.Client!.Roads[0].Spline;
            curve.Recompute();
            App.ReportLowMemory();
            return curve.GetDistanceBetweenKnots(0, 1) > 0;
        }
    }
}
