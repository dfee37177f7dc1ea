/*
 * Spends the company's coins and notes on lorries, roads, factories and roadside buildings, and
 * sells lorries that are to be replaced. A deed follows one pattern: check that it is possible and
 * affordable, remember the state, click, wait until the world shows the result, and only then book
 * it with Pay. Necessary things ask CanPay, which records a price out of reach in _wish; optional
 * ones compare with Budget, which shrinks by that wish. Act resets the wish before each round of
 * deeds, so the order in which they are tried decides what is saved for.
 */
using Client.Overlays.Buttons;
using Client.Placement;
using Client.Placement.Products;
using Client.Placement.Roads;
using Client.Samples;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Roads;
using Simulation.Vehicles;

namespace Player.Clicking;

// Lorries, roads and buildings.
public sealed partial class Clicker
{
    /// <summary>Times the price of a plan: the road that is drawn after it, or that the game offers, may be longer.</summary>
    private const int RoadReserve = 2;

    /// <summary>
    /// Limits the clicking for one place: of 30 possible plans, only the first 10 are drawn before
    /// the place is given up.
    /// </summary>
    private const int MostDrawings = 10;

    /// <summary>The IDs of places to which there is no way, for a world lasts only a day. The next level may open one.</summary>
    private readonly HashSet<int> _withoutWay = [];

    /// <summary>The price of the thing that is saved for; nothing smaller should eat it up.</summary>
    private long _wish;

    /// <summary>The coins for things that are only nice to have.</summary>
    private long Budget => (Owner.Coins - _wish) / 2;

    /// <summary>
    /// The first deed that acts ends the list. BuyLorry and BuildFactory stand before the upgrades
    /// that ask Budget, so that a wish they raise already holds those back.
    /// </summary>
    private bool Invest() =>
        EnlargeGarage() || BuyLorry() || BuildFactory() || JoinAlliance() || PursueJobs() || UpgradeAllRoads() || ReplaceLorry() || UpgradeLorry();

    /// <summary>Begins to save for a thing that can't be paid yet.</summary>
    private bool CanPay(long coins)
    {
        // The dearest wish is kept. With 1000 coins and a price of 1500, Budget becomes (1000 -
        // 1500) / 2 = -250, and whatever asks it has to wait; without a wish it would be 500.
        if (coins > Owner.Coins) _wish = Math.Max(_wish, coins);
        return coins <= Owner.Coins;
    }

    /// <summary>
    /// Only writes to the diary. The clicks have spent the coins by then, so it belongs after the
    /// wait for the result.
    /// </summary>
    private void Pay(long coins, string account, string deed)
    {
        diary.Spend(coins, account);
        diary.Say($"{deed} for {coins}");
    }

    private bool EnlargeGarage()
    {
        if (World.VehicleList.Count < Owner.GarageLevelInfo.Capacity) return false;
        // The price is in notes, not coins, so CanPay isn't asked and no wish arises.
        if (Owner.GarageLevelInfo.NextLevel is not { } next || next.NoteCost > Owner.Notes) return false;

        pilot.Click("GarageIcon");
        pilot.Click("Garage/MORE_ROOM");
        pilot.Click("General/UPGRADE_TEXT");
        pilot.Click("General/UPGRADE_TEXT");
        Await(() => Owner.GarageLevelInfo == next);
        diary.Say("enlarges the garage");
        return true;
    }

    private bool BuyLorry() => Buyer.ChooseLorry(_dispatcher) is { } type && Buy(type);

    private bool Buy(Parameters.VehicleInfo type)
    {
        var count = World.VehicleList.Count;
        // Capacity is checked first, so a full garage doesn't start saving for a lorry that has no
        // room.
        if (count >= Owner.GarageLevelInfo.Capacity || !CanPay(type.GetPrice().Amount)) return false;

        pilot.OpenDealer();
        pilot.BuyLorry(type);
        Note(Feature.Lorries, () => World.VehicleList.Count == count + 1);
        Pay(type.GetPrice().Amount, "lorries", $"buys a {type.Type}");
        return true;
    }

    private bool ReplaceLorry()
    {
        if (Buyer.ChooseReplacement(Budget) is not var (worst, better)) return false;

        // If the sale was disturbed, the turn ends with true and nothing is bought, for the clicks
        // have been made. Otherwise Earn books the proceeds as trade and clears the view before
        // the dealer is opened.
        return !Earn(Source.Trade, () => Sell(worst)) || Buy(better);
    }

    /// <summary>
    /// False means that an order was finished meanwhile, even if the lorry is already sold.
    /// </summary>
    private bool Sell(VehicleData lorry) => DoUndisturbed(() =>
    {
        pilot.OpenMenuOf(lorry);
        pilot.Click("SellConfirm");
        pilot.Click("SellConfirm");
        Await(() => !World.VehicleList.Contains(lorry));
        diary.Say($"sells a {lorry.TypeName}");
    });

    private bool UpgradeLorry()
    {
        // A lorry at its top level has no next one; the comparison with null is then false and
        // drops it.
        var lorry = World.VehicleList
            .Where(lorry => lorry.TypeInfo is { IsPremium: false, ExcludeFromShop: false })
            .Where(lorry => lorry.LevelInfo.NextLevel?.UnlockPlayerLevel <= _level)
            .MinBy(lorry => lorry.UpgradeCost);
        if (lorry is null || lorry.UpgradeCost > Budget) return false;

        // Both are read before the clicks: the wait needs the old level, and the cost may change
        // with it.
        var (level, price) = (lorry.Level, lorry.UpgradeCost);
        pilot.OpenMenuOf(lorry);
        pilot.Click("UIVehicleContextMenu > General/UPGRADE_TEXT");
        pilot.Click("UIDataDialogVehicle > UpgradeButton");
        Await(() => lorry.Level == level + 1);
        Pay(price, "lorry levels", $"a {lorry.TypeName} reaches level {lorry.Level}");
        return true;
    }

    private bool BuildFactory()
    {
        if (Buyer.MissingFactories.FirstOrDefault() is not { } type || !CanPay(type.UnlockCost)) return false;

        var ground = Buyer.FindGround(type) ?? throw pilot.Fail($"There is no ground for the {type.Type}");
        Place(BuildProduct.GetFacilityBuildProducts().Single(product => product.Info == type), ground);
        Note(Feature.Factories, () => World.FacilityList.Exists(factory => factory.TypeInfo == type));
        Pay(type.UnlockCost, "factories", $"builds the {type.Type}");
        // Placing a factory may leave a road ready to confirm. If it can't be confirmed or paid,
        // it is left, and Connect can see to it once a haul needs it.
        if (IsRoadFine()) ConfirmRoad(type.Type);
        return true;
    }

    private bool BuildAtRoadside(BuildProduct product, Parameters.PlacementData rules)
    {
        if (!product.IsPurchasable || !CanPay(product.GetCardCost())) return false;

        var (count, price, home) = (product.ObjectCount, product.GetCardCost(), World.Cities[0].Position);
        // The first city serves as home, and the distance to it is the measure by which places are
        // rated.
        var roadside = Surveyor.FindRoadside(rules, place => Vector3.Distance(place, home))
            ?? throw pilot.Fail($"There is no room for a {product.Name}");
        Place(product, roadside.WorldPosition);
        Await(() => product.ObjectCount == count + 1);
        Pay(price, "stops and stations", $"builds a {product.Name}");
        return true;
    }

    /// <summary>
    /// Ends with the click on the confirm key; the caller must wait for the building to appear.
    /// </summary>
    private void Place(BuildProduct product, Vector3 ground)
    {
        pilot.Choose(product);
        pilot.ClickGround(ground);
        pilot.Click(UIPlacementPanel.Instance.ConfirmButton);
    }

    /// <summary>Somebody must say that a building site is one no longer.</summary>
    private bool OpenBuilding()
    {
        if (World.FacilityList.Find(factory => factory.IsUpgrading && factory.GetIsUpgradeComplete()) is not { } ready) return false;

        pilot.Click(ready, nameof(UIOverlaySubFacilityLevelUp));
        Await(() => !ready.IsUpgrading);
        diary.Say($"the {ready.TypeName} is ready");
        return true;
    }

    /// <summary>
    /// A haul without a way gets a road at its source if that has none, otherwise at its target. If
    /// both lack one, the source comes first and the target on a later turn. The search stops at
    /// the first haul for which something was done.
    /// </summary>
    private bool Connect() => _dispatcher.Hauls.Exists(haul =>
        haul.Source.GetHeadingTo(haul.Target) is null && BuildRoadTo(haul.Source.RoadConnections.Count == 0 ? haul.Source : haul.Target, haul));

    /// <summary>Asks the game first for the road of a haul: it offers one to a farm or a route that lacks it. Otherwise the road is drawn.</summary>
    private bool BuildRoadTo(SandboxDataChildNode place, Haul? haul = null)
    {
        // The way to a ship leads through its port.
        if (place is ShipData { Seaport: { } port }) place = port;
        // A place with any road gets no further one here, and one that was given up isn't searched
        // again until the next level clears the set.
        if (place.RoadConnections.Count > 0 || _withoutWay.Contains(place.ID)) return false;
        if (Surveyor.FindRoad(place) is not { } plan) return GiveUpOn(place);
        // A plan for 400 needs 800 in the purse; with less, 800 becomes the wish.
        if (!CanPay(RoadReserve * plan.Price)) return false;

        // The haul may lose its reason while the game is asked. The turn then ends, as clicks may
        // have been made already.
        if (haul is { } wanted && !DoWhile(() => IsWanted(wanted), () => AskForRoad(place, wanted))) return true;
        if (haul is not null && !IsRoadFine()) diary.Say($"the game's road to {place.TypeName} won't do: {UIPlacementPanel.Instance.InfoLabel.Text}");
        if (!IsRoadFine()) DrawRoadTo(place);
        // Asked again because the drawings may have run out without success. Giving up still
        // returns true here, since the map was clicked.
        if (IsRoadFine()) ConfirmRoad(place.TypeName);
        else GiveUpOn(place);
        return true;
    }

    /// <summary>A click may stick to something else than the end of a plan does; then the next one is tried.</summary>
    private void DrawRoadTo(SandboxDataChildNode place)
    {
        pilot.CloseEverything();
        // ToList finishes the search before the first drawing. TakeWhile then checks before each
        // plan, so drawing stops as soon as a road is fine.
        foreach (var plan in Surveyor.ListRoads(place).Take(MostDrawings).ToList().TakeWhile(_ => !IsRoadFine())) pilot.Draw(plan);
    }

    /// <summary>
    /// Compares the coins directly instead of through CanPay, so that asking doesn't raise a wish.
    /// </summary>
    private bool IsRoadFine() => BuildingDeeds.CanConfirm && RoadBuildNodeTappingScript.Instance.Cost <= Owner.Coins;

    /// <summary>
    /// Returns false so that a caller can pass it on as "nothing done", and Connect goes on to the
    /// next haul.
    /// </summary>
    private bool GiveUpOn(SandboxDataChildNode place)
    {
        _withoutWay.Add(place.ID);
        diary.Say($"no way to {place.TypeName}");
        return false;
    }

    private void AskForRoad(SandboxDataChildNode place, Haul haul)
    {
        if (place is FacilityData)
        {
            pilot.Click(place);
            return;
        }
        OpenTray(haul);
        // Opening the tray takes time in which the order may be filled, so the need is checked
        // once more.
        if (IsWanted(haul)) pilot.Click("General/ROAD_BUILDING_TEXT");
    }

    private void ConfirmRoad(string towards)
    {
        // The cost belongs to the road being planned, so it is read before the confirmation.
        var (count, price) = (World.Roads.Count, RoadBuildNodeTappingScript.Instance.Cost);
        pilot.Click(UIPlacementPanel.Instance.ConfirmButton);
        Note(Feature.Roads, () => World.Roads.Count > count);
        Pay(price, "roads", $"road towards {towards}");
    }

    /// <summary>One step towards a level.</summary>
    private bool UpgradeRoad(int level)
    {
        // The road is chosen by its cost up to the wanted level, but only one step is paid: with 3
        // wanted, a road of level 1 is ranked by the cost to 3 and charged for 2.
        var road = World.Roads.Where(road => IsInOpenLand(road) && road.Level < level).MinBy(road => road.UpgradeCoinCostToLvl(level));
        if (road is null) return false;

        var next = road.Level + 1;
        var price = road.UpgradeCoinCostToLvl(next);
        if (!CanPay(price)) return false;

        pilot.ClickKeyOf(road, "General/UPGRADE_TEXT");
        pilot.Click("UpgradeButton");
        Await(() => road.Level == next);
        Pay(price, "road levels", $"a road reaches level {next}");
        return true;
    }

    /// <summary>Those of the lowest level, one level up.</summary>
    private bool UpgradeAllRoads()
    {
        // Grouping stores the roads, so the group still holds the same ones after their level has
        // changed, as the wait below needs. At least one road must be selectable.
        var lowest = World.Roads.Where(road => road.IsSelectable).GroupBy(road => road.Level).MinBy(roads => roads.Key)!;
        var next = Parameters.Current.RoadLevelInfos.Find(info => info.Level == lowest.Key + 1 && info.UnlockPlayerLevel <= _level);
        if (next is null) return false;

        // Added up as long, so that the sum over many roads may exceed an int.
        var price = lowest.Sum(road => (long)road.UpgradeCoinCostToLvl(next.Level));
        if (price > Budget) return false;

        // The longest road in open land is only the way into the dialog; it needn't be one of the
        // lowest level.
        pilot.ClickKeyOf(World.Roads.Where(IsInOpenLand).MaxBy(road => road.LengthKm)!, "General/UPGRADE_TEXT");
        pilot.Click("ViewUpgradeAllButton");
        // The dialog begins above the level of the road that was clicked.
        var lower = pilot.Sees("DecreaseTargetLevelButton").Get<Button>()!;
        // Lowers the target until the key locks. The number of road levels bounds the loop in case
        // it never does.
        for (var steps = 0; lower.Interactable && steps < Parameters.Current.RoadLevelInfos.Count; steps++) pilot.Click(lower);
        pilot.Click("UpgradeButton");
        Await(() => lowest.All(road => road.Level == next.Level));
        Pay(price, "road levels", $"{lowest.Count()} roads reach level {next.Level}");
        return true;
    }

    /// <summary>
    /// A node without an area counts as closed land.
    /// </summary>
    private static bool IsInOpenLand(RoadData road) => road.IsSelectable && road.Nodes.All(node => node.Area is { Unlocked: true });

    private bool UpgradeFactory()
    {
        // Only a factory that no active route uses is taken, the cheapest first, so that no
        // running haul is touched.
        var idle = World.FacilityList
            .Where(factory => factory is { Area.Unlocked: true, LevelInfo.NextLevel: not null })
            .Where(factory => !World.GetActiveRoutes().Any(route => route.Source == factory || route.Destination == factory))
            .MinBy(factory => factory.UpgradeStatus.RequiredCost);
        // One site at a time. The price is checked last, so nothing is saved for while another
        // factory is being upgraded.
        if (idle is null || World.FacilityList.Exists(factory => factory.IsUpgrading) || !CanPay(idle.UpgradeStatus.RequiredCost)) return false;

        var price = idle.UpgradeStatus.RequiredCost;
        pilot.ClickKeyOf(idle, "General/UPGRADE_TEXT");
        pilot.Click("InvestSoftCurrencyButton");
        pilot.Click("InvestSoftCurrencyButton");
        // Waits only for the work to begin; OpenBuilding ends it on a later turn.
        Await(() => idle.IsUpgrading);
        Pay(price, "factory levels", $"work on the {idle.TypeName} begins");
        return true;
    }
}
