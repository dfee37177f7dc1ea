namespace Simulation.Alliances.Perks;

/// <summary>Changes in percent; less to pay is a negative number.</summary>
public class AlliancePerkBusStopLevelInfo : AlliancePerkLevelInfo
{
    public int GenerationBonus;
    public int RelocationCost;

    protected override object[] Effects => [GenerationBonus, -RelocationCost];
}
