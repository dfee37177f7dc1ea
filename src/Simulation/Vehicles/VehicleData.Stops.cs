using Simulation.Model;
using Simulation.Places;

namespace Simulation.Vehicles;

/// <summary>What a vehicle does at the ends of its route.</summary>
public sealed partial class VehicleData
{
    public void EnterCity(CityData city) => throw new NotSupportedException("No vehicle can drive yet");
    public void CityBehaviour(QelTimespan interval) => throw new NotSupportedException("No vehicle can drive yet");
    public void ExitCity() => throw new NotSupportedException("No vehicle can drive yet");
    public void DropOffCargo(TransportableRequest request, out bool vehicleRemoved) => throw new NotSupportedException("No vehicle can drive yet");
    public void EnterFacility(SandboxDataChildFacility facility) => throw new NotSupportedException("No vehicle can drive yet");
    public void FacilityBehaviour(QelTimespan interval) => throw new NotSupportedException("No vehicle can drive yet");
    public void CheckExitFacilityWithVehicleError() => throw new NotSupportedException("No vehicle can drive yet");

    /// <summary>Loaded or unloaded, it turns towards the other end of its route.</summary>
    public void ExitFacility()
    {
        FacilityTheVehicleIsOnRightNow = null;
        CycleTargets();
    }

    public void CycleTargets() => CurrentTargetNodeIndex = 1 - CurrentTargetNodeIndex;
}
