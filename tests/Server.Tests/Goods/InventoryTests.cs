/*
 * Adds items to the company's inventory, uses and deletes them, and checks the effects after a
 * restart, when only saved state is left. The fixture is itself the inventory's presenter: using a
 * building item ends in PlacementRequested, which only collects the request, and the test confirms
 * the place later as a player would. Agree compares server and client after the steps, so an item
 * counted twice at one end shows up there.
 */
using Simulation;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Places;
using Simulation.Rewards;

namespace Server.Tests.Goods;

public sealed class InventoryTests : DuetTest, IInventoryPresenter
{
    /// <summary>
    /// Made once with the fixture and used across restarts, so it has to show the items of
    /// whichever company is current.
    /// </summary>
    private readonly Inventory _inventory = new();
    private readonly List<AnyBuildingRewardData> _placements = [];

    private static GlobalInventoryData Catalog => Parameters.Current.GlobalInventoryData;

    [SetUp]
    public void Listen()
    {
        // NUnit shares one fixture object among the tests by default, so requests left by an
        // earlier test have to go.
        Presenters.Inventory = this;
        _placements.Clear();
    }

    void IInventoryPresenter.PlacementRequested(AnyBuildingRewardData building) => _placements.Add(building);

    [Test]
    public void EveryItemOfTheCatalogIsKeptDeletedAndUsed()
    {
        foreach (var item in Catalog.Items.Select(item => item.InnerType!).Where(item => item is not BuildingItem))
        {
            // Three equal items make one entry with a stack of 3. One is destroyed and two are
            // used, hence the factor 2 in the sums below. The catalog's own object must stay at a
            // stack of 0.
            for (var i = 0; i < 3; i++) _inventory.AddItem(item);
            var entry = _inventory.Items.Single();
            Assert.That(new[] { entry.GetName(), entry.GetDescription() }, Has.None.Empty.And.None.Contain("Parameters/"));
            Assert.That(entry.GetRewardContainer().Reward.GetImage(), Is.Not.Null, item.GetHashID());
            entry.Destroy();
            // The last time finds nothing left.
            for (var i = 0; i < 3; i++) entry.Use();
            Agree();
            Assert.That((_inventory.ItemsCount, item.StackAmount), Is.EqualTo((0, 0)));
        }

        Restart();
        Assert.That((Company.Notes, Company.ExtraDrivers, Company.Fuel), Is.EqualTo((100_000 + 2 * 10, 2 * (2 + 5), Company.FuelCapacity + 2 * (20 + 60))));
        Assert.That(new[] { Company.HasInfiniteFuel, Company.HasRequestRewardsDoubler, Company.HasInfiniteRequestGeneration, Company.HasBoostAllRoads },
            Is.All.True);
        Assert.That(World.Roads.Select(road => road.SpeedBoosterEnd), Is.All.EqualTo(SampleCompany.Now + QelTimespan.FromHours(2 * (3 + 24))));
        // The array holds two nulls: two Owls, neither with a next level.
        Assert.That(World.VehicleList.Where(vehicle => vehicle.TypeInfo.Type == "Owl").Select(vehicle => vehicle.LevelInfo.NextLevel),
            Is.EqualTo(new object?[2]));

        Sleep(QelTimespan.FromHours(7));
        Assert.That((Company.ExtraDrivers, Company.HasInfiniteFuel, Company.HasRequestRewardsDoubler), Is.EqualTo((0, false, true)));
        // 55 hours have passed after this, one more than the 54 for which the stacked road
        // boosters last.
        Sleep(QelTimespan.FromDays(2));
        Assert.That(Company.Boosters, Is.Empty);
    }

    [Test]
    public void BuildingsFromTheInventoryCostNothing()
    {
        // The type must have a price, or building it for nothing would prove nothing, and must not
        // be built yet, as a company has one factory of a type.
        var factory = Parameters.Current.FacilityInfos.Values.First(
            type => type is { UnlockCost: > 0, UnlockLevel: <= 30 } && !World.FacilityList.Exists(built => built.TypeInfo == type));
        BuildingItem[] items =
        [
            new BusStopItem(), new GasStationItem(), new WarehouseItem { IndustrialType = Parameters.WarehouseCategory.ColdStorage },
            new DecorationItem { DecorationID = "BalloonStand" }, new FacilityItem { FacilityID = factory.Type },
        ];
        var (coins, entities, x) = (Company.Coins, World.DataChildEntityList.Count, 500);
        foreach (var item in items)
        {
            for (var i = 0; i < 2; i++) _inventory.AddItem(item);
            var entry = _inventory.Items[^1];
            // One use more than there are items. The third brings no request, and the check on the
            // templates passes on an empty list. The list is cleared each time so that no request
            // is confirmed twice, and x moves on by 30 to keep the buildings apart.
            for (var i = 0; i < 3; i++)
            {
                entry.Use();
                foreach (var placement in _placements) placement.OnConfirmPlace(null, new(x += 30, 0, 860), Quaternion.Identity);
                Assert.That(_placements.Select(placement => placement.Template), Is.All.Not.Null);
                _placements.Clear();
            }
            Agree();
        }

        Restart();
        // Four kinds are placed twice and the factory once, nine in all. Its second item stays in
        // the inventory.
        Assert.That((Company.Coins, World.DataChildEntityList.Count), Is.EqualTo((coins, entities + 4 * 2 + 1)));
        Assert.That(_inventory.Items.Single(), Is.TypeOf<FacilityItem>(), "a company has one factory of a type");

        // Deleting an item doesn't pay for something else that was just bought.
        _inventory.AddItem(new GasStationItem());
        // The bus stop is paid for before the item is deleted, so a server that took the deletion
        // for the payment would differ in coins.
        Company.PayWithCoins(BusStopData.HandlePlace(null, 0, new(500, 0, 820), Quaternion.Identity)!.LevelInfo.Cost);
        _inventory.GetItem<GasStationItem>().Destroy();
        Agree();
    }

    /// <summary>The server hears of the building before the link breaks, and of the item when the player is back.</summary>
    [Test]
    public void AnItemIsUsedOnceThoughTheLinkBreaksInTheMiddle()
    {
        var coins = Company.Coins;
        _inventory.AddItem(new GasStationItem());
        _inventory.AddItem(new DriverItem { Value = 2, DurationTime = QelTimespan.FromHours(1) });
        // Placing alone takes no coins. It is the removal of the item, sent only after the cut,
        // that settles the building, so the coins must end where they began.
        GasStationData.HandlePlace(null, 0, new(500, 0, 820), Quaternion.Identity);
        Duet.Deliver();

        Duet.CutUntilTheServerKnows();
        _inventory.GetItem<GasStationItem>().Destroy();
        _inventory.GetItem<DriverItem>().Use();
        Duet.Client.HurryUntil(() => HeadlessClient.IsPlaying);
        Agree();

        Assert.That((Company.Coins, Company.ExtraDrivers, _inventory.ItemsCount), Is.EqualTo((coins, 2, 0)));
    }

    [Test]
    public void GiftsAndBoxesAreNeverTakenForOthersThatLookTheSame()
    {
        var (small, parcel, large) = (new InventoryBox(Catalog.Boxes[0]), new InventoryBox(Catalog.Boxes[1]), new InventoryBox(Catalog.Boxes[2]));
        var notes = new HardCurrencyItem { Value = 1 };
        foreach (var entity in new InventoryEntity[] { parcel, large, large, notes, small }) _inventory.AddItem(entity);
        // The same notes again, but as a support gift. At the end one ordinary entry with a stack
        // of 1 is left and no support entry.
        World.SendEvent.InventoryEntityAdd(notes, isSupportGift: true);

        _inventory.Items[^1].Use();
        _inventory.Items[1].Destroy();
        var box = (InventoryBox)_inventory.Items[1];
        box.Use();
        foreach (var item in box.Items) InventoryBox.Unpack(item, World);
        Agree();

        Restart();
        Assert.That(Company.Notes, Is.EqualTo(100_000 + 1 + 10));
        // Two entries share the hash InventoryBox_3 and still keep stacks of their own, so the
        // hash alone doesn't tell entries apart.
        Assert.That(_inventory.Items.Select(entity => (entity.GetHashID(), entity.StackAmount, entity.IsSupport)), Is.EqualTo(new[]
        {
            ("InventoryBox_3", 1, false), ("InventoryBox_3", 2, false), ("HardCurrencyItem_1", 1, false), ("InventoryBox_2", 1, false),
            ("BoostAllRoadsItem_3h0m_1", 1, false),
        }));
        Assert.That(_inventory.Items[0].IsSameAs(parcel));
    }
}
