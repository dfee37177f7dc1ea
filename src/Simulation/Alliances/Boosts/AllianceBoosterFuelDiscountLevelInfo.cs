namespace Simulation.Alliances.Boosts;

public class AllianceBoosterFuelDiscountLevelInfo : AllianceBoosterLevelInfo
{
    /// <summary>Percent off the coin price of fuel.</summary>
    public decimal Discount;

    protected override decimal Effect => Discount;
}
