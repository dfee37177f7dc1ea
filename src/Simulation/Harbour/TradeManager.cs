using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Protocol.Payloads;

namespace Simulation.Harbour;

/// <summary>Makes up trade deals on the server, and fits them to the ship that looks at them on both ends.</summary>
public static partial class TradeManager
{
    public static TradeDeal? GenerateTradeDeal(SandboxData sandbox, SeaportData seaport) => throw new NotSupportedException("Nobody trades yet");

    public static TradeDeal RefreshTradeDeal(SandboxData sandbox, SeaportData seaport, int slotIndex, ShipLevelInfo? shipLevelInfo) =>
        throw new NotSupportedException("Nobody trades yet");

    public static ShipLevelInfo GetBestShipInfo(SandboxData sandbox) => throw new NotSupportedException("Nobody trades yet");

    public static TradeDealParam CreateFrom(TradeDeal deal) => new()
    {
        TradeCityType = deal.TradeCity?.Type ?? "",
        Requests = [.. deal.Requests.Select(request => new TypeAndAmountParam { Type = request.Transportable, Amount = request.TargetCount })],
        Rewards = [.. deal.RewardContainers],
    };

    /// <summary>Whether the deal can be reached is worked out where it is shown.</summary>
    public static TradeDeal CreateFrom(TradeDealParam param, SeaportData seaport) => new()
    {
        TradeCity = Parameters.Current.TradeCities.Find(city => city.Type == param.TradeCityType),
        Requests = [.. param.Requests.Select(request => new TransportableRequest.Serialized { Transportable = request.Type, TargetCount = request.Amount })],
        RewardContainers = [.. param.Rewards],
    };
}
