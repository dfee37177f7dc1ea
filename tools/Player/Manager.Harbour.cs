/*
 * Brings the harbour from ruin to trading ships, one step per call, each returning its seconds or
 * null. RunHarbour turns to an unlocked ruin first; with a seaport it tries to buy a ship, enlarge
 * the port, improve or send out a ship, and at last asks for new deals. Rebuild goes through its
 * stages over several calls, and _hasAskedRuin keeps it from repeating a message while the answer
 * is awaited. StayAway clears both flags, so a new day allows another attempt.
 */
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol.Payloads.Places;

namespace Player;

/// <summary>The ruin that becomes a seaport, and the ships.</summary>
public sealed partial class Manager
{
    /// <summary>The question was put; the answer takes a moment.</summary>
    private bool _hasAskedRuin;

    private bool _hasRerolledDeals;

    private double? RunHarbour()
    {
        if (World.EntityContainers.Find(ruin => ruin.IsUnlocked(Owner)) is { } ruin) return Rebuild(ruin);
        if (World.Seaports.Count == 0) return null;
        var port = World.Seaports[0];
        if ((BuyShip(port) ?? UpgradePort(port)) is { } seconds) return seconds;
        // The query is lazy, so only one ship acts per call, and each is offered an upgrade before
        // it sails.
        return World.ShipList.Select(ship => UpgradeShip(ship) ?? Sail(port, ship)).FirstOrDefault(time => time is not null) ?? RerollDeals(port);
    }

    private double? Rebuild(EntityContainerData ruin)
    {
        // Without requests the ruin has yet to be asked for them. Until they arrive the flag makes
        // later calls return null.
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
            // The question has been answered by now, so the flag is free to guard the opening
            // below.
            _hasAskedRuin = false;
            return 5;
        }
        if (_hasAskedRuin || !ruin.AllRequirementsMet) return null;
        diary.Say("opens the seaport");
        World.SendEvent.EntityContainerOpen(ruin.ID);
        _hasAskedRuin = true;
        return 10;
    }

    private double? ClaimVoyage()
    {
        if (World.ShipList.Find(ship => ship.ShowVoyageCompleted) is not { } ship) return null;
        diary.Say($"{ship.TypeName} is back from {ship.Voyage!.TradeCity?.Type}");
        ship.ClaimVoyage();
        diary.Count("voyages");
        return 4;
    }

    /// <summary>As far as the ship gets: that pays best.</summary>
    private double? Sail(SeaportData port, ShipData ship)
    {
        if (ship.ShowRefuel)
        {
            // Only the missing part is filled up: with 80 of 100 aboard, 20 are needed, and if the
            // player has fewer, fuel is bought first.
            if (Owner.Fuel < ship.FuelRequirement - ship.CurrentFuel) return BuyFuel();
            World.SendEvent.ShipRefuel(ship, ship.FuelRequirement - ship.CurrentFuel);
            return 3;
        }
        // An empty dock is a null entry; -1 means that none is free.
        var dock = Array.IndexOf(port.DockedShips, null);
        if (!ship.IsAvailable || dock < 0) return null;

        // The fuel requirement serves as the measure of distance, among the deals that this ship
        // can load.
        var slot = port.TradeSlots.Where(slot => Dispatcher.CanLoad(ship, port, slot)).MaxBy(slot => slot.GetFuelRequirement());
        if (slot is null) return null;
        diary.Say($"{ship.TypeName} will sail to {slot.TradeDeal!.TradeCity?.Type}");
        // The index has to be that of the port's full list, not of the filtered one.
        port.AcceptTradeDealForSlot(ship, port.TradeSlots.IndexOf(slot), dock);
        return 6;
    }

    /// <summary>Watches a video for new deals, once a day, when a ship and a dock are free and no deal suits.</summary>
    private double? RerollDeals(SeaportData port)
    {
        if (_hasRerolledDeals || !port.DockedShips.Contains(null) || !World.ShipList.Exists(ship => ship.IsAvailable)) return null;
        // The day's one video is held back while a slot is cooling down or its refresh is pending.
        if (port.TradeSlots.Exists(slot => slot.IsOnCooldown || slot is { IsRefreshable: true, IsPending: true })) return null;
        _hasRerolledDeals = true;
        port.RequestNewTradeDeals(isPurchase: false, isReward: true);
        return VideoSeconds;
    }

    private double? UpgradePort(SeaportData port)
    {
        if (port.LevelInfo.NextLevel is not { } next || next.UnlockPlayerLevel > _level || !CanSpare(next.CurrencyPrice, next.TokenPrice)) return null;
        // A refused upgrade returns here, so the diary records only what was really spent.
        if (!World.SendEvent.TrySeaportUpgrade(port)) return null;
        diary.Spend(next.CurrencyPrice.Amount, "seaport");
        return 6;
    }

    private double? UpgradeShip(ShipData ship)
    {
        if (ship is not { IsAvailable: true, LevelInfo.NextLevel: { } next } || !ship.TypeInfo.IsUnlocked(Owner, next.Level)) return null;
        if (!CanSpare(next.CurrencyPrice, next.TokenPrice) || !World.SendEvent.TryShipUpgrade(ship, Nothing)) return null;
        diary.Spend(next.CurrencyPrice.Amount, "ship levels");
        return 5;
    }

    /// <summary>
    /// The price has to stay below half of what lies above the wish: 10,000 coins and a wish of
    /// 4,000 allow less than 3,000. Tokens only have to suffice.
    /// </summary>
    private bool CanSpare(Price price, PlayerToken tokens) => price.Amount < Spare(_wish) / 2 && Owner.CouldPayToken(tokens);

    /// <summary>Each dock has room for one, and none can be sold: so it is the best that coins buy on this level, or none yet.</summary>
    private double? BuyShip(SeaportData port)
    {
        if (World.ShipList.Count >= port.ShipCapacity) return null;
        // Ships are ranked by the tank they have at level 1. If the best can't be spared for, no
        // smaller one is bought instead.
        var type = Parameters.Current.ShipInfos.Values.Where(type => !type.IsPremium && type.IsUnlocked(Owner, 1))
            .MaxBy(type => type.LevelInfos[0].FuelCapacity);
        if (type is null || !CanSpare(type.LevelInfos[0].CurrencyPrice, type.LevelInfos[0].TokenPrice)) return null;

        if (World.SendEvent.TryShipPurchase(type, Nothing) is null) return null;
        diary.Spend(type.LevelInfos[0].CurrencyPrice.Amount, "ships");
        diary.Say($"bought the ship {type.Type}");
        return 8;
    }
}
