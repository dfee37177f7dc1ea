/*
 * Upgrades, unlocks, removes and trades in what a company owns, by clicking on the things
 * themselves and on the keys of their dialogs. Most tests begin with StartRich, which provides
 * money and clears the roads, then select something with Open and compare levels and notes before
 * and after the clicks. Much of it guards the player's purse: a double click, a drifting hand, a
 * price that falls with time or a broken link must not cost more than was shown.
 * UpgradeBeyondThePlayersLevel holds the common path from the plain upgrade over the unlocking to
 * the next purchase, and ListMarks tells whether a removed thing has left its marks on the ground.
 */
using Client.Cameras;
using Client.Country;
using Client.EntityDialogs;
using Client.Flows;
using Client.Harbour;
using Client.Hud;
using Client.Interface.Tooltips;
using Client.Overlays;
using Client.Widgets;
using Engine.Drawing;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Players;
using Simulation.Vehicles;

namespace Play.Tests.EntityDialogs;

public sealed class UpgradeTests : PlayedTest
{
    [Test]
    public void BuildingsAreUpgradedUnlockedEarlyRefilledAndRemoved()
    {
        var pilot = StartRich();
        var station = pilot.World.GasStations[0];
        foreach (var building in (SandboxDataChildEntity[])[station, pilot.World.BusStops[0], pilot.World.Warehouses[0]])
        {
            Open(pilot, building, "Upgrade");
            UpgradeBeyondThePlayersLevel(pilot, building);
            // Only the station has a tank, so it alone takes the way over the refill dialog, and
            // the Escape after this block closes whichever dialog is open.
            if (building == station)
            {
                pilot.Sees($"Tank: {station.GetStorageCap()}");
                pilot.Press("Escape");
                pilot.Click(station, "Refill");
                var stock = station.GetStoredFuelCount();
                pilot.Click("RefillPricedButton2");
                pilot.Sees($"In the tank: {stock + 5} of {station.GetStorageCap()}");
            }
            pilot.Press("Escape");

            // One Escape has closed the dialog, but the building is still selected; its key can be
            // clicked without selecting it again.
            pilot.Click(building, "Remove");
            pilot.Click("RemoveButton");
            Assert.That(pilot.World.DataChildEntityList, Has.No.Member(building));
            Assert.That(BackButtonManager.Instance.Top, Is.Null, "nothing is left to go back from");
            Assert.That(ListMarks(), Is.Empty, $"{building} is gone");
        }
        pilot.Restart();
    }

    [Test]
    public void AWarehouseWhoseGoodsAreAllOnTheRoadIsNotSoldWithoutAWordAboutThem()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = SendAllGoods });
        var store = pilot.World.Warehouses[0];
        // Time runs until the lorry has taken everything, for two minutes at most; goods left in
        // the store would make this another case.
        pilot.Hurry(TimeSpan.FromMinutes(2), () => store.Storage.Values.Sum() == 0);

        Open(pilot, store, "Remove");
        pilot.Sees("EntityDialogs/GOODS_LOST");

        static void SendAllGoods(SandboxData world)
        {
            foreach (var route in world.Routes.ToList()) route.Delete();
            var (store, lorry, apples) = (world.Warehouses[0], world.VehicleList[0], Parameters.Current.TransportableInfos["Apples"]);
            // Only a town that the store has a heading to can be served by the route created
            // below.
            var town = world.Cities.First(town => store.GetHeadingTo(town) is not null);
            town.CreateRequest(apples, RequestLength.Large, 500);
            // Exactly one lorry's load is stored, so a single pickup leaves the warehouse empty
            // while its goods are on the road.
            store.AddToStorage(apples, lorry.LevelInfo.MaxCargoCount);
            lorry.ChangeRoute(new(RouteData.GetOrCreate(world, store, town, apples)!));
        }
    }

    [Test]
    public void ABuildingIsSeenBesideItsDialog([Values(0.4f, 0.65f)] float partOfTheWidth)
    {
        var (pilot, view) = (StartRich(), CameraScript.Instance);
        var stop = pilot.World.BusStops[0];
        // Places the stop to the left or right of the middle before it is clicked: 0.4 gives an
        // offset of 0.1 and 0.65 one of -0.15.
        view.SetPosition(view.GetWorldPositionWithViewportOffset(stop.Position, new(0.5f - partOfTheWidth, 0)));
        pilot.Play(1);
        pilot.Click(stop);
        pilot.Click("Upgrade");
        pilot.Play(1);
        // The plaque is measured in pixels by the window of the dialog's first frame, the same
        // units that WorldToScreen gives for the stop.
        var plaque = pilot.Sees("UIDataDialogBusStop").GetFirstBelow<Frame>()!.Window!.Get<UiRect>()!.GetPixels();
        // Both are needed: a stop pushed off the screen wouldn't be covered by the plaque either.
        Assert.That(view.IsInSight(stop.Position) && !plaque.Contains(view.MainCamera.WorldToScreen(stop.Position)));
    }

    [Test]
    public void RoadsAreUpgradedOneByOneAndAllAtOnceAndRemoved()
    {
        var pilot = StartRich();
        // The list is drawn up once, before anything is removed, so its first two entries stay the
        // same roads throughout the test.
        var longest = pilot.World.Roads.Where(road => road.IsRemovable).OrderByDescending(road => road.LengthKm).ToList();
        var road = longest[0];
        Open(pilot, road, "Upgrade");
        UpgradeBeyondThePlayersLevel(pilot, road);

        // After one Escape the first road would still be selected; the second lets go of it before
        // another one is opened.
        pilot.Press("Escape");
        pilot.Press("Escape");
        Open(pilot, longest[1], "Upgrade");
        pilot.Click("Upgrade all");
        pilot.Click("IncreaseTargetLevelButton");
        pilot.Click("UpgradeButton");
        // The lowest level decides: a single selectable road left behind would pull the minimum
        // below 3.
        Assert.That(pilot.World.Roads.Where(other => other.IsSelectable).Min(other => other.Level), Is.EqualTo(3));

        pilot.Press("Escape");
        pilot.Press("Escape");
        Open(pilot, road, "Remove");
        pilot.Click("RemoveElement");
        Assert.That(pilot.World.Roads, Has.Member(road), "the first click only asks");
        Assert.That(ListMarks(), Is.Not.Empty, "arrows show which road it is");
        pilot.Click("RemoveElement");
        Assert.That(pilot.World.Roads, Has.No.Member(road));
        Assert.That(ListMarks(), Is.Empty, "no arrows over the meadow");
        pilot.Restart();
    }

    [Test]
    public void VehiclesAreUpgradedOneByOneAndAllAtOnce()
    {
        var pilot = StartRich();
        pilot.Click("Garage");
        pilot.Click("Lynx");
        pilot.Click("UIVehicleContextMenu > Upgrade");
        // The garage entry stands for a type, so the dialog is asked which vehicle it has actually
        // opened.
        var lorry = ((UIDataDialogVehicle)UIOverlayManager.Instance.DetermineDialogTemplate(typeof(Client.Views.Vehicles.Vehicle))!).DialogData.Data;
        UpgradeBeyondThePlayersLevel(pilot, lorry);

        pilot.Click("Upgrade all");
        KeepsTheChosenLevel(pilot, lorry);
        pilot.Click("UpgradeButton");
        // All vehicles of the lorry's type are checked, as upgrading one alone would also raise a
        // level.
        var fleet = pilot.World.VehicleList.Where(other => other.TypeInfo == lorry.TypeInfo);
        Assert.That(fleet.Select(other => other.Level), Has.All.GreaterThan(1));
        pilot.Restart();
    }

    [Test]
    public void ADoubleClickBuysOnlyTheLevelWhosePriceWasShown()
    {
        // Each thing is bought two levels, so the player must be far enough on that no locked
        // level comes in between; at company level 20 the warehouse is already locked after its
        // second.
        var pilot = StartRich(company: 45);
        var (world, station) = (pilot.World, pilot.World.GasStations[0]);
        foreach (var thing in (SandboxDataChildEntity[])[world.BusStops[0], world.Warehouses[0], station, station.RoadConnections[0].Road])
        {
            Open(pilot, thing, "Upgrade");
            BuyTwice(thing);
            pilot.Press("Escape");
            pilot.Press("Escape");
        }

        pilot.Click(world.Seaports[0]);
        pilot.Click(UISeaportPanel.Instance.SeaportUpgradeButton);
        BuyTwice(world.Seaports[0]);
        // One Escape leads from the upgrade back to the seaport's panel, where the ship's own key
        // is waiting.
        pilot.Press("Escape");
        pilot.Click(UISeaportPanel.Instance.ShipUpgradeButton);
        BuyTwice(world.ShipList[0]);

        void BuyTwice(SandboxDataChildEntity thing)
        {
            var level = thing.Level;
            // Both clicks of the pair go to a place located beforehand, so the second one lands
            // there whatever the first has changed.
            pilot.DoubleClick(pilot.Locate("UpgradeButton"));
            Assert.That(thing.Level, Is.EqualTo(level + 1), $"{thing}");
            pilot.Click("UpgradeButton");
            // A later single click must work again: from level 1 the pair leads to 2 and this
            // click to 3.
            Assert.That(thing.Level, Is.EqualTo(level + 2), $"{thing}, after its price was read");
        }
    }

    [Test]
    public void ADoubleClickDoesNotReachTheUnlockThatTakesThePlaceOfTheUpgrade()
    {
        var pilot = StartRich();
        var warehouse = pilot.World.Warehouses[0];
        Open(pilot, warehouse, "Upgrade");
        pilot.DoubleClick(pilot.Locate("UpgradeButton"));
        // The first click has bought level 2, and the next level is locked, so the unlock key now
        // stands where the upgrade key was.
        Assert.That(warehouse.Level, Is.EqualTo(2));
        pilot.SeesNo("UpgradeButton");
        // A visible request to confirm would mean that the second click had reached the unlock
        // key.
        pilot.SeesNo("General/TAP_TO_CONFIRM");
        pilot.Click("UnlockLevelElement");
        pilot.Sees("General/TAP_TO_CONFIRM");
    }

    [Test]
    public void WhoeverClicksUpgradeOnAndOnPaysNoNotes()
    {
        var pilot = StartRich();
        var (world, notes) = (pilot.World, pilot.Owner.Notes);
        foreach (var thing in (SandboxDataChildEntity[])[world.Warehouses[0], world.GasStations[0].RoadConnections[0].Road])
        {
            Open(pilot, thing, "Upgrade");
            // The place is located once and kept, so the clicks go on there after the upgrade key
            // has made way for the unlock key.
            var upgrade = pilot.Locate("UpgradeButton");
            for (var click = 0; click < 8; click++)
            {
                // the hand drifts
                pilot.Tap(upgrade + new Vector2(8 * click, 0));
                pilot.Play(1);
            }
            pilot.Sees("UnlockLevelElement");
            // Coins may go on upgrades, but eight clicks in a row must never be taken for consent
            // to pay notes.
            Assert.That(pilot.Owner.Notes, Is.EqualTo(notes), $"{thing}");
            pilot.Press("Escape");
            pilot.Press("Escape");
        }
    }

    [Test]
    public void AFactorysUpgradeIsFinishedForTheNotesThatTheKeyShows()
    {
        var pilot = StartRich();
        var factory = pilot.World.FacilityList.First(facility => facility.TypeInfo.Category == Parameters.FacilityCategory.Factory);
        Open(pilot, factory, "Upgrade");
        pilot.Click("InvestSoftCurrencyButton");
        // The first click asks and the second invests; the key is gone once the upgrade is
        // running.
        pilot.Click("InvestSoftCurrencyButton");
        pilot.SeesNo("InvestSoftCurrencyButton");

        var key = UIFacilityUpgradeDialog.Instance.InstaCompleteElement;
        var first = key.LastCost;
        // Three quarters of the remaining time pass, which leaves a quarter to pay for and so a
        // lower price than the first.
        pilot.Hurry(TimeSpan.FromMilliseconds((factory.UpgradeStatus.UpgradeTimestamp - Timekeeper.CurrentPhysicsStamp).Milliseconds * 0.75));
        pilot.Play(1.5f);
        // The price is read from the key just before the clicks, since the payment has to match
        // what the player saw.
        var (shown, notes) = (key.LastCost, pilot.Owner.Notes);
        pilot.Click("InstaCompleteElement");
        pilot.Click("InstaCompleteElement");

        var news = pilot.Sees(Term.Of("General/PROMPT_FACILITY_LEVEL_UP_PARAMS_01", factory.GetLocalizedName(), 2).Text);
        var title = UIFacilityUpgradeDialog.Instance.Title;
        Assert.That(news.Get<UiRect>()!.GetPixels().YMin, Is.GreaterThan(title.Get<UiRect>()!.GetPixels().YMax), "it covers the dialog");
        Assert.That(shown, Is.LessThan(first));
        // The payment must also be settled: a key left pending couldn't be used for the next
        // level.
        Assert.That((factory.Level, pilot.Owner.Notes, key.IsPending), Is.EqualTo((2, notes - shown, false)));
        pilot.Sees("Upgrade to level 3");
        pilot.Restart();
    }

    [Test]
    public void AFactorySaysWhatItLacksAsSoonAsItsConstructionIsFinished()
    {
        var pilot = Start(new PilotOptions
        {
            Company = 20,
            Arrange = static world => FindBakery(world).UpgradeStatus = new() { Upgrading = true, IsPlacement = true, UpgradeTimestamp = Timekeeper.CurrentPhysicsStamp },
        });
        // The bakery is found again in the world that is being played, by the same rule that put
        // it under construction.
        var bakery = FindBakery(pilot.World);
        pilot.Click(bakery);
        // While it is being built it reports no missing source; the same open selection has to do
        // so once it is finished, without another click on the bakery.
        pilot.SeesNo("General/ROUTE_STATUS_SOURCE_MISSING");
        pilot.Click(bakery, "Overlays/FINISH");
        pilot.Sees("General/ROUTE_STATUS_SOURCE_MISSING");

        static FacilityData FindBakery(SandboxData world) => world.FacilityList.First(static facility => facility.TypeInfo.Type == "Bakery");
    }

    [TestCase(0.75)]
    [TestCase(2)]
    public void TheQuestionAboutAFactoryBeingRebuiltChargesOnceWhatItCostsAtTheClick(double shareOfTheWork)
    {
        var pilot = StartRich();
        var factory = pilot.World.FacilityList.First(facility => facility.TypeInfo.Category == Parameters.FacilityCategory.Factory);
        Open(pilot, factory, "Upgrade");
        pilot.Click("InvestSoftCurrencyButton");
        pilot.Click("InvestSoftCurrencyButton");
        pilot.Press("Escape");
        pilot.Press("Escape");

        // The full price is taken before any time passes, as the upper bound for what the late
        // click may cost.
        var (first, notes) = (factory.GetUpgradeTimerInstantCompletePrice(), pilot.Owner.Notes);
        Ask();
        // The question stays open meanwhile. With 0.75 a quarter of the time is left at the click,
        // with 2 the time has run out.
        pilot.Hurry(TimeSpan.FromMilliseconds((factory.UpgradeStatus.UpgradeTimestamp - Timekeeper.CurrentPhysicsStamp).Milliseconds * shareOfTheWork));
        pilot.CutLink();
        Pay();
        var paid = notes - pilot.Owner.Notes;
        // In either case at least one note is charged, but less than the price when the question
        // was first asked.
        Assert.That(paid, Is.InRange(1, first - 1));

        // Asked and answered again while the link is still cut; the final count shows that this
        // second payment has taken nothing.
        Ask();
        Pay();
        pilot.MendLink();
        pilot.PlayUntil(() => !factory.IsUpgrading);
        Assert.That((factory.Level, pilot.Owner.Notes), Is.EqualTo((2, notes - paid)));

        void Ask()
        {
            // The question is raised directly, as if a route between the factory and a town had
            // met the rebuilding.
            UIManager.Instance.DoFacilityUpgrading(factory, factory.Exports[0], factory, pilot.World.Cities[0]);
            pilot.Play(1);
        }

        void Pay()
        {
            // The same key is clicked twice, once to choose and once to confirm.
            pilot.Click("UIDynamicDialog.IAPElement");
            pilot.Click("UIDynamicDialog.IAPElement");
            pilot.Play(1);
        }
    }

    [Test]
    public void AWreckIsRepairedClaimedAndTradedIn()
    {
        var pilot = StartRich();
        var wreck = pilot.World.BrokenVehicles[0];
        var rules = wreck.Configuration!;
        pilot.Click(wreck);
        pilot.Press("Escape");
        Assert.That(ResourceUIHandler.Instance.HUDState, Is.EqualTo(HUDFlags.None), "she is still speaking");
        HearOut(pilot, () => wreck.State == BrokenVehicleState.Repairing);
        pilot.Sees("Garage");
        // A minute more than the repair takes, so that it is surely over when the state is
        // awaited.
        pilot.Skip(TimeSpan.FromMinutes(rules.RepairDuration + 1));
        pilot.PlayUntil(() => wreck.State == BrokenVehicleState.Completed);

        pilot.Click(wreck);
        HearOut(pilot, () => !pilot.World.BrokenVehicles.Contains(wreck));
        pilot.Sees("UIReceivedItemsDialog");
        // Before anything is revealed.
        pilot.Restart();
        // The reward must have been booked when it was claimed, not when the dialog reveals it, so
        // it has to be there after the restart.
        Assert.That(Count(rules.RewardedVehicleType), Is.EqualTo(rules.RewardedVehicleAmount));

        // Counted before the trade, because the company may own vehicles of the better type
        // already.
        var better = Count(rules.UpgradeToVehicleType);
        pilot.Click("Garage");
        pilot.Click(Parameters.Current.VehicleInfos[rules.RewardedVehicleType].GetLocalizedName());
        pilot.Click("UIVehicleContextMenu > EntityDialogs/TRADE_IN");
        pilot.Click("Trade in");
        pilot.Click("Trade in");
        // The trade takes one rewarded vehicle and gives one of the better type: with 1 and 0 at
        // first, 0 and 1 remain.
        Assert.That((Count(rules.RewardedVehicleType), Count(rules.UpgradeToVehicleType)), Is.EqualTo((rules.RewardedVehicleAmount - 1, better + 1)));
        pilot.Play(1);
        Assert.That(pilot.CanSee("UIVehicleContextMenu"), Is.False, "no other vehicle gets the menu");

        int Count(string type) => pilot.World.VehicleList.Count(vehicle => vehicle.TypeInfo.Type == type);
    }

    /// <summary>The rings and arrows that show on the ground what is selected.</summary>
    private static List<SceneObject> ListMarks()
    {
        // Marks come from two places: the rings are lasting objects that are switched on and off,
        // while the arrow strips are roots of the scene and known only by their material's name.
        var rings = NodeIndicatorController.Instance;
        return
        [
            .. new[] { rings.SourceIndicator, rings.DestinationIndicator }.Where(static ring => ring.ActiveSelf),
            .. rings.Object.Scene!.Roots.Where(static strip => strip.Get<MeshRenderer>()?.Material?.Name == "highlight"),
        ];
    }

    /// <summary>
    /// The thing has to be selected first, as its keys appear only with the selection.
    /// </summary>
    private static void Open(Pilot pilot, SandboxDataChildEntity thing, string key)
    {
        pilot.Click(thing);
        pilot.Click(thing, key);
    }

    private static void HearOut(Pilot pilot, Func<bool> isOver)
    {
        // Leafs through what is said, line by line, and stops as soon as the goal is reached; ten
        // lines without it fail the test.
        for (var line = 0; line < 10 && !isOver(); line++) pilot.Press("Space");
        Assert.That(isOver());
    }

    /// <summary>
    /// Buys all the levels that are open, unlocks the next one for notes and then buys it. It needs
    /// a thing with a locked level ahead and an owner rich in both currencies, and it leaves the
    /// dialog open for the caller.
    /// </summary>
    private static void UpgradeBeyondThePlayersLevel(Pilot pilot, SandboxDataChildEntity thing)
    {
        while (pilot.CanSee("UpgradeButton")) pilot.Click("UpgradeButton");
        // A road's key waits a moment before it takes notes.
        pilot.Play(2);
        // Level and notes are read only now, after the plain upgrades, so the checks below cover
        // just the unlocked level.
        var (level, notes) = (thing.Level, pilot.Owner.Notes);
        pilot.Click("UnlockLevelElement");
        // The question hangs in the tooltip only between the two clicks and must be read there.
        var question = UITooltipManager.Instance.Tooltip!.TooltipText!.Text;
        pilot.Click("UnlockLevelElement");
        var price = pilot.Sees("UpgradeButton").Get<Key>()!.Text;
        // The question has to name the price of the upgrade that follows, which is compared with
        // the text on the key that then appears.
        Assert.That(question, Does.Contain(price), "the notes are not all that it costs");
        pilot.Click("UpgradeButton");
        Assert.That(thing.Level, Is.EqualTo(level + 1));
        Assert.That(pilot.Owner.Notes, Is.LessThan(notes));
    }

    /// <summary>The level that is unlocked for it isn't forgotten with the server's answer.</summary>
    private static void KeepsTheChosenLevel(Pilot pilot, VehicleData lorry)
    {
        var dialog = (UIDataDialogVehicle)UIOverlayManager.Instance.DetermineDialogTemplate(typeof(Client.Views.Vehicles.Vehicle))!;
        while (!pilot.CanSee("UnlockLevelElement")) pilot.Click("IncreaseTargetLevelButton");
        // The level is noted after the stepping up and before the payment, whose answer might
        // otherwise set the dialog back.
        var chosen = dialog.UpgradeTargetLevel;
        for (var click = 0; click < 2; click++) pilot.Click("UnlockLevelElement");
        pilot.Sees("UpgradeButton");
        // Both matter: the dialog still points at the chosen level, and the type is now unlocked
        // up to it for this owner.
        Assert.That((dialog.UpgradeTargetLevel, lorry.TypeInfo.IsUnlocked(pilot.Owner, chosen)), Is.EqualTo((chosen, true)));
    }

    /// <summary>
    /// Gives the money before the game starts and deletes the routes over a copy of their list.
    /// Tests that need other goods or a running lorry call Start with their own arrangement
    /// instead.
    /// </summary>
    private Pilot StartRich(int company = 20) => Start(new PilotOptions
    {
        Company = company,
        Arrange = world =>
        {
            (world.Player!.Coins, world.Player.Notes, world.Player.Tokens[PlayerToken.TokenType.Voyage]) = (500_000_000, 9000, 90);
            // A passing lorry would take the click on a stop or a road.
            foreach (var route in world.Routes.ToList()) route.Delete();
        },
    });
}
