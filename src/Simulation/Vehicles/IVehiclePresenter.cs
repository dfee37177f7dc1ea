namespace Simulation.Vehicles;

/// <summary>What the player sees of vehicles.</summary>
public interface IVehiclePresenter
{
    void CargoChanged(VehicleData vehicle) { }
    void LevelChanged(VehicleData vehicle) { }

    /// <summary>The vehicle starts its first route, at the road beside the source.</summary>
    void PutOnRoad(VehicleData vehicle) { }

    void SentToGarage(VehicleData vehicle) { }

    /// <summary>Vehicles came, went or were refuelled; every list of them is out of date.</summary>
    void GarageChanged() { }

    void WreckRepaired(BrokenVehicleData wreck) { }
}
