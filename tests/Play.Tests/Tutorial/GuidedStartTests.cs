/*
 * Plays the guided start as a pupil who follows the lessons, and disturbs him in various ways to
 * see that he still gets to the end. Pupil does the steps: Reach plays up to a step, Finish to the
 * end of a module, Skip leaves the lessons, and AtStep is called with module and step so that a
 * test can interfere there. Tests about slow machines use long frames and act in
 * GameLoader.OnLoadEnd, before the lessons take over. At the end AssertOwnsTheChain checks what
 * the player has built, and AssertIsFree that the game is his to play.
 */
using Client.Country;
using Client.Hud;
using Client.Interface.Dialogs;
using Client.Interface.Tooltips;
using Client.Placement;
using Client.Services.Ads;
using Client.Startup;
using Client.Tutorial;
using Client.Tutorial.Targets;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using Simulation.Places;

namespace Play.Tests.Tutorial;

public sealed class GuidedStartTests : PlayedTest
{
    private const string Apples = "Module1", Juice = "Module2Short";
    private const int Merribrook = 1005, ChickenFarm = 106;

    /// <summary>
    /// Pairs of module and step at which the skipping test leaves the lessons: three in the first
    /// module and eight in the second, so eleven cases.
    /// </summary>
    private static IEnumerable<object[]> Checkpoints =>
        [.. new[] { 0, 4, 7 }.Select(step => new object[] { Apples, step }),
            .. new[] { 0, 6, 10, 16, 22, 25, 28, 33 }.Select(step => new object[] { Juice, step })];

    [Test]
    public void AStrangerIsPaidAndOwnsARoadAndAJuicery()
    {
        var pilot = Start(new PilotOptions());
        var pupil = new Pupil(pilot) { AtStep = Watch }.Begin();

        pupil.Finish(Apples);
        // The celebration has to be running before the top panel is checked, since the keys are
        // hidden only for its time.
        pilot.PlayUntil(() => pilot.IsCelebrating);
        pilot.Play(1);
        Assert.That(ResourceUIHandler.Current!.HUDState, Is.EqualTo(HUDFlags.TopPanel), "no key stands in the celebration");
        pilot.Agree();
        pupil.Finish(Juice);
        pilot.ClickThrough();
        AssertOwnsTheChain(pilot);
        Assert.That(pilot.Owner.Coins, Is.GreaterThan(1000), "the present is in the till");

        // The order that Collect brings in comes before the small job, which together have to lift
        // the company to level 3.
        Collect(pilot);
        pupil.Finish("MiniJob");
        pilot.ClickThrough();
        Assert.That(pilot.Owner.LevelInfo.Level, Is.EqualTo(3));

        pilot.Restart();
        AssertIsFree(pilot);

        // Called at each step. Besides the look of the keys it checks two steps of the second
        // module, where a click on the same place in the country has to bring two different
        // answers.
        void Watch(string module, int step)
        {
            BrightKeys.Work(module, step);
            if ((module, step) == (Juice, 15))
            {
                pilot.Play(1);
                pilot.Click(pilot.PixelOf(new(636, 0, 814)));
                pilot.Sees("Tutorial/ONE_BY_ONE");
            }
            // the click on the meadow is still to come
            if ((module, step) != (Juice, 14)) return;
            // Neither the frame nor the indicator may show yet, as that would look as if the place
            // had been chosen already.
            SceneObject[] answers = [UIPlacementPanel.Instance.Frame.Object, PlacementController.Instance.Indicator.Object];
            Assert.That(answers.Select(static answer => answer.ActiveSelf), Is.All.False);
            pilot.Play(1);
            pilot.Click(pilot.PixelOf(new(636, 0, 814)));
            pilot.Sees("Tutorial/CLICK_UNDER_HAND");
        }
    }

    [Test]
    public void HasteAndTheFastForwardKeyDoNoHarm()
    {
        var pilot = Start(new PilotOptions { Size = (1024, 768) });
        var pupil = new Pupil(pilot) { IsHasty = true }.Begin();

        pupil.Reach(Apples, 5);
        // Chosen in the middle of the first module, where it has to work. The end of the module
        // has to turn both the speed and the key back.
        pilot.Click("FastForwardButton");
        var key = pilot.Sees("FastForwardButton").Get<Client.Widgets.Key>()!;
        Assert.That((pilot.World.FasterSimulation, key.IsChosen), Is.EqualTo((true, true)));
        pupil.Finish(Apples);
        Assert.That((pilot.World.FasterSimulation, key.IsChosen), Is.EqualTo((false, false)));
        pupil.Finish(Juice);
        pilot.ClickThrough();

        AssertOwnsTheChain(pilot);
    }

    [Test]
    public void WrongInputAndQuittingLeadToNoDeadEnd()
    {
        var pilot = Start(new PilotOptions { Language = "de" });
        var pupil = new Pupil(pilot).Begin();
        // Three steps restart the game. At the others he fumbles, but only where nobody speaks.
        // Step 4 of the second module also loses the link for a moment, after the fumbling.
        pupil.AtStep = (module, step) =>
        {
            if ((module, step) is (Apples, 3) or (Juice, 15) or (Juice, 32)) pilot.Restart();
            else if (!Pupil.IsSpokenTo) Fumble(pilot);
            if ((module, step) is not (Juice, 4)) return;

            pilot.CutLink();
            pilot.MendLink();
        };

        pupil.Finish(Juice);
        pilot.ClickThrough();

        AssertOwnsTheChain(pilot);
        AssertIsFree(pilot);
    }

    /// <summary>There they may come long before a lesson begins, and both halves of a double click fall into one frame.</summary>
    [Test]
    public void ClicksThatComeTooEarlyOnASlowMachineLeadToNoDeadEnd()
    {
        // Declared on its own because the handler inside the options uses it. The handler reads it
        // when loading ends, which has to be after Start has returned, or it would still be null.
        Pilot pilot = null!;
        // Asked anew at each end of loading, so a new function set before a restart changes what
        // is clicked then: first the build icon, later the town, at last the first ingredient.
        Func<SceneObject> seenFirst = static () => ResourceUIHandler.Current!.BuildIcon.Object;
        pilot = Start(new PilotOptions { FrameLength = 0.2f, Prepare = () => GameLoader.OnLoadEnd += () => Click(pilot.Host.PointOf(seenFirst())) });
        var pupil = new Pupil(pilot).Begin();

        pupil.Reach(Apples, 1);
        pilot.Play(1);
        // The place is taken before the settings are clicked, so that the second click can follow
        // at once without looking for the town again.
        var order = pilot.Host.PointOf(TutorialTrigger.EntityDatabase.GetDbEntity($"{Merribrook}")!.GetAsSceneObject);
        Click(pilot.Host.PointOf(pilot.Sees("SettingsKey")));
        Click(order);
        pupil.Reach(Apples, 2);
        var send = pilot.Host.PointOf(pilot.Sees("SendKey"));
        // Both clicks go to the same point with no frame played in between.
        Click(send);
        Click(send);
        pupil.Reach(Apples, 5);
        seenFirst = static () => TutorialTrigger.EntityDatabase.GetDbEntity($"{Merribrook}")!.GetAsSceneObject;
        pilot.Restart(TimeSpan.FromMinutes(1));
        pupil.Reach(Juice, 22);
        seenFirst = static () => TutorialTargets.FirstIngredient!.GetAsSceneObject;
        pilot.Restart();

        pupil.Finish(Juice);

        // Hands press and release straight to Pointer, with no frame between them and no check of
        // what lies at the point.
        static void Click(Vector2 point)
        {
            Pointer.MouseDown(PointerButton.Primary, point);
            Pointer.MouseUp(PointerButton.Primary, point);
        }
    }

    /// <summary>A road to it would have no place in the lessons.</summary>
    [Test]
    public void TheChickenFarmTakesNoClickBeforeTheFirstLesson()
    {
        Pilot pilot = null!;
        pilot = Start(new PilotOptions { FrameLength = 0.2f, Prepare = () => GameLoader.OnLoadEnd += ClickFarm });

        new Pupil(pilot).Begin().Finish(Apples);

        void ClickFarm()
        {
            var pixel = pilot.PixelOf(pilot.World.FacilityList.Find(static farm => farm.ID == ChickenFarm)!.Position);
            // The two calls count the height from opposite ends, so it is turned round: on a
            // screen 720 high, 200 becomes 520.
            pilot.Host.Click(new Vector2(pixel.X, Screen.Size.Y - pixel.Y));
        }
    }

    /// <summary>The slower the machine, the likelier the town has a new one by then.</summary>
    [Test]
    public void WhoCollectsAnOrderJustBeforeItsLessonGoesOnIsNotToldToWaitForTheNext()
    {
        Pilot pilot = null!;
        // Keeps Collect idle when the game loads for the first time. It acts only at the end of
        // the restart's loading.
        var isBack = false;
        pilot = Start(new PilotOptions { FrameLength = 0.5f, Prepare = () => GameLoader.OnLoadEnd += Collect });
        var pupil = new Pupil(pilot).Begin();
        pupil.Reach(Apples, 5);
        isBack = true;
        pilot.Restart(TimeSpan.FromMinutes(1));
        pilot.Play(5);
        // Makes sure that the town has an order again, for without one the case in question would
        // not arise.
        Assert.That(pilot.World.Cities.Single(static town => town.ID == Merribrook).Requests, Has.Some.Matches<TransportableRequest>(static order => !order.IsNone));

        pupil.Finish(Juice);

        void Collect()
        {
            if (!isBack) return;

            // Collects through the world's event instead of a click, then runs one frame, here
            // half a second long, before the lesson goes on.
            pilot.World.SendEvent.FacilityRequestCollection(pilot.World.Cities.Single(static town => town.ID == Merribrook).Requests[0]);
            pilot.Host.Frame();
        }
    }

    [Test]
    public void WhatTheMapHasExplainedBeforeALessonIsGoneInIt()
    {
        var pilot = Start(new PilotOptions { Prepare = static () => GameLoader.OnLoadEnd += Explain });

        // Explain runs at the end of loading and checks that its tooltip is up. Beginning the
        // lessons has to take it away again.
        new Pupil(pilot).Begin();

        Assert.That(UITooltipManager.Current!.HasTarget, Is.False);

        static void Explain()
        {
            LevelMarkersContainer.Instance.LevelMarkers[1].LevelMarkerObject.Get<UITooltipTarget>()!.DoShow();
            Assert.That(UITooltipManager.Current!.HasTarget);
        }
    }

    /// <summary>On a slow machine the next step begins a good while after the click that has ended the last one.</summary>
    [Test]
    public void ARoadThatIsEndedBeforeMiraAsksForThatCanStillBeEnded()
    {
        var pilot = Start(new PilotOptions { FrameLength = 0.2f });
        var pupil = new Pupil(pilot).Begin();
        pupil.Reach(Juice, 19);
        pilot.Play(1);

        // Both clicks are sent one after the other without waiting for the step that asks for the
        // second. The height is turned round for the host as in the test of the chicken farm.
        foreach (var place in (Vector3[])[new(651, 0, 812), new(626, 0, 794)])
        {
            var pixel = pilot.PixelOf(place);
            pilot.Host.Click(new Vector2(pixel.X, Screen.Size.Y - pixel.Y));
        }

        pupil.Finish(Juice);
    }

    /// <summary>The settings work as soon as Mira is silent, and on a slow machine the next step begins a good while later.</summary>
    [Test]
    public void AStepBeginsWhenTheSettingsHaveClosed()
    {
        var pilot = Start(new PilotOptions { FrameLength = 1 / 3f });
        var pupil = new Pupil(pilot).Begin();
        pupil.Reach(Juice, 25);
        pilot.Play(3);

        // The first click, in the middle of the screen, silences Mira, and the second opens the
        // settings before the next step has begun.
        pilot.Host.Click(Screen.Size / 2);
        pilot.Host.Click(ResourceUIHandler.Current!.Settings.GetButtonSceneObject!);

        pupil.Finish(Juice);
    }

    [Test, Explicit("Starts the game some forty times")]
    public void ItGoesOnAfterARestartAtEveryStep()
    {
        var pilot = Start(new PilotOptions());
        var pupil = new Pupil(pilot).Begin();
        pupil.AtStep = (_, _) => pilot.Restart();

        pupil.Finish(Juice);
        pilot.ClickThrough();

        AssertOwnsTheChain(pilot);
    }

    /// <summary>
    /// The first checkpoint also runs in an ordinary run, while the cases below, being explicit,
    /// run only when they are chosen.
    /// </summary>
    [Test] public void WhoSkipsAtOnceCanServeAnOrder() => WhoSkipsCanServeAnOrder(Apples, 0);

    [TestCaseSource(nameof(Checkpoints)), Explicit("Plays up to every checkpoint")]
    public void WhoSkipsCanServeAnOrder(string module, int step)
    {
        var pilot = Start(new PilotOptions());
        var pupil = new Pupil(pilot).Begin();
        pupil.Reach(module, step);

        pupil.Skip();
        pilot.ClickThrough();

        AssertIsFree(pilot);
        // Wherever he skips, he has to end up with the same three lorries. The order in the list
        // doesn't matter.
        Assert.That(pilot.World.VehicleList.Select(vehicle => vehicle.TypeName), Is.EquivalentTo(new[] { "Haicee", "Haicee", "Dora" }));
        // Skipping marks the later modules as done too, not only the one that was running, so none
        // of them begins afterwards.
        Assert.That(pilot.World.TutorialCheckpoints.Where(entry => entry.Value == TutorialTrigger.MODULE_DONE).Select(entry => entry.Key),
            Is.EquivalentTo(new[] { Apples, Juice, "MiniJob", "BigBoy", "Seaport", "Alliance", "Events" }));
        ServeAnOrder(pilot);
    }

    [Test]
    public void SettingsClickedWhileTheTrayOpensLeaveItOpen()
    {
        var pilot = Start(new PilotOptions());
        var pupil = new Pupil(pilot) { IsHasty = true }.Begin();
        pupil.Reach(Apples, 1);
        pilot.Play(2);
        // Located before the tray opens, because the tap below goes to this place without
        // searching for the key again.
        var settings = pilot.Locate("SettingsKey");

        pupil.Act();
        // Taps as soon as a dialog counts as shown, which is while the tray is still opening.
        pilot.PlayUntil(static () => UIDialog.IsShowingDialog);
        pilot.Tap(settings);

        pupil.Finish(Apples);
    }

    [Test]
    public void TheQuestionAboutFilmsCanBeAnsweredInAModule()
    {
        var pilot = Start(new PilotOptions());
        var pupil = new Pupil(pilot).Begin();
        pupil.Reach(Apples, 1);
        // Opens the question over a running lesson. The pupil has to answer it on his way to step
        // 4.
        UIAdConsentDialog.Instance.Show(null, null);

        pupil.Reach(Apples, 4);

        Assert.That(pilot.Owner.AdTargetingAnswered);
    }

    [Test, Explicit("Ten games")]
    public void AMonkeyLeavesAWayOn([Range(1, 10)] int seed)
    {
        var pilot = Start(new PilotOptions { Seed = seed });
        var pupil = new Pupil(pilot).Begin();
        var monkey = new Monkey(pilot, seed) { IsLed = true };
        // Where Mira speaks he soon finds the way out and sees none of the later steps, so only some monkeys stay for that.
        pupil.AtStep = (_, _) =>
        {
            // Up to 8 deeds of 0.1 seconds at each step. With seeds 1 to 7 the condition is asked
            // before each deed, so the monkey stops once Mira speaks, while 8 to 10 go on
            // regardless.
            for (var deeds = 0; deeds < 8 && (seed > 7 || !Pupil.IsSpokenTo); deeds++) monkey.Play(TimeSpan.FromSeconds(0.1));
        };

        pupil.Finish(Juice);

        // Buttons that are off are only wrong when no lesson is active, since a running one may
        // turn them off.
        Assert.That((pilot.World.StopSimulation, GameInputManager.AreButtonsOff && !TutorialTrigger.IsActive), Is.EqualTo((false, false)));
    }

    [Test, Explicit("Takes a picture of every step")]
    public void Pictures([Values("en", "de")] string language)
    {
        var pilot = Start(new PilotOptions { Language = language });
        var pupil = new Pupil(pilot).Begin();
        // One folder for each user, which is used again if it exists, so pictures of the same
        // language, module and step are overwritten. A name looks like en-Module1-03.png.
        var folder = Directory.CreateDirectory(Path.Combine(Path.GetTempPath(), $"velora-guided-start-{Environment.UserName}")).FullName;
        pupil.AtStep = (module, step) => pilot.Shot(Path.Combine(folder, $"{language}-{module}-{step:00}.png"));

        pupil.Finish(Juice);
    }

    /// <summary>
    /// Input that no lesson asks for: Escape, a click to the right of the middle and the wheel. On
    /// a screen of 1280 by 720 the click falls on 1088, 288.
    /// </summary>
    private static void Fumble(Pilot pilot)
    {
        pilot.Press("Escape");
        pilot.Click(Screen.Size * new Vector2(0.85f, 0.4f));
        pilot.Wheel(-3);
    }

    /// <summary>
    /// Relies on the town's first request being the one that the lorries serve, and gives it five
    /// minutes to be completed.
    /// </summary>
    private static void Collect(Pilot pilot)
    {
        var town = pilot.World.Cities.Find(city => city.ID == Merribrook)!;
        pilot.Hurry(TimeSpan.FromMinutes(5), () => town.Requests[0].IsCompleted);
        pilot.Click(town, "Icons[0]");
    }

    /// <summary>One that the lorries are on already, or else the next that needs no building.</summary>
    private static void ServeAnOrder(Pilot pilot)
    {
        // Eggs can only be fetched once a road leads to the chicken farm, so without one only
        // apples count.
        string[] goods = pilot.World.FacilityList.Find(farm => farm.ID == ChickenFarm)!.RoadConnections.Count > 0 ? ["Apples", "Eggs"] : ["Apples"];
        // An order counts as served when it is complete or when a route with at least one lorry
        // leads to it.
        bool IsServed(TransportableRequest request) =>
            request.IsCompleted || pilot.World.Routes.Exists(route => route.Request == request && route.Vehicles.Count > 0);
        TransportableRequest? Find() =>
            pilot.World.Cities.SelectMany(city => city.Requests).FirstOrDefault(request => IsServed(request) || goods.Contains(request.TransportableInfo.Type));

        // There may be no fitting order yet, so the time is hurried for up to an hour. If Find
        // still gives null, the test fails with a message.
        pilot.Hurry(TimeSpan.FromHours(1), () => Find() is not null);
        var order = Find() ?? throw pilot.Fail("No town orders anything that the player has");
        var icon = $"Icons[{order.Facility.Requests.IndexOf(order)}]";
        // A second route is not needed for an order that lorries are on already, so it is only
        // waited for.
        if (!IsServed(order))
        {
            pilot.Click(order.Facility, icon);
            pilot.Click("Send");
            pilot.Press("Escape");
        }
        pilot.Hurry(TimeSpan.FromMinutes(10), () => order.IsCompleted);
        // Read when the order is complete, so that earlier income isn't taken for its pay.
        var coins = pilot.Owner.Coins;
        pilot.Click(order.Facility, icon);
        pilot.PlayUntil(() => pilot.Owner.Coins > coins);
        pilot.ClickThrough();
    }

    private static void AssertOwnsTheChain(Pilot pilot)
    {
        var built = pilot.World.FacilityList.Where(facility => facility.TypeName == "Juicery" || facility.ID == ChickenFarm);
        // Equal to two ones only if there is exactly one juicery besides the farm and each has
        // exactly one road. A second juicery or a doubled road fails.
        Assert.That(built.Select(facility => facility.RoadConnections.Count), Is.EqualTo(new[] { 1, 1 }));
        Assert.That(pilot.World.VehicleList.Select(vehicle => vehicle.Route is not null), Is.EqualTo(new[] { true, true, true }));
    }

    /// <summary>
    /// The flags alone don't show that input works, so the garage is opened and closed as well.
    /// </summary>
    private static void AssertIsFree(Pilot pilot)
    {
        Assert.That((TutorialTrigger.IsActive, pilot.World.StopSimulation, pilot.World.StopRequestGeneration), Is.EqualTo((false, false, false)));
        pilot.Click("Garage");
        pilot.Sees("UIGaragePanel");
        pilot.Press("Escape");
    }
}
