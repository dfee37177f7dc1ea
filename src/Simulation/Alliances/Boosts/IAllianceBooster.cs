namespace Simulation.Alliances.Boosts;

/// <summary>A booster of an alliance, whatever it is good for.</summary>
public partial interface IAllianceBooster
{
    string ID { get; }
    int Level { get; }
    Timestamp End { get; }
    bool IsActive { get; }
}
