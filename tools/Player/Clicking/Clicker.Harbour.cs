/*
 * Moves the harbour on by one deed a turn: the ruin is paid for and opened, a ship is bought, then
 * voyages are claimed, the ship is fuelled and trade deals are accepted. RunHarbour reads the
 * stage from the world instead of storing it. Its methods return true once they have clicked,
 * which ends the search for a deed in Act, or false so that the next one is tried.
 */
using Client.Harbour;
using Client.Overlays.Buttons;
using Client.PanelKit;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Places;

namespace Player.Clicking;

// The ruin becomes a seaport, and its first ship sails. What both ask for is carried like any order.
public sealed partial class Clicker
{
    private static UISeaportPanel Quay => UISeaportPanel.Instance;

    private bool RunHarbour()
    {
        // While an unlocked ruin is found, its answer is final: ports and ships wait, even if it
        // can be neither paid for nor opened yet.
        if (World.EntityContainers.Find(ruin => ruin.IsUnlocked(Owner)) is { } ruin) return PayFor(ruin) || OpenSeaport(ruin);
        if (World.Seaports is not [var port, ..]) return false;
        if (World.ShipList is not [var ship, ..]) return BuyShip(port);
        // Claiming comes first because it makes the ship available again, which AcceptDeal
        // requires.
        return Earn(Source.Voyages, () => ClaimVoyage(ship)) || FuelShip(port, ship) || AcceptDeal(port, ship);
    }

    private bool PayFor(EntityContainerData ruin)
    {
        var price = ruin.RequiredPrice.Amount;
        if (price == 0 || !CanPay(price)) return false;

        pilot.Click(ruin, nameof(UIOverlaySubPriceEntityContainer));
        pilot.Click("NormalButton");
        Await(() => ruin.RequiredPrice.Amount == 0);
        Pay(price, "seaport", "pays the builders of the seaport");
        return true;
    }

    private bool OpenSeaport(EntityContainerData ruin)
    {
        if (ruin.Requests.Count == 0 || !ruin.AllRequirementsMet) return false;

        pilot.Click(ruin, "Overlays/OPEN");
        ClearTheView();
        Note(Feature.Seaport, () => World.Seaports.Count > 0);
        diary.Say("opens the seaport");
        return true;
    }

    private bool BuyShip(SeaportData port)
    {
        var type = Parameters.Current.ShipInfos.Values.MinBy(type => type.LevelInfos[0].UnlockPlayerLevel)!;
        var price = type.LevelInfos[0].CurrencyPrice.Amount;
        if (!CanPay(price)) return false;

        pilot.Click(port);
        pilot.Click(Quay.ShipShopButton);
        pilot.ClickIn<UILoopListItemShipInfoItem>(card => card.TypeInfo == type ? card.PurchaseButton : null);
        Await(() => World.ShipList.Count > 0);
        Pay(price, "ships", $"buys the ship {type.Type}");
        return true;
    }

    private bool AcceptDeal(SeaportData port, ShipData ship)
    {
        // The nearest city wins among the slots that CanLoad admits. Those must have a deal with a
        // city, as the distance is read without a null check.
        var nearest = port.TradeSlots.Where(slot => ship.IsAvailable && Dispatcher.CanLoad(ship, port, slot))
            .MinBy(slot => slot.TradeDeal!.TradeCity!.DistanceInKM);
        if (nearest is null) return false;

        pilot.Click(port);
        // The slot's index picks the row, so the panel must list its rows in the order of
        // TradeSlots.
        var row = Quay.TradeDealElement.Object.Parent!.GetBelow<UISeaportSlotElement>()[port.TradeSlots.IndexOf(nearest)];
        pilot.Click(row.ElementButton);
        pilot.Click(row.AcceptButton);
        Await(() => ship.Voyage is not null);
        var cargo = ship.Requests.Select(request => $"{request.TargetCount} {request.TransportableInfo.Type}");
        diary.Say($"{ship.TypeName} will sail to {ship.Voyage!.TradeCity?.Type} with {string.Join(", ", cargo)}");
        return true;
    }

    private bool FuelShip(SeaportData port, ShipData ship)
    {
        if (!ship.ShowRefuel) return false;
        // With 50 required and 20 in the ship, 30 must be in stock; with 29, fuel is bought now
        // and the ship is filled on a later turn.
        if (Owner.Fuel < ship.FuelRequirement - ship.CurrentFuel) return BuyFuel();

        pilot.Click(port);
        pilot.Click(Quay.ShipRefuelButton);
        pilot.Click(QelLibUIManager.Instance.SliderPanel.ButtonLeft);
        Await(() => !ship.ShowRefuel);
        diary.Say($"fuels {ship.TypeName}");
        return true;
    }

    private bool ClaimVoyage(ShipData ship)
    {
        if (!ship.ShowVoyageCompleted) return false;

        // Both are read before the claim, which ends the voyage and adds the coins that Note looks
        // for.
        var (town, coins) = (ship.Voyage!.TradeCity?.Type, Owner.Coins);
        pilot.Click(ship, "CompletedObject");
        pilot.Click("ClaimButton");
        pilot.ClickThrough();
        Note(Feature.Voyage, () => ship.IsAvailable && Owner.Coins > coins);
        diary.Say($"{ship.TypeName} is back from {town}");
        return true;
    }
}
