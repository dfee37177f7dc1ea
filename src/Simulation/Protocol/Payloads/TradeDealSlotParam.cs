/*
 * Travels only inside TradeDealReceiveParam's list, so it isn't a ParamBase.
 */
namespace Simulation.Protocol.Payloads;

public sealed class TradeDealSlotParam
{
    public required TradeDealParam DataParam;
    public int Index;
    public bool IsPurchase;
    public bool IsReward;
}
