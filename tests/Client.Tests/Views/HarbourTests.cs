/*
 * Checks how a seaport and its ships look while the model changes beneath them: voyages, an
 * enlarged port, ships called back, colour and parking spots. Each test gets a fresh LivingQuillow
 * with a port of level 2, and Close disposes of it. The tests act on the model, let frames pass
 * where the view needs them, and then read positions, renderers and children of the view.
 */
using Client.Country;
using Client.Views;
using Engine.Drawing;
using Simulation.Harbour;

namespace Client.Tests.Views;

public class HarbourTests
{
    private LivingQuillow _quillow = null!;
    private SeaportData _port = null!;

    [SetUp]
    public void Open()
    {
        _quillow = new();
        _port = _quillow.Company.OpenSeaport(level: 2);
    }

    [TearDown]
    public void Close() => _quillow.Dispose();

    [Test]
    public void AShipSailsOutOfSightAndComesHomeForTheEndOfItsVoyage()
    {
        var ship = _port.DockedShips[1]!;
        var (view, dock) = (ship.ClientScript!, _port.ClientScript!.GetShipPosition(1));
        Vector3 Place() => view.ShipMovement.Object.Position;
        bool IsSeen() => view.ShipMovement.Object.GetBelow<Renderer>().Any();

        Assert.That((view.IsVisible, IsSeen(), Vector3.Distance(Place(), dock)), Is.EqualTo((true, true, 0)));
        float farthest = 0, longest = 0;
        var last = Place();
        void Follow()
        {
            farthest = MathF.Max(farthest, Vector3.Distance(Place(), dock));
            longest = MathF.Max(longest, Vector3.Distance(Place(), last));
            last = Place();
        }
        _quillow.Run((int)view.SinglePathTime + 10, Follow);
        // The ship has to get far away in small steps: a leap of 0.2 m or more between two frames
        // means that it was moved at once instead of sailing.
        Assert.That((farthest > 100, longest < 0.2f, IsSeen()), Is.EqualTo((true, true, false)), $"{farthest} m away, {longest} m in a frame");

        // Skips most of the voyage in whole minutes but stops before the way home, which has to be
        // seen in frames. With 600 s left and a path of 40 s, 555 / 60 gives 9 minutes and leaves
        // 60 s.
        _quillow.Company.Work(minutes: (int)((ship.Voyage!.GetRemainingTime(ship).Seconds - view.SinglePathTime - 5) / 60));
        while (!ship.Voyage.IsCompleted) _quillow.Run(seconds: 1);
        _quillow.Run(seconds: 5);
        Assert.That((IsSeen(), view.ShipMovement.IsSimulate), Is.EqualTo((true, false)));
        Assert.That(Vector3.Distance(Place(), dock), Is.LessThan(3), "it lies where its cargo is waited for");
    }

    [Test]
    public void AnEnlargedPortKeepsItsOldQuaysForTheShipsThatLieThere()
    {
        int Models() => _port.ClientScript!.Object.Children.Count;
        _port.TryLevelUp();
        Assert.That(Models(), Is.EqualTo(2));
        // The old model may go once no trade slot holds a ship, which is why the count falls from
        // 2 to 1.
        foreach (var slot in _port.TradeSlots.FindAll(slot => slot.Ship is not null)) slot.Abort(_quillow.World);
        _quillow.Host.Frame(2);
        Assert.That(Models(), Is.EqualTo(1));
        Assert.That(_quillow.World.ShipList.Any(ship => ship.ClientScript!.IsVisible), Is.False);
    }

    [Test]
    public void AShipCalledBackFromTheSeaIsSeenAtItsNextDock()
    {
        var ship = _port.DockedShips[1]!;
        var view = ship.ClientScript!;
        bool IsSeen() => view.ShipMovement.Object.GetBelow<Renderer>().Any();
        _quillow.Run((int)view.SinglePathTime + 10);
        Assert.That(IsSeen(), Is.False);

        _port.TradeSlots.Find(slot => slot.Ship == ship)!.Abort(_quillow.World);
        _port.DockShipToIndex(ship, 1);

        Assert.That((IsSeen(), view.ShipMovement.Object.Position), Is.EqualTo((true, _port.ClientScript!.GetShipPosition(1))));
    }

    [Test]
    public void AChosenPortStaysInColourWhenItIsEnlarged()
    {
        var view = _port.ClientScript!;
        view.ExcludeGrayout();
        _port.TryLevelUp();
        _quillow.Host.Frame();
        var values = new MaterialValues();
        foreach (var renderer in view.Object.GetBelow<Renderer>())
        {
            renderer.GetValues(values);
            // A renderer without the value reads as 1 and fails, so a part that was left out can't
            // pass as coloured.
            Assert.That(values.GetFloat(GrayoutHelper.GrayoutID, missing: 1), Is.Zero, renderer.Object.Name);
        }
    }

    [Test]
    public void VehiclesParkBesideTheirShipInTurn()
    {
        var (port, ship) = (_port.ClientScript!, _port.DockedShips[0]!);
        // Four requests for three spots show that they are handed out in a circle: the fourth is
        // the first again.
        var spots = Enumerable.Range(0, 4).Select(_ => port.GetParkingTransform(ship)!).ToList();
        Assert.That((spots.Distinct().Count(), spots[3]), Is.EqualTo((3, spots[0])));
        Assert.That(spots.Max(spot => Vector3.Distance(spot.Position, port.GetShipPosition(0))), Is.LessThan(25));
        Assert.That(port.GetParkingTransform(_quillow.World.ShipList[^1]), Is.Not.AnyOf(spots));
    }
}
