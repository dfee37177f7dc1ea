/*
 * Runs a vehicle's world step by step and turns the vehicle's state into short sentences. Live
 * drives the loop and calls Look before each step; Look asks Describe for a sentence and keeps it
 * only if it differs from the last one. The clock is static, so Live moves it on for whatever else
 * reads Timekeeper.
 */
using System.Globalization;
using Simulation.Model;
using Simulation.Vehicles;

namespace Simulation.Tests.Vehicles;

/// <summary>Follows one vehicle and writes down, in words, whenever it does something else.</summary>
public sealed class Diary(VehicleData vehicle)
{
    private readonly List<string> _entries = [];
    private string _last = "";

    /// <summary>Without the time of day.</summary>
    public IReadOnlyList<string> Entries => _entries;

    public void Live(int seconds)
    {
        for (var end = Timekeeper.CurrentPhysicsStamp + QelTimespan.FromSeconds(seconds); Timekeeper.CurrentPhysicsStamp < end;)
        {
            Look();
            // The clock moves first, so the tick already runs at the new time.
            Timekeeper.CurrentPhysicsStamp += Timekeeper.StepInterval;
            vehicle.Sandbox.PhysicsTick(Timekeeper.StepInterval);
        }
        // The loop looks before each step, so what the last step did is seen only here.
        Look();
    }

    private void Look()
    {
        var now = Describe();
        if (now == _last) return;
        _last = now;
        _entries.Add(now);
        var time = (Timekeeper.CurrentPhysicsStamp - TestWorld.Start).SecondsUncapped;
        TestContext.Out.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{time / 60:00}:{time % 60:00}  The {vehicle.TypeName.ToLowerInvariant()} {now}"));
    }

    /// <summary>
    /// The first match wins: a vehicle in a queue at its source counts as waiting, not loading, and
    /// one in a city is not asked about petrol.
    /// </summary>
    private string Describe()
    {
        if (vehicle.Route is not { } route) return "stands in the garage";

        var load = vehicle.CargoCount == 0 ? "empty" : $"with {vehicle.CargoCount} {route.TransportableInfo}".ToLowerInvariant();
        if (vehicle.CityTheVehicleIsOnRightNow is { } city) return $"goes round {city} {load}";
        if (vehicle.FacilityTheVehicleIsOnRightNow is { } place)
            return $"{(place.VehicleQueue.Contains(vehicle.ID) ? "waits" : route.Source == place ? "loads" : "unloads")} at the {place.TypeName.ToLowerInvariant()}";
        if (vehicle.UIVehicleIsGoingForARefill) return $"turns aside for petrol {load}";

        var end = vehicle.CurrentTargetNodeIndex == 0 ? route.Source : route.Destination;
        return $"{(vehicle.ProblemFuel ? "crawls" : "drives")} to {end.TypeName} {load}";
    }
}
