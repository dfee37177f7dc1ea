/*
 * Places and moves an alliance office through the simulation's own handlers and checks that the
 * object in the client follows, also after a restart.
 */
using Client.Views;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Roads;

namespace Play.Tests.Alliances;

public sealed class OfficeTests : PlayedTest
{
    [Test]
    public void TheOfficeStandsOnTheMapIsMovedAndIsStillThereTheNextTime()
    {
        var pilot = Start(company: 14);
        var (road, cost) = (pilot.World.Roads[0], Parameters.Current.AllianceOfficeLevelInfos[0].BuildCost);
        // The offset puts the office beside the middle of the road and not on it.
        var spot = RoadConnection.CreateFromRoadPosition(road, 0.5f).WorldPosition + new Vector3(16, 0, 16);
        pilot.Owner.PayWithCoins(cost);
        var office = AllianceOfficeData.HandlePlace(null, cost, spot, Quaternion.Identity);
        pilot.Click(office);

        pilot.Owner.PayWithCoins(office.RelocationCost());
        AllianceOfficeData.HandleRelocate(null, office, spot + new Vector3(10, 0, 0), Quaternion.Identity);
        Assert.That(office.ClientScript!.Object.Position, Is.EqualTo(office.Position));
        pilot.Restart();

        // The world is new after the restart; the old office serves as the expected value.
        Assert.That(pilot.World.AllianceOffice!.ClientScript!.Object.Position, Is.EqualTo(office.Position));
    }
}
