/*
 * Names an ad reward by number and tells whether the inventory is preferred where possible.
 */
namespace Simulation.Protocol.Payloads;

public sealed class AdRewardParam : ParamBase
{
    public int ID;
    public bool ToInventoryIfPossible;
}
