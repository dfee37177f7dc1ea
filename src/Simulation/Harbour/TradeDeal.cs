using Engine.Pictures;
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

    /// <summary>The city that asks; none when the configuration no longer has it.</summary>
    public TradeCity? TradeCity { get; set; }

    /// <summary>False when the configuration no longer has what it is about.</summary>
    public bool IsKnown =>
        TradeCity is not null && Requests.Count > 0 && Requests.TrueForAll(request => Parameters.Current.TransportableInfos.ContainsKey(request.Transportable));

    public static TradeDeal Create(SandboxData sandbox, Serialized data) => new()
    {
        IsAccessible = data.IsAccessible,
        Requests = data.Requests,
        RewardContainers = data.Rewards,
        TradeCity = Parameters.Current.TradeCities.Find(city => city.Type == data.TradeCityType),
    };

    /// <summary>The tank is large enough, and the cargo is of the kinds that the ship carries.</summary>
    public bool IsAcceptableTo(ShipData? ship) =>
        ship is not null && TradeCity is not null && ship.LevelInfo.FuelCapacity >= TradeCity.FuelRequirement
        && Requests.TrueForAll(request => Parameters.Current.TransportableInfos.TryGetValue(request.Transportable, out var cargo) && ship.TypeInfo.CanTransport(cargo));

    public QelTimespan GetDuration(ShipData? ship) => ship is null || TradeCity is null ? QelTimespan.Zero : TradeCity.GetVoyageDuration(ship);
    public int GetFuelRequirement() => TradeCity?.FuelRequirement ?? 0;
    public string? GetLocalizedDestination() => TradeCity?.GetLocalizedName();
    public Sprite? GetDestinationSprite() => TradeCity?.GetObjectInfo()?.Icon;
}
