/*
 * Asks for a deal by inherited ID and index, with two flags.
 */
namespace Simulation.Protocol.Payloads.Harbour;

public sealed class TradeDealGenerateRequest : IDIndexParam
{
    public bool IsPurchase;
    public bool IsReward;
}
