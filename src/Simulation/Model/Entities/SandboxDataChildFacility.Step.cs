using Simulation.Configuration;
using Simulation.Events;
using Simulation.Vehicles;

namespace Simulation.Model.Entities;

public abstract partial class SandboxDataChildFacility
{
    // Places step one after the other on the thread of the simulation; they share this.
    private static readonly List<int> PlatformWalk = [];

    /// <summary>One step: the vehicles on the platforms go on, then at most one from the queue gets a free platform.</summary>
    public virtual void PhysicsTick(QelTimespan interval)
    {
        AddEmptyRequests();
        ServePlatforms(interval);
        AdmitVehicle(interval);
    }

    private void ServePlatforms(QelTimespan interval)
    {
        // A delivery that completes a request sends further vehicles to the garage, also from the platforms of this walk.
        PlatformWalk.Clear();
        PlatformWalk.AddRange(VehicleLoadingUnloadingIDs);
        for (var i = PlatformWalk.Count - 1; i >= 0; i--)
        {
            var id = PlatformWalk[i];
            if (!VehicleLoadingUnloadingIDs.Contains(id)) continue;
            if (FindServed(id, "not found but was supposed to be loading/unloading at", "was in facility queue but had no route!") is not { Route: { } route } vehicle)
            {
                VehicleLoadingUnloadingIDs.Remove(id);
                continue;
            }

            if (!AdvanceTimer(vehicle, interval))
            {
                if (!(route.Destination == this ? Unload(vehicle, route) : Load(vehicle, route))) continue;
                vehicle.LoadUnloadTimer = QelTimespan.Zero;
                VehicleLoadingUnloadingIDs.Remove(id);
                vehicle.ExitFacility();
            }
            Presenters.Entities.OverlayChanged(this, visibility: true);
            Presenters.Entities.OverlayChanged(vehicle, visibility: true);
        }
    }

    /// <summary>False when the time is up.</summary>
    private bool AdvanceTimer(VehicleData vehicle, QelTimespan interval)
    {
        var multiplier = GetLoadMultiplier();
        var duration = MathFormulas.CalculationLoadUnloadByBoostFactor(vehicle.LevelInfo.LoadUnload.Seconds, GetLoadUnload().Seconds, multiplier);
        if (vehicle.LoadUnloadTimer.Seconds >= duration) return false;

        var pace = Sandbox.FasterSimulation ? SandboxData.FasterSimulationSpeed * multiplier : multiplier;
        vehicle.LoadUnloadTimer += QelTimespan.FromSeconds(pace * interval.Seconds);
        return true;
    }

    /// <summary>False when the delivery sent the vehicle to the garage.</summary>
    private bool Unload(VehicleData vehicle, RouteData route)
    {
        var count = vehicle.CargoCount;
        vehicle.CargoCount = 0;
        SandboxEventProcessor.TrackDelivery(Sandbox, route, count);
        TransportablesArrived(FindRequest(route.TransportableInfo), route.TransportableInfo, count, out var vehicleRemoved);
        return !vehicleRemoved;
    }

    /// <summary>False when there is too little for a full load, and the vehicle waits again, in front of all others.</summary>
    private bool Load(VehicleData vehicle, RouteData route)
    {
        var cargo = route.TransportableInfo;
        var capacity = vehicle.LevelInfo.MaxCargoCount;
        if (IsInfinite(cargo))
        {
            vehicle.CargoCount = capacity;
            return true;
        }

        var stock = CountInStorage(cargo);
        var produced = stock < capacity ? TryProduce(cargo, capacity - stock) : 0;
        if (cargo.Type != HardCodedTransportableType.Commoner && stock + produced < capacity)
        {
            AddToStorage(cargo, produced);
            VehicleLoadingUnloadingIDs.Remove(vehicle.ID);
            VehicleQueue.Insert(0, vehicle.ID);
            return false;
        }

        vehicle.CargoCount = Math.Min(capacity, stock + produced);
        RemoveFromStorage(cargo, vehicle.CargoCount);
        return true;
    }

    private void AdmitVehicle(QelTimespan interval)
    {
        if (VehicleLoadingUnloadingIDs.Count == 0) VehicleQueueTransportableReservations.Clear();
        if (VehicleLoadingUnloadingIDs.Count >= GetAvailablePlatforms()) return;

        bool dropOff = false, pickUp = false;
        for (var i = 0; i < VehicleQueue.Count; i++)
        {
            var id = VehicleQueue[i];
            if (FindServed(id, "vanished while queueing at", "has no route while it's in the facility vehicle queue!") is not { Route: { } route } vehicle)
            {
                VehicleQueue.RemoveAt(i--);
                continue;
            }

            if (!CanServe(vehicle, route, ref dropOff, ref pickUp)) continue;
            if (!VehicleLoadingUnloadingIDs.Contains(id)) VehicleLoadingUnloadingIDs.Add(id);
            VehicleQueue.RemoveAt(i);
            vehicle.LoadUnloadTimer = interval;
            break;
        }

        if (ProblemDropOff == dropOff && ProblemPickUp == pickUp) return;
        (ProblemDropOff, ProblemPickUp) = (dropOff, pickUp);
        Presenters.Entities.OverlayChanged(this, visibility: true);
    }

    /// <summary>Whether a waiting vehicle can unload or get a full load now; passengers come in any number.</summary>
    private bool CanServe(VehicleData vehicle, RouteData route, ref bool dropOff, ref bool pickUp)
    {
        var cargo = route.TransportableInfo;
        var stock = CountInStorage(cargo);
        if (route.Destination == this)
        {
            if (GetRequest(cargo) is not null || StorageCap(cargo) >= stock + vehicle.CargoCount) return true;
            dropOff = true;
            return false;
        }

        if (!Exports.Contains(cargo)) return false;
        if (cargo.Type == HardCodedTransportableType.Commoner) return true;
        if (stock + CouldProduceTransportableCount(cargo, VehicleQueueTransportableReservations) >= vehicle.LevelInfo.MaxCargoCount) return true;

        foreach (var (ingredient, amount) in cargo.Requirements)
            if (!IsInfinite(ingredient) && VehicleQueueTransportableReservations.GetValueOrDefault(ingredient) < amount)
                VehicleQueueTransportableReservations[ingredient] = amount;
        pickUp = true;
        return false;
    }

    /// <summary>A vehicle of the queue or the platforms; one without a route has no business here.</summary>
    private VehicleData? FindServed(int id, string missing, string idle)
    {
        if (!Sandbox.VehicleDictionary.TryGetValue(id, out var vehicle))
        {
            Sandbox.LogError("vehicle", id, missing, this);
            return null;
        }
        if (vehicle.Route is null) Sandbox.LogError("vehicle", id, idle, this);
        return vehicle;
    }
}
