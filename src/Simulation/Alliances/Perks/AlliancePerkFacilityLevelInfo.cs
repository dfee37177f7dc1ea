namespace Simulation.Alliances.Perks;

/// <summary>Changes in percent; less to pay is a negative number.</summary>
public class AlliancePerkFacilityLevelInfo : AlliancePerkLevelInfo
{
    public int RelocationCost;
    public int StorageBonus;

    protected override object[] Effects => [StorageBonus, -RelocationCost];
}
