/*
 * Plays the game through a pilot that clicks, drags, presses keys and lets time run, then compares
 * what the overlays, the camera, the back-button stack and the simulation report. A test starts a
 * world from a company number, takes entities out of it and reaches an entity's overlay through
 * Over, which asks the overlay manager for the element of its client script. The selection, the
 * open dialogs and the camera sit in singletons that successive steps share, so the steps of a
 * test depend on their order and loops close what they opened before the next round. Play,
 * PlayUntil and Skip stand between a deed and its check where the result needs time.
 */
using Client.Cameras;
using Client.Flows;
using Client.Interface.Dialogs;
using Client.Interface.Navigation;
using Client.Overlays;
using Client.Overlays.Elements;
using Client.Overlays.Icons;
using Client.Overlays.Labels;
using Client.Routes;
using Client.Views;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Vehicles;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Play.Tests.Overlays;

public sealed class SelectionTests : PlayedTest
{
    /// <summary>
    /// Read through Instance at every use and not kept, so a helper can't hold on to a manager from
    /// an earlier start.
    /// </summary>
    private static UIOverlayManager Overlays => UIOverlayManager.Instance;

    /// <summary>
    /// One loop covers the kinds that behave alike; lorry, town, shelf and dragged icon follow
    /// separately because a click on them does more or something else. Each part must leave nothing
    /// selected, or the next one would begin with the wrong selection.
    /// </summary>
    [Test]
    public void EachKindOfThingIsSelectedByAClickAndLeftByEscape()
    {
        var pilot = Start(company: 20);
        var world = pilot.World;
        (SandboxDataChildEntity Thing, ElementSourceType Type)[] kinds =
        [
            (world.FacilityList.First(farm => farm.RoadConnections.Count > 0), ElementSourceType.Facility),
            (world.BusStops[0], ElementSourceType.BusStop),
            (world.GasStations[0], ElementSourceType.GasStation),
            (world.Warehouses[0], ElementSourceType.Warehouse),
            (world.PlaceableBuildingList[0], ElementSourceType.PlaceableBuilding),
            (world.GasStations[0].RoadConnections[0].Road, ElementSourceType.Road),
        ];
        foreach (var (thing, type) in kinds)
        {
            pilot.Click(thing);
            // Flag and type are compared as one pair, so a failure shows both. For the road the
            // pair is (true, Road) after the click and (false, Undefined) after Escape.
            Assert.That((Over(thing).IsSelected, Overlays.LastSelectedData.Type), Is.EqualTo((true, type)));
            pilot.Press("Escape");
            Assert.That((Over(thing).IsSelected, Overlays.LastSelectedData.Type), Is.EqualTo((false, ElementSourceType.Undefined)));
        }

        var lorries = world.VehicleList.FindAll(lorry => lorry.Route is not null && lorry.Route == world.Routes[0]);
        // Waits until the first lorry is loaded and outside any facility, so that there is a lorry
        // on the road to click.
        pilot.PlayUntil(() => lorries[0].CargoCount > 0 && lorries[0].FacilityTheVehicleIsOnRightNow is null);
        pilot.Play(4);
        pilot.Click(lorries[0]);
        // Another lorry of the route may drive in front and take the click, so the selected one is
        // looked up instead of assuming lorries[0]. Single also fails if none or two are selected.
        var followed = world.VehicleList.Single(lorry => Over(lorry).IsSelected);
        Assert.That(CameraScript.Instance.FollowedObject, Is.SameAs(followed.ClientScript!.Object));
        // Selecting a lorry selects both ends of its route as well.
        Assert.That(Over(followed.Route!.Source).IsSelected && Over(followed.Route.Destination).IsSelected);
        pilot.Press("Escape");
        Assert.That(CameraScript.Instance.FollowedObject, Is.Null);

        // The list pattern wants at least one request and a real one in first place, because the
        // icon with index 0 is clicked next.
        var town = world.Cities.First(town => town.Requests is [{ IsNone: false }, ..]);
        pilot.Click(town, "Icons[0]");
        // The click on a request icon has two results: the town is selected, and the route creator
        // opens with that town as destination.
        Assert.That((Over(town).IsSelected, UIRouteCreatorPanel.Instance.Route?.Destination), Is.EqualTo((true, town)));
        pilot.Press("Escape");

        // a free shelf opens no panel until its cargo is picked too
        foreach (var way in (Action[])[() => pilot.Press("Escape"), () => pilot.ClickGround(new(536, 0, 700))])
        {
            // Brings the warehouse back into view in each round, as the way out of the previous
            // round may have touched the map.
            pilot.LookAt(world.Warehouses[0].Position);
            pilot.Click(Over(world.Warehouses[0]).OverlaySubElements.OfType<UIOverlaySubExportMini>().First());
            Assert.That(Overlays.LastSelectedData.Type, Is.EqualTo(ElementSourceType.StoredEmpty));
            // Runs Escape in the first round and a click on bare ground in the second. Both must
            // drop the pick, and the exit dialog must stay shut, which shows that Escape was used
            // up by the selection.
            way();
            Assert.That((Overlays.LastSelectedData.Type, UIExitDialog.Instance.IsVisible), Is.EqualTo((ElementSourceType.Undefined, false)));
        }

        // The cast is needed because IconObject is reached through the gas station's own overlay
        // type, not through the base type that Over returns.
        var marker = pilot.Locate(((UIOverlayGasStation)Over(world.GasStations[0])).IconObject);
        var before = CameraScript.Instance.Object.Position;
        // The press begins on the icon but ends 90 to the right of it, so it has to count as a
        // pull of the map: the camera moves and the station isn't selected.
        pilot.Drag(marker, marker + new Engine.Values.Vector2(90, 0));
        Assert.That(CameraScript.Instance.Object.Position, Is.Not.EqualTo(before), "the map can be pulled by an icon");
        Assert.That(Overlays.LastSelectedData.Type, Is.EqualTo(ElementSourceType.Undefined));
    }

    /// <summary>
    /// Follows the keys through to their effect: a dialog, a higher level, a removed building, a
    /// decoration put away. It needs the money and the quiet roads from MakeRichAndQuiet, as
    /// upgrades are paid for and passing lorries would catch clicks.
    /// </summary>
    [Test]
    public void TheKeysOfBuildingsLeadToTheirDialogsAndDeeds()
    {
        var pilot = Start(new PilotOptions { Company = 20, Language = "de", Arrange = MakeRichAndQuiet });
        var (station, stop, decoration) = (pilot.World.GasStations[0], pilot.World.BusStops[0], pilot.World.PlaceableBuildingList[0]);

        pilot.Click(station, "IconObject");
        pilot.Click(station, "Overlays/REFILL");
        pilot.Sees("RefillPricedButton2");
        // Two presses are needed to get out. The first closes the dialog and leaves the station
        // selected, the second ends the selection.
        pilot.Press("Escape");
        Assert.That(Over(station).IsSelected, "closing the dialog keeps the selection");
        pilot.Press("Escape");

        foreach (var building in (SandboxDataChildEntity[])[pilot.World.Warehouses[0], station, stop])
        {
            // Read before the upgrade, so that the later check holds for whatever level the
            // building starts with: a level of 1 must become 2.
            var level = building.Level;
            pilot.Click(building);
            pilot.Click(building, "General/UPGRADE_TEXT");
            pilot.Click("UpgradeButton");
            // Checked with the dialog still open and again after Escape, since the tray could
            // appear at either moment.
            HasNoEmptyTray();
            pilot.Press("Escape");
            HasNoEmptyTray();
            Assert.That(Over(building).Level, Is.EqualTo(level + 1));

            // Fetched while the building still stands, because the check after the removal is
            // about the parts of an overlay whose building is gone by then.
            var parts = Over(building).OverlaySubElements;
            pilot.Click(building, "Overlays/REMOVE");
            pilot.Click("RemoveButton");
            Assert.That(parts.Select(part => part.IsDestroyed), Has.All.True);
            // Removal may or may not leave a handler on the stack. Escape is pressed only if one
            // is there, so that the next building starts from the bare map.
            if (BackButtonManager.Instance.Top is not null) pilot.Press("Escape");
        }

        pilot.Click(decoration);
        pilot.Click(decoration, "Overlays/PUT_AWAY");
        Assert.That(decoration.IsPlaced, "the first click only asks");
        // The same key twice: the first click leaves the decoration in place, the second puts it
        // away and ends its selection.
        pilot.Click(decoration, "Overlays/PUT_AWAY");
        Assert.That((decoration.IsPlaced, Over(decoration).IsSelected), Is.EqualTo((false, false)));
        // Restarts after three removals and a put-away decoration, so that a start from such a
        // world is played through too.
        pilot.Restart();
    }

    /// <summary>
    /// Goes through a table of thing, key and expected screen. A new action key is covered by
    /// adding a row, provided that its screen lands on top of the back-button stack and closes
    /// within three Escapes.
    /// </summary>
    [Test]
    public void EveryOtherActionKeyOpensWhatItNames()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = MakeRichAndQuiet });
        var world = pilot.World;
        var (factory, warehouse) = (world.FacilityList.Last(), world.Warehouses[0]);
        var road = factory.RoadConnections[0].Road;
        const string move = "Overlays/MOVE", upgrade = "General/UPGRADE_TEXT", remove = "Overlays/REMOVE";
        (SandboxDataChildEntity Thing, string Key, string Screen)[] keys =
        [
            (factory, upgrade, "UIFacilityUpgradeDialog"), (factory, move, "UIPlacementPanel"),
            (warehouse, upgrade, "UIDataDialogWarehouse"), (warehouse, remove, "UIDataDialogWarehouse"), (warehouse, move, "UIPlacementPanel"),
            (road, upgrade, "UIDataDialogRoad"), (road, remove, "UIDataDialogRoad"),
            (world.BusStops[0], move, "UIPlacementPanel"), (world.GasStations[0], move, "UIPlacementPanel"),
            (world.PlaceableBuildingList[0], move, "UIPlacementPanel"),
        ];
        foreach (var (thing, key, screen) in keys)
        {
            pilot.Click(thing);
            pilot.Click(thing, key);
            // Compares the type name of the topmost handler. If nothing has opened, the name is
            // null and the assertion fails with the key and thing in its message instead of
            // throwing.
            Assert.That(BackButtonManager.Instance.Top?.GetType().Name, Is.EqualTo(screen), $"{key} of {thing}");
            // Screens differ in how many steps lead out of them, so Escape is repeated until the
            // stack is empty. The limit of three turns a screen that won't close into a failure of
            // the next check, not an endless loop.
            for (var steps = 0; steps < 3 && BackButtonManager.Instance.Top is not null; steps++) pilot.Press("Escape");
            // The cast gives the bare null a type; without it the expected pair wouldn't compile.
            Assert.That((BackButtonManager.Instance.Top, Over(thing).IsSelected), Is.EqualTo(((IBackButtonHandler?)null, false)), $"after {key} of {thing}");
        }
    }

    [Test]
    public void ALorryIsRefuelledLookedAtAndParkedByItsKeys()
    {
        // The tank is halved before play begins, so that refuelling has a visible effect.
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => world.VehicleList[0].Fuel /= 2 });
        var lorry = pilot.World.VehicleList[0];
        pilot.PlayUntil(() => lorry.CargoCount > 0 && lorry.FacilityTheVehicleIsOnRightNow is null);
        // a click would find whichever of the team drives in front
        lorry.ClientScript!.PointerSelect();
        pilot.Play(1);

        // The part before the arrow names where to search, the part after it what to click there.
        pilot.Click("UIOverlayPositionParentVehicle > Overlays/REFUEL");
        // Asks for more than 0.95 and not for exactly 1, which leaves room for fuel used between
        // the refill and the check.
        Assert.That(lorry.GetRelativeFuel(), Is.GreaterThan(0.95f));
        pilot.Click("Overlays/DETAILS");
        Assert.That(BackButtonManager.Instance.Top?.GetType().Name, Is.EqualTo("UIDataDialogVehicle"));
        pilot.Press("Escape");
        pilot.Click("UIOverlayPositionParentVehicle > Overlays/PARK");
        // Parking shows in the data as a lorry without a route, and on the screen by the details
        // key being gone.
        Assert.That(lorry.Route, Is.Null);
        pilot.SeesNo("Overlays/DETAILS");
    }

    [Test]
    public void ALorryThatHasRunDryShowsThatItGoesForPetrol()
    {
        var pilot = Start(new PilotOptions
        {
            Company = 33,
            Arrange = static world =>
            {
                // Leaves the lorries that are on a road a mere 0.5 of fuel, so that one of them
                // soon runs dry.
                foreach (var lorry in world.VehicleList.FindAll(static lorry => lorry.CurrentRoad is not null)) lorry.Fuel = 0.5f;
            },
        });
        VehicleData? lorry = null;
        // The condition also stores its find: each check searches again, and the search that ends
        // the wait leaves the lorry in the variable for the lines below.
        pilot.PlayUntil(() => (lorry = pilot.World.VehicleList.Find(static lorry => lorry.UIVehicleIsGoingForARefill)) is not null);
        var sign = Over(lorry!).OverlaySubElements.OfType<UIOverlaySubVehicleRefueling>().Single();
        // ActiveInHierarchy also requires the parents to be active, so the sign can really be
        // seen. The later check uses ActiveSelf, so a hidden parent alone wouldn't satisfy it.
        Assert.That(sign.Object.ActiveInHierarchy);
        pilot.PlayUntil(() => lorry!.Fuel > 0, 200);
        Assert.That(sign.Object.ActiveSelf, Is.False);
    }

    [Test]
    public void AnIngredientFindsItsFarmAndOffersTheBoosterOfItsOwnFactory()
    {
        var pilot = Start(company: 20);
        var factory = pilot.World.FacilityList.Last();
        var ingredient = factory.Exports[0].Requirements.Keys.First();
        pilot.Click(factory);
        // The export has to be opened first; the ingredient clicked next belongs to it.
        pilot.Click(Over(factory).FindSubElementAsType<UIOverlaySubExportFacility>(factory.Exports[0])!);
        pilot.Click(Over(factory).FindSubElementAsType<UIOverlaySubIngredient>(ingredient)!);
        var route = UIRouteCreatorPanel.Instance.Route!;
        // An ingredient is something the factory needs, so the route must lead to the factory with
        // the ingredient as cargo, not away from it.
        Assert.That((route.Destination, route.TransportableInfo), Is.EqualTo((factory, ingredient)));

        // Balance and price are read before buying, so that the final check can ask for one
        // payment of exactly this price.
        var (notes, price) = (pilot.Owner.Notes, factory.GetSupplyBoosterPriceShort(ingredient));
        pilot.Click("General/AUTOSUPPLY_BOOSTER_NAME");
        // The first of two clicks, which only arms the purchase. The refreshes that follow must
        // not disarm it, or the second click would count as a first one again and nothing would be
        // bought.
        pilot.Click(Overlays.ResourceBooster.IAPElements[0]);
        // as a delivery between the two clicks does
        Overlays.DoElementActionsAll(refresh: true, checkVisibility: true, updateVisibility: true);
        // as a click does that only closes a dialog
        Over(factory).FindSubElementAsType<UIOverlaySubExportFacility>(factory.Exports[0])!.SupplyBooster.RefreshData();
        pilot.Click(Overlays.ResourceBooster.IAPElements[0]);
        pilot.Sees("BoostTimeLeftText");
        Assert.That((factory.IsSupplyBoosterActive(ingredient), pilot.Owner.Notes), Is.EqualTo((true, notes - price)));
    }

    [Test]
    public void ARoadIsBoostedOnceAndOffersItAgainWhenThatIsOver()
    {
        var pilot = Start(company: 20);
        // The balance is noted before the purchase, to prove below that the boost is paid for
        // once.
        var (road, notes) = (pilot.World.GasStations[0].RoadConnections[0].Road, pilot.Owner.Notes);
        pilot.Click(road);
        pilot.Click("Parameters/BOOST_ALL_ROADS_NAME");
        pilot.Click("General/ROAD_BOOSTER_NAME");
        // The list for all roads was opened first, then the one for this road. Opening the second
        // must have closed the first.
        Assert.That((Overlays.Booster.ElementsParentGo.ActiveSelf, Overlays.AllBooster.ElementsParentGo.ActiveSelf), Is.EqualTo((true, false)));

        pilot.Click(Overlays.Booster.IAPElements[0]);
        // A visibility update between the two clicks must leave the first one pending, so that the
        // second completes the purchase.
        Overlays.CheckAndUpdateVisibilityAll();
        pilot.Click(Overlays.Booster.IAPElements[0]);
        pilot.Sees("BoostTimeLeftText");
        Assert.That((road.HasBoostActive, Overlays.Booster.IsPending), Is.EqualTo((true, false)));
        Assert.That(pilot.Owner.Notes, Is.EqualTo(notes - Parameters.Current.RoadSpeedBoosterNotesPriceShort));
        // While the boost runs, its prices are hidden and the remaining time stands in their
        // place. They must return once it is over.
        Assert.That(Overlays.Booster.IAPElements.Select(key => key.Object.ActiveInHierarchy), Has.All.False);

        // Goes one second past the short duration, so that the boost has surely ended and not just
        // reached its last moment.
        pilot.Skip(TimeSpan.FromSeconds(Parameters.Current.RoadSpeedBoosterDurationShort.Seconds + 1));
        pilot.SeesNo("BoostTimeLeftText");
        Assert.That(Overlays.Booster.IAPElements.Select(key => key.Object.ActiveInHierarchy), Has.All.True);

        pilot.Click("Parameters/BOOST_ALL_ROADS_NAME");
        pilot.Click(Overlays.AllBooster.IAPElements[0]);
        Overlays.CheckAndUpdateVisibilityAll();
        pilot.Click(Overlays.AllBooster.IAPElements[0]);
        pilot.Sees("BoostTimeLeftText");
        Assert.That((pilot.Owner.HasBoostAllRoads, Overlays.AllBooster.IsPending), Is.EqualTo((true, false)));
    }

    /// <summary>
    /// The price list is left open by Escape on the selection, then the road is moved beneath the
    /// counters and selected again. The prices must end up low enough to be seen.
    /// </summary>
    [Test]
    public void PricesThatStayedOpenDontLieBehindTheCounters()
    {
        var pilot = Start(company: 20);
        var road = pilot.World.GasStations[0].RoadConnections[0].Road;
        pilot.Click(road);
        pilot.Click("General/ROAD_BOOSTER_NAME");
        pilot.Press("Escape");
        var (hand, underCounters) = (new Vector2(640, 500), new Vector2(800, 120));
        // The map follows the hand, so the drag is as long as the way from the road to its goal.
        // With the road at (700, 400) it is (100, -280): the hand goes from (640, 500) to (740,
        // 220), and the road lands near (800, 120).
        pilot.Drag(hand, hand + underCounters - pilot.Locate(road));
        pilot.Play(1);

        pilot.Click(road);
        pilot.Play(2);
        // Viewport height counts from 0 at the bottom to 1 at the top, whereas the pixels above
        // count downwards. Less than 0.87 therefore means below the upper edge.
        Assert.That(CameraScript.Instance.MainCamera.WorldToViewport(Overlays.Booster.IAPElements[0].Object.Position).Y, Is.LessThan(0.87f));
    }

    [Test]
    public void WhatAFactoryLacksDoesntLieBehindTheCounters()
    {
        var pilot = Start(company: 20);
        var bakery = pilot.World.FacilityList.First(static facility => facility.TypeInfo.Type == "Bakery");
        var (hand, underCounters) = (new Vector2(640, 500), new Vector2(800, 110));
        // Carries the bakery beneath the counters: the drag is the difference between the goal and
        // where the bakery is now.
        pilot.Drag(hand, hand + underCounters - pilot.Locate(bakery));
        pilot.Play(1);

        pilot.Click(bakery);
        pilot.Play(2);
        // Other advice cards may exist while inactive, so they are filtered out first. Single then
        // insists on just one visible card.
        var card = Stage.FindAll<UIOverlaySubAdvice>().Single(static card => card.Object.ActiveInHierarchy);
        Assert.That(CameraScript.Instance.MainCamera.WorldToViewport(card.Object.Position).Y, Is.LessThan(0.85f));
    }

    /// <summary>
    /// The list has to close by itself when the map is pulled beneath the counters, yet open again
    /// on request. The second half shows that it isn't closed for good.
    /// </summary>
    [Test]
    public void PricesOverARouteCloseWhereTheyAreHalfCovered()
    {
        var pilot = Start(company: 5);
        pilot.Click(pilot.World.FacilityList.First(static facility => facility.TypeInfo.Type == "Juicery"));
        pilot.Click("UIOverlaySubAdvice > UIRouteStatusTooltipButton");
        pilot.Play(2);
        var list = Overlays.ResourceBooster;
        pilot.Click(list.BoosterToggle.Object);
        pilot.Play(2);
        Assert.That(list.ElementsParentGo.ActiveSelf);

        // Pulls the map up by 90 pixels, and the open list with it.
        pilot.Drag(new Vector2(300, 330), new Vector2(300, 240));
        pilot.Play(2);
        Assert.That(list.ElementsParentGo.ActiveSelf, Is.False, "under the counters");
        pilot.Click(list.BoosterToggle.Object);
        pilot.Play(2);
        Assert.That(list.ElementsParentGo.ActiveSelf, "the map has made room");

        // Escape goes back one level at a time: the price list closes, the route creator stays.
        pilot.Press("Escape");
        pilot.Sees("UIRouteCreatorPanel");
        Assert.That(list.ElementsParentGo.ActiveSelf, Is.False, "one step back");
    }

    [TestCase("ContractIcon")]
    [TestCase("BuildIcon")]
    public void AnOrderThatComesUnderAKeyStepsAsideAndCanBeClicked(string key)
    {
        var pilot = Start(company: 20);
        // Takes a visible order whose place is connected to a road, since the click at the end
        // must open the route creator.
        var order = Stage.FindAll<UIOverlaySubRequestCity>().First(static icon => icon.Object.ActiveInHierarchy && icon.IsCountVisible && icon.Facility.RoadConnections.Any());
        pilot.LookAt(order.Facility.Position);
        pilot.Play(1);
        var hand = new Vector2(640, 300);
        // Moves the map by the distance between order and key, which would put the order exactly
        // beneath the key.
        pilot.Drag(hand, hand + pilot.Locate(key) - pilot.Locate(order.Object));
        pilot.Play(1);

        // The pilot fails if something else takes a click, so this passes only if the order has
        // moved out from under the key.
        pilot.Click(order);
        pilot.Sees("UIRouteCreatorPanel");
    }

    [Test]
    public void AFactoryIsFinishedAndAWreckRepairedFromTheirOverlays()
    {
        var pilot = Start(company: 20);
        var (factory, wreck) = (pilot.World.FacilityList.Last(), pilot.World.BrokenVehicles[0]);
        var level = factory.Level;
        // Pays and reports the investment directly instead of going through the dialog. Both use
        // the full required cost, so the upgrade starts at once.
        pilot.Owner.TryPayCoins(factory.UpgradeStatus.RequiredCost, static () => { });
        pilot.World.SendEvent.FacilityUpgradeInvestment(factory, factory.UpgradeStatus.RequiredCost);
        pilot.Play(1);
        pilot.SeesNo("Overlays/FINISH");
        // Skips what is left until the upgrade's timestamp plus one second, so that it is due when
        // the key is clicked.
        pilot.Skip(TimeSpan.FromSeconds((factory.UpgradeStatus.UpgradeTimestamp - Timekeeper.CurrentPhysicsStamp).Seconds + 1));
        pilot.Click(factory, "Overlays/FINISH");
        Assert.That((factory.Level, factory.IsUpgrading), Is.EqualTo((level + 1, false)));
        pilot.SeesNo("Overlays/FINISH");

        // Escape goes on when Mira speaks of it, and doesn't ask to leave
        pilot.Click(wreck);
        for (var line = 0; line < 2; line++)
        {
            pilot.Play(1);
            Assert.That((wreck.State, UIExitDialog.Instance.IsVisible), Is.EqualTo((BrokenVehicleState.NotStarted, false)));
            pilot.Press("Escape");
        }
        // After the second Escape the repair needs a moment to begin, so time runs before the
        // state is read.
        pilot.Play(1.5);
        Assert.That((wreck.State, UIExitDialog.Instance.IsVisible), Is.EqualTo((BrokenVehicleState.Repairing, false)));
        var notes = pilot.Owner.Notes;
        pilot.Click(wreck, "RepairingGo");
        // Finishing at once takes two clicks on the same element, and the notes must drop by the
        // completion cost of this wreck.
        pilot.Click(Overlays.IAPElement);
        pilot.Click(Overlays.IAPElement);
        pilot.Sees("CompletedGo");
        Assert.That(pilot.Owner.Notes, Is.EqualTo(notes - wreck.Configuration!.RepairInstantCompletionNotesCost));
        pilot.Click(factory);
        Assert.That(Over(factory).IsSelected, "the next click isn't lost");
        pilot.Press("Escape");

        var other = pilot.World.BrokenVehicles[1];
        // Starts the second repair by event, which leaves out the conversation. This wreck is to
        // finish by time, not by payment.
        pilot.World.SendEvent.StartRepairingBrokenVehicle(other);
        pilot.Click(other, "RepairingGo");
        Assert.That(BackButtonManager.Instance.Top, Is.SameAs(Over(other)));
        pilot.Skip(TimeSpan.FromSeconds(other.GetRemainingRepairTimeSpan().Seconds + 1));
        // No key is pressed here: the overlay must leave the stack by itself when the repair is
        // complete.
        pilot.PlayUntil(() => BackButtonManager.Instance.Top is null, 3);
        Assert.That((other.State, Over(other).IsSelected), Is.EqualTo((BrokenVehicleState.Completed, false)));
    }

    /// <summary>It goes with the icons when they step aside for the keys, but not for good.</summary>
    [Test]
    public void ATownsNameStandsBelowItWhenItsIconsHaveGone()
    {
        var pilot = Start(company: 20);
        var (town, station) = (pilot.World.Cities.Find(static town => town.GetLocalizedName() == "Merribrook")!, pilot.World.GasStations[0]);
        var view = CameraScript.Instance;
        // its icons lie under the keys of the lower edge
        view.SetPosition(view.GetWorldPositionWithViewportOffset(town.Position, new(0.3f, 0.5f)));
        // A way other than zero means that the icons have been pushed aside. Without this wait the
        // later return to zero would prove nothing.
        pilot.PlayUntil(() => Over(town).Sidestep.Way != Vector2.Zero, 5);

        pilot.Click(station);
        pilot.PlayUntil(() => Over(town).Sidestep.Way == Vector2.Zero, 2);
    }

    [Test]
    public void NamesAndWarningsStayWhileSomethingElseIsSelected()
    {
        var pilot = Start(company: 33);
        var world = pilot.World;
        FacilityData Find(string type) => world.FacilityList.First(place => place.TypeInfo.Type == type);
        var (bakery, kitchen, smokehouse) = (Find("Bakery"), Find("Picnic kitchen"), Find("Smokehouse"));
        var lorry = world.VehicleList.First(static lorry => lorry.Route is null);
        // Sends an idle lorry from the bakery to the kitchen, then waits for the bakery's pick-up
        // problem, whose warning is checked below.
        world.SendEvent.VehicleRouteChange(lorry, RouteData.GetOrCreate(world, bakery, kitchen, bakery.Exports[0]));
        pilot.PlayUntil(() => bakery.ProblemPickUp);

        foreach (var isNear in (bool[])[true, false])
        {
            CameraScript.Instance.SetZoomRelative(isNear ? 0.4f : 0.9f);
            pilot.Click(smokehouse);
            pilot.Play(1);
            var town = world.Cities.Find(static town => town.GetLocalizedName() == "Tansy Green")!;
            var (hand, lowerEdge) = (new Vector2(640, 300), new Vector2(640, 560));
            pilot.Drag(hand, hand + lowerEdge - pilot.PixelOf(town.Position));
            pilot.Play(1);
            // The kitchen's name depends on the zoom and shows only from near, while the town's
            // name must stay uncovered at both distances.
            Assert.That((Name(kitchen).Object.ActiveInHierarchy, Name(town).IsCovered), Is.EqualTo((isNear, false)));
            Assert.That(Over(bakery).OverlaySubElements.Count(static part => part is UIOverlaySubFacilityProblem { Object.ActiveInHierarchy: true }), Is.EqualTo(1));
            pilot.Press("Escape");
        }

        static UIOverlaySubName Name(SandboxDataChildEntity place) => Over(place).OverlaySubElements.OfType<UIOverlaySubName>().Single();
    }

    [Test]
    public void AShipTakesItsFuelFromItsKeyAndIsSelectedByItsBubble()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = DockShip });
        var ship = pilot.World.ShipList[0];
        // Makes sure that there is something to fill; with a full ship the check after the click
        // would pass without any effect.
        Assert.That(ship.CurrentFuel, Is.LessThan(ship.FuelRequirement));
        pilot.Click(ship, "ship fuel");
        Assert.That(ship.CurrentFuel, Is.EqualTo(ship.FuelRequirement));

        pilot.Click(Over(ship).FindSubElementAsType<UIOverlaySubRequestShip>(ship.Requests[0].TransportableInfo)!);
        Assert.That((Over(ship).IsSelected, UIRouteCreatorPanel.Instance.Route?.Destination), Is.EqualTo((true, ship)));

        static void DockShip(SandboxData world)
        {
            var (seaport, ship) = (world.Seaports[0], world.ShipList[0]);
            // A generated deal need not suit this ship, so new ones are put into slot 0 until it
            // can accept one. Accepting comes after the loop for that reason.
            do seaport.SetupTradeDeal(TradeManager.GenerateTradeDeal(world, seaport)!, 0, hasDelay: false);
            while (!seaport.TradeSlots[0].IsTradeDealAcceptable(ship));
            seaport.AcceptTradeDeal(ship, 0, 0);
            // The player gets as much as a full tank needs, which suffices because the ship
            // already holds something or nothing.
            world.Player!.Fuel = ship.FuelRequirement;
        }
    }

    [Test]
    public void TheSeaportIsLabelledFromNearAndAFilmKeyAsksBeforeItActs()
    {
        var pilot = Start(company: 20);
        var seaport = pilot.World.Seaports[0];
        var name = Over(seaport).OverlaySubElements.OfType<UIOverlaySubName>().Single();
        pilot.LookAt(seaport.Position);
        // Negative notches come first and must hide the name, positive ones must bring it back.
        foreach (var notches in (int[])[-20, 20])
        {
            pilot.Wheel(notches);
            pilot.Play(1);
            Assert.That(name.Object.ActiveInHierarchy, Is.EqualTo(notches > 0));
        }

        var films = 0;
        pilot.LookAt(seaport.Position);
        Overlays.AdElement.SetElement(() => films++, name.Get<Engine.Interface.UiRect>()!);
        // The element is pending right after it is set, and clicks are counted only from when that
        // has passed: the first asks, the second runs the callback.
        pilot.PlayUntil(() => !Overlays.AdElement.IsPending);
        pilot.Click(Overlays.AdElement);
        Assert.That(films, Is.Zero);
        pilot.Click(Overlays.AdElement);
        Assert.That(films, Is.EqualTo(1));
        Overlays.ClearSelection();
        Assert.That(Overlays.AdElement.IsVisible, Is.False);
    }

    [Test]
    public void TheRuinIsPaidForAndOpened()
    {
        var pilot = Start(new PilotOptions
        {
            Company = 15,
            Arrange = world =>
            {
                (world.Player!.Coins, world.Player.Notes) = (500_000_000, 9000);
                var needy = world.EntityContainers[0];
                // The requests must be set before the loop, which marks each one as delivered.
                // Only the price is then left to pay.
                needy.SetRequests(needy.GetRequests());
                foreach (var request in needy.Requests) (request.CurrentCount, request.IsCollected) = (request.TargetCount, true);
            },
        });
        var ruin = pilot.World.EntityContainers[0];
        pilot.Click(ruin, "UIOverlaySubPriceEntityContainer");
        // The button is found by its caption, the amount still owed. The text is built before the
        // click, while the amount isn't yet zero.
        pilot.Click($"UIDynamicDialog > {Simulation.Localization.LocalizationHelper.FormatLong(ruin.RequiredPrice.Amount)}");
        Assert.That(ruin.RequiredPrice.Amount, Is.Zero);

        pilot.Click(ruin, "Overlays/OPEN");
        pilot.PlayUntil(() => pilot.World.Seaports.Count == 1);
        // Opening replaces the ruin: its overlay can no longer be found by its ID, and a seaport
        // of level 1 stands in the world.
        Assert.That((Overlays.FindByID(ruin.ID), Over(pilot.World.Seaports[0]).Level), Is.EqualTo(((IOverlayData?)null, 1)));
    }

    [Test]
    public void TheRuinTellsTheLevelThatItWaitsFor()
    {
        // Here the ruin still waits for a higher player level, so its tooltip names that level and
        // no price is offered.
        var pilot = Start(company: 14);
        var ruin = pilot.World.EntityContainers[0];
        pilot.Click(ruin);
        Assert.That(pilot.Read("TooltipText"), Does.Contain($"{ruin.TypeInfo.UnlockPlayerLevel}"));
        pilot.SeesNo("UIOverlaySubPriceEntityContainer");
    }

    /// <summary>
    /// The exclamation mark only quiets the compiler. If the manager has no overlay for the thing,
    /// the caller fails on the null.
    /// </summary>
    private static UIOverlayElementBase Over(SandboxDataChildEntity thing) => Overlays.Get(thing.GetClientScript())!;

    /// <summary>Without a pick or a route it would only say "x2".</summary>
    private static void HasNoEmptyTray() => Assert.That(UIRouteCreatorPanel.Instance.RouteInfoElement.Object.ActiveInHierarchy, Is.False);

    /// <summary>A lorry that drives by would take the click on a bus stop.</summary>
    private static void MakeRichAndQuiet(SandboxData world)
    {
        world.Player!.Coins = 500_000_000;
        // FindAll gathers the lorries with a route first, so parking them can't disturb the
        // search.
        foreach (var lorry in world.VehicleList.FindAll(lorry => lorry.Route is not null)) lorry.ParkIntent();
    }
}
