using Simulation.Model;
using Simulation.Players;

namespace Server.Tests.Worlds;

/// <summary>An hour of a busy company.</summary>
public sealed class SoakTests
{
    private const int StepsInAnHour = 5 * 3600;
    private const int StepsInARound = 50;
    private const int MostStepsAhead = 15;

    [Test]
    public void BothEndsAgreeToTheCoinAfterAnHour()
    {
        using var duet = new Duet();
        var dispatcher = new Dispatcher();
        for (var step = 0; step < StepsInAnHour; step += StepsInARound)
        {
            dispatcher.Work(HeadlessClient.World);
            duet.Deliver();
            duet.Step(StepsInARound);
        }

        Assert.That(dispatcher.Collected, Is.GreaterThan(20));
        Assert.That(duet.FindDifferences(), Is.Empty);
        Assert.That(duet.TakeComplaints(), Is.Empty);
    }

    /// <summary>
    /// No two clocks are the same, and the player's deeds arrive a little later.
    /// So traffic differs more and more, but nothing that he did may get lost.
    /// </summary>
    [Test]
    public void NothingIsLostWhenTheClocksDiffer()
    {
        using var duet = new Duet();
        var (dispatcher, dice, ahead) = (new Dispatcher(), new Dice(5), 0);
        for (var step = 0; step < StepsInAnHour; step += StepsInARound)
        {
            var shift = dice.Range(-MostStepsAhead, MostStepsAhead + 1) - ahead;
            ahead += shift;
            duet.Server.Ask($"step {StepsInARound + shift}");
            dispatcher.Work(HeadlessClient.World);
            duet.Deliver();
            for (var i = 0; i < StepsInARound; i++) Timekeeper.PhysicsTick();
        }
        var (coins, notes, vehicles) = (PlayerData.Client!.Coins, PlayerData.Client.Notes, ListVehicles());

        duet.BeginAnew();

        Assert.That(ListVehicles(), Is.EquivalentTo(vehicles));
        Assert.That(PlayerData.Client!.Coins, Is.EqualTo(coins).Within(1).Percent);
        Assert.That(PlayerData.Client.Notes, Is.EqualTo(notes).Within(1).Percent);
        Assert.That(duet.TakeComplaints(), Is.Empty);
    }

    private static List<int> ListVehicles() => HeadlessClient.World.VehicleList.ConvertAll(vehicle => vehicle.ID);
}
