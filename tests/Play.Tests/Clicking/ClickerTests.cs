/*
 * Lets the Clicker play the game by itself towards a level and then checks what the company has
 * become. The Diary it writes to also supplies the number of days that the calendar is compared
 * with. One test begins with a new player, the other with a company that RunDry has brought to a
 * standstill.
 */
using Player;
using Simulation.Model;
using Simulation.Vehicles;

namespace Play.Tests.Clicking;

public sealed class ClickerTests : PlayedTest
{
    [Test]
    public void ANewPlayerClicksHisWayToTheFifthLevelOverSeveralDays()
    {
        var pilot = Start(new PilotOptions());
        var diary = new Diary(TestContext.Out, tellsAll: false);
        var clicker = new Clicker(pilot, diary) { Session = TimeSpan.FromMinutes(6) };

        clicker.Play(goal: 5);

        Assert.That(pilot.Owner.LevelInfo.Level, Is.EqualTo(5));
        Assert.That(pilot.Owner.LevelGoals[2].RewardCollected, "the jobs that Mira has begun are finished");
        // One calendar gift is claimed for each day of the diary, and a game that ended on its
        // first day would fail.
        Assert.That(pilot.Owner.CalendarRewards.Rewards.Count(gift => gift.Claimed), Is.EqualTo(diary.Day).And.GreaterThan(1));
    }

    [Test]
    public void ACompanyWithDryTanksAndAFullGarageGetsGoingAgain()
    {
        var pilot = Start(new PilotOptions { Company = 4, Arrange = RunDry });
        var diary = new Diary(TestContext.Out, tellsAll: false);

        new Clicker(pilot, diary).Play(goal: 2);

        Assert.That(pilot.Owner.GarageLevelInfo.Level, Is.GreaterThan(1));
        Assert.That(pilot.World.VehicleList.Where(lorry => lorry.Route is not null).Select(lorry => lorry.Fuel), Is.All.Positive);

        static void RunDry(SandboxData world)
        {
            // The garage is filled to its capacity before the tanks are emptied, so that the added
            // vehicles are dry too.
            while (world.VehicleList.Count < world.Player!.GarageLevelInfo.Capacity)
                VehicleData.Create(world, world.AllocateUniqueNodeID(), "Haicee", "", 1, null, markAsNew: false);
            foreach (var lorry in world.VehicleList) lorry.Fuel = 0;
            world.Player.Fuel = 0;
        }
    }
}
