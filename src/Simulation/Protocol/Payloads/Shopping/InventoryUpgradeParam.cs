/*
 * Carries an inventory upgrade's price and the level it leads to.
 */
namespace Simulation.Protocol.Payloads.Shopping;

public sealed class InventoryUpgradeParam : ParamBase
{
    /// <summary>In notes.</summary>
    public int Price;

    /// <summary>
    /// The level to reach, not the number of levels to add.
    /// </summary>
    public int ToLevel;
}
