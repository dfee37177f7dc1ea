/*
 * Tries tutorial actions one by one on the screens that they act on. A test starts a game, usually
 * through Begin, and then writes steps with a Lesson: Turn, Change, Look and Say act as the step
 * begins, Point shows the hand or a pulse, and Wait or Trigger decides what ends the step. EndsBy
 * and EndsByClick carry out the deed and check that the step ended once, while AssertEnded(1)
 * straight after Step covers triggers that do their work and end unaided. Steps build on each
 * other within a test, since the panels, the switches and the world keep what earlier steps did.
 */
using Client.Cameras;
using Client.Chat;
using Client.Country;
using Client.Flows;
using Client.Garage;
using Client.Hud;
using Client.Interface.ContextMenus;
using Client.Interface.Tooltips;
using Client.Jobs;
using Client.Overlays;
using Client.Overlays.Icons;
using Client.Placement;
using Client.Placement.Roads;
using Client.Sequences;
using Client.Shopping.Bundles;
using Client.Tutorial;
using Client.Tutorial.Pointers;
using Client.Tutorial.Targets;
using Engine.Application;
using Engine.Running;
using Engine.Scenes;
using Play.Tests.Routes;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Rewards;
using Simulation.Vehicles;
using static Play.Tests.Tutorial.Lesson;
using DatabaseRequest = Client.Tutorial.Modules.Database.DatabaseEntity.DatabaseRequest;
using DatabaseVehicle = Client.Tutorial.Modules.Database.DatabaseEntity.DatabaseVehicle;

namespace Play.Tests.Tutorial;

/// <summary>Steps that a later module might have: the actions that ours don't use, each on the screen that it is meant for.</summary>
public sealed class StepTests : RouteTest
{
    /// <summary>
    /// Targets of steps carry the kind before the ID, while Target looks entities up by the bare
    /// ID: "City_1005" here, "1005" there.
    /// </summary>
    private const string Town = "City_1005", Lane = "Road_465", Lorry = "Vehicle_Haicee_0_0";
    private const string Words = "Tutorial/WELCOME", Question = "Survey/QUESTION";

    private static readonly Timestamp WithOffers = new(1_923_300_000_000);

    /// <summary>
    /// Made once for the whole fixture, as the tests share one instance, and removed after the last
    /// of them.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("steps").FullName;
    /// <summary>
    /// Replaced at the start of each test, so nothing carries over. World and Juicery read it, so
    /// they can't be used before the game has started.
    /// </summary>
    private Pilot _pilot = null!;
    private Lesson _lesson = null!;

    /// <summary>
    /// These shorthands look the instance up at each use, so they also follow a game that is
    /// started or restarted later.
    /// </summary>
    private static CameraScript View => CameraScript.Instance;
    private static ResourceUIHandler Hud => ResourceUIHandler.Instance;
    private static UIOverlayManager Icons => UIOverlayManager.Instance;
    private static UIVehicleSelectorPanel Shop => UIVehicleSelectorPanel.Instance;
    private static RoadBuildNodeTappingScript Tool => RoadBuildNodeTappingScript.Instance;
    private static Side Back => Turn("InvokeBackButtonHandler");
    private static Side Clear => Turn("ClearSelectionAndContext");
    private static Side AppleOrder => Change("CreateRequest", new DatabaseRequest { TargetID = Town, Type = "Apples", Count = 8 });

    private SandboxData World => _pilot.World;
    private FacilityData Juicery => World.FacilityList.First(factory => factory.TypeName == "Juicery");

    [OneTimeTearDown]
    public void RemoveFolder() => Directory.Delete(_folder, recursive: true);

    [Test]
    public void SwitchesAreTurnedAndTurnedBack()
    {
        // The data folder is set before the game starts, because the end of this test reads the
        // log that the game writes there.
        Begin(new() { Company = 20, Arrange = ParkAll, Start = WithOffers, Prepare = () => App.DataFolder = _folder });
        Step(LookAt(Home(World).Position), AppleOrder);
        // Needs the apple order from the step above, since the world HUD switch is judged by
        // whether this bubble is shown.
        var bubble = Target("1005").GetAsTransportable;
        (string Action, object[] Values, Func<bool> IsOn)[] switches =
        [
            ("SetActiveHUDButtons", [HUDFlags.Garage], () => Hud.GarageIcon.isInteractable),
            ("SetDisplayGoalHUDTip", [], () => Hud.ContractIcon.TipElement.Contents.Alpha > 0),
            ("SetActiveRaycastAdd", [RaycastFlags.City], () => View.RaycastState == RaycastFlags.City),
            ("SetActiveEnabledButtons", [], () => Icons.Raycasters.TrueForAll(receiver => receiver.Enabled)),
            ("SetActiveAllButtons", [], () => Icons.Raycasters.TrueForAll(receiver => receiver.Enabled)),
            ("SetActiveWorldHUD", [], () => bubble.Object.ActiveInHierarchy),
            ("SetActiveGrayOut", [], TurnsGray),
            ("SetActiveIgnoreBackButton", [], () => BackButtonManager.Instance.NavigateBack()),
            ("SetIgnoreClearHideVehicleContextMenu", [], () => UIContextMenuBase.IsIgnoreHideAndClear),
            ("SetActiveCityRequestGeneration", [], () => !World.StopRequestGeneration),
            ("SetIOSNotificationIsOn", [], () => _pilot.Owner.NotificationsEnabled),
            ("SetActiveBundleOfferPanel", [], () => UIBundleView.Instance.IsVisible),
            ("SetAllowCityPulse", [], TownsPulse),
        ];
        // Off, on and off again shows both directions and leaves each switch off for what follows.
        // Some checks act and don't merely look: one navigates back, one asks for the gray-out and
        // one lets up to two seconds pass.
        foreach (var (action, values, isOn) in switches)
        {
            foreach (var isActive in (bool[])[false, true, false])
            {
                // The state goes first and the action's own values after it, so
                // SetActiveHUDButtons gets [false, HUDFlags.Garage].
                Step(Turn(action, [isActive, .. values]));
                Assert.That(isOn(), Is.EqualTo(isActive), action);
            }
        }

        // The table left the pulse switched off, so the swelling seen now comes from this step.
        Step(Turn("InvokeCityPulsateEffect"));
        Assert.That(TownsPulse());
        Step(Turn("SetActiveHUDIcon", true, HUDFlags.TopPanel), Turn("SetActiveFastForwardIsEnabled", true));
        var coins = Hud.SoftCurrency.Object.Position;
        Step(Turn("SetHUDShownState", HUDDisplayInfo.State.Hidden));
        // Hiding slides the counters away but leaves the HUD's flags as they were, so both are
        // checked.
        Assert.That((Hud.HUDState, Hud.SoftCurrency.Object.Position == coins), Is.EqualTo((HUDFlags.TopPanel, false)));
        // The flag alone must not bring the button: fast forward is disabled in the same step.
        Step(Turn("SetActiveHUDIconAdd", true, HUDFlags.TutorialFastForward), Turn("SetActiveFastForwardIsEnabled", false));
        _pilot.SeesNo("FastForwardButton");

        Step(Turn("SetActiveBundleOfferPanel", true), Trigger("BundleViewClosed")).EndsBy(() => UIBundleView.Instance.InstantHide());
        // This trigger ends its own step, with no deed from the test. The lesson is then in the
        // empty step after it.
        Step(Turn("SetResetSkipUserProperty"), Trigger("InvokeNextStage")).AssertEnded(1);
        TutorialExecutionManager.Instance!.SystemHandler.NextStage();
        // Still counted from the last written step: one for the trigger, one for the empty step
        // that NextStage has just left.
        _lesson.AssertEnded(2);
        _lesson.End();
        _pilot.Restart();
        // Read after the restart, and expected to hold the skip property that the step above
        // reset.
        Assert.That(File.ReadAllText(Path.Combine(_folder, "analytics.log")), Does.Match("TutorialSkipper.*False"));

        // Asks for the gray-out itself and then looks whether the filter rose, because the switch
        // only decides whether such a request has an effect.
        bool TurnsGray()
        {
            GrayOutController.Instance.ChangeGrayOut(true);
            _pilot.Play(1);
            return GrayOutController.Instance.Filter > 0;
        }

        // The scale swings, and may be at rest at a single look. So it is sampled up to ten times,
        // 0.2 seconds apart, and the first swelling ends the search.
        bool TownsPulse() => Enumerable.Range(0, 10).Any(_ =>
        {
            _pilot.Play(0.2);
            return Icons.GetIdleScale() != Vector3.One;
        });
    }

    [Test]
    public void WordsAreSaidAndTheViewMoves()
    {
        Begin(new() { Company = 20 });
        var guide = TutorialDialogManager.Instance;
        foreach (var (action, isTop) in new[] { ("LabelDialog", true), ("LabelDialogBottom", false) })
        {
            Step(Say(action, false, "Tutorial/APPLES_SEND"));
            // Sorts the label into the upper or lower half of the screen, with Y counted from the
            // bottom.
            Assert.That(_pilot.Sees("Tutorial/APPLES_SEND").Position.Y > Screen.Size.Y / 2, Is.EqualTo(isTop), action);
        }
        Step(Say("RightSide", true, Words), Wait("DialogRightCompleted"));
        // The boxes are left and right, so just the second may be active.
        Assert.That(guide.DialogCharacterBox.Select(box => box.Parent.ActiveSelf), Is.EqualTo(new[] { false, true }));
        _lesson.EndsBy(() => _pilot.Click(Screen.Size / 2));

        (string Action, string Answer, int StepsEnded, bool HasReminders)[] questions =
        [
            ("Notification_LeftSide_ConfirmDialog", "General/NO_TEXT", 2, false),
            ("Notification_LeftSide_ConfirmDialog", "General/YES_TEXT", 1, true),
            ("ConfirmDialog", "General/NO_TEXT", 0, true),
        ];
        // The rows build on each other. Refusing the notifications switches them off and passes
        // over one step more, so two have ended; agreeing switches them on and ends one. The plain
        // dialog ends none and must leave the notifications on, as the row before it did.
        foreach (var (action, answer, stepsEnded, hasReminders) in questions)
        {
            Step(Say(action, false, Question, Words));
            _pilot.Sees(Question);
            _pilot.Click(answer);
            _pilot.SeesNo(Question);
            Assert.That((_lesson.StepsEnded, _pilot.Owner.NotificationsEnabled, Pupil.IsSpokenTo), Is.EqualTo((stepsEnded, hasReminders, false)));
        }

        Step(Look("MoveTo", "Marker_Meadow", new(10, 0, -20)));
        Assert.That(Vector3.Distance(View.Object.Position, new(663.26f, 0, 794.03f)), Is.LessThan(1));
        Step(Look("MoveToWorldObj", "Facility_106"));
        Assert.That(Vector3.Distance(View.Object.Position, new(565.6f, 0, 871.9f)), Is.LessThan(1));
        // No such vehicle exists. Look asks for a frozen camera, yet the view must stay free, or
        // the player would be stuck with a camera that follows nothing.
        Step(Look("FollowTo", "Vehicle_Nobody_0_0"));
        Assert.That(View.CameraBehaviour, Is.EqualTo(CameraBehaviour.Free));
    }

    [Test]
    public void PanelsAreOpenedByTheKeysThatArePointedAt()
    {
        // Starts without Begin, because the garage and a vehicle's menu must be open before the
        // lesson takes over.
        _pilot = Start(company: 20);
        _pilot.Click("Garage");
        // Picks a vehicle that has a route, so that the menu has one to take away. The count of
        // driving vehicles must then fall by one.
        _pilot.Click(UIGaragePanel.Instance.Object.GetBelow<UILoopListItemVehicleItemExtended>().First(cell => cell.Data?.Route is not null));
        _lesson = new(_pilot);
        var driving = World.VehicleList.Count(vehicle => vehicle.Route is not null);
        // The delay of 0.2 seconds is over within the 0.7 that Step plays, so the hand is there to
        // be followed.
        Step(Point("PointerUIContextMenuBtn", "Parking_VehicleContext", delay: 0.2f), Wait("Select", "Parking_VehicleContext")).EndsByClick();
        Assert.That(World.VehicleList.Count(vehicle => vehicle.Route is not null), Is.EqualTo(driving - 1));

        BackButtonManager.SetDefaultState();
        Step(Turn("SetActiveHUDIcon", true, HUDFlags.All), Point("PointerEventHUDBtn"), Wait("EventsPanelOpened")).EndsByClick();
        Assert.That(IsPointing, Is.False);
        // The step ends when the back button is used, here by calling the manager directly.
        Step(Trigger("BackButtonInvoked")).EndsBy(() => BackButtonManager.Instance.NavigateBack());
        Step(Point("PointerRoadManager"), Trigger("RouteManagerClicked")).EndsByClick();
        // Back closes the panel left by the step before. The step has nothing that ends it, so the
        // hand is followed without asking for an end, and the check below is that it vanishes once
        // the chat is open.
        Step(Back, Point("PointerChatHUDBtn")).Follow();
        _pilot.Click("I see");
        Assert.That((UIChatPanel.Instance.IsVisible, IsPointing), Is.EqualTo((true, false)));
        Step(Back, Point("PointerJobHUDBtn")).Follow();
        const string exit = "GoalsContractsExit_GoalsContracts";
        // The hand and the wait share one target, so it is the click on this very key that ends
        // the step.
        Step(Point("PointerUIGoalsContractsPanelBtn", exit), Wait("Select", exit)).EndsByClick();
        Assert.That(UIJobsContractsPanel.Instance.IsVisible, Is.False);
    }

    [Test]
    public void AMemberIsLedToTheChat()
    {
        _pilot = Start(company: 20);
        new Script(_pilot, TestContext.Out.WriteLine).Run(Alliances.ProjectTests.Joining);
        _pilot.Click("Alliance/TAB_MEMBERS");
        // Built only now: the script has first to join an alliance, and the members' tab must be
        // open for the hand to find its key.
        _lesson = new(_pilot);
        Step(Point("PointerAllianceMembersChatBtn")).Follow();
        Assert.That((UIChatPanel.Instance.IsVisible, IsPointing), Is.EqualTo((true, false)));
    }

    [Test]
    public void AShipIsBoughtAndADealAccepted()
    {
        // With no ships at the start, the list further down holds just the one that is bought.
        Begin(new() { Company = 20, Arrange = world => world.ShipList.Clear() });
        Step(LookAt(World.Seaports[0].Position), Turn("SetActiveRaycast", RaycastFlags.Seaport),
            Point("PointerSeaport", "Seaport_Seaport1"), Trigger("SelectWorldObj", "Seaport_Seaport1")).EndsByClick();
        // The trigger opens the selector by itself and so ends without a click. CloseShipSelector
        // further down works the same way.
        Step(Trigger("OpenShipSelectorOnTypeMaru")).AssertEnded(1);
        Select("Shipyard_UISeaport");
        Step(Point("PointerUIShipSelectorBtn", "ShipBuy_ShipSelector"), Wait("Select", "ShipBuy_ShipSelector")).EndsByClick();
        Assert.That(World.ShipList.Select(ship => ship.TypeName), Is.EqualTo(new[] { "Maru" }));
        Step(Trigger("CloseShipSelector", "ShipExit_ShipSelector")).AssertEnded(1);

        Step(Point("PointerFirstAcceptableTD"), Wait("SelectFirstAcceptableTD")).EndsByClick();
        Step(Point("PointerSelectedTDAcceptBtn"), Wait("SelectSelectedAcceptableTD")).EndsByClick();
        // Accepting the deal takes up the new ship, so it is no longer available.
        Assert.That(World.ShipList[0].IsAvailable, Is.False);
        Select("SeaportExit_UISeaport");

        Step(Point("PulseSeaportRequest"));
        var order = Target("SeaportRequest").GetAsShipTransportable;
        AssertSwells(order.HighlightTarget);
        _pilot.Click(order);
        // A click on the order must stop the pulse and take its effector away, although nothing
        // ends this step.
        Assert.That((order.IsHighlightTargetOverride, order.Object.Get<PulseUpEffector>() is null), Is.EqualTo((false, true)));
    }

    [Test]
    public void VehiclesAreGivenChosenAndHeld()
    {
        Begin(new() { Company = 20, Arrange = ParkAll });
        var robins = Count("Dora");
        // The three changes share one step and run against the same world. Together they leave one
        // Dora more than before.
        Step(Change("OnlyCreateVehicleWithoutSelector", Vehicles("Dora", 2)), Change("CreateVehicleKey"),
            Change("RemoveVehicle", Vehicles("Dora", 2)));
        Assert.That((Count("Dora"), Shop.SearchVehicleType), Is.EqualTo((robins + 1, "")));
        Step(Change("OnlyCreateVehicle", Vehicles("Haicee", 1)), AppleOrder);
        // Unlike the variant without a selector, this action also sets the type that the shop
        // searches for.
        Assert.That(Shop.SearchVehicleType, Is.EqualTo("Haicee"));

        (string, bool)[] holds = [("EnableVehiclesWaitingOnEndOfSelector", true), ("EnableVehiclesWaitingOnActionCallback", false)];
        // Two ways of stopping the world while the shop is open. Closing the shop lifts the first;
        // the second holds on until EnableWaitingVehicles. It comes last, so that its hold is
        // still there to be lifted after the loop.
        foreach (var (hold, isReleasedByClosing) in holds)
        {
            Step(Turn(hold, true), Turn("SetIgnoreSelectorClickOutside", true), Trigger("OpenVehicleSelectorOnType", "Vehicle_Haicee"));
            // Back is invoked while the shop is open, and the shop must stay. The pulse is then
            // looked for on its buy key.
            Step(Back, Point("PulseUIVehicleSelectorBtn", "Buy_VehicleSelector"));
            Assert.That((Shop.IsVisible, World.StopSimulation), Is.EqualTo((true, true)), hold);
            AssertSwells(Shop.LoopList.CurrentSelectedInfo!.ButtonHolder.GetTargetBtn("Buy")!.Object);
            Step(Trigger("CloseVehicleSelector", "Exit_VehicleSelector")).AssertEnded(1);
            Assert.That((Shop.IsVisible, World.StopSimulation), Is.EqualTo((false, !isReleasedByClosing)), hold);
        }
        Step(Change("EnableWaitingVehicles"));
        Assert.That(World.StopSimulation, Is.False);

        Step(LookAt(Home(World).Position), Point("PulseCityOnFreePhase", Town));
        var bubble = Target("1005").GetAsTransportable;
        AssertSwells(((UIOverlaySubTransportableCount)bubble).HighlightTarget);
        _pilot.Click(bubble);
        // The click stops the pulse but doesn't end the step, which has no trigger or wait.
        Assert.That((_lesson.StepsEnded, bubble.Object.Get<PulseUpEffector>() is null), Is.EqualTo((0, true)));
        // The vehicle's type is part of the action's name, so another type would not end the step.
        Step(Wait("AddVehicleOnRouteDora")).EndsBy(() => _pilot.Click("Robin > Send"));
        Assert.That(Tray.Route!.Vehicles.Select(vehicle => vehicle.TypeName), Is.EqualTo(new[] { "Dora" }));
        Step(Wait("CloseRouteCreator")).EndsBy(() => BackButtonManager.Instance.NavigateBack());

        Step(Turn("CreateRoute_ApplesOrchardToRivers"));
        _pilot.Play(6);
        // The vehicles are made to wait before the hand points at one, so the lorry doesn't drive
        // off between the pointing and the click. The seconds played below let the camera reach
        // it.
        Step(Turn("SetVehiclesWaiting", true), Look("FollowTo", Lorry), Turn("SetActiveRaycast", RaycastFlags.Vehicle),
            Point("PointerVehicle", Lorry), Trigger("SelectVehicleObj", Lorry));
        _pilot.Play(3);
        _lesson.EndsByClick();

        // The vehicles must drive again, since the order is filled by their deliveries while time
        // is hurried.
        Step(Clear, Turn("SetVehiclesWaiting", false));
        // Kept as an object, because the finished order is shown again further down, when the town
        // may have another in its place.
        var request = Home(World).Requests[0];
        _pilot.Hurry(TimeSpan.FromMinutes(5), () => request.IsCompleted);
        // The deed clicks and then plays on for up to ten seconds: the end comes later than the
        // 0.2 seconds that EndsBy waits by itself.
        Step(LookAt(Home(World).Position), Point("PointerUIElement", Town), Trigger("RequestCompletedFinished")).EndsBy(() =>
        {
            _lesson.Follow();
            _pilot.PlayUntil(() => _lesson.StepsEnded > 0, mostSeconds: 10);
        });

        // The panel pays this end, and the order has been paid already.
        _pilot.Play(3);
        var paid = (_pilot.Owner.Coins, _pilot.Owner.Experience, Home(World).Experience);
        RequestCompletedSequence.Instance.Show(request);
        var onward = RequestCompletedSequence.Instance.ContinueButton;
        Step(Point("PulseRequestCompletedSectionBtn"), Trigger("RequestCompletedClicked"));
        // The button shows once the panel has paid, so the sums are put back after this and before
        // the click that ends the step.
        _pilot.PlayUntil(() => onward.Object.ActiveSelf);
        (_pilot.Owner.Coins, _pilot.Owner.Experience, Home(World).Experience) = paid;
        AssertSwells(onward.Object);
        _lesson.EndsBy(() => _pilot.Click(onward));

        int Count(string type) => World.VehicleList.Count(vehicle => vehicle.TypeName == type);
    }

    [Test]
    public void AFactoryIsSuppliedAndItsRouteClosed()
    {
        Begin(new() { Company = 20, Arrange = ParkAllAndOrderEggs });
        // Two vehicles, which Send finds below as Haicee_0 and Haicee_1, one for each route.
        Step(LookAt(Juicery.Position), Change("OnlyCreateVehicleWithoutSelector", Vehicles("Haicee", 2)));
        Send("Haicee_0", Juicery, Home(World), Juicery.Exports[0]);
        // The towns' orders are all for eggs, so the juice finds no taker and the route runs into
        // the pick-up problem that the hand is to point at.
        _pilot.Hurry(TimeSpan.FromMinutes(2), () => Juicery.ProblemPickUp);
        Step();
        Step(Point("PointerPickUpProblem"), Wait("SelectPickUpPointer"), Turn("SetTooltipHideBlock", true)).EndsByClick();
        UITooltipManager.Hide();
        // The block keeps the tooltip although Hide was called. Lifting the block must be enough
        // to let it go, with no second call.
        Assert.That(UITooltipManager.Instance.HasTarget);
        Step(Turn("SetTooltipHideBlock", false));
        Assert.That(UITooltipManager.Instance.HasTarget, Is.False);
        // Single also checks that the first route is the only one. It goes before the second
        // vehicle is sent, so the route manager later lists just the supply route.
        World.SendEvent.VehicleRouteDelete(World.Routes.Single());

        Send("Haicee_1", Orchard(World), Juicery, Apples);
        // The same event under two names, the second with the factory's type attached. Time is
        // hurried until nothing listens to the storage any more, which is the sign that a delivery
        // has ended the step.
        foreach (var action in (string[])["IngredientCompleted", "IngredientCompletedJuicery"])
            Step(Trigger(action, $"Facility_{Juicery.ID}")).EndsBy(() => _pilot.Hurry(TimeSpan.FromMinutes(3), () => Juicery.OnAddToStorage is null));

        Step(Point("PointerRoadManagerHUDBtn"), Trigger("RouteManagerHUDBtnClicked")).EndsByClick();
        Step(Point("PointerRoadManagerItem"), Trigger("RouteManagerItemStatusClicked")).EndsByClick();
        Step(Point("PointerRoadManagerRouteStatusRemoveBtn"), Trigger("PointerRoadManagerRouteStatusRemoveBtnClicked")).EndsByClick();
        // The three clicks above lead from the manager through the route's status to its removal.
        Assert.That(World.Routes, Is.Empty);

        // The server is told nothing, so the apples are put back.
        var stored = Juicery.CountInStorage(Apples);
        Step(Back, Change("RemoveStorage", new DatabaseRequest { TargetID = $"Facility_{Juicery.ID}" }));
        // The first half guards the test itself: with nothing stored, an empty storage afterwards
        // would prove nothing.
        Assert.That((stored > 0, Juicery.CountInStorage(Apples)), Is.EqualTo((true, 0)));
        Juicery.AddToStorage(Apples, stored);

        // Orders the route through the world's events, and reuses a route between the two places
        // if there is one.
        void Send(string key, FacilityData source, SandboxDataChildFacility destination, Parameters.TransportableInfo cargo) =>
            World.SendEvent.VehicleRouteChange(
                TutorialTrigger.EntityDatabase.GetDbVehicle(key)!, RouteData.GetOrCreate(World, source, destination, cargo));
    }

    [Test]
    public void TheRoadsAreBoostedForNothing()
    {
        Begin(new() { Company = 20 });
        // The notes are read before anything is bought, to show at the end that the booster cost
        // none.
        var (road, notes) = (Target("465").GetAsRoad, _pilot.Owner.Notes);
        Step(LookAt(road.WorldPosition), Point("HighlightRoad", Lane));
        // Highlighting a road limits the camera's raycast to it, under the bare ID. The limit
        // outlives the step until it is reset, which the next step does.
        Assert.That(View.RaycastTargetID, Is.EqualTo("465"));
        Step(Turn("ResetCameraRaycastTargetID"));
        Assert.That(View.RaycastTargetID, Is.Empty);

        // The second action adds to the flags that the first one set. If it replaced them, the
        // overlay of the booster for all roads would be visible below.
        Step(Turn("SetIgnoreFlagsForCityOverlay", FloatingOverlayFlags.AllBooster),
            Turn("SetAddIgnoreFlagsForCityOverlay", FloatingOverlayFlags.Booster),
            Turn("SetActiveRaycast", RaycastFlags.RoadSpline), Point("PointerRoad", Lane), Wait("SelectWorldObj", Lane)).EndsByClick();
        Assert.That((Icons.Get(road)!.IsSelected, Icons.AllBooster.IsVisible, Icons.Booster.IsVisible), Is.EqualTo((true, false, false)));
        // Setting None also has to bring the switched-off icons back, so the receivers are checked
        // along with the selection.
        Step(Turn("ResetWorldSelection"), Turn("SetIgnoreFlagsForCityOverlay", FloatingOverlayFlags.None));
        Assert.That((Icons.Get(road)!.IsSelected, Icons.Raycasters.TrueForAll(receiver => receiver.Enabled)), Is.EqualTo((false, true)));

        Step(Point("PointerRoad", Lane), Trigger("RoadBooster")).EndsByClick();
        // Picks the category, and the next step buys its first item. Each is seen to swell before
        // it is clicked.
        Step(Point("PulseUIRoadMenuAllBoosterCategory", "AllBooster_RoadBoosterSelector"), Wait("RoadAllBooster"));
        AssertSwells(Icons.AllBooster.BoosterToggle.Toggle);
        _lesson.EndsBy(() => _pilot.Click(Icons.AllBooster.BoosterToggle));
        Step(Point("PulseUIRoadMenuFirstItem", "AllBooster_0_RoadBoosterSelector"), Wait("UseRoadBoosterAll"));
        AssertSwells(Icons.AllBooster.IAPElements[0].Object);
        _lesson.EndsBy(() => _pilot.Click(Icons.AllBooster.IAPElements[0]));
        Assert.That((_pilot.Owner.HasBoostAllRoads, _pilot.Owner.Notes), Is.EqualTo((true, notes)));
    }

    [Test]
    public void ALevelOpensLandAndRoadsAreLaidThere()
    {
        Begin(new() { Company = 3, Arrange = ParkAll });
        // Gives as much experience as the current level's figure, which brings on the level-up
        // that the next step waits for.
        new PlayerXpReward { Value = _pilot.Owner.LevelInfo.Experience }.GiveRewardAsItem(World);
        Step(Turn("SetPostponedLevelUpSequence", false), Trigger("LevelUpSequenceTrigger"));
        // The sequence has several screens to click away, so the clicking goes on until the step
        // has ended.
        _lesson.EndsBy(() => _pilot.ClickThroughUntil(() => _lesson.StepsEnded > 0));
        Step(Trigger("UnlockNewLocationCompleted")).EndsBy(() => _pilot.PlayUntil(() => !GameSequenceManager.IsExecuting));

        var milk = World.FacilityList.Find(farm => farm.ID == 111)!;
        Step(Turn("SetIgnoreRoadMissingDialog"));
        UIManager.Instance.CreateRoute(milk.Exports[0], milk, Home(World));
        _pilot.Play(1);
        // No dialog about the missing road came up, and the leave to skip it is used up by this
        // one route.
        Assert.That((BackButtonManager.Instance.Top is null, UIManager.Instance.IsIgnoreRoadMissingDialog), Is.EqualTo((true, false)));

        // The targets decide what a step listens for, not the words in the action's name: the one
        // ending in OilFactory goes with Facility_112, which stands at wheatFarm here.
        Vector3 milkFarm = new(514, 0, 554), wheatFarm = new(400, 0, 655), lane = new(618, 0, 817.8f);
        (string First, string From, Vector3 Start, string Last, string To, Vector3 End)[] roads =
        [
            ("OnMarkerClick_Factory", "Marker_HenLane", lane, "OnMarkerClick_Road", "Marker_JuiceLane", new(625.8f, 0, 793.6f)),
            ("RoadBuildingFirstClick_MilkFactory", "Facility_111", milkFarm, "RoadBuildingLastClick_Road96Minimalistic", "Road_96", new(475, 0, 561)),
            ("RoadBuildingFirstClick_MilkFactory", "Facility_111", milkFarm, "RoadBuildingLastClick_Road465", "Road_465", new(490.5f, 0, 616)),
            ("RoadBuildingFirstClick_OilFactory", "Facility_112", wheatFarm, "RoadBuildingLastClick_Road96", "Road_96", new(387, 0, 580)),
        ];
        foreach (var (first, from, start, last, to, end) in roads)
        {
            // Starts a new road for each row, so the end of the last one can't serve as the
            // beginning of this one.
            UIPlacementPanel.Instance.StartRoadBuilding(null);
            // Looks at the middle between the two ends, so that both can be clicked on the ground.
            Step(LookAt((start + end) / 2), Turn("SetActiveRaycast", RaycastFlags.Terrain), Trigger(first, from));
            // A click at the wrong end must not end the step. EndsBy checks this before it clicks
            // the right one.
            _pilot.ClickGround(end);
            _lesson.EndsBy(() => _pilot.ClickGround(start));
            _pilot.Sees("Building/ROAD_BEGUN");
            Assert.That(Tool.Tools[0].Grip.Knob.Sprite!.Name, Is.EqualTo("knob/Green"));
            Step(Trigger(last, to)).EndsBy(() => _pilot.ClickGround(end));
            // The road fastens itself near the click and not exactly on it, so its last knot may
            // lie up to 10 away.
            Assert.That(Vector3.Distance(Tool.Draft!.Spline.Knots[^1], end), Is.LessThan(10), last);
        }

        // The last road may be built as it is. Bent over its own end, it must be pulled back first.
        Step(Trigger("RoadBuildingAdjustToConfirm")).AssertEnded(1);
        // The last road runs from z = 655 down to 580, so a knot pulled to 550 lies beyond its
        // end. The knot's place is kept to drag it back there.
        var (middle, astray) = (Tool.Draft!.Spline.Knots[2], new Vector3(395, 0, 550));
        _pilot.DragGround(middle, astray);
        // EndsBy first finds the step still waiting, which shows that the bent road is not
        // accepted.
        Step(Trigger("RoadBuildingAdjustToConfirm")).EndsBy(() => _pilot.DragGround(astray, middle));
    }

    private static TutorialElementEntity Target(string key) => TutorialTrigger.EntityDatabase.GetDbEntity(key)!;
    private static DatabaseVehicle Vehicles(string type, int amount) => new() { Type = type, Variant = "", Amount = amount };

    private static void ParkAll(SandboxData world)
    {
        // Goes through a copy, because deleting a route changes the world's list.
        foreach (var route in world.Routes.ToArray()) route.Delete();
    }

    /// <summary>A route to the juicery whose juice nobody wants offers to end. No town has room for another order.</summary>
    private static void ParkAllAndOrderEggs(SandboxData world)
    {
        ParkAll(world);
        // Each request is replaced by one for eggs of the same length, so the number and the sizes
        // of the orders stay as they were.
        var eggs = Parameters.Current.TransportableInfos["Eggs"];
        foreach (var town in world.Cities)
            foreach (var order in town.Requests.ToArray()) town.CreateRequest(eggs, order.Length, 500);
    }

    /// <summary>
    /// The pilot is assigned inside the argument, since the lesson already plays while it is being
    /// built.
    /// </summary>
    private void Begin(PilotOptions options) => _lesson = new(_pilot = Start(options));
    private Lesson Step(params Side[] sides) => _lesson.Step(sides);
    private void Select(string target) => Step(Point("PointerUIContextMenuBtn", target), Wait("Select", target)).EndsByClick();
    /// <summary>
    /// The pulse swings, so the thing is watched for up to two seconds until it is shown at more
    /// than 1.15 of its size. A single look might catch it at rest.
    /// </summary>
    private void AssertSwells(SceneObject thing) =>
        _pilot.PlayUntil(() => thing.ActiveInHierarchy && thing.LocalScale.X > 1.15f, 2, $"{thing} swells");
}
