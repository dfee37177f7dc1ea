/*
 * Plays the headquarters inventory from the outside: a world is arranged with items, the pilot
 * chooses slots and keys, and the tests compare the shelves and the owner's balance afterwards.
 * Put, Find and LeaveRoomForTokens prepare the world before the game starts, while Choose,
 * PlaceForNothing and KeepTheJobsReward act once it runs. The static shortcuts read the live
 * panel, so they follow each change and need a started game. Several tests restart before their
 * last checks, so that these see what was stored and not only what was on screen.
 */
using Client.Cheats;
using Client.Inventories;
using Play.Tests.Placement;
using Play.Tests.Sequences;
using Simulation.Boosters;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Model;
using Simulation.Players;
using Simulation.Shopping;

namespace Play.Tests.Inventories;

public sealed class HeadquartersTests : BuildingSiteTest
{
    private const string Use = "General/INVENTORY_USE_BTN", Delete = "General/INVENTORY_DELETE_BTN";
    /// <summary>
    /// These prefixes name the panel in which a key is looked for. A stack of several is handled in
    /// the slider panel, a single item in the question panel, so the prefix must fit the stack's
    /// size at that moment.
    /// </summary>
    private const string Question = "QelLibUIInfoPanel > ", Slider = "QelLibUISliderPanel > ";

    private static UIInventoryHeadQuartersContent Shelves => UIHeadquartersPanel.Instance.InventoryHq;
    private static List<InventoryEntity> Held => Shelves.Inventory!.Items;
    private static GlobalInventoryData Catalog => Parameters.Current.GlobalInventoryData;
    /// <summary>
    /// OfType drops the slots without an entity, so this gives the entries in the order on screen,
    /// which can differ from the order in Held.
    /// </summary>
    private static IEnumerable<InventoryEntity> Shown => Slots.Select(static slot => slot.Entity).OfType<InventoryEntity>();
    private static List<UIInventorySlot> Slots => Shelves.Object.GetBelow<UIInventorySlot>();

    [Test]
    public void EachKindOfItemIsDeletedAndUsed()
    {
        StartWithParkedLorries(static world =>
        {
            // At this level there is nothing left to upgrade to, which the check of the upgrade
            // key below relies on.
            world.Player!.InventoryLevel = Catalog.MaxLevel - 1;
            LeaveRoomForTokens(world.Player, 20);
            // One item of each type goes in as a stack of two: the loop below deletes one and uses
            // the other.
            foreach (var item in Catalog.Items.Select(static item => item.InnerType!).DistinctBy(static item => item.GetType())) Put(world, item, 2);
            Put(world, new RoadBoosterItem(), 2);
        });
        var (coins, notes, vehicles) = (Pilot.Owner.Coins, Pilot.Owner.Notes, Pilot.World.VehicleList.Count);
        Pilot.Click("Headquarters");
        Assert.That(Shelves.UpgradeBtn.Button.Interactable, Is.False);
        foreach (var item in Held)
        {
            Choose(item, "DeleteButton");
            Pilot.Click(Slider + Delete);
            Assert.That(item.StackAmount, Is.EqualTo(1));
            // Buildings need a spot on the ground, so they stay behind with one left each for the
            // steps after the loop.
            if (item is BuildingItem) continue;

            Choose(item, "CollectButton");
            // The second click of the pair must not use anything more. The totals below would show
            // it.
            Pilot.DoubleClick(Pilot.Locate(Question + Use));
            Pilot.ClickThrough();
            if (!UIHeadquartersPanel.Instance.IsVisible) Pilot.Click("Headquarters");
        }

        var owner = Pilot.Owner;
        Assert.That(Held, Is.All.InstanceOf<BuildingItem>());
        Assert.That((owner.Coins - coins, owner.Notes - notes, Pilot.World.VehicleList.Count - vehicles, owner.ExtraDrivers), Is.EqualTo((5000, 10, 1, 2)));
        Assert.That(new[] { owner.HasInfiniteFuel, owner.HasRequestRewardsDoubler, owner.HasInfiniteRequestGeneration, owner.HasBoostAllRoads }, Is.All.True);

        // The company has an orchard already.
        Choose(Held.OfType<FacilityItem>().Single(), "DeleteButton");
        // An item that cannot be used can still be deleted.
        Assert.That(Shelves.UIInventoryDescTab.ItemDesc.CollectButton.Button.Interactable, Is.False);
        Pilot.Click(Question + Delete);

        // A placement that is given up keeps the item.
        var (stop, stops) = (Held.OfType<BusStopItem>().Single(), Pilot.World.BusStops.Count);
        Choose(stop, "CollectButton");
        Pilot.Click(Question + Use);
        CloseEverything();
        Pilot.Click("Headquarters");
        Choose(stop, "CollectButton");
        Pilot.Click(Question + Use);
        Pilot.ClickGround(At(536, 700));
        Confirm();
        Pilot.Restart();
        // The 5000 coins were gained in the loop above, so an unchanged surplus means that the bus
        // stop was placed without payment, and only once.
        Assert.That((Pilot.World.BusStops.Count, Pilot.Owner.Coins, Held.Count), Is.EqualTo((stops + 1, coins + 5000, 3)));
    }

    [Test]
    public void BuildingsArePlacedForNothingAndOneOfTwoBoxesIsDeleted()
    {
        StartWithParkedLorries(static world =>
        {
            var factory = Parameters.Current.FacilityInfos.Keys.Select(static type => new FacilityItem { FacilityID = type });
            // The sequence is lazy, so items are made one by one until the first that this world
            // still allows. A fixed type could be one that the company already has.
            Put(world, factory.First(item => item.CanBePlaced(world)), 1);
            Put(world, Find<WarehouseItem>(), 2);
            Put(world, Find<GasStationItem>(), 1);
            Put(world, Find<DecorationItem>(), 1);
            foreach (var content in Catalog.Items.Take(2)) Put(world, new InventoryBox { Items = [content], Amount = 1 }, 1);
        });
        var (notes, before) = (Pilot.Owner.Notes, CountBuildings());
        // Each place must suit its building and stay clear of the others, because all four are
        // built in the same world.
        PlaceForNothing<FacilityItem>(At(545, 670));
        PlaceForNothing<WarehouseItem>(At(560, 700));
        PlaceForNothing<GasStationItem>(At(504, 642));
        PlaceForNothing<DecorationItem>(At(590, 690));

        // The boxes differ only in what they hold.
        Pilot.Click("Headquarters");
        Choose(Held.OfType<InventoryBox>().Last(), "DeleteButton");
        Pilot.Click(Question + Delete);
        Pilot.Restart();
        Assert.That(CountBuildings(), Is.EqualTo(before.Select(static count => count + 1)));
        // Two entries remain: the warehouse stack, down from 2 to 1, and the first box.
        Assert.That((Pilot.Owner.Notes, Held.Count, Held.OfType<WarehouseItem>().Single().StackAmount), Is.EqualTo((notes, 2, 1)));
        Assert.That(Held.OfType<InventoryBox>().Single().Items.Single().GetHashID(), Is.EqualTo(Catalog.Items[0].GetHashID()));
    }

    [Test]
    public void FullShelvesHoldBackBoxesAndJobsUntilThereIsRoom()
    {
        StartWithParkedLorries(static world =>
        {
            // The entries are stored with amounts 4, 2, 3, 1 and 1. The order is compared again
            // below, so changing a line here changes the expected lists too.
            Put(world, Find<SoftCurrencyItem>(), 4);
            Put(world, Find<FuelItem>(), 2);
            Put(world, Find<HardCurrencyItem>(), 3);
            Put(world, new InventoryBox(Catalog.Boxes[1]), 1);
            Put(world, Find<DoubleRewardItem>(), 1).SetSupportFlag();
            // The upgrade costs 15 notes, so 14 is just too few until the HardCurrencyItem stack
            // has been used.
            world.Player!.Notes = 14;
            world.Player.LevelGoals[20].Complete();
            world.Player.LevelGoals[20].RewardCollected = false;
        });
        KeepTheJobsReward();
        // With too few notes these clicks buy nothing: the level stays 0 and the reward stays
        // uncollected, so it can be claimed again at the end.
        for (var click = 0; click < 2; click++) Pilot.Click(Question + "General/UPGRADE_TEXT");
        Pilot.Click(Question + "General/CANCEL_TEXT");
        Assert.That((Pilot.Owner.InventoryLevel, Pilot.Owner.LevelGoals[20].RewardCollected, Held[^1].IsSupportNotSeenYet), Is.EqualTo((0, false, true)));
        CloseEverything();

        Pilot.Click("Headquarters");
        Pilot.Sees("10 / 10");
        // The flag was still set before the panel was opened, so it is opening the shelves that
        // clears it.
        Assert.That(Held[^1].IsSupportNotSeenYet, Is.False);
        Assert.That(Shown.Select(static entry => entry.StackAmount), Is.EqualTo(new[] { 1, 4, 3, 2, 1 }));
        Pilot.Click("SortBtn");
        // Sorting leaves the first entry out of the order by name, hence the Skip.
        Assert.That(Shown.Skip(1).Select(static entry => entry.GetName()), Is.Ordered);

        var (box, coins) = (Held.OfType<InventoryBox>().Single(), Pilot.Owner.Coins);
        Choose(box, "CollectButton");
        Pilot.Sees("General/INVENTORY_NOTSPACE");
        Pilot.Press("Escape");
        Choose(Held.OfType<HardCurrencyItem>().Single(), "CollectButton");
        // Using all three brings 30 notes, which pays for the upgrade, and frees three units: 10
        // becomes 7, and the limit rises from 10 to 15.
        Pilot.Click(Slider + "General/INVENTORY_USEALL_BTN");
        Pilot.Click("UpgradeBtn");
        for (var click = 0; click < 2; click++) Pilot.Click(Question + "General/UPGRADE_TEXT");
        Pilot.Sees("7 / 15");

        // No slot is chosen here, so this relies on the panel having the box selected by now. The
        // double click must open it just once.
        Pilot.DoubleClick(Pilot.Locate("CollectButton"));
        Pilot.ClickThrough();
        Choose(Held.OfType<SoftCurrencyItem>().Single(), "DeleteButton");
        Pilot.Click(Slider + "General/INVENTORY_DELETEALL_BTN");
        CloseEverything();
        KeepTheJobsReward();
        Pilot.Restart();
        // The notes come to 14 + 30 - 15 = 29: the start, the three used items and a single
        // upgrade.
        Assert.That((Pilot.Owner.Notes, Pilot.Owner.Coins, Pilot.Owner.LevelGoals[20].RewardCollected), Is.EqualTo((14 + 30 - 15, coins + 5000, true)));
        Type[] left = [typeof(FuelItem), typeof(DoubleRewardItem), typeof(DriverItem), typeof(BoostAllRoadsItem)];
        Assert.That(Held.Select(static entry => entry.GetType()), Is.EqualTo(left));
    }

    [Test]
    public void DriversComeOnlyUpToTheirLimit()
    {
        StartWithParkedLorries(static world => Put(world, Find<DriverItem>(), Parameters.Current.MaxAllowedDrivers));
        Pilot.Click("Headquarters");
        Pilot.Click("CollectButton");
        Pilot.Click(Slider + "General/INVENTORY_USEALL_BTN");
        // Use-all may end one or two above the limit, but must have passed it. After that the key
        // is closed.
        Assert.That(Pilot.Owner.DriverCount + Pilot.Owner.ExtraDrivers - Parameters.Current.MaxAllowedDrivers, Is.InRange(1, 2));
        Assert.That(Shelves.UIInventoryDescTab.ItemDesc.CollectButton.Button.Interactable, Is.False);
        Pilot.Hover("CollectButton");
        Pilot.Sees("General/LIMIT_REACHED_TEXT");
    }

    [Test]
    public void TokensComeOnlyUntilTheirChestIsFull()
    {
        StartWithParkedLorries(static world =>
        {
            // Room for 8 with four items in stock: two of them fill the chest, so use-all has to
            // stop halfway and leave two.
            LeaveRoomForTokens(world.Player!, 8);
            Put(world, Find<PlayerTokenItem>(), 4);
        });
        Pilot.Click("Headquarters");
        Pilot.Click("CollectButton");
        Pilot.Click(Slider + "General/INVENTORY_USEALL_BTN");
        Pilot.Restart();
        Pilot.Click("Headquarters");
        Assert.That((CountRoomForTokens(Pilot.Owner), Held.Single().StackAmount), Is.EqualTo((0, 2)));
        Assert.That(Shelves.UIInventoryDescTab.ItemDesc.CollectButton.Button.Interactable, Is.False);
        Pilot.Hover("CollectButton");
        Pilot.Sees("General/LIMIT_REACHED_TEXT");
    }

    [Test]
    public void BoostersWaitWhileATicketOrARenewingPackDoesTheSame()
    {
        StartWithParkedLorries(static world =>
        {
            var (owner, silver) = (world.Player!, Parameters.Current.FindProduct(SubscriptionIDs.SilverWeekly)!);
            // The ticket holds back the UnlimitedRequestItem and the booster below holds back the
            // InfiniteFuelItem. Nothing covers the DoubleRewardItem, so it alone can be used.
            owner.Subscriptions.Add(new(silver, Timestamp.Now + QelTimespan.FromDays(7)));
            var tank = new SubBooster.SubFuel { ID = "InfiniteFuelHS", Reactivate = false };
            tank.Setup(QelTimespan.FromDays(7));
            owner.SubBoosters.Add(new() { Booster = tank });
            foreach (var item in new InventoryItem[] { Find<UnlimitedRequestItem>(), Find<InfiniteFuelItem>(), Find<DoubleRewardItem>() }) Put(world, item, 1);
        });
        Pilot.Click("Headquarters");
        Assert.That(Held.ConvertAll(CanBeUsed), Is.EqualTo(new[] { false, false, true }));
        // CanBeUsed left the last item selected, so the fuel has to be chosen again before its
        // hint is read.
        Pilot.Click(Slots.Single(static slot => slot.Entity is InfiniteFuelItem).SlotBtn);
        Pilot.Hover("CollectButton");
        Pilot.Sees("Inventory/NEEDLESS_NOW");

        // the key follows while he looks on
        Pilot.Skip(TimeSpan.FromDays(7.1));
        Pilot.Click("CollectButton");
        Pilot.Click(Question + Use);
        Assert.That(Held.ConvertAll(CanBeUsed), Is.EqualTo(new[] { true, true }));

        // Selects the item as a side effect, because the key's state belongs to whichever slot is
        // chosen.
        bool CanBeUsed(InventoryEntity item)
        {
            Pilot.Click(Slots.Single(slot => slot.Entity == item).SlotBtn);
            return Shelves.UIInventoryDescTab.ItemDesc.CollectButton.Button.Interactable;
        }
    }

    [Test]
    public void ABoxOpensThoughAThingInItHasNoReward()
    {
        StartWithParkedLorries(static world =>
        {
            // The first thing has no reward to hand out and must land on the shelves as it is. The
            // second must still pay its coins, so one may not stop the other.
            List<Item> contents = [new() { InnerType = new RoadBoosterItem { Name = "Gravel" } }, new() { InnerType = Find<SoftCurrencyItem>() }];
            Put(world, new InventoryBox { Items = contents, Amount = contents.Count }, 1);
        });
        var coins = Pilot.Owner.Coins;

        Pilot.Click("Headquarters");
        Pilot.Click("CollectButton");
        Pilot.ClickThrough();

        Assert.That((Held.Single().GetName(), Pilot.Owner.Coins), Is.EqualTo(("Gravel", coins + 5000)));
    }

    [Test]
    public void WithoutAnInventoryARewardIsUsedAtOnce()
    {
        StartWithParkedLorries(static world =>
        {
            world.Player!.LevelGoals[20].Complete();
            world.Player.LevelGoals[20].RewardCollected = false;
        });
        // The reload has to follow the change, so that the client starts again with the inventory
        // switched off.
        new ABTestInventoryConsole { ActiveCurrentTest = Inventory_ActiveTest.Deactivated }.ApplyChanges();
        Interruption.Reload(Pilot);
        Pilot.Click("UIDailyRewardsPanel > CloseKey");

        Pilot.Sees("ContractIcon");
        Pilot.SeesNo("Headquarters");
        Pilot.Click("ContractIcon");
        Pilot.Click("RewardElement");
        Pilot.Click(GiftDeeds.TakeIt);
        // With no shelves to put it on, the panel may offer only immediate use.
        Pilot.SeesNo("QelLibUIItemPanel > General/INVENTORY_TITLE");
        Pilot.Click("QelLibUIItemPanel > " + Use);
        Pilot.ClickThrough();

        Assert.That((Pilot.Owner.HasBoostAllRoads, Pilot.Owner.InventoryItems.Count), Is.EqualTo((true, 0)));
    }

    /// <summary>
    /// Hands back the catalogue's own instance, so pass it through Put, which copies it, before
    /// changing anything. First throws if the catalogue has no such item.
    /// </summary>
    private static T Find<T>() where T : InventoryItem => Catalog.Items.Select(static item => item.InnerType).OfType<T>().First();

    [Test]
    public void AnEndlessTankTakesInFuelFromTheShelves()
    {
        StartWithParkedLorries(static world =>
        {
            // The tank is full and the booster also runs, so the fuel can only rise if it is
            // allowed past the capacity.
            world.Player!.Fuel = world.Player.FuelCapacity;
            Put(world, Catalog.Items.Select(static item => item.InnerType!).First(static item => item is FuelItem), 1);
        });
        Pilot.World.SendEvent.StartBooster("tank", 1, Parameters.PurchasedCurrencyConversion.CustomType.InfinityFuel, QelTimespan.FromHours(1));
        var fuel = Pilot.Owner.Fuel;

        Pilot.Click("Headquarters");
        Choose(Held[0], "CollectButton");
        Pilot.Click(Question + Use);
        Pilot.ClickThrough();

        Assert.That(Pilot.Owner.Fuel, Is.GreaterThan(fuel));
        Pilot.Agree();
    }

    /// <summary>
    /// Asks for more tokens than could fit, so that room comes back as all the space that is left.
    /// The method's own result is not needed.
    /// </summary>
    private static int CountRoomForTokens(PlayerData player)
    {
        player.CheckTokenLimit(int.MaxValue, PlayerToken.TokenType.Voyage, out var room);
        return room;
    }

    private static void LeaveRoomForTokens(PlayerData player, int room)
    {
        // The chest is emptied first so that the count below gives its whole capacity. With a
        // capacity of 30 and room for 8, it ends at 22; had 10 tokens been left in, it would end
        // at 12 and leave room for 18.
        player.Tokens[PlayerToken.TokenType.Voyage] = 0;
        player.Tokens[PlayerToken.TokenType.Voyage] = CountRoomForTokens(player) - room;
    }

    private static InventoryEntity Put(SandboxData world, InventoryEntity kind, int count)
    {
        // The copy keeps the amount and any later flag away from the catalogue. It is returned so
        // that the caller can still alter the stored entry.
        var entry = kind.Copy();
        entry.StackAmount = count;
        world.Player!.InventoryItems.Add(new(entry));
        return entry;
    }

    /// <summary>
    /// Needs the open headquarters. Slots are matched by identity, not by kind, so two boxes can be
    /// told apart, and Single throws if the entry is not on display.
    /// </summary>
    private void Choose(InventoryEntity entry, string key)
    {
        Pilot.Click(Slots.Single(slot => slot.Entity == entry).SlotBtn);
        Pilot.Click(key);
    }

    private int[] CountBuildings()
    {
        var world = Pilot.World;
        // The order is fixed because the counts are compared by position. Decorations count only
        // once they are placed.
        return [world.FacilityList.Count, world.Warehouses.Count, world.GasStations.Count, world.PlaceableBuildingList.Count(static built => built.IsPlaced)];
    }

    private void PlaceForNothing<T>(Vector3 place) where T : BuildingItem
    {
        var coins = Pilot.Owner.Coins;
        Pilot.Click("Headquarters");
        Choose(Held.OfType<T>().Single(), "CollectButton");
        Pilot.Click(Question + Use);
        Pilot.ClickGround(place);
        // A second click must not pay for the road that is proposed next.
        var confirm = Pilot.Locate(Strip.ConfirmButton.Object);
        Pilot.Tap(confirm);
        Pilot.Play(0.2);
        Pilot.Tap(confirm);
        Pilot.Play(1);
        CloseEverything();
        Assert.That(Pilot.Owner.Coins, Is.EqualTo(coins), typeof(T).Name);
    }

    /// <summary>
    /// Claims the reward and chooses to store it instead of using it. With full shelves this leads
    /// to the question about an upgrade, so the caller must deal with that panel.
    /// </summary>
    private void KeepTheJobsReward()
    {
        Pilot.Click("ContractIcon");
        Pilot.Click("RewardElement");
        Pilot.Click(GiftDeeds.TakeIt);
        Pilot.Click("QelLibUIItemPanel > General/INVENTORY_TITLE");
    }
}
