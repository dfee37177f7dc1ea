namespace Simulation.Vehicles;

/// <summary>What the player sees of vehicles.</summary>
public interface IVehiclePresenter
{
    void CargoChanged(VehicleData vehicle) { }
    void LevelChanged(VehicleData vehicle) { }

    /// <summary>It starts its first route, at the road beside the source.</summary>
    void PutOnRoad(VehicleData vehicle) { }

    void SentToGarage(VehicleData vehicle) { }

    /// <summary>The garage holds other vehicles now.</summary>
    void GarageChanged() { }

    void WreckRepaired(BrokenVehicleData wreck) { }
}
