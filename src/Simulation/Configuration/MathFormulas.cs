namespace Simulation.Configuration;

public static class MathFormulas
{
    /// <summary>How long a vehicle loads at a facility.</summary>
    public static float CalculationLoadUnloadByBoostFactor(float vehicleLoadUnload, float facilityLoadUnload, float facilityLoadMultiplierFactor) =>
        (vehicleLoadUnload + facilityLoadUnload) / facilityLoadMultiplierFactor;
}
