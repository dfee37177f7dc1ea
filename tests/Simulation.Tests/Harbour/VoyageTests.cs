/*
 * Plays voyages of a ship in a small world, from the accepted deal through loading, refuelling and
 * sailing to the reward, and checks what ship, port, slot and lorries hold at each stage. Each
 * test calls Enter, which fills the shared fields, before it touches them; SendLorry and Run then
 * move the iron and the clock, and TearDown disposes the world. A deal has to be accepted before
 * cargo can be delivered for it, because the ship's requests come from the deal.
 */
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Vehicles;

namespace Simulation.Tests.Harbour;

/// <summary>
/// The coaster takes 25 iron to Norwick: 10 km there and back at 20 knots are 972 seconds, and another minute in port there.
/// It needs 8 of the 10 units of fuel that its tank holds.
/// </summary>
public sealed class VoyageTests
{
    private TestWorld _world = null!;
    private SeaportData _seaport = null!;
    private ShipData _ship = null!;
    private int _quarry;

    private SandboxData Sandbox => _world.Sandbox;
    /// <summary>
    /// Looked up at each use, so that it shows what the port holds at that moment, also after a
    /// level-up.
    /// </summary>
    private SeaportSlot Slot => _seaport.TradeSlots[0];

    [TearDown]
    public void TearDown() => _world.Dispose();

    [TestCase(true)]
    [TestCase(false)]
    public void AShipLoadsSailsAndBringsBackItsReward(bool isClient)
    {
        Enter(isClient);
        _seaport.AcceptTradeDeal(_ship, 0, 0);
        Assert.That((Slot.State, Slot.Ship, _ship.Seaport, _ship.FuelRequirement), Is.EqualTo((TradeDealStatus.InProgress, _ship, _seaport, 8)));

        for (var i = 0; i < 4; i++) SendLorry();
        // Time enough for the lorries to bring all 25 iron. The request is then complete, but the
        // ship still waits, because it has no fuel yet.
        Run(seconds: 200);
        Assert.That((_ship.Requests[0].IsCompleted, _ship.ShowRefuel, _ship.Voyage!.IsStarted), Is.EqualTo((true, true, false)));
        // The tank holds 10 units, so only 10 of these 15 go in. The departure takes 8 of them,
        // which leaves the 2 that are checked after one second.
        _ship.AddFuel(15);
        Run(seconds: 1);
        Assert.That((_ship.CurrentFuel, _ship.Voyage.IsStarted), Is.EqualTo((2, true)));

        // One way of 5 km takes 486 seconds and the stay in port ends at 546. After 1 + 530
        // seconds the ship is therefore still lying there, with half of its 10 km done.
        Run(seconds: 530);
        Assert.That(_ship.Voyage.TraversedDistance, Is.InRange(5000, 5003), "it lies in the port of Norwick");
        Slot.Claim(Sandbox);
        Assert.That(Slot.Ship, Is.EqualTo(_ship), "nothing to claim yet");
        // This makes 1 + 530 + 503 = 1034 seconds since the fuel came, just past the 972 + 60 =
        // 1032 that the voyage needs.
        Run(seconds: 503);
        Assert.That(_ship.ShowVoyageCompleted);
        _ship.ClaimVoyage();

        // 25 for the way, 25 x 3 for the iron, 10 x 2 for the fuel.
        Assert.That((_world.Player.Coins, _world.Player.Tokens[PlayerToken.TokenType.Voyage]), Is.EqualTo((25 + 75 + 20, 3)));
        // The server has the next deal ready; the other side waits for it.
        Assert.That(Slot.State, Is.EqualTo(isClient ? TradeDealStatus.Finished : TradeDealStatus.InDelay));
        // A bare null has no type inside a tuple; default(ShipData) gives it one, so that both
        // tuples can be compared.
        Assert.That((Slot.Ship, _ship.IsAvailable, _ship.RoadConnections.Count), Is.EqualTo((default(ShipData), true, 0)));
        Assert.That((_seaport.NoShipsInDocks, Slot.IsPending), Is.EqualTo((true, isClient)));
    }

    [Test]
    public void AnAbortedVoyageLeavesTheFuelOnBoard()
    {
        Enter(isClient: true);
        _seaport.AcceptTradeDeal(_ship, 0, 0);
        var lorry = SendLorry();
        // Less than the 8 units that the voyage needs, so the ship is still in the dock when the
        // voyage is aborted.
        _ship.AddFuel(5);

        // Aborting has to clean up on three sides: the ship loses voyage and requests, the slot
        // its deal, and the lorry that was under way its route.
        _ship.AbortVoyage();

        Assert.That((_ship.CurrentFuel, _ship.Voyage, _ship.Requests.Count, lorry.Route), Is.EqualTo((5, default(Voyage), 0, default(RouteData))));
        Assert.That((Slot.State, Slot.TradeDeal, _seaport.NoShipsInDocks), Is.EqualTo((TradeDealStatus.Finished, default(TradeDeal), true)));
    }

    /// <summary>All docked ships lie on the port's road, so the way to one of them leads past the others.</summary>
    [TestCase(true)]
    [TestCase(false)]
    public void ALorryDrivesOnWhenTheShipThatItIsPassingLeaves(bool isLoaded)
    {
        Enter(isClient: true);
        // The second ship needs the second dock, which the port gets with this level.
        _seaport.TryLevelUp();
        var other = ShipData.Create(Sandbox, new ShipCreationParam { ID = 5002, Level = 1, Type = "Coaster" });
        _seaport.AcceptTradeDeal(_ship, 0, 0);
        _seaport.AcceptTradeDeal(other, 1, 1);
        var lorry = SendLorry(to: other);
        // Gives up after 1000 steps, which are 200 seconds. The assertion behind the loop tells a
        // lorry that was caught passing from a search that ran out.
        for (var i = 0; i < 1000 && !IsPassing(); i++) _world.Step();
        Assert.That(IsPassing());

        _ship.AbortVoyage();
        Run(seconds: 600);

        Assert.That(_world.TakeErrors(), Is.Empty);
        Assert.That(other.Requests[0].IsCompleted);

        // The comparison with zero binds tighter than ==, so this reads (CargoCount > 0) ==
        // isLoaded: one case catches the lorry with iron on board, the other one without.
        bool IsPassing() => lorry.IsHeadingTo(_ship) && lorry.CargoCount > 0 == isLoaded;
    }

    /// <summary>The captain writes when something happens, and in advance what will be read on the way.</summary>
    [Test]
    public void TheCaptainKeepsALog()
    {
        using var assets = new GameAssets();
        Enter(isClient: true);
        _seaport.AcceptTradeDeal(_ship, 0, 0);
        // Hands over the whole cargo at once, without lorries, so that loading and refuelling both
        // fall into minute 0.
        _ship.TransportablesArrived(_ship.Requests[0], TestWorld.Cargo("Iron"), 25, out _);
        _ship.AddFuel(10);
        // A single step is enough to start the voyage, and with it the entries up to minute 16 are
        // in the log already, dated ahead.
        _world.Step();

        var lines = _ship.VoyageLog!.Entries.ConvertAll(entry => (Name: entry.Log["Entries/".Length..], Minute: (entry.Timestamp - TestWorld.Start).MinutesUncapped));
        // The remarks on the way are taken out of the fixed list below, and only their number and
        // their uniqueness are checked.
        var remarks = lines.FindAll(line => line.Name.Contains("NEAR_HARBOR_") || line.Name.Contains("TRAVEL_FLAIR_"));
        Assert.That(lines.Except(remarks).Select(line => $"{line.Minute} {line.Name}"), Is.EqualTo(new[]
        {
            "0 PRE_VOYAGE_LOAD_TRANSPORTABLES",
            "0 PRE_VOAYGE_LOADING_DONE",
            "0 PRE_VOAYGE_REFUEL_WAIT",
            "0 PRE_VOAYGE_REFUEL_DONE",
            "0 VOAYGE_START_01",
            "7 AT_DESTINATION_HARBOR_01",
            "7 AT_DESTINATION_HARBOR_02",
            "8 AT_DESTINATION_HARBOR_03",
            "8 AT_DESTINATION_HARBOR_04",
            "16 VOAYAGE_END_01",
        }));
        Assert.That(remarks.Select(line => line.Name), Is.Unique);
        // Tuples compare by their first item and then by the second. Both bounds begin with 3, so
        // there must be exactly 3 remarks near a harbour, and 6 to 11 remarks in all.
        Assert.That((remarks.Count(line => line.Name.StartsWith("NEAR")), remarks.Count), Is.InRange((3, 6), (3, 11)));

        // The text is not equal to the one in the log but only contains it, and still the log must
        // not grow.
        _ship.VoyageLog.AddEntry(TestWorld.Start, "Entries/VOAYGE_START_01 again");
        Assert.That(_ship.VoyageLog.Entries, Has.Count.EqualTo(lines.Count));
    }

    [Test]
    public void NamesInTheLogAreFilledInOnce()
    {
        using var assets = new GameAssets();
        Enter(isClient: true);
        _seaport.AcceptTradeDeal(_ship, 0, 0);
        // A value that looks like a placeholder itself. It must come out as it stands; filling it
        // in again would never come to an end.
        _ship.VoyageLog!.LocalizationLogPairParams["echo"] = "{echo}";

        var shown = _ship.VoyageLog.UpdateLogParams([new() { Log = "{Transportable_Count} for {city_name}, {echo} {nobody}." }]);

        Assert.That(shown[0].Log, Is.EqualTo("25 for Norwick, {echo} ."));
        // The unknown name becomes an empty text, which leaves the blank before the full stop, and
        // is reported once.
        Assert.That(_world.TakeErrors(), Has.One.Contains("not contain key").And.One.Contains("nobody"));
    }

    /// <summary>A saved voyage goes on from its middle. A deal that names something lost gives way to another one.</summary>
    [TestCase("", true)]
    [TestCase("city", false)]
    [TestCase("ship", false)]
    [TestCase("seaport", false)]
    public void AVoyageSurvivesASave(string gone, bool goesOn)
    {
        Enter(isClient: false);
        // The player's clock was a little ahead: here the slot still had to wait.
        _seaport.SetupTradeDeal(Slot.TradeDeal!, 0, hasDelay: true);
        _seaport.AcceptTradeDeal(_ship, 0, 0);
        _ship.TransportablesArrived(_ship.Requests[0], TestWorld.Cargo("Iron"), 25, out _);
        _ship.AddFuel(10);
        Run(seconds: 50);
        // Taken in the middle of the voyage. The text serves both as the save that is loaded and
        // as the measure for the state after loading.
        var text = JSON.To(new SandboxData.Serialized(Sandbox));
        var data = JSON.From<SandboxData.Serialized>(text)!;
        if (gone == "city") data.Ships[0].Voyage!.TradeCityType = "Atlantis";
        if (gone == "ship") data.Ships[0].Type = "Submarine";
        // The port has ID 5000, so no port answers to 4.
        if (gone == "seaport") data.Ships[0].SeaportID = 4;

        var again = new SandboxData(data, _world.Player, false);

        // Saving the loaded world again must give the same text, so anything that gets lost or
        // changed while loading shows up here.
        if (goesOn) Assert.That(JSON.To(new SandboxData.Serialized(again)), Is.EqualTo(text));
        Assert.That(_world.TakeErrors(), Has.Length.EqualTo(goesOn ? 0 : 1));
        Assert.That(again.Seaports[0].TradeSlots[0].State, Is.EqualTo(goesOn ? TradeDealStatus.InProgress : TradeDealStatus.Ready));
        Assert.That(again.Seaports[0].NoShipsInDocks, Is.EqualTo(!goesOn));
        // The state must also outlast a first tick: a ship that sails on stays taken and keeps its
        // one road connection, a freed one has none.
        again.PhysicsTick(Timekeeper.StepInterval);
        Assert.That(again.ShipList.All(ship => ship.IsAvailable == !goesOn && ship.RoadConnections.Count == (goesOn ? 1 : 0)));
    }

    [Test]
    public void ALargerPortKeepsWhatGoesOn()
    {
        Enter(isClient: true);
        _seaport.AcceptTradeDeal(_ship, 0, 0);
        // The second call fails because the port has no further level. The first adds a dock and a
        // third slot, which on the client is pending until a deal arrives.
        Assert.That((_seaport.TryLevelUp(), _seaport.TryLevelUp()), Is.EqualTo((true, false)));

        Assert.That((_seaport.GetShipOnDock(0), _seaport.ShipCapacity, Slot.Ship), Is.EqualTo((_ship, 2, _ship)));
        Assert.That(_seaport.TradeSlots.Select(slot => slot.IsPending), Is.EqualTo(new[] { false, false, true }));
        // A docked ship hangs on the road through its port, so it must lose its connection with
        // the port and be reachable from the quarry again afterwards.
        _seaport.DisconnectRoad(Sandbox.Roads[0]);
        Assert.That(_ship.RoadConnections, Is.Empty);
        _seaport.ConnectToRoad(Sandbox.Roads[0]);
        Assert.That(_world.Node(_quarry).GetHeadingTo(_ship), Is.Not.Null);
    }

    /// <summary>
    /// Builds the scene: a road of 100 m with the quarry at one end and the port at the other, a
    /// ship, and deals in the first two slots. The port is connected before any ship docks, and
    /// without delay the deals can be accepted at once.
    /// </summary>
    private void Enter(bool isClient)
    {
        _world = new() { IsClient = isClient };
        var road = _world.AddRoad(new(200, 0, 300), new(250, 0, 300), new(300, 0, 300));
        _quarry = _world.AddFacility("Quarry", new(200, 0, 300), (road, 0));
        _world.Data.Facilities[0].Storage["Iron"] = 1000;
        // The reward counts on this value: 25 iron at 3 coins make 75.
        TestWorld.Cargo("Iron").Value = 3;

        _seaport = SeaportData.Create(Sandbox, new SeaportCreationParam { ID = 5000, Level = 1, Position = new(300, 0, 300), Type = "Port" });
        _seaport.ConnectToRoad(Sandbox.Roads[0]);
        _ship = ShipData.Create(Sandbox, new ShipCreationParam { ID = 5001, Level = 1, Type = "Coaster" });
        for (var i = 0; i < 2; i++) _seaport.SetupTradeDeal(TradeManager.GenerateTradeDeal(Sandbox, _seaport)!, i, hasDelay: false);
    }

    /// <summary>
    /// Sends a new lorry to and fro between the quarry and a ship, by default the one in _ship. The
    /// ship must have been created, since the route names it by its ID.
    /// </summary>
    private VehicleData SendLorry(ShipData? to = null)
    {
        var lorry = VehicleData.Create(Sandbox, new() { ID = Sandbox.AllocateUniqueNodeID(), Level = 1, Type = "Lorry", Fuel = 600 });
        lorry.ChangeRoute(new() { Path = [_quarry, (to ?? _ship).ID], TransportableType = "Iron" });
        return lorry;
    }

    /// <summary>
    /// A second has five steps.
    /// </summary>
    private void Run(int seconds) => _world.Step(seconds * 5);
}
