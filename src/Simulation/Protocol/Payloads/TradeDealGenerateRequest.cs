/*
 * Extends ID and index with flags for purchase and reward.
 */
namespace Simulation.Protocol.Payloads;

public sealed class TradeDealGenerateRequest : IDIndexParam
{
    public bool IsPurchase;
    public bool IsReward;
}
