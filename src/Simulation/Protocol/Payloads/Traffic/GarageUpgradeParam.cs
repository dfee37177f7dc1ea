/*
 * Message data for a garage upgrade: the level to reach and a price.
 */
namespace Simulation.Protocol.Payloads.Traffic;

public sealed class GarageUpgradeParam : ParamBase
{
    /// <summary>In notes.</summary>
    public int Price;

    public int ToLevel;
}
