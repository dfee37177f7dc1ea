using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Places;
using Simulation.Protocol.Payloads.Places;

namespace Player;

/// <summary>The ruin that becomes a seaport, and the ships.</summary>
public sealed partial class Manager
{
    /// <summary>The question was put; the answer takes a moment.</summary>
    private bool _hasAskedRuin;

    private double? RunHarbour()
    {
        if (World.EntityContainers.Find(ruin => ruin.IsUnlocked(Owner)) is { } ruin) return Rebuild(ruin);
        if (World.Seaports.Count == 0) return null;
        var port = World.Seaports[0];
        foreach (var ship in World.ShipList)
            if (Sail(port, ship) is { } seconds) return seconds;
        return BuyShip(port);
    }

    private double? Rebuild(EntityContainerData ruin)
    {
        if (ruin.Requests.Count == 0)
        {
            if (_hasAskedRuin) return null;
            World.SendEvent.EntityContainerCreateRequests(new MultiRequestParam { ID = ruin.ID, Requests = [] });
            _hasAskedRuin = true;
            return 3;
        }
        if (ruin.RequiredPrice.Amount > 0)
        {
            if (!Owner.CouldPayPrice(ruin.RequiredPrice)) return null;
            diary.Spend(ruin.RequiredPrice.Amount, "seaport");
            diary.Say($"pays {ruin.RequiredPrice.Amount} for the ruin");
            World.SendEvent.EntityContainerPayRequirement(ruin);
            _hasAskedRuin = false;
            return 5;
        }
        if (_hasAskedRuin || !ruin.AllRequirementsMet) return null;
        diary.Say("opens the seaport");
        World.SendEvent.EntityContainerOpen(ruin.ID);
        _hasAskedRuin = true;
        return 10;
    }

    private double? Sail(SeaportData port, ShipData ship)
    {
        if (ship.Voyage is { IsCompleted: true } voyage)
        {
            diary.Say($"{ship.TypeName} is back from {voyage.TradeCity?.Type}");
            ship.ClaimVoyage();
            return 4;
        }
        if (ship.ShowRefuel && Owner.Fuel >= ship.FuelRequirement - ship.CurrentFuel)
        {
            World.SendEvent.ShipRefuel(ship, ship.FuelRequirement - ship.CurrentFuel);
            return 3;
        }
        if (!ship.IsAvailable) return null;

        var dock = Array.IndexOf(port.DockedShips, null);
        var slot = port.TradeSlots.FindIndex(slot => slot is { IsPending: false, IsRefreshable: true } && slot.IsTradeDealAcceptable(ship)
            && slot.TradeDeal!.Requests.TrueForAll(wanted => Dispatcher.FindMaker(Parameters.Current.TransportableInfos[wanted.Transportable], port) is not null));
        if (dock < 0 || slot < 0) return null;
        diary.Say($"{ship.TypeName} will sail to {port.TradeSlots[slot].TradeDeal!.TradeCity?.Type}");
        port.AcceptTradeDealForSlot(ship, slot, dock);
        return 6;
    }

    private double? BuyShip(SeaportData port)
    {
        if (World.ShipList.Count >= port.ShipCapacity) return null;
        var type = Parameters.Current.ShipInfos.Values
            .Where(type => type.LevelInfos[0].UnlockPlayerLevel <= _level && type.LevelInfos[0].CurrencyPrice.Amount < Spare(_wish) && Owner.CouldPayPrice(type.LevelInfos[0].CurrencyPrice) && Owner.CouldPayToken(type.LevelInfos[0].TokenPrice))
            .MaxBy(type => type.LevelInfos[0].CargoCapacity);
        if (type is null || World.SendEvent.TryShipPurchase(type, Nothing) is null) return null;
        diary.Spend(type.LevelInfos[0].CurrencyPrice.Amount, "ships");
        diary.Say($"bought the ship {type.Type}");
        return 8;
    }
}
