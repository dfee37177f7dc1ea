/*
 * Carries an ID and the wish to use the inventory if possible.
 */
namespace Simulation.Protocol.Payloads.Shopping;

public sealed class AdRewardParam : ParamBase
{
    public int ID;
    public bool ToInventoryIfPossible;
}
