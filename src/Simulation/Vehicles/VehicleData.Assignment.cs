namespace Simulation.Vehicles;

/// <summary>How a vehicle gets its route, and back to the garage.</summary>
public sealed partial class VehicleData
{
    /// <summary>None parks it.</summary>
    public void ChangeRoute(RouteData.Serialized? route) => throw new NotSupportedException("No vehicle can drive yet");

    public void ErrorResetToGarage(string context) => throw new NotSupportedException("No vehicle can drive yet");
    public void ObliviateFromRoadNetwork() => throw new NotSupportedException("No vehicle can drive yet");
}
