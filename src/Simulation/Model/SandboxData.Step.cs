using Simulation.Model.Entities;
using Simulation.Model.Timed;

namespace Simulation.Model;

public sealed partial class SandboxData
{
    private const int ReportsPerMessage = 5;

    private string? _stepName;

    /// <summary>How often each message of an exception was seen in the steps of this world.</summary>
    public Dictionary<string, int> Exceptions { get; } = [];

    /// <summary>Changes with every rebuild of the route tables.</summary>
    public int RouteTablesVersion { get; private set; }

    /// <summary>Rebuilds what every node knows about the ways to all others. Needed after each change of the road network.</summary>
    public void ReCalculateTrafficSignPathfinding()
    {
        RouteTablesVersion++;
        for (var i = 0; i < DataChildNodeList.Count; i++) DataChildNodeList[i].ImportNeighbors(i);
        foreach (var node in DataChildNodeList) node.AdvertiseYourself();
    }

    /// <summary>One step of the whole world. What goes wrong in one place doesn't stop the others.</summary>
    public void PhysicsTick(QelTimespan interval)
    {
        RunTimeTracker.BeginSample(_stepName ??= $"SandboxData.PhysicsTick for player {Player?.ID}");
        try
        {
            SandboxTimedEvent.TimedRunEvent(this);
            try { StepEntities(interval); }
            catch (Exception e) { Report(e, "In PhysicsTick for player"); }
        }
        finally { RunTimeTracker.EndSample(); }
    }

    private void StepEntities(QelTimespan interval)
    {
        foreach (var city in Cities) TryPhysicsTick(city, interval, "City");
        foreach (var stop in BusStops) TryPhysicsTick(stop, interval, "BusStop");
        foreach (var facility in FacilityList) TryPhysicsTick(facility, interval, "Facility");
        foreach (var station in GasStations) TryPhysicsTick(station, interval, "GasStation");
        foreach (var warehouse in Warehouses) TryPhysicsTick(warehouse, interval, "Warehouse");
        foreach (var container in EntityContainers) TryPhysicsTick(container, interval, "EntityContainer");
        foreach (var seaport in Seaports)
        {
            if (seaport.Area is not { Unlocked: true }) continue;
            try { seaport.PhysicsTick(interval); }
            catch (Exception e) { LogPhysicsTickException(e, "Seaport"); }
        }
        foreach (var vehicle in VehicleList)
        {
            try { vehicle.PhysicsTick(interval); }
            catch (Exception e) { LogPhysicsTickException(e, "Vehicle"); }
        }
        foreach (var wreck in BrokenVehicles) wreck.CompleteIfDue();
        foreach (var ship in ShipList) GuardedTick(ship, interval, "Ship");
        if (AllianceOffice is not null) GuardedTick(AllianceOffice, interval, "Alliance Office");
    }

    /// <summary>Locked areas stand still, and so does what lies outside all of them.</summary>
    private void TryPhysicsTick(SandboxDataChildFacility data, QelTimespan interval, string stepName)
    {
        if (data.Area is { Unlocked: true }) GuardedTick(data, interval, stepName);
    }

    private void GuardedTick(SandboxDataChildFacility data, QelTimespan interval, string stepName)
    {
        try { data.PhysicsTick(interval); }
        catch (Exception e) { LogPhysicsTickException(e, stepName); }
    }

    private void LogPhysicsTickException(Exception ex, string stepName) => Report(ex, $"In {stepName} PhysicsTick for player");

    /// <summary>A fault that repeats in every step would fill the log; six lines of each message are enough.</summary>
    private void Report(Exception ex, string where)
    {
        var count = Exceptions.GetValueOrDefault(ex.Message);
        Exceptions[ex.Message] = count + 1;
        if (count < ReportsPerMessage) Logger.LogException(ex, where, Player?.ID);
        else if (count == ReportsPerMessage) Logger.LogException(ex, where, Player?.ID, "(hiding future ones with the same message)");
    }
}
