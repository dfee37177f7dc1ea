namespace Simulation.Places;

/// <summary>How far a factory is on the way to its next level, or how far its first construction is.</summary>
public class FacilityUpgradeStatus
{
    /// <summary>Work is going on.</summary>
    public bool Upgrading;

    /// <summary>Coins that must be invested before the work can begin.</summary>
    public int RequiredCost;

    /// <summary>This end has reported the end of the work and waits for the answer.</summary>
    public bool IsPending;

    /// <summary>The work is the first construction.</summary>
    public bool IsPlacement;

    public Timestamp UpgradeTimestamp;
}
