using Simulation.Rewards;

namespace Simulation.Protocol.Payloads.Harbour;

/// <summary>A deal with a city beyond the sea: what it wants, and what it pays.</summary>
public sealed class TradeDealParam : ParamBase
{
    public required TypeAndAmountParam[] Requests;
    public required RewardParameters.RewardContainer[] Rewards;
    public required string TradeCityType;
}
