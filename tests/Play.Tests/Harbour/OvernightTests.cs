/*
 * Checks that a ship's voyage advances by the full length of two absences of nine hours each.
 */
using Simulation.Model;

namespace Play.Tests.Harbour;

public sealed class OvernightTests : PlayedTest
{
    /// <summary>Only the last two hours of an absence are lived through, and less on a slow machine.</summary>
    [Test]
    public void AShipSailsOnThroughAllOfAnAbsence()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = SendShipFarAway });
        var hours = GetHoursLeft();

        pilot.Restart(TimeSpan.FromHours(9));
        // The tolerance of 0.05 hours is three minutes.
        Assert.That(GetHoursLeft(), Is.EqualTo(hours - 9).Within(0.05));

        pilot.Restart(TimeSpan.FromHours(9));
        Assert.That(pilot.World.ShipList[0].ShowVoyageCompleted);

        double GetHoursLeft() => pilot.World.ShipList[0].Voyage!.GetRemainingTime(pilot.World.ShipList[0]).Seconds / 3600;
    }

    private static void SendShipFarAway(SandboxData world)
    {
        var (port, ship) = (world.Seaports[0], world.ShipList[0]);
        port.AcceptTradeDeal(ship, port.TradeSlots.FindIndex(slot => slot.IsTradeDealAcceptable(ship)), dockIndex: 0);
        // The requests are fulfilled before the voyage is marked as started. The distance must
        // keep the ship at sea for more than nine hours but less than eighteen.
        ship.ForceCompleteRequests();
        (ship.Voyage!.IsStarted, ship.Voyage.CompleteDistance) = (true, 500_000);
    }
}
