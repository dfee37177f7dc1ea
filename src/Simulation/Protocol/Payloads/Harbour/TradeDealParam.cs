using Simulation.Rewards;

namespace Simulation.Protocol.Payloads.Harbour;

/// <summary>What a city beyond the sea wants, and what it pays.</summary>
public sealed class TradeDealParam : ParamBase
{
    public required TypeAndAmountParam[] Requests;
    public required RewardParameters.RewardContainer[] Rewards;
    public required string TradeCityType;
}
