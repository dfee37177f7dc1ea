namespace Simulation.Harbour;

/// <summary>How a ship gets into reach of the vehicles, and out of it.</summary>
public sealed partial class ShipData
{
    /// <summary>Where it is docked; none when it isn't.</summary>
    public SeaportData? Seaport { get; private set; }

    public void OnDocked(SeaportData seaport)
    {
        Seaport = seaport;
        Position = seaport.Position;
        UpdateRoadConnection(seaport, recalculate: true);
    }

    public void OnUndocked()
    {
        ClearRoutes();
        HandPassersToPort();
        Seaport = null;
        ClearRoads(recalculate: true);
        if (Sandbox.Seaports.Count > 0) Position = Sandbox.Seaports[0].Position;
    }

    /// <summary>Joins the road that leads to the port, if there is one.</summary>
    public void UpdateRoadConnection(SeaportData seaport, bool recalculate)
    {
        if (Sandbox.Roads.Find(road => road.IsConnectedTo(seaport.ID)) is not { } road) return;
        ClearRoads(recalculate: false);
        ConnectToRoad(road);
        if (recalculate) Sandbox.ReCalculateTrafficSignPathfinding();
    }

    public void ClearRoads(bool recalculate)
    {
        while (RoadConnections.Count > 0) DisconnectRoad(RoadConnections[0].Road);
        if (recalculate) Sandbox.ReCalculateTrafficSignPathfinding();
    }

    /// <summary>Whoever brings something turns back to the garage.</summary>
    public void ClearRoutes()
    {
        foreach (var route in Sandbox.Routes.FindAll(route => route.Destination == this)) route.ClearVehicles();
        Presenters.Routes.ListChanged();
    }

    /// <summary>The way to other ships leads past this one. Whoever is heading here heads for the port, which is at the same spot and stays.</summary>
    private void HandPassersToPort()
    {
        foreach (var vehicle in Sandbox.VehicleList)
            if (vehicle.IsHeadingTo(this)) vehicle.NodeAtTargetPosition = Seaport;
    }
}
