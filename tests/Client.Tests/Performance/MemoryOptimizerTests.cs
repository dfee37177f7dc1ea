using Client.Tests.Connection;
using Engine.Application;
using Simulation.Model;

namespace Client.Tests.Performance;

public sealed class MemoryOptimizerTests
{
    [Test]
    public void AWarningIsHeardOnceInHalfAMinute()
    {
        using var client = new HeadlessClient();
        client.Play();
        var curve = SandboxData.Client!.Roads[0].Spline;

        Assert.That((WarnAndLook(), WarnAndLook()), Is.EqualTo((false, true)));
        client.Host.Run(31);
        Assert.That(WarnAndLook(), Is.False);

        bool WarnAndLook()
        {
            curve.Recompute();
            App.ReportLowMemory();
            return curve.GetDistanceBetweenKnots(0, 1) > 0;
        }
    }
}
