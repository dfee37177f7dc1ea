using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Rewards;

namespace Simulation.Harbour;

/// <summary>An offer to sail somewhere with one load.</summary>
public sealed partial class TradeDeal
{
    /// <summary>The player's best ship can reach the city.</summary>
    public bool IsAccessible { get; set; }

    public List<TransportableRequest.Serialized> Requests { get; set; } = [];
    public List<RewardParameters.RewardContainer> RewardContainers { get; set; } = [];
    public TradeCity? TradeCity { get; set; }

    public static TradeDeal Create(SandboxData sandbox, Serialized data) => new()
    {
        IsAccessible = data.IsAccessible,
        Requests = data.Requests,
        RewardContainers = data.Rewards,
        TradeCity = Parameters.Current.TradeCities.Find(city => city.Type == data.TradeCityType),
    };

    public bool IsAcceptableTo(ShipData? ship) => throw new NotSupportedException("No ship can sail yet");
    public QelTimespan GetDuration(ShipData? ship) => throw new NotSupportedException("No ship can sail yet");
    public int GetFuelRequirement() => TradeCity?.FuelRequirement ?? 0;
}
