/*
 * Gives the route tests a shared vocabulary: the tray, the apples as cargo, and the home town,
 * orchard and juice factory looked up anew in whatever world is passed, so that nothing is
 * remembered here between tests.
 */
using Client.Routes;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;

namespace Play.Tests.Routes;

public abstract class RouteTest : PlayedTest
{
    protected static UIRouteCreatorPanel Tray => UIRouteCreatorPanel.Instance;
    protected static Parameters.TransportableInfo Apples => Parameters.Current.TransportableInfos["Apples"];

    protected static CityData Home(SandboxData world) => world.Cities.Find(city => city.GetLocalizedName() == "Merribrook")!;
    /// <summary>
    /// First throws if no farm exports apples and has a road, so a test fails here and not on a
    /// null later.
    /// </summary>
    protected static FacilityData Orchard(SandboxData world) =>
        world.FacilityList.First(farm => farm.Exports.Contains(Apples) && farm.RoadConnections.Count > 0);
    protected static FacilityData JuiceMaker(SandboxData world) => world.FacilityList.First(factory => factory.Exports[0].Requirements.ContainsKey(Apples));

    /// <summary>In the second place of the home town.</summary>
    protected static void Order(SandboxData world, Parameters.TransportableInfo cargo) =>
        Home(world).CreateRequest(cargo, Home(world).Requests[1].Length, 500);

    protected static void ClickBubble(Pilot pilot, Parameters.TransportableInfo cargo) => pilot.ClickBubble(Home(pilot.World), cargo);
}
