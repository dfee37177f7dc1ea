using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Rewards;

namespace Simulation.Harbour;

/// <summary>Makes up trade deals on the server, and fits them to the ship that looks at them on both ends.</summary>
public static class TradeManager
{
    /// <summary>Gives none when there is nowhere to sail to, or nothing to bring there.</summary>
    public static TradeDeal? GenerateTradeDeal(SandboxData sandbox, SeaportData seaport)
    {
        var ship = GetBestShipInfo(sandbox);
        if (GenerateTradeCity(seaport, ship, out var isAccessible) is not { } city) return null;
        if (GenerateTradeRequests(sandbox, seaport, ship) is not { } requests) return null;
        return new() { IsAccessible = isAccessible, Requests = requests, RewardContainers = GenerateTradeRewards(requests, city, ship, sandbox), TradeCity = city };
    }

    /// <summary>A slot's deal as it is for a ship of some level; without one, for the player's best ship.</summary>
    public static TradeDeal RefreshTradeDeal(SandboxData sandbox, SeaportData seaport, int slotIndex, ShipLevelInfo? shipLevelInfo)
    {
        var ship = shipLevelInfo ?? GetBestShipInfo(sandbox);
        var deal = seaport.TradeSlots[slotIndex].TradeDeal!;
        var requests = RefreshTradeRequests(ship, deal);
        return new()
        {
            IsAccessible = deal.IsAccessible,
            Requests = requests,
            RewardContainers = deal.TradeCity is null ? deal.RewardContainers : GenerateTradeRewards(requests, deal.TradeCity, ship, sandbox),
            TradeCity = deal.TradeCity,
        };
    }

    /// <summary>The ship with the largest tank, the earlier one among equals. Who has no ship yet gets the smallest that there is.</summary>
    public static ShipLevelInfo GetBestShipInfo(SandboxData sandbox)
    {
        ShipLevelInfo? best = null;
        foreach (var ship in sandbox.ShipList)
            if (best is null || ship.LevelInfo.FuelCapacity > best.FuelCapacity) best = ship.LevelInfo;
        return best ?? Parameters.Current.ShipInfos.Values.First().LevelInfos[0];
    }

    /// <summary>Now and then a city that only a better ship can reach, but never two at a time.</summary>
    public static TradeCity? GenerateTradeCity(SeaportData seaport, ShipLevelInfo ship, out bool isAccessible)
    {
        isAccessible = Dice.Shared.Range(0, 100) <= Parameters.Current.SeaportConfig.CityAccessibilityProbability
            || seaport.GetTradeDeals(deal => !deal.IsAccessible).Count > 0;
        if (!isAccessible && GenerateNotAccessibleCity(ship) is { } tooFar) return tooFar;
        isAccessible = true;
        return GenerateAccessibleCity(seaport, ship);
    }

    /// <summary>Any that the ship reaches and that doesn't have its share of the deals yet.</summary>
    public static TradeCity? GenerateAccessibleCity(SeaportData seaport, ShipLevelInfo ship)
    {
        var deals = seaport.GetTradeDeals();
        var cities = Parameters.Current.TradeCities.FindAll(city => city.FuelRequirement <= ship.FuelCapacity
            && deals.Count(deal => deal.TradeCity?.Type == city.Type) < Parameters.Current.SeaportConfig.CityAccessibilityMaxCount);
        return cities.Count == 0 ? null : cities.GetRandomElement();
    }

    /// <summary>The nearest one beyond the ship's reach.</summary>
    public static TradeCity? GenerateNotAccessibleCity(ShipLevelInfo ship) =>
        Parameters.Current.TradeCities.Where(city => city.FuelRequirement > ship.FuelCapacity).MinBy(city => city.FuelRequirement);

    /// <summary>Passengers, once the player could have brought some with buses, or anything that a factory of the world makes.</summary>
    public static List<TransportableRequest.Serialized>? GenerateTradeRequests(SandboxData sandbox, SeaportData seaport, ShipLevelInfo ship)
    {
        var passengerLevel = Parameters.Current.BusStopUnlockLimitLevelInfos[0].UnlockPlayerLevel;
        var isForPassengers = Dice.Shared.Range(0, 100) > Parameters.Current.SeaportConfig.TransportableProbability;
        if (isForPassengers && sandbox.Player!.LevelInfo.Level >= passengerLevel) return [NewRequest(HardCodedTransportableType.Commoner, ship)];

        List<string> goods = [.. sandbox.Exports.Keys.Select(export => export.Type).Where(type => type != HardCodedTransportableType.Commoner)];
        return goods.Count == 0 ? null : [NewRequest(goods.GetRandomElement(), ship)];
    }

    public static List<TransportableRequest.Serialized> RefreshTradeRequests(ShipLevelInfo ship, TradeDeal deal) =>
        deal.Requests.ConvertAll(request => NewRequest(request.Transportable, ship));

    /// <summary>Coins for the cargo, the way and the fuel, and the city's tokens.</summary>
    public static List<RewardParameters.RewardContainer> GenerateTradeRewards(
        List<TransportableRequest.Serialized> requests, TradeCity city, ShipLevelInfo ship, SandboxData sandbox)
    {
        var cargo = Parameters.Current.TransportableInfos[requests[0].Transportable];
        var cargoCoins = (int)MathF.Round(Parameters.Current.TradeDealCargoRewardMultiplier * cargo.Value * CapacityFor(cargo.Type, ship));
        var distanceCoins = (int)MathF.Round(city.DistanceValue * city.DistanceInKM);
        var fuelCoins = ship.FuelCapacity * Parameters.Current.FuelOfferings[0].GetCostForOneLevel(sandbox.Player!.LevelInfo.Level);
        return RewardParameters.RewardContainer.GetRandoms(distanceCoins + cargoCoins + fuelCoins, city.TokensReward);
    }

    public static TradeDealParam CreateFrom(TradeDeal deal) => new()
    {
        TradeCityType = deal.TradeCity?.Type ?? "",
        Requests = [.. deal.Requests.Select(request => new TypeAndAmountParam { Type = request.Transportable, Amount = request.TargetCount })],
        Rewards = [.. deal.RewardContainers],
    };

    /// <summary>Whether the best ship reaches the city is not told.</summary>
    public static TradeDeal CreateFrom(TradeDealParam param, SeaportData seaport) => new()
    {
        TradeCity = Parameters.Current.TradeCities.Find(city => city.Type == param.TradeCityType),
        Requests = [.. param.Requests.Select(request => new TransportableRequest.Serialized { Transportable = request.Type, TargetCount = request.Amount })],
        RewardContainers = [.. param.Rewards],
    };

    private static TransportableRequest.Serialized NewRequest(string cargo, ShipLevelInfo ship) =>
        new() { Transportable = cargo, TargetCount = CapacityFor(cargo, ship) };

    private static int CapacityFor(string cargo, ShipLevelInfo ship) =>
        cargo == HardCodedTransportableType.Commoner ? ship.PassengerCapacity : ship.CargoCapacity;
}
