/*
 * Plays the harbour from the ruined seaport to ships that sail, return and are upgraded. Each test
 * first assigns Pilot, which the properties and helpers such as Deliver, Accept and DrawRoadTo
 * then use. Static methods arrange the world before the start: OpenPortForSalt, LoadTwoShips,
 * SendTwoShips and others add ships or deals directly, and the clicks take over from there.
 * Balances are noted before a payment and compared with exact sums afterwards. After a restart,
 * ships must be fetched again from the new world.
 */
using Client.Harbour;
using Client.Overlays.Icons;
using Client.PanelKit;
using Client.Placement.Products;
using Client.Routes;
using Client.Tutorial;
using Engine.Interface.Surveys;
using Engine.Scenes;
using Play.Tests.Placement;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Players;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Roads;

namespace Play.Tests.Harbour;

public sealed class SeaportTests : BuildingSiteTest
{
    private static readonly Vector3 OnCoastRoad = At(381, 744);

    private static UISeaportPanel Panel => UISeaportPanel.Instance;
    /// <summary>
    /// Single throws unless exactly one card has the focus, so this can't be read while the
    /// selector is closed. It is looked up again at each use and follows the turning cards.
    /// </summary>
    private static UILoopListItemShipInfoItem Card => UIShipSelectorPanel.Instance.LoopList.GetShipListInfoItems().Single(card => card.IsFocused);
    private static QelLibUISliderPanel FuelQuestion => QelLibUIManager.Instance.SliderPanel;

    private SeaportData Port => Pilot.World.Seaports[0];
    private int Tokens => Pilot.Owner.Tokens.GetValueOrDefault(PlayerToken.TokenType.Voyage);

    [Test]
    public void TheRuinIsRebuiltAndGetsItsFirstShip()
    {
        Pilot = Start(new PilotOptions { Company = 15, Arrange = ParkLorries });
        var ruin = Pilot.World.EntityContainers[0];
        var road = DrawRoadTo(ruin);

        // Worked out before the click, because the required price is expected to be 0 once it has
        // been paid.
        var coins = Pilot.Owner.Coins - ruin.RequiredPrice.Amount;
        Pilot.Click(ruin, "UIOverlaySubPriceEntityContainer");
        Pilot.Click("NormalButton");
        Assert.That((Pilot.Owner.Coins, ruin.RequiredPrice.Amount), Is.EqualTo((coins, 0)));

        // the salt by lorry, the rest for notes
        var salt = MapDeeds.ListOver<UIOverlaySubRequestEntityContainer>(ruin).Single(bubble => bubble.Data.Type == "Salt");
        Deliver(salt, to: "Ruined seaport");
        Pilot.Click(salt);
        // The other requests are still open, so fulfilling the salt alone must not offer the
        // opening yet.
        Pilot.SeesNo("Overlays/OPEN");
        foreach (var bubble in MapDeeds.ListOver<UIOverlaySubRequestEntityContainer>(ruin))
        {
            bubble.DoInstantCompletion();
            Pilot.Click(bubble);
        }

        int? portsAtUnlock = null;
        // Notes how many seaports exist when the trigger fires. The expected 0 means it fires
        // before the port joins the world, while null would mean that it never fired.
        TutorialTrigger.OnSeaportUnlockTrigger = () => portsAtUnlock = Pilot.World.Seaports.Count;
        Pilot.Click(ruin, "Overlays/OPEN");
        Pilot.PlayUntil(() => Pilot.World.Seaports.Count > 0);
        Assert.That((portsAtUnlock, Pilot.World.EntityContainers.Count, road.Nodes.Contains(Port)), Is.EqualTo((0, 0, true)));

        Pilot.Click(Port);
        Pilot.Sees("General/NO_SHIP_SELECTED_INFO");
        Pilot.SeesNo("Harbour/OTHER_DEALS");
        Assert.That((Panel.GetFirstAvailableTD() is null, Panel.GrayoutGroup.Toggle), Is.EqualTo((true, true)));
        Pilot.Click("Harbour/BUY_SHIP");
        Pilot.DoubleClick(Pilot.Locate(Card.PurchaseButton.Object));
        // After the purchase the card stands on the ship that was bought. One step forward shows
        // the bare type, without fuel or a purchase button, and one step back returns to the ship.
        Card.CycleForward();
        Assert.That((Card.NameText.Text, Card.Fuel.Object.ActiveSelf, Card.PurchaseButton.Object.ActiveSelf), Is.EqualTo(("Tern", false, false)));
        Card.CycleBackwards();
        Assert.That(Card.Fuel.Object.ActiveSelf);
        Pilot.Click(Card.CloseButton);
        Assert.That((Pilot.World.ShipList.Count, Panel.ShipName.Text, Panel.GrayoutGroup.Toggle), Is.EqualTo((1, "Tern", false)));
        Pilot.Restart();
    }

    [TestCase(false)]
    [TestCase(true)]
    public void AnOrderOfTheHarbourGetsItsRoadProposed(bool isOfAShip)
    {
        // A ship can only ask for salt once the port is open and a deal has been accepted, while
        // the ruin asks from the start. Both worlds have no routes, so no lorry already serves the
        // customer.
        Pilot = Start(new PilotOptions { Company = 15, Arrange = isOfAShip ? OpenPortForSalt : ParkLorries });
        if (isOfAShip)
        {
            Pilot.Click(Port);
            Accept();
            CloseEverything();
        }

        SandboxDataChildFacility customer = isOfAShip ? Pilot.World.ShipList[0] : Pilot.World.EntityContainers[0];
        Pilot.ClickBubble(customer, Parameters.Current.TransportableInfos["Salt"]);
        Pilot.Click("General/ROAD_BUILDING_TEXT");
        Confirm();

        Assert.That(UIRouteCreatorPanel.Instance.Route?.Destination, Is.SameAs(customer));
    }

    [Test]
    public void OneVoyageIsCalledOffAndAnotherLoadedByLorriesAndClaimed()
    {
        Pilot = Start(new PilotOptions { Company = 15, Arrange = OpenPortForSalt });
        var ship = Pilot.World.ShipList[0];
        DrawRoadTo(Port);
        Pilot.Click(Port);

        Pilot.Click("UnavailableParent");
        Pilot.Sees("General/HIGHER_TIER_TRADE_DEAL");
        Accept();
        Pilot.Click(Panel.AbortVoyageButton);
        Pilot.Click("AbortButton");
        // Calling the voyage off must free the ship, as it accepts another deal below.
        Assert.That(ship.IsAvailable);

        // the deal that takes its place must be waited for, or paid for
        var notes = Pilot.Owner.Notes - Parameters.Current.SeaportConfig.RequestNewTradeDealCost;
        Pilot.Sees("General/TRADE_DEAL_GET_NEW_TEXT");
        for (var i = 0; i < 2; i++) Pilot.Click("RequestNewElement");
        Assert.That((Pilot.Owner.Notes, Port.TradeSlots[0].IsOnCooldown), Is.EqualTo((notes, false)));

        // The second row is picked because the first now holds a newly requested deal, whose
        // contents the test doesn't know.
        Accept(Panel.TradeDealElement.Object.Parent!.GetBelow<UISeaportSlotElement>()[1]);
        Pilot.Click(Panel.ShipRefuelButton);
        // The slider starts at a full tank of 8 with 6 to spare, so the voyage takes 2. Dragged
        // down to 1, it is 1 short. Buying 1 and then 7 fills the tank to 8, and the refuel button
        // goes dead.
        Pilot.Sees("Enough for the voyage, and 6 to spare");
        var handle = Pilot.Locate(FuelQuestion.Slider.Object);
        Pilot.Drag(handle, handle - new Vector2(300, 0));
        Pilot.Sees("Still 1 short for Pebble Cay");
        Pilot.Click("Refuel (1)");
        Pilot.Click(Panel.ShipRefuelButton);
        Pilot.Click("Refuel (7)");
        Assert.That((ship.CurrentFuel, Panel.ShipRefuelButton.Interactable), Is.EqualTo((8, false)));
        Pilot.Press("Escape");

        Deliver(MapDeeds.ListOver<UIOverlaySubRequestShip>(ship).Single(), to: "Tern");
        Pilot.Hurry(TimeSpan.FromMinutes(6));
        Pilot.Restart();
        // The restart loaded another world, so the old ship object would no longer change. The
        // condition passed to Hurry below reads this variable too.
        ship = Pilot.World.ShipList[0];
        Pilot.Click(ship, "StatusObject");
        // Once the ship is at sea, its voyage can't be called off and it can't be upgraded.
        Assert.That((Panel.AbortVoyageButton.Object.ActiveSelf, Panel.ShipUpgradeButton.Interactable), Is.EqualTo((false, false)));
        Pilot.Press("Escape");

        Pilot.Hurry(TimeSpan.FromHours(1), () => ship.ShowVoyageCompleted);
        Pilot.Click(ship, "CompletedObject");
        var (coins, tokens) = (Pilot.Owner.Coins, Tokens);
        Pilot.Click("ClaimButton");
        Pilot.ClickThrough();
        Assert.That((ship.IsAvailable, Pilot.Owner.Coins > coins, Tokens), Is.EqualTo((true, true, tokens + 1)));
        Pilot.Restart();
    }

    [Test]
    public void ShipsAndSeaportAreUnlockedEarlyAndUpgraded()
    {
        Pilot = Start(new PilotOptions { Company = 16, Arrange = GiveLateShip });
        Pilot.Click(Port);
        Pilot.Click(Panel.SeaportUpgradeButton);
        UnlockAndUpgrade(notes: 30);
        Pilot.Press("Escape");
        Pilot.Sees("Seaport – Level 2");

        // nobody looks at a video while all deals must be waited for
        var deals = Port.TradeSlots.FindAll(static slot => slot.IsRefreshable);
        ShowAll(TradeDealStatus.InDelay);
        Assert.That(Panel.RerollTradeDeals.Button.Interactable, Is.False);
        ShowAll(TradeDealStatus.Ready);
        Pilot.Click("Harbour/OTHER_DEALS");
        Pilot.Click("Services/CONSENT_AGREE");
        Pilot.PlayUntil(() => Port.TradeSlots[0] != deals[0] && !Port.TradeSlots.Exists(slot => slot.IsPending));

        Pilot.Click(Panel.ShipUpgradeButton);
        UnlockAndUpgrade(notes: 25);
        Pilot.Click("BackToSeaport");
        Assert.That(Panel.ShipLevelLabel.Text, Is.EqualTo("2"));

        Pilot.Click("Harbour/BUY_SHIP");
        // The unlock alone costs 38 notes. The purchase afterwards is paid otherwise, so this
        // balance must still hold once the ship is there.
        var notes = Pilot.Owner.Notes - 38;
        for (var i = 0; i < 2; i++) Pilot.Click(Card.UnlockLevelElement);
        // nobody can have read its price yet
        Pilot.Click(Card.PurchaseButton);

        // coins alone don't buy it
        var tokens = Tokens;
        Pilot.Owner.Tokens[PlayerToken.TokenType.Voyage] = 0;
        // A moment must pass after each change of the tokens, so that the card can show the new
        // state before it is read.
        Pilot.Play(0.1f);
        Assert.That(Card.PurchaseButton.IsTooDear);
        Pilot.Owner.Tokens[PlayerToken.TokenType.Voyage] = tokens;
        Pilot.Play(0.1f);
        Assert.That(Card.PurchaseButton.IsTooDear, Is.False);
        Pilot.Play(1);
        Pilot.Click("Gannet > PurchaseButton");
        Assert.That((Pilot.Owner.Notes, Pilot.World.ShipList[^1].TypeName), Is.EqualTo((notes, "Gannet")));

        // the types for notes come last
        while (!Card.TypeInfo.IsPremium) Pilot.Click("OnKey");
        for (var i = 0; i < 2; i++) Pilot.Click(Card.PurchaseButton2);
        notes -= 60;
        Assert.That((Pilot.Owner.Notes, Pilot.World.ShipList[^1].TypeName), Is.EqualTo((notes, "Pufferfish")));
        Pilot.Click("BackToSeaport");

        // a type for notes is upgraded for notes, at any level
        Pilot.Click(Panel.ShipSelectorLeftButton);
        Pilot.Click(Panel.ShipUpgradeButton);
        var premium = Pilot.World.ShipList[^1];
        // The price must be read before the upgrade, since LevelInfo then belongs to the next
        // level.
        notes -= (int)premium.LevelInfo.NextLevel!.CurrencyPrice.Amount;
        for (var i = 0; i < 2; i++) Pilot.Click("UpgradeButton2");
        Assert.That((Pilot.Owner.Notes, premium.Level), Is.EqualTo((notes, 2)));
        Pilot.Click("BackToSeaport");
        Pilot.Click(Panel.ShipSelectorRightButton);

        // backwards from the first ship, in the dock that was just built
        Pilot.Click("Dock 2");
        // Going left from the first ship wraps round to the end of the list, where the ships not
        // yet owned are found.
        for (var i = 0; i < 3; i++) Pilot.Click(Panel.ShipSelectorLeftButton);
        Pilot.Click(Panel.ShipUpgradeButton);
        Pilot.Click("Unlock Cormorant first");
        for (var i = 0; i < 2; i++) Pilot.Click(UIShipUnlockDialog.Instance.IAPElement);
        Pilot.SeesNo("Garage/UNLOCK_TITLE");
        // The 99 notes pay for both types: the one asked for and the Cormorant that has to come
        // before it.
        Assert.That((Pilot.Owner.Notes, Pilot.Owner.ShipUnlocks["Cormorant"], Pilot.Owner.ShipUnlocks["Dolphin"]), Is.EqualTo((notes - 99, 1, 1)));
        Pilot.Click("UIDataDialogShip > CloseKey");
        Pilot.Click(Panel.ShipSelectorLeftButton);
        Accept();
        // The deal was accepted with the second dock chosen, so the first one stays empty.
        Assert.That(Port.DockedShips.Select(ship => ship?.TypeName), Is.EqualTo([null, "Maru"]));
        Pilot.Restart();

        void ShowAll(TradeDealStatus state)
        {
            // The states are set behind the panel's back, so it shows them only after Refresh.
            foreach (var slot in deals) slot.State = state;
            Panel.Refresh();
        }
    }

    [Test]
    public void TheFuelOfOneShipDoesntHideThatOfTheNext()
    {
        Pilot = Start(new PilotOptions { Company = 20, Arrange = LoadTwoShips });
        Pilot.LookAt(Port.Position);
        var plates = Pilot.World.ShipList.ConvertAll(static ship => BoxOf(MapDeeds.ListOver<UIOverlaySubShipFuel>(ship).Single()));
        Assert.That(plates[0].Overlaps(plates[1]), Is.False, $"{plates[0]} and {plates[1]}");

        static void LoadTwoShips(SandboxData world)
        {
            AddShip(world, "Maru");
            DockAll(world);
        }
    }

    [Test]
    public void TheTimeOfAShipAtSeaHidesNeitherWhatTheNextOneWantsNorThatAnotherIsBack()
    {
        Pilot = Start(new PilotOptions { Company = 20, Arrange = SendTwoShips });
        Pilot.LookAt(Port.Position);
        var ships = Pilot.World.ShipList;
        // The first ship is far out and shows its time, the third has a distance of 0 and is back,
        // and the second still waits for salt. The three marks are compared pair by pair.
        var (time, back) = (BoxOf(FindMark(ships[0])), BoxOf(FindMark(ships[2])));
        var wanted = BoxOf(MapDeeds.ListOver<UIOverlaySubRequestShip>(ships[1]).Single());
        Assert.That((time.Overlaps(wanted), time.Overlaps(back), back.Overlaps(wanted)), Is.EqualTo((false, false, false)), $"{time}, {wanted} and {back}");

        static UIOverlaySubShipVoyageInfo FindMark(ShipData ship) => MapDeeds.ListOver<UIOverlaySubShipVoyageInfo>(ship).Single();

        static void SendTwoShips(SandboxData world)
        {
            for (var i = 0; i < 2; i++) AddShip(world, "Maru");
            DockAll(world);
            foreach (var (ship, distance) in new[] { (world.ShipList[0], 500_000), (world.ShipList[2], 0) })
            {
                ship.ForceCompleteRequests();
                (ship.Voyage!.IsStarted, ship.Voyage.CompleteDistance) = (true, distance);
            }
        }
    }

    /// <summary>Its captain writes in advance. After a pause the server has heard of it all by then, but it has slept with the machine.</summary>
    [TestCase(false)]
    [TestCase(true)]
    public void AShipDepartsWhileTheWindowIsMinimisedOrTheMachineSleeps(bool isAsleep)
    {
        Pilot = Start(new PilotOptions { Company = 20, Arrange = FuelAShip });
        var (world, ship) = (Pilot.World, Pilot.World.ShipList[0]);
        Pilot.ClickBubble(ship, ship.Requests[0].TransportableInfo);
        Pilot.Click("Routes/SEND");

        if (isAsleep) Pilot.Sleep(TimeSpan.FromMinutes(15));
        else Pilot.Minimise(TimeSpan.FromMinutes(15));

        // The same world object shows that the game went on without loading anew, in contrast to a
        // restart.
        Assert.That((Pilot.World, ship.Voyage!.IsStarted), Is.EqualTo((world, true)));
        // An entry dated later than the present moment shows that the departure was logged ahead
        // of time.
        Assert.That(ship.VoyageLog!.Entries, Has.Some.Matches<VoyageLog.Entry>(static entry => entry.Timestamp > Timekeeper.CurrentPhysicsStamp));

        static void FuelAShip(SandboxData world)
        {
            ParkLorries(world);
            var (port, ship) = (world.Seaports[0], world.ShipList[0]);
            port.SetupTradeDeal(new() { TradeCity = Parameters.Current.TradeCities[0], Requests = [new() { Transportable = "Salt" }] }, index: 0, hasDelay: false);
            port.AcceptTradeDeal(ship, slotIndex: 0, dockIndex: 0);
            ship.CurrentFuel = ship.LevelInfo.FuelCapacity;
            // One piece short of the target, so that a single delivery completes the load. With a
            // target of 10 it would start at 9. The tank is full for the same reason: nothing else
            // may hold the ship back.
            ship.Requests[0].CurrentCount = ship.Requests[0].TargetCount - 1;
        }
    }

    private static void ParkLorries(SandboxData world)
    {
        // The routes are copied first, because deleting one while the world's own list is being
        // walked could break the loop.
        foreach (var route in world.Routes.ToArray()) route.Delete();
    }

    /// <summary>
    /// Takes a new survey of the screen on each call and returns the first box that belongs to the
    /// part. First throws when nothing of it is in sight, so the camera must be there already.
    /// </summary>
    private static Rect BoxOf(Component part) => new ScreenSurvey().Sights.First(sight => sight.Object.IsWithin(part.Object)).Box;

    private static void DockAll(SandboxData world)
    {
        var port = world.Seaports[0];
        while (port.ShipCapacity < world.ShipList.Count) port.TryLevelUp();
        foreach (var (dock, ship) in world.ShipList.Index())
        {
            port.SetupTradeDeal(new() { TradeCity = Parameters.Current.TradeCities[0], Requests = [new() { Transportable = "Salt" }] }, dock, hasDelay: false);
            port.AcceptTradeDeal(ship, dock, dock);
        }
    }

    private static void AddShip(SandboxData world, string type) =>
        ShipData.Create(world, new ShipCreationParam { ID = world.AllocateUniqueNodeID(), Level = 1, Type = type });

    private static void GiveLateShip(SandboxData world) => AddShip(world, "Dolphin");

    /// <summary>Two deals for the nearest town and one for the farthest. No road leads there yet.</summary>
    private static void OpenPortForSalt(SandboxData world)
    {
        ParkLorries(world);
        world.Player!.Tokens.Clear();
        // The port only exists once the ruin has been opened, so this must come before Seaports[0]
        // is used.
        world.EntityContainers[0].OpenContainer(skipRequirements: true);
        AddShip(world, "Maru");
        for (var slot = 0; slot < 3; slot++)
        {
            var city = Parameters.Current.TradeCities[slot < 2 ? 0 : ^1];
            var deal = new TradeDeal { TradeCity = city, Requests = [new() { Transportable = "Salt" }] };
            world.Seaports[0].SetupTradeDeal(deal, slot, hasDelay: false);
        }
        world.Seaports[0].RefreshTradeDeals(world.ShipList[0]);
    }

    private RoadData DrawRoadTo(SandboxDataChildNode place)
    {
        Choose(new RoadBuildProduct());
        // Starts on the existing coast road, so that the new one is joined to the network and
        // lorries can reach the place.
        Pilot.DragGround(OnCoastRoad, At(400, 775), place.Position);
        Confirm();
        CloseEverything();
        Assert.That(place.RoadConnections, Has.Count.EqualTo(1));
        // The new road is expected at the end of the list, so nothing else may add one in between.
        return Pilot.World.Roads[^1];
    }

    private void Deliver(UIOverlaySubRequest bubble, string to)
    {
        // Kept before the lorries leave, so that the wait below follows this request whatever the
        // bubble shows later.
        var request = bubble.CurrentTransportableData;
        Pilot.LookAt(bubble.Facility.Position);
        Pilot.Click(bubble);
        Pilot.Sees($"UIRouteCreatorPanel > {to}");
        // Sends three lorries at most, and fewer when the key is gone because no more can be sent.
        for (var lorries = 0; lorries < 3 && Pilot.CanSee("Routes/SEND"); lorries++) Pilot.Click("Routes/SEND");
        CloseEverything();
        Pilot.Hurry(TimeSpan.FromMinutes(30), () => request.IsCompleted);
        Assert.That(request.IsCompleted);
        Pilot.Play(1);
        // Brings the customer back into view, since callers go on to click its bubbles.
        Pilot.LookAt(bubble.Facility.Position);
    }

    private void Accept(UISeaportSlotElement? row = null)
    {
        // The row has to be clicked first, because only the selected deal offers its accept
        // button. Without a row the first available deal is taken, and there must be one.
        Pilot.Click((row ?? Panel.GetFirstAvailableTD()!).ElementButton);
        Pilot.Click(Panel.GetSelectedTD()!.AcceptButton);
    }

    private void UnlockAndUpgrade(int notes)
    {
        // The notes pay for the unlocking only. If the upgrade took notes as well, the balance
        // would fall below this sum.
        var left = Pilot.Owner.Notes - notes;
        for (var i = 0; i < 2; i++) Pilot.Click("UnlockLevelElement");
        Pilot.Click("UpgradeButton");
        Assert.That(Pilot.Owner.Notes, Is.EqualTo(left));
    }
}
