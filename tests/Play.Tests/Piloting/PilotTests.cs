/*
 * Tests the pilot itself, on which the other played tests rely: that it finds and clicks what is
 * there, and that it reports what is wrong. Some tests build their own small interface, a
 * scrolling Shelf or keys hung over towns, so that the right answer is known beforehand. Others
 * provoke an error and check either the thrown PilotException, through AssertFails, or the trouble
 * that Expect is told to look for. The last ones play a grown company and a guest through cuts,
 * skipped days and restarts.
 */
using Client.Cameras;
using Client.Widgets;
using Engine.Cameras;
using Engine.Interface;
using Engine.Logs;
using Engine.Scenes;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Play.Tests.Piloting;

/// <summary>Whoever trusts the pilot must be sure that it finds what is there, and doesn't overlook what is wrong.</summary>
public sealed class PilotTests : PlayedTest
{
    [Test]
    public void ItFindsThingsByTextAndNameAndSaysWhatIsInTheWay()
    {
        var pilot = Start(new PilotOptions { DisableTutorial = true });
        var shelf = Shelf.Create(Canvases.For(ScreenOrder.Prompts));

        // Fifty rows of 80 with gaps of 8 share a list about 420 high, so fewer than five fit. The
        // pilot has to scroll down to crate 37 and back up to crate 2.
        pilot.Click("Crate 37 > Take");
        pilot.Click("Crate 2 > Take");
        pilot.Click("Shelf.Done");
        Assert.That(shelf.Deeds, Is.EqualTo(["37", "2", "done"]));

        AssertFails(() => pilot.Click("Crate 99"), "There is no \"Crate 99\"");
        // Crate 4 has its key switched off by the shelf, so the message must tell a missing part
        // from a missing row.
        AssertFails(() => pilot.Click("Crate 4 > Take"), "\"Crate 4\" is there, but has no \"Take\"");
        shelf.Done.Button.Interactable = false;
        AssertFails(() => pilot.Click("Done"), "is switched off");
        shelf.Done.Button.Interactable = true;
        // Lays an invisible catcher over the whole canvas. The pilot must name it instead of
        // claiming that the click succeeded.
        Part.Add<Touchable>(Canvases.For(ScreenOrder.RewardFlights), "forgotten glass").Filling();
        AssertFails(() => pilot.Click("Done"), "forgotten glass takes the click");
        // None of the failed clicks may have reached a key, so the three deeds from the start are
        // still all.
        Assert.That(shelf.Deeds, Has.Count.EqualTo(3));
    }

    [Test]
    public void ItTypesDragsAndTravelsToWhatHangsOverTheMap()
    {
        var pilot = Start(company: 20);
        var field = Field.Create(Canvases.For(ScreenOrder.Prompts), "Your name").At(Alignment.UpperCenter, 0, 200, 400, 56);
        List<string> clicked = [];
        // Each key notes the name of its town, which shows that the pilot travelled to the right
        // one and not just to any key called Greet.
        foreach (var town in pilot.World.Cities) HangKeyOver(town.Position).Clicked.Add(() => clicked.Add(town.GetLocalizedName()));

        pilot.Click("@Port Aurora > Greet");
        pilot.Click("@Firwick > Greet");
        Assert.That(clicked, Is.EqualTo(["Port Aurora", "Firwick"]));

        List<Vector3> touched = [];
        TerrainRenderer.OnWorldTouch += touch => touched.Add(touch.TouchPoint);
        Vector3 meadow = new(520, 0, 700);
        pilot.ClickGround(meadow);
        Assert.That(Vector3.Distance(touched.Single(), meadow), Is.LessThan(0.5f));

        // The ground has to follow the hand: the meadow's pixel should end where the drag ended,
        // within 25 pixels.
        var goal = pilot.PixelOf(meadow) + new Vector2(-150, 60);
        pilot.Drag(pilot.PixelOf(meadow), goal);
        Assert.That(Vector2.Distance(pilot.PixelOf(meadow), goal), Is.LessThan(25));

        pilot.Click("Your name");
        pilot.Type("Mira");
        // Selects the whole text, so that the second name replaces the first instead of being
        // added to it.
        pilot.Press("Control+A");
        pilot.Type("Otto");
        Assert.That(field.Text, Is.EqualTo("Otto"));
    }

    [Test]
    public void ItNoticesErrorsFlawsAndEndsThatDiffer()
    {
        var pilot = Start(company: 3);
        Log.Error("a wheel has come off");
        pilot.Expect("a wheel has come off");

        var shelf = Shelf.Create(Canvases.For(ScreenOrder.Prompts));
        shelf.Done.Clicked.Add(() => shelf.Done.Caption.Text = "{0} left");
        pilot.Click("Done");
        pilot.Expect("UnfilledPlaceholder");

        // Changes the coins at one end only, so that Agree has a difference to find. They are put
        // back below, because the ends must match again for the rest of the test.
        pilot.Owner.Coins++;
        AssertFails(pilot.Agree, "The ends differ in Player.Coins");
        pilot.Expect("Player.Coins");
        pilot.Owner.Coins--;

        // A negative amount is refused, and the refusal must be noticed once time has run.
        pilot.World.SendEvent.AddCoins(-5);
        pilot.Play(1);
        pilot.Expect("refuses AddCoins");
    }

    [Test]
    public void AGrownCompanyHasEverythingAndLivesThroughDaysCutsAndRestarts()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => world.Player!.Notes = 4321 });
        var world = pilot.World;
        Assert.That(pilot.Owner.Notes, Is.EqualTo(4321));
        Assert.That(world.VehicleList.Select(lorry => lorry.Route is null), Does.Contain(true).And.Contain(false));
        var factory = world.FacilityList.First(facility => facility.Exports[0].Requirements.Count > 0);
        SandboxDataChildNode[] connected = [factory, world.Warehouses[0], world.BusStops[0], world.GasStations[0], world.Seaports[0]];
        // A heading that isn't null means that a way leads from the place to the town.
        Assert.That(connected.Select(place => place.GetHeadingTo(world.Cities[0])), Has.None.Null);
        Assert.That(world.ShipList, Is.Not.Empty);
        foreach (var thing in (SandboxDataChildEntity[])[.. connected, world.Roads[0], world.PlaceableBuildingList[0], world.BrokenVehicles[0]])
            Assert.That(() => pilot.Locate(thing), Throws.Nothing);

        var (coins, start) = (pilot.Owner.Coins, pilot.Now);
        pilot.CutLink();
        pilot.Play(15);
        pilot.MendLink();
        pilot.Skip(TimeSpan.FromDays(2));
        Assert.That(pilot.World, Is.SameAs(world));
        Assert.That(pilot.Owner.Coins, Is.GreaterThan(coins));

        pilot.Restart(TimeSpan.FromDays(1));
        Assert.That(pilot.World, Is.Not.SameAs(world));
        // Two skipped days and one day of restart make 72 hours. Dividing by the 3,600,000
        // milliseconds of an hour drops the seconds played in between.
        Assert.That((Timekeeper.CurrentPhysicsStamp - start).Milliseconds / 3_600_000, Is.EqualTo(72));
    }

    [Test]
    public void AFailureHasItsPictureAlsoInAScriptThatOurFontsLack()
    {
        var pilot = Start(new PilotOptions { DisableTutorial = true, Language = "ja", Size = (640, 360) });

        Assert.That(pilot.Fail("Look").Message, Does.Contain(".png").And.Not.Contain("no picture"));
    }

    [Test]
    public void AGuestPlaysBesideTheHostAndHisFailureIsTheTests()
    {
        var pilot = Start(company: 15);
        Assert.That(pilot.World.EntityContainers, Is.Not.Empty, "the ruin still stands");
        var guest = pilot.Invite(company: 3);
        var start = pilot.Now;

        // The guest skips an hour, and the host's clock is checked below: time moves for both.
        guest.Do("skip 1\nplay 5");
        pilot.Play(20);
        guest.Do("agree");
        pilot.Restart();

        Assert.That(pilot.Now - start, Is.GreaterThan(QelTimespan.FromHours(1)));
        Assert.That(guest.Do("map"), Does.Contain("Merribrook"));
        // A guest's failure must come out of Do as an exception here, or the test would pass over
        // it.
        AssertFails(() => guest.Do("click @Seaport"), "There is no \"Seaport\" on the map");
    }

    private static Key HangKeyOver(Vector3 place)
    {
        // The sign is turned like the overlay camera, so it faces the viewer. At a scale of 0.2
        // the key of 200 by 56 measures 40 by 11.2 in the world, 60 above the place.
        var camera = CameraScript.Instance.OverlayCamera;
        var canvas = new SceneObject("sign") { Layer = Layers.Ui };
        canvas.Add<UiRect>();
        canvas.Add<HitReceiver>();
        canvas.Add(new UiCanvas { IsWorld = true, Camera = camera });
        (canvas.Position, canvas.Rotation, canvas.LocalScale) = (place + Vector3.Up * 60, camera.Object.Rotation, Vector3.One * 0.2f);
        return Key.Create(canvas, Tone.Green, "Greet").Centered(200, 56);
    }

    /// <summary>
    /// TypeOf demands exactly this exception type, so some other error with similar words doesn't
    /// count.
    /// </summary>
    private static void AssertFails(Action deed, string words) => Assert.That(deed, Throws.TypeOf<PilotException>().With.Message.Contains(words));

    private sealed class Shelf : Component
    {
        /// <summary>
        /// Filled by Create right after the component is added, so it is null only in between.
        /// </summary>
        public Key Done = null!;

        public List<string> Deeds { get; } = [];

        public static Shelf Create(Spot parent)
        {
            var shelf = Part.Plate(parent, "dialog").Centered(600, 500).Object.Add<Shelf>();
            shelf.Done = Key.Create(shelf, Tone.Green, "Done").At(Alignment.LowerCenter, 0, 10, 200, 56);
            shelf.Done.Clicked.Add(() => shelf.Deeds.Add("done"));
            var list = ListFrame.Create(shelf, ListDirection.Down, 8, CreateRow).Filling(bottom: 80);
            // Fills the row for a zero-based place, so place 36 is crate 37. The list is used
            // inside its own callback, which works because it is assigned before Init is called.
            list.Init(50, (_, place) =>
            {
                var (row, crate) = (list.NewItem()!, place + 1);
                row.Object.GetFirstBelow<Label>()!.Text = $"Crate {crate}";
                // Searches inactive keys too, since a row that showed crate 4 before has its key
                // switched off.
                var take = row.Object.GetFirstBelow<Key>(evenInactive: true)!;
                take.SetActive(crate != 4);
                // Drops what an earlier use of the row has added; otherwise one click could note
                // two crates.
                take.Clicked.Clear();
                take.Clicked.Add(() => shelf.Deeds.Add($"{crate}"));
                return row;
            });
            return shelf;
        }

        private static Image CreateRow(Spot parent)
        {
            var row = Part.Plate(parent, "card").Centered(560, 80);
            TextStyle.Body.Write(row).Filling(left: 20, right: 200);
            Key.Create(row, Tone.Blue, "Take").At(Alignment.MiddleRight, 10, 0, 160, 56);
            return row;
        }
    }
}
