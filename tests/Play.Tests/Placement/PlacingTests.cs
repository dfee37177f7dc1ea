/*
 * Plays the placing, moving and putting away of buildings, and checks the outcome in the world's
 * own lists. Each test starts a world without routes, so that no lorry's earnings upset the coin
 * counts. The usual path is to choose a product or click Overlays/MOVE, click the ground, and call
 * Confirm, which compares the coins paid with the price on the strip. Where a road is proposed
 * afterwards, a second Confirm builds it. A new entity is read as the last of its list, so it has
 * to be fetched before another of its kind is added.
 */
using Client.Cameras;
using Client.Flows;
using Client.Placement;
using Client.Placement.Products;
using Client.Placement.Roads;
using Client.Views;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Play.Tests.Placement;

public sealed class PlacingTests : BuildingSiteTest
{
    private const string ChooseSpot = "General/BUILD_INFO_TAP_TO_PLACE";

    /// <summary>
    /// The two spots lie about 33.5 apart (15 in x, 30 in z), so the tolerance of 1 used below
    /// tells them apart beyond doubt.
    /// </summary>
    private static readonly Vector3 Meadow = At(545, 670), OtherMeadow = At(560, 700);

    private static RoadBuildNodeTappingScript Tool => RoadBuildNodeTappingScript.Instance;

    [Test]
    public void FactoriesAndWarehousesArePlacedJoinedAndMoved()
    {
        StartWithParkedLorries();
        Choose(BuildProduct.GetFacilityBuildProducts().First(product => product.CanPurchase));
        (string Sentence, Vector3 Place)[] refused =
        [
            ("General/BUILD_INFO_ROAD_TOO_CLOSE", At(527, 680)), ("Too close: Creamley", At(568, 625)), ("General/BUILD_ERROR_OUT_OF_BOUNDS", At(463, 700)),
        ];
        // The same placement stays open through the whole loop, so each click must replace the
        // previous refusal with its own sentence.
        foreach (var (sentence, place) in refused)
        {
            Pilot.ClickGround(place);
            IsRefused(sentence);
        }

        // a second click on the same pixel changes nothing
        Pilot.DoubleClick(Pilot.Locate(Meadow));
        // This pays for the factory alone. The strip then turns to the proposed road, which the
        // next Confirm pays for.
        Confirm();
        var factory = Pilot.World.FacilityList[^1];
        Assert.That(Vector3.Distance(factory.Position, Meadow), Is.LessThan(1));
        Assert.That(Tool.Status, Is.EqualTo(PlacementStatus.Allowed), "its road is proposed");
        Confirm();
        Assert.That(factory.GetHeadingTo(Pilot.World.Cities[0]), Is.Not.Null);

        Choose(new IndustrialWarehouseBuildProduct());
        Pilot.ClickGround(At(590, 690));
        // The preview is picked up where the click left it, and the warehouse has to be built
        // where the drag ends.
        Pilot.DragGround(At(590, 690), OtherMeadow);
        Confirm();
        Confirm();
        var warehouse = Pilot.World.Warehouses[^1];
        Assert.That(Vector3.Distance(warehouse.Position, OtherMeadow), Is.LessThan(1));

        // a move that is given up leaves it where it was
        Move(warehouse);
        // The "or" under Is.False demands that both are false: the building is hidden during its
        // move, and nothing can be confirmed before a spot is chosen.
        Assert.That(warehouse.ClientScript!.IsVisible || Strip.ConfirmButton.Button.Interactable, Is.False);
        Pilot.ClickGround(At(590, 690));
        Pilot.Press("Escape");
        // Escape has to bring back the building and its single road connection, though another
        // spot had already been clicked.
        Assert.That(warehouse.ClientScript!.IsVisible && warehouse.RoadConnections.Count == 1);
        CloseEverything();

        Move(warehouse);
        Pilot.ClickGround(At(625, 690));
        Confirm();
        Confirm();
        // The warehouse now stands at x 625, so a road node beyond 650 shows that it was joined on
        // its eastern side.
        Assert.That(warehouse.RoadConnections[0].Road.Nodes.Select(node => node.Position.X), Has.Some.GreaterThan(650));

        var juicery = Pilot.World.FacilityList.Single(facility => facility.TypeInfo.Type == "Juicery");
        Move(juicery);
        Pilot.ClickGround(At(650, 830));
        Confirm();
        // Cancels the road only. The move was confirmed a step earlier and must stand, which the
        // next check proves.
        Pilot.Click(Strip.CancelButton);
        Assert.That(Vector3.Distance(juicery.Position, At(650, 830)), Is.LessThan(1));
        Pilot.Sees("Overlays/MOVE");

        // the road that was turned down is proposed again when a route needs it
        var orchard = Pilot.World.FacilityList.Single(facility => facility.ID == 105);
        UIManager.Instance.CreateRoute(orchard.Exports[0], orchard, juicery);
        Pilot.Click("General/ROAD_BUILDING_TEXT");
        Confirm();
        Pilot.Click("Send");
        // Goods in the juicery's storage prove the whole chain at once: the road was built, the
        // route was sent and a lorry arrived.
        Pilot.Hurry(TimeSpan.FromMinutes(5), () => juicery.CountInStorage(orchard.Exports[0]) > 0);
        Assert.That(juicery.CountInStorage(orchard.Exports[0]), Is.Positive);
        Pilot.Restart();
    }

    [Test]
    public void WhatIsToBeMovedWaitsAtItsOldPlaceWithoutAPriceOrAComplaint()
    {
        // roads are laid closer to a building than it may be put to them
        StartWithParkedLorries();
        var world = Pilot.World;
        // One building of each kind. The cast gives the differing types a common element type.
        foreach (var building in (SandboxDataChildEntity[])
            [world.BusStops[0], world.GasStations[0], world.Warehouses[0], world.FacilityList[^1], world.PlaceableBuildingList[0]])
        {
            Move(building);
            // IsRefused also checks that the confirm button is off, so the neutral request for a
            // spot must not come with a way to confirm.
            IsRefused(ChooseSpot);
            var indicator = PlacementController.Instance.Indicator;
            var isRinged = indicator.RangeCircles.Any(static ring => ring.Object.ActiveSelf);
            Assert.That((indicator.WidgetRenderer.Material, isRinged), Is.EqualTo((indicator.CircleOk, false)), $"{building}");
            // Ends this move, because the next building has to be selected with no placement open.
            CloseEverything();
        }
    }

    [Test]
    public void WhatHasLostItsRoadIsMovedToAnother()
    {
        // LoseTheRoads runs after the routes have been deleted and before the test takes hold of
        // the world.
        StartWithParkedLorries(LoseTheRoads);
        var (town, stop, station) = (Pilot.World.Cities[0], Pilot.World.BusStops.Single(), Pilot.World.GasStations[0]);
        // The click goes to the town's request for people, yet the move offered there is the
        // stop's, as the heading check at the end shows.
        Pilot.ClickBubble(town, People());
        Pilot.Click("Overlays/MOVE");
        Pilot.ClickGround(At(536, 700));
        Confirm();
        CloseEverything();
        Move(station);
        Pilot.ClickGround(At(504, 642));
        Confirm();
        Assert.That(new[] { stop.GetHeadingTo(town), station.GetHeadingTo(town) }, Has.None.Null);

        static Parameters.TransportableInfo People() => Parameters.Current.TransportableInfos[HardCodedTransportableType.Commoner];

        static void LoseTheRoads(SandboxData world)
        {
            // ToList takes a copy first, so deleting stops does not disturb the enumeration. One
            // stop is left, which Single in the test relies on.
            foreach (var other in world.BusStops.Skip(1).ToList()) other.Delete();
            world.BusStops[0].Relocate(Meadow, Quaternion.Identity, road: null);
            world.GasStations[0].Relocate(OtherMeadow, Quaternion.Identity, road: null);
            // Gives the town the request whose bubble the test clicks.
            world.Cities[0].CreateRequest(People(), world.Cities[0].Requests[0].Length, 50);
        }
    }

    [Test]
    public void ABuildingWaitsForAFreePlaceAndIsBuiltOnlyInThePicture()
    {
        StartWithParkedLorries();
        var product = BuildProduct.GetFacilityBuildProducts().First(product => product.CanPurchase);
        // With the view over a town the product finds no free place by itself, so the strip has to
        // ask for one.
        CameraScript.Instance.SetPosition(Pilot.World.Cities.Single(city => city.GetLocalizedName() == "Creamley").Position);
        Pilot.Play(1);
        Choose(product);
        Pilot.Sees("General/BUILD_INFO_TAP_TO_PLACE");
        Assert.That(Strip.ConfirmButton.Button.Interactable, Is.False);

        Pilot.ClickGround(Meadow);
        CameraScript.Instance.SetPosition(At(760, 800));
        Pilot.Play(1);
        var factories = Pilot.World.FacilityList.Count;
        // Meadow is about 250 away from the camera's new position. This click must bring it back
        // into sight and build nothing, so the factory count stays the same.
        Pilot.Click(Strip.ConfirmButton);
        Pilot.Play(1);
        Assert.That((Pilot.World.FacilityList.Count, CameraScript.Instance.IsInSight(Meadow)), Is.EqualTo((factories, true)));

        var (hand, besideStrip) = (new Vector2(640, 300), new Vector2(100, 690));
        // Pans by the difference between the wanted and the present pixel. With Meadow at (640,
        // 360) the hand would move by (-540, 330), which carries the ground to (100, 690).
        Pilot.Drag(hand, hand + besideStrip - Pilot.PixelOf(Meadow));
        Pilot.Play(1);
        Assert.That(Vector2.Distance(Pilot.PixelOf(Meadow), besideStrip), Is.LessThan(30));
        Confirm();
        Assert.That(Pilot.World.FacilityList, Has.Count.EqualTo(factories + 1));
    }

    [Test]
    public void TheAllianceOfficeIsPlacedMovedAndJoined()
    {
        StartWithParkedLorries();
        Choose(new AllianceOfficeBuildProduct());
        Pilot.ClickGround(Meadow);
        // One Confirm is enough, as the office's road is not proposed here but drawn by the test
        // further down.
        Confirm();
        var office = Pilot.World.AllianceOffice!;
        Pilot.Click(office, "Overlays/MOVE");
        Pilot.ClickGround(OtherMeadow);
        Confirm();

        Choose(new RoadBuildProduct());
        Pilot.DragGround(OtherMeadow, At(538, 710));
        Confirm();
        Assert.That(Vector3.Distance(office.Position, OtherMeadow) < 1 && office.GetHeadingTo(Pilot.World.Cities[0]) is not null);
    }

    [Test]
    public void StopsAndStationsKeepToRoadsAndStationsToTheirSide()
    {
        StartWithParkedLorries();
        Choose(new BusStopBuildProduct());
        Pilot.Tap(Pilot.Locate(At(575, 680)));
        Pilot.Sees("General/BUILD_INFO_TAP_ON_ROAD");
        Pilot.ClickGround(At(536, 700));
        Confirm();
        var stop = Pilot.World.BusStops[^1];
        Pilot.Click(stop, "Overlays/MOVE");
        Pilot.DragGround(stop.Position, At(524, 681));
        Confirm();
        // Checks which road holds the stop as well as its position, since being near the spot
        // would not prove the connection.
        Assert.That((stop.RoadConnections[0].Road.ID, Vector3.Distance(stop.Position, At(524, 681)) < 2), Is.EqualTo((465, true)));
        CloseEverything();

        Choose(new GasStationBuildProduct());
        Pilot.ClickGround(At(504, 642));
        Confirm();
        var station = Pilot.World.GasStations[^1];
        // Each turn puts the station on the other side, so one and three turns both end opposite
        // to the start. After none or two it is back where it was, and there is nothing to
        // confirm.
        foreach (var turns in (int[])[1, 3])
        {
            var side = station.Rotation * Vector3.Forward;
            Pilot.Click(station, "Overlays/MOVE");
            for (var i = 0; i < turns; i++)
            {
                if (i % 2 == 0) IsRefused(ChooseSpot);
                Pilot.Click(Strip.RotateButton);
            }
            Confirm();
            // The dot product of two opposite unit vectors is -1. The old side was read before the
            // move began.
            Assert.That(Vector3.Dot(station.Rotation * Vector3.Forward, side), Is.EqualTo(-1).Within(0.01));
        }

        Pilot.Restart();
    }

    [Test]
    public void DecorationsLimitsAndItemsOfTheInventory()
    {
        StartWithParkedLorries();
        var (coins, notes) = (Pilot.Owner.Coins, Pilot.Owner.Notes);
        var bench = BuildProduct.GetDynamicProducts().Single(product => product.ID == "Bench");
        var price = bench.GetCardCost();
        Buy(bench);
        // The bought bench does not arrive at once, so the test plays on until the store counts
        // it.
        Pilot.PlayUntil(() => bench.ObjectCount == 1, 5);
        var decoration = Pilot.World.PlaceableBuildingList[^1];

        // it stays in the store, unseen, when the player thinks better of it
        Choose(bench);
        CloseEverything();
        Assert.That(decoration.IsPlaced || decoration.ClientScript!.IsVisible, Is.False);

        Choose(bench);
        foreach (var place in (Vector3[])[Meadow, OtherMeadow])
        {
            // The first round places the bench from the store. In the second it already stands on
            // the map and has to be picked up by MOVE.
            if (decoration.IsPlaced) Pilot.Click(decoration, "Overlays/MOVE");
            Pilot.ClickGround(place);
            Pilot.Click(Strip.ConfirmButton);
            Assert.That(Vector3.Distance(decoration.ClientScript!.Object.Position, place), Is.LessThan(1));
        }

        Pilot.Click(decoration, "Overlays/PUT_AWAY");
        Pilot.Click(decoration, "Overlays/PUT_AWAY");
        // The bench is counted in the store again, and placing, moving and putting away were free:
        // notes are short by the card price alone.
        Assert.That((bench.ObjectCount, Pilot.Owner.Coins, Pilot.Owner.Notes), Is.EqualTo((1, coins, notes - price)));
        CloseEverything();

        // a second one of a kind is the one that has been seen, at both ends
        var twin = BuildProduct.GetDynamicProducts().Single(product => product.ID == Pilot.World.PlaceableBuildingList[0].TypeInfo.Type);
        // The price now holds bench and twin together, so that the later check on notes covers
        // every purchase so far.
        price += Parameters.Current.PlaceableBuildingInfos[twin.ID].Cost;
        Buy(twin);
        Pilot.PlayUntil(() => twin.GetBuildCount() == 1, 5);
        Choose(twin);
        // Choosing takes the piece out of the stock for as long as it is being placed, so the
        // count drops from 1 to 0.
        Assert.That(twin.GetBuildCount(), Is.Zero);
        CloseEverything();
        Pilot.Agree();

        // at the limit the card sells room for one more
        var coldStore = new ColdStorageWarehouseBuildProduct();
        Assert.That((coldStore.IsUnlockable, coldStore.GetCardCost()), Is.EqualTo((true, 25)));
        Buy(coldStore);
        Pilot.PlayUntil(() => coldStore.IsPurchasable, 5);
        // A limit of 2 with one already built leaves room for exactly one. The 25 notes come on
        // top of the bench and the twin.
        Assert.That((coldStore.CurrentLimit, coldStore.GetBuildCount(), Pilot.Owner.Notes), Is.EqualTo((2, 1, notes - price - 25)));

        var inventory = new Inventory();
        inventory.AddItem(Parameters.Current.GlobalInventoryData.GetItemByHash(new BusStopItem().GetHashID())!.InnerType!);
        var (item, stops) = (inventory.Items.OfType<BusStopItem>().Single(), Pilot.World.BusStops.Count);
        item.Use();
        Pilot.ClickGround(At(536, 700));
        Confirm();
        // Coins still equal the amount at the start of the test, so the stop was free, and index
        // -1 shows that the item was used up.
        Assert.That((Pilot.World.BusStops.Count, Pilot.Owner.Coins, inventory.IndexOf(item)), Is.EqualTo((stops + 1, coins, -1)));
        Pilot.Restart();
    }

    /// <summary>
    /// Selects the building, then opens its move. The move stays open, so the caller has to confirm
    /// it or close it.
    /// </summary>
    private void Move(SandboxDataChildEntity building)
    {
        Pilot.Click(building);
        Pilot.Click(building, "Overlays/MOVE");
    }
}
