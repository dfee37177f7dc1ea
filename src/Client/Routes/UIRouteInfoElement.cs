using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Vehicles;

namespace Client.Routes;

/// <summary>Shell: the two ends of a route and its cargo, in the head of the route creator.</summary>
public sealed partial class UIRouteInfoElement : Component
{
    public void Show() { }
    public void SetData(RouteData route) { }
    public void SetIncomplete(Parameters.TransportableInfo cargo, SandboxDataChildFacility node, bool isSupply) { }
    public void SetIncomplete(TransportableRequest? request, CityData city) { }
    public void SetReroll(TransportableRequest? request) { }
}
