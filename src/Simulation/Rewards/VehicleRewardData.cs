namespace Simulation.Rewards;

public struct VehicleRewardData
{
    public string? Type;

    /// <summary>None, or the text "None", for the plain type.</summary>
    public string? Variant;

    public int Level;
    public int Amount;
}
