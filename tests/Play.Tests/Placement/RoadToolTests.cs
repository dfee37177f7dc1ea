/*
 * Plays the road tool: drawing by drag or by two clicks, bending, snapping to junctions and towns,
 * refusals, proposed roads, buying missing coins and the tutorial's hooks. Most tests choose the
 * road product, draw with the pilot, read the draft through Tool and Knots, and let Build confirm
 * it and return the finished road. The tool is a shared instance and Knots needs an open draft, so
 * a draft that is not built is closed or cancelled before the next one starts. One test leaves the
 * pointer out and drives the tool with seeded random ends, to hold what it allows against what the
 * world accepts.
 */
using Client.Cameras;
using Client.Flows;
using Client.Overlays;
using Client.Placement;
using Client.Placement.Products;
using Client.Placement.Roads;
using Client.Routes;
using Client.Tutorial;
using Client.Views;
using Client.Widgets;
using Engine.Pointing;
using Simulation.Configuration;
using Simulation.Roads;
using Simulation.Roads.Rules;

namespace Play.Tests.Placement;

public sealed class RoadToolTests : BuildingSiteTest
{
    /// <summary>On the old road that leaves Tansy Green to the south-west.</summary>
    private static readonly Vector3 OnOldRoad = At(511, 655);

    private static RoadBuildNodeTappingScript Tool => RoadBuildNodeTappingScript.Instance;
    /// <summary>
    /// Throws when no draft is open. The first and last knots are the road's ends, and index 2 is
    /// the middle knot by which the tests bend it.
    /// </summary>
    private static List<Vector3> Knots => Tool.Draft!.Spline.Knots;

    [Test]
    public void RoadsAreDraggedClickedAndBent()
    {
        StartWithParkedLorries();
        var creamley = Pilot.World.Cities.Single(city => city.Position == At(568, 604));

        // what lies between a click on a town's houses and its middle, or the road beside the town, is no road yet
        foreach (var house in (Vector3[])[At(588, 604), At(596, 604), At(548, 758), At(568, 758)])
        {
            Choose(new RoadBuildProduct());
            Pilot.ClickGround(house);
            IsRefused("General/BUILD_ERROR_ROAD_TOO_SHORT");
            CloseEverything();
        }

        // from a road to a town, and bent by its middle
        Choose(new RoadBuildProduct());
        Pilot.DragGround(OnOldRoad, At(540, 640), creamley.Position);
        var straight = Tool.Cost;
        Pilot.DragGround(Knots[2], At(552, 643));
        Assert.That(Tool.Cost, Is.GreaterThan(straight));
        // Has to undo the bend completely: the cost must equal that of the straight road again,
        // and the draft must still be allowed.
        Tool.ResetTools();
        Assert.That((Tool.Cost, Tool.Status), Is.EqualTo((straight, PlacementStatus.Allowed)));
        Pilot.DragGround(Knots[2], At(552, 643));
        var toTown = Build();
        Assert.That(creamley.GetHeadingTo(Pilot.World.Cities[0]), Is.Not.Null);
        // The finished road has to pass within 1 of the place its middle was dragged to, so the
        // bend survived the building.
        Assert.That(Vector3.Distance(toTown.GetClosestWorldPoint(At(552, 643)), At(552, 643)), Is.LessThan(1));

        // the second click reaches as far as the picture; a place that has its road is named
        Choose(new RoadBuildProduct());
        Pilot.LookAt(At(600, 690));
        Pilot.ClickGround(OnOldRoad);
        Assert.That(Tool.Tools[0].Grip.Knob.Sprite!.Name, Does.Not.Contain("red").IgnoreCase, "one click is no mistake");
        Pilot.Tap(Pilot.PixelOf(At(660, 735)));
        // The two places lie about 169 apart, so 130 proves the long reach and still leaves slack
        // for ends that snap a little aside.
        Assert.That(Vector3.Distance(Knots[0], Knots[^1]), Is.GreaterThan(130));
        CloseEverything();

        // by two clicks, from that junction to nowhere, across the ford
        Choose(new RoadBuildProduct());
        // Clicks nearly 3 beside the old spot, so the start has to snap. SameAs then asks for the
        // very node of the first road, not a new one close to it.
        Pilot.ClickGround(OnOldRoad + At(-2, 2));
        Pilot.ClickGround(At(438, 668));
        // This is a warning and no refusal: the road has one loose end, and Build still goes
        // through.
        Pilot.Sees("General/BUILD_WARNING_PARTIALLY_CONNECTED_ROAD");
        var overFord = Build();
        Assert.That(overFord.Nodes[0], Is.SameAs(toTown.Nodes[0]));
        Assert.That(overFord.ClientScript!.BridgeWalls.Mesh, Is.Not.Null);

        // four roads meet at a junction, and no more
        var crossing = At(580, 690);
        // The order matters. The first road reaches the old one near (536, 707) and so connects
        // the crossing; a road between two loose ends would be refused.
        foreach (var end in (Vector3[])[At(536, 707), At(590, 715), At(608, 680), At(570, 665)])
        {
            Choose(new RoadBuildProduct());
            Pilot.DragGround(crossing, end);
            Build();
        }

        Choose(new RoadBuildProduct());
        Pilot.DragGround(crossing, At(615, 705));
        // A fifth road would exceed the four that a junction takes.
        IsRefused("General/BUILD_ERROR_ROAD_JUNCTION_TOO_MANY_ROADS");
        Pilot.Restart();
    }

    [Test]
    public void AStraightRoadTakesClicks()
    {
        StartWithParkedLorries();
        Choose(new RoadBuildProduct());
        Pilot.DragGround(OnOldRoad, At(530, 630));
        var road = Build();
        // Takes points at 30, 50 and 70 percent of the road. Escape drops the selection, so each
        // click has to select the road anew.
        foreach (var share in (float[])[0.3f, 0.5f, 0.7f])
        {
            Pilot.ClickGround(road.GetWorldPoint(share));
            Assert.That(UIOverlayManager.Instance.Get(road.ClientScript), Has.Property("IsSelected").True, $"at {share}");
            Pilot.Press("Escape");
        }

        // a town without a road says so, and a road that leaves too close beside the first is told what helps
        var creamley = Pilot.World.Cities.Single(city => city.Position == At(568, 604));
        Pilot.Click(creamley);
        Pilot.Sees(Term.Of("General/ROAD_MISSING_DESC", creamley.GetLocalizedName()).Text);
        Assert.That(BackButtonManager.Instance.Top, Is.Null, "it opens nothing");
        Choose(new RoadBuildProduct());
        Pilot.DragGround(creamley.Position, OnOldRoad);
        // From the old road the first one heads along (19, -25) and this one along (57, -51), only
        // some 11 degrees apart.
        IsRefused("Building/HINT_FLAT_ANGLE");
        // Seen from the old road the middle now lies along (37, 1), which opens the angle to more
        // than 50 degrees, and the road can be built.
        Pilot.DragGround(Knots[2], At(548, 656));
        Build();
        Assert.That(creamley.GetHeadingTo(Pilot.World.Cities[0]), Is.Not.Null);
    }

    [Test]
    public void TheRoadThatABuildingLacksIsProposedInPlaceOfAnOpenTray()
    {
        StartWithParkedLorries();
        var farm = Pilot.World.FacilityList.Single(static place => place.ID == 112);
        Pilot.World.SendEvent.RoadRemovalIntent(farm.RoadConnections[0].Road);
        // The removal is sent as an event and takes effect later, so the test plays on until the
        // farm has lost its connection.
        Pilot.PlayUntil(() => farm.RoadConnections.Count == 0);
        var town = Pilot.World.Cities[0];
        Pilot.ClickBubble(town, town.Requests.Find(static order => !order.IsNone)!.TransportableInfo);
        Pilot.Sees("UIRouteCreatorPanel");

        // The open route panel has to give way: Confirm works at once on the proposed road,
        // without a product being chosen.
        Pilot.Click(farm);
        Confirm();
        Assert.That(farm.RoadConnections, Has.Count.EqualTo(1));
    }

    [Test]
    public void ARoadThatIsDraggedIntoATownWithARoadJoinsThatOne()
    {
        StartWithParkedLorries();
        var farm = Pilot.World.FacilityList.Single(static place => place.ID == 112);
        Pilot.World.SendEvent.RoadRemovalIntent(farm.RoadConnections[0].Road);
        Pilot.PlayUntil(() => farm.RoadConnections.Count == 0);
        var hayfold = At(360, 604);
        Choose(new RoadBuildProduct());
        Pilot.DragGround(farm.Position, hayfold);
        // Gives the tool a moment to settle the draft before its status and end are read.
        Pilot.Play(0.1f);
        Assert.That(Tool.Status, Is.EqualTo(PlacementStatus.Allowed));
        // The tolerance is as wide as 50 because the end may settle on the road beside the town
        // instead of at the middle.
        Assert.That(Vector3.Distance(Knots[^1], hayfold), Is.LessThan(50));
        Build();
    }

    /// <summary>From afar a click reaches from the middle of a short lane to its junction.</summary>
    [Test]
    public void AnEndStaysInTheMiddleOfAShortLaneWhenItsJunctionWontDo()
    {
        StartWithParkedLorries();
        CameraScript.Instance.SetZoomRelative(1);
        var lane = Pilot.World.FacilityList.Single(static place => place.ID == 111).RoadConnections[0].Road;
        Choose(new RoadBuildProduct());
        Pilot.DragGround(OnOldRoad, lane.GetWorldPoint(0.5f));
        Pilot.Play(0.1f);
        // The end must stay within 1 of the lane's middle, and Build below shows that such an end
        // is accepted.
        Assert.That(Vector3.Distance(Knots[^1], lane.GetWorldPoint(0.5f)), Is.LessThan(1));
        Build();
    }

    [Test]
    public void EachRuleHasItsSentenceAndACancelLeavesNothing()
    {
        StartWithParkedLorries();
        var (coins, roads) = (Pilot.Owner.Coins, Pilot.World.Roads.Count);
        var farm = Pilot.World.FacilityList.Single(facility => facility.ID == 143);
        (string Sentence, Vector3 From, Vector3 To, Vector3? Middle)[] refused =
        [
            ("General/BUILD_ERROR_ROAD_NOT_CONNECTED", At(560, 690), At(600, 690), null),
            ("General/BUILD_ERROR_ROAD_TOO_SHORT", OnOldRoad, At(518, 652), null),
            ("General/BUILD_ERROR_ROAD_SAME_END_POINTS", OnOldRoad, At(536, 707), null),
            ("General/BUILD_ERROR_ROAD_INTERSECTING_ROADS", At(568, 604), At(495, 665), null),
            ("General/BUILD_ERROR_OUT_OF_BOUNDS", At(527, 688), At(445, 705), null),
            ("Creamley is in the way", OnOldRoad, At(603, 572), null),
            ("General/BUILD_ERROR_CONTROL_POINTS_TOO_CLOSE", OnOldRoad, At(570, 660), At(569, 660)),
            ("General/BUILD_ERROR_ROAD_TOO_STEEP_CURVE", At(568, 604), At(575, 660), At(580, 710)),
        ];

        // Every row draws its own draft and cancels it, so no refusal can carry over. Cancelling
        // must lead back to the road's page in the shop.
        foreach (var (sentence, from, to, middle) in refused)
        {
            Choose(new RoadBuildProduct());
            Pilot.DragGround(from, to);
            // Rows without a middle are judged as dragged. In the row with (569, 660) the bend
            // lies 1 from the end at (570, 660), hence too close.
            if (middle is { } bend) Pilot.DragGround(Knots[2], bend);
            IsRefused(sentence);
            Pilot.Click(Strip.CancelButton);
            Pilot.Sees("UIGameShop > General/ROAD_NAME");
        }

        // a town loses its ring when the road has left it, although something else is in the way now
        var ring = Pilot.World.Cities.Single(city => city.Position == At(568, 604)).ClientScript!.AreaBoundsIndicatorRenderer.Object;
        Choose(new RoadBuildProduct());
        Pilot.DragGround(OnOldRoad, At(603, 572));
        Assert.That(ring.ActiveSelf);
        // Moves the last knot straight through the tool, without the pointer. The town lets go of
        // its ring, while the mask still reports a collision.
        Tool.SnapAction(At(445, 705), Knots.Count - 1);
        Pilot.Play(0.1f);
        Assert.That((ring.ActiveSelf, Tool.StatusMask.HasFlag(BuildStatus.CollisionSomething)), Is.EqualTo((false, true)));

        // the rules mend every angle of this country
        Tool.Draft!.Status = BuildStatus.InvalidAngle;
        // The status was written into the draft by hand, so the strip must be refreshed before it
        // shows the sentence.
        Strip.Refresh();
        IsRefused("General/BUILD_ERROR_ROAD_INCORRECT_ANGLE");
        Tool.CancelAutoBuildRoad();
        // This way of cancelling closes placement altogether, unlike the strip's button, which
        // leads back to the shop.
        Assert.That((BackButtonManager.Instance.Top is null, UIManager.IsPlacementActive), Is.EqualTo((true, false)));

        // a building turns towards the road, and back when the end leaves it, also for what the other end holds
        Choose(new RoadBuildProduct());
        Pilot.DragGround(At(662, 628), farm.Position);
        Assert.That(farm.ClientScript!.Object.Rotation, Is.Not.EqualTo(Quaternion.Identity));
        Pilot.DragGround(Knots[^1], At(664, 624));
        // The cast gives null a type inside the tuple. Once the end is pulled away, the farm must
        // have no snap left and its old rotation back.
        Assert.That((Tool.SnapEnd, farm.IsSnapped, farm.ClientScript!.Object.Rotation), Is.EqualTo(((object?)null, false, Quaternion.Identity)));
        CloseEverything();

        // Covers the whole test: none of the drafts above may have cost a coin or left a road.
        Assert.That((Pilot.Owner.Coins, Pilot.World.Roads.Count), Is.EqualTo((coins, roads)));
        Assert.That(Pilot.World.DataChildNodeList.Where(node => node.IsSnapped), Is.Empty);
        Assert.That(Pilot.World.Cities.Where(city => city.ClientScript!.AreaBoundsIndicatorRenderer.Object.ActiveSelf), Is.Empty);

        // and things on the map hear clicks again
        Pilot.Click(Pilot.World.BusStops[0]);
        Pilot.Sees("Overlays/MOVE");
    }

    [Test]
    public void TheMapMovesWhileARoadIsDrawnAndMissingCoinsAreBought()
    {
        // Ten coins are too few for the road drawn below, which forces the offer to buy the rest.
        StartWithParkedLorries(world => world.Player!.Coins = 10);
        var (view, roads) = (CameraScript.Instance, Pilot.World.Roads.Count);
        Choose(new RoadBuildProduct());
        Pilot.LookAt(OnOldRoad);

        // the other button draws nothing
        var before = view.Object.Position;
        Pilot.Host.Press(new(600, 400), PointerButton.Secondary);
        Pilot.Host.DragTo(new(560, 400));
        Pilot.Host.Release(PointerButton.Secondary);
        Pilot.Play(1);
        // The same gesture has to leave the tool without a draft and still move the camera.
        Assert.That((Tool.Draft, view.Object.Position == before), Is.EqualTo(((object?)null, false)));

        // the end stays under a pointer that rests, while the wheel and the keys move the ground
        Pilot.Hold(Pilot.Locate(OnOldRoad));
        var (pointer, zoom) = (Pilot.PixelOf(At(560, 660)), view.CurrentZoomLevel);
        Pilot.Hover(pointer);
        Pilot.Wheel(2);
        // Read again after the wheel, so that a changed position can be put down to the key alone.
        before = view.Object.Position;
        Pilot.Press("Right");
        Assert.That(view.CurrentZoomLevel < zoom && view.Object.Position != before);
        // The ground has moved beneath the pointer, so the knot must have been moved along with it
        // to stay within a pixel.
        Assert.That(Vector2.Distance(Pilot.PixelOf(Knots[^1]), pointer), Is.LessThan(1));
        Pilot.LetGo();

        var notes = Pilot.Owner.Notes;
        Pilot.Click(Strip.ConfirmButton);
        // The first click must not build, as the coins are missing. Once they are bought, the road
        // follows without another Confirm.
        Assert.That(Pilot.World.Roads, Has.Count.EqualTo(roads));
        Pilot.Sees("General/NOT_ENOUGH_SC_TITLE");
        Pilot.Click(UIManager.GenericDialog.IAPElement);
        Pilot.Click(UIManager.GenericDialog.IAPElement);
        Pilot.PlayUntil(() => Pilot.World.Roads.Count == roads + 1, 5);
        Assert.That(Pilot.Owner.Notes, Is.LessThan(notes));
        Assert.That(UIManager.IsPlacementActive, Is.False);
    }

    /// <summary>A road that only one end takes would throw the player out of the middle of his work.</summary>
    [Test]
    public void TheServerBuildsWhateverTheToolAllows()
    {
        Pilot = Start(new PilotOptions { Company = 30, Arrange = static world => world.Player!.Coins = 100_000_000 });
        // The fixed seed repeats the same sequence of throws, so a failing attempt can be played
        // again.
        var (world, dice, built) = (Pilot.World, new Random(11), 0);

        for (var i = 0; i < 150; i++)
        {
            var from = ChooseJoint();
            Strip.StartRoadBuilding(null);
            Tool.CreateRoad(from);
            // Two attempts in three end at a random offset of up to 60 on each axis. Those with i
            // at 0, 3, 6 and so on aim at an existing joint.
            Tool.SnapAction(i % 3 > 0 ? from + Shift(60) : ChooseJointNear(from), Knots.Count - 1);
            Pilot.Play(0.1f);
            // Every second attempt is also bent, provided the draft has five knots, so that index
            // 2 is its middle.
            if (i % 2 == 0 && Knots.Count == 5) Tool.SnapAction(Knots[2] + Shift(15), 2);
            Pilot.Play(0.1f);
            if (!Tool.IsAllowed)
            {
                Strip.Cancel();
                continue;
            }

            Strip.Confirm();
            built++;
            Pilot.Agree();
            // A road that the world turned down would throw the player out and replace the world,
            // so the same instance means it was accepted.
            Assert.That(Pilot.World, Is.SameAs(world));
        }

        // Keeps the test from passing emptily: at least 13 of the 150 attempts must really have
        // been built.
        Assert.That(built, Is.GreaterThan(12));
        Pilot.Restart();

        // Stretches a throw between 0 and 1 to the range from -most to most: 0.25 with a most of
        // 60 gives -30.
        Vector3 Shift(float most) => At((2 * dice.NextSingle() - 1) * most, (2 * dice.NextSingle() - 1) * most);
        // A toss decides between the position of a node and a random point along a road.
        Vector3 ChooseJoint() => dice.Next(2) == 0
            ? world.DataChildNodeList[dice.Next(world.DataChildNodeList.Count)].Position
            : world.Roads[dice.Next(world.Roads.Count)].GetWorldPoint(dice.NextSingle());
        // Draws fifty joints and keeps the one whose distance comes closest to 50: of two at 30
        // and 65 it takes the second, being 15 off instead of 20.
        Vector3 ChooseJointNear(Vector3 place) =>
            Enumerable.Range(0, 50).Select(_ => ChooseJoint()).MinBy(joint => MathF.Abs(Vector3.Distance(joint, place) - 50));
    }

    [Test]
    public void RoadsThatDontMeetAreJoined()
    {
        StartWithParkedLorries();
        var (town, juice) = (Pilot.World.Cities.Single(static city => city.ID == 1006), Parameters.Current.TransportableInfos["Juice"]);
        var juicery = Pilot.World.FacilityList.Single(factory => factory.Exports.Contains(juice));
        // The lane belongs to the juicery's side and road 406 links it to the town, so removing
        // 406 leaves two separate networks.
        var (lane, middle) = (Pilot.World.FacilityList.Single(static farm => farm.ID == 106).RoadConnections[0].Road, Pilot.World.FindRoad(406)!);
        Pilot.World.SendEvent.RoadRemovalIntent(middle);
        Pilot.PlayUntil(() => !Pilot.World.Roads.Contains(middle));

        Pilot.ClickBubble(town, juice);
        Pilot.Sees("Routes/ROADS_APART");
        Pilot.Click("General/ROAD_BUILDING_TEXT");
        Assert.That(Tool.Draft, Is.Null, "the player knows best where");

        // whoever has no road gets one that leads on
        var nearTown = At(600, 775);
        // Without a goal the plan joins a road that touches the town. With the juicery as goal it
        // has to pick the lane across the gap.
        Assert.That(AutoBuildRoadPlan.Find(nearTown)!.Road.Nodes, Does.Contain(town));
        Assert.That(AutoBuildRoadPlan.Find(nearTown, juicery)!.Road, Is.EqualTo(lane));

        Pilot.DragGround(At(610, 770), lane.GetWorldPoint(0.5f));
        Build();
        // The route that was begun before the building must come back with its source filled in.
        Assert.That(UIRouteCreatorPanel.Instance.Route?.Source, Is.SameAs(juicery));
    }

    /// <summary>New land has few roads, and a town lies between the nearest one and this farm.</summary>
    [Test]
    public void AProposedRoadGoesRoundATown()
    {
        Pilot = Start(new PilotOptions { Company = 13, Arrange = static world => world.Areas.Find(static area => area.GetUnlockLevel() == 14)!.Unlock() });
        var farm = Pilot.World.FacilityList.Single(static place => place.ID == 143);
        // A click on the farm is enough to open a proposal, and it must be allowed as it stands,
        // without any bending by hand.
        Pilot.Click(farm);
        Pilot.Play(0.1f);
        Assert.That(Tool.Status, Is.EqualTo(PlacementStatus.Allowed));
        Pilot.Click(Strip.ConfirmButton);
        Pilot.Agree();
        Assert.That(farm.GetHeadingTo(Pilot.World.Cities[0]), Is.Not.Null);
    }

    [Test]
    public void TheGuideDecidesWhereARoadBeginsAndEnds()
    {
        Pilot = Start(new PilotOptions { DisableTutorial = true });
        var (hens, lane) = (Pilot.World.FacilityList.Single(facility => facility.ID == 106), At(618, 817.8f));
        List<string> heard = [];
        Choose(new RoadBuildProduct());
        (TutorialTrigger.IsActive, TutorialTrigger.CurrentModuleInfo) = (true, new() { Name = "Module2Short" });
        Tool.OnFirstClickTargetFacility = () => Tool.CreateRoad(hens.Position);
        // Only a point within 15 of the hens starts a road. Elsewhere the null-conditional call
        // does nothing, which is why the first click on the lane leaves no draft.
        Tool.OnRouteCreate = (point, start) => (Vector3.Distance(point, hens.Position) < 15 ? start : null)?.Invoke();
        Tool.OnFirstTargetSnap = (id, _) => heard.Add(id);
        // Target 406 is the one accepted as an end. Any other is noted and loses its snap, so
        // drawing goes on.
        Tool.OnLastTargetSnap = (tool, id, _, accept) =>
        {
            heard.Add(id);
            if (id == "406") accept();
            else tool.SnapEnd = null;
        };
        Tool.TutorialAction = () => heard.Add("good");

        Pilot.ClickGround(lane);
        Assert.That(Tool.Draft, Is.Null);
        // The lane comes before the last click on purpose: the end must stay there although (614,
        // 836) is clicked afterwards.
        foreach (var place in (Vector3[])[hens.Position, At(590, 840), At(595, 768), lane, At(614, 836)]) Pilot.ClickGround(place);

        Assert.That(heard, Is.EqualTo((string[])["106", "402", "406", "good"]));
        Assert.That(Vector3.Distance(Knots[^1], lane), Is.LessThan(3));
        Assert.That(Tool.Tools[2].IsMovable, Is.False);
        // The flag is static and would outlast this test, so it is cleared before the road is
        // built.
        TutorialTrigger.IsActive = false;
        Assert.That(Build().Nodes, Does.Contain(hens));
    }

    /// <summary>
    /// Needs a draft that may be confirmed. It fails if another placement follows, and returns the
    /// last road in the world's list as the new one.
    /// </summary>
    private RoadData Build()
    {
        Confirm();
        Assert.That(UIManager.IsPlacementActive, Is.False);
        return Pilot.World.Roads[^1];
    }
}
