/*
 * Plays the short tutorial modules from the place where each begins and checks what the player is
 * left with. StartBefore starts a game that lacks the module's checkpoint, and Begin, OpenSeaport
 * and BuildOffice lead on to the module's opening. A Pupil then goes through the steps with Reach,
 * Finish or Skip, while the Pilot clicks and looks. The tests read the outcome from the static
 * TutorialTrigger, from the panels' instances and from the player's data, and often end with an
 * ordinary click to show that the game still answers.
 */
using Client.Alliances;
using Client.Flows;
using Client.LiveEvents;
using Client.Overlays;
using Client.Overlays.Icons;
using Client.Placement;
using Client.Routes;
using Client.Tutorial;
using Client.Tutorial.Modules;
using Client.Widgets;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;

namespace Play.Tests.Tutorial;

public sealed class SmallModuleTests : PlayedTest
{
    /// <summary>
    /// The argument is clicked before the order's icon. With null, nothing is clicked first.
    /// </summary>
    [TestCase(null)]
    [TestCase("@Apple orchard")]
    [TestCase("GarageIcon")]
    public void ALargeOrderBringsABoosterOnce(string? clickedBefore)
    {
        var pilot = StartBefore("BigBoy", level: 12);
        var town = pilot.World.Cities.First(city => city.Requests.Exists(request => request is { Length: RequestLength.Large }));
        pilot.World.SendEvent.CityRequestCreation(town, Parameters.Current.TransportableInfos["Apples"], RequestLength.Large, 90);
        pilot.Play(1);
        // The icons stand in the order of the town's requests, so a large order at index 2 is
        // "Icons[2]".
        var icon = $"Icons[{town.Requests.FindIndex(request => request.Length == RequestLength.Large)}]";
        var before = CountBoosters();

        if (clickedBefore is not null) pilot.Click(clickedBefore);
        pilot.Click(town, icon);
        new Pupil(pilot).Finish("BigBoy");
        // the first click on the map only closes the garage
        if (clickedBefore != "GarageIcon")
        {
            pilot.Sees("UIRouteCreatorPanel");
            Assert.That(UIRouteCreatorPanel.Instance.Route?.Request?.Length, Is.EqualTo(RequestLength.Large), "it is open again");
            pilot.Press("Escape");
        }
        pilot.Sees("BuildIcon");
        // The method itself is kept here, to be called once per town below.
        var icons = MapDeeds.ListOver<UIOverlaySubRequestCity>;
        var towns = pilot.World.Cities.FindAll(city => city.Area!.Unlocked);
        // Compares the counts town by town, so an icon too many in one town can't make up for one
        // missing in another.
        Assert.That(towns.Select(city => icons(city).Count), Is.EqualTo(towns.Select(city => city.Requests.Count)), "also the empty places");
        // The same click as before the lesson. With the module done, it must open the route panel
        // without a tutorial, and the booster count must stay at one more than at the start.
        pilot.Click(town, icon);

        Assert.That((TutorialTrigger.IsActive, UIRouteCreatorPanel.Instance.IsVisible), Is.EqualTo((false, true)));
        Assert.That(CountBoosters(), Is.EqualTo(before + 1));

        // Adds up amounts, not entries, so a booster that joins an existing pile is counted too.
        int CountBoosters() =>
            pilot.Owner.InventoryItems.Select(entry => entry.Item)
                .Where(item => item.GetHashID() == Parameters.Current.StartingBoosters[0]).Sum(item => item.GetAmount());
    }

    [Test]
    public void TheLessonOfTheLargeOrderNeedsOneThatIsOpen()
    {
        var pilot = StartBefore("BigBoy", level: 12);
        // The pattern takes a town with exactly three requests whose third is the large one and
        // still empty. Its icon must bring a popup, not the lesson.
        var town = pilot.World.Cities.First(city => city.Area!.Unlocked && city.Requests is [_, _, { Length: RequestLength.Large, IsNone: true }]);
        pilot.Click(town, "Icons[2]");
        pilot.Sees("General/REQUEST_POPUP_HEADLINE");
        Assert.That(TutorialTrigger.IsActive, Is.False);
        pilot.Press("Escape");

        pilot.World.SendEvent.CityRequestCreation(town, Parameters.Current.TransportableInfos["Logs"], RequestLength.Large, 90);
        pilot.Play(1);
        // The order now exists but is complete, so a click on its icon offers the rewards. That is
        // the second case in which the lesson must stay away.
        Assert.That(town.TryPurchaseRequestInstantComplete(town.Requests[2]));
        pilot.Click(town, "Icons[2]");
        Assert.That(TutorialTrigger.IsActive, Is.False);
        pilot.Click("take rewards");
    }

    [Test]
    public void MiraAsksForTheNameAndCannotBeSkipped()
    {
        // Clearing this flag together with the checkpoint makes the game ask for a company name.
        var pilot = StartBefore("MiniNameCreator", level: 5, world => world.Player!.HasGeneratedCompanyName = false);
        var pupil = new Pupil(pilot);
        pilot.SeesNo("SkippableButton");

        // A pupil who quits at her question is asked again.
        pupil.Reach("MiniNameCreator", 1);
        pilot.Restart();
        pupil.Reach("MiniNameCreator", 1);
        pupil.GiveName("Blue Harbour");
        // Step 2 is reached only after the name is given. The restart above came back to step 1.
        pupil.Reach("MiniNameCreator", 2);
        pupil.Finish("MiniNameCreator");

        Assert.That(pilot.Owner.CompanyName, Is.EqualTo("Blue Harbour"));
    }

    [Test]
    public void TheRebuiltSeaportIsShown()
    {
        var pilot = OpenSeaport();
        new Pupil(pilot) { AtStep = BrightKeys.Work }.Finish("Seaport");
        pilot.ClickThrough();

        pilot.Sees("UISeaportPanel");
    }

    [Test]
    public void WhoQuitsBeforeTheSeaportIsShownGetsItsAnchorsTheNextTime()
    {
        var pilot = OpenSeaport();
        var pupil = new Pupil(pilot);
        pupil.Reach("Seaport", 1);
        pilot.Restart();

        pupil.Finish("Seaport");
        pilot.ClickThrough();

        // OpenSeaport empties the tokens before the game starts, so these five were gained during
        // the test, after the restart or before it.
        Assert.That(pilot.Owner.Tokens[PlayerToken.TokenType.Voyage], Is.EqualTo(5));
    }

    [Test]
    public void TheOfficeLeadsToTheAlliances()
    {
        var pilot = BuildOffice();

        new Pupil(pilot) { AtStep = BrightKeys.Work }.Finish("Alliance");

        Assert.That(UIAlliancesPanel.Instance.IsVisible);
        // Escape must still close the panel once the module is over, which shows that the back
        // button was given back.
        pilot.Press("Escape");
        pilot.SeesNo("UIAlliancesPanel");
    }

    [Test]
    public void TheFirstEventIsExplained()
    {
        var pilot = StartBefore("Events", level: 12);

        pilot.Click("EventIcon");
        pilot.Sees("Tutorial/EVENTS_WEEKLY");
        pilot.Play(1);
        // Box 0 is the one that she speaks from here. Her words and her picture have separate
        // rectangles, so each is held against the event window.
        var (speaker, window) = (TutorialDialogManager.Instance.DialogCharacterBox[0], UIEventPanel.Instance.Frame.Window!.Get<UiRect>()!);
        foreach (var part in (UiRect[])[speaker.TextRectPanel, speaker.CharacterRectTransform])
            Assert.That(part.GetPixels().Overlaps(window.GetPixels()), Is.False, "she covers nothing of what she explains");
        new Pupil(pilot) { AtStep = BrightKeys.Work }.Finish("Events");

        // Closing the panel and reaching the garage shows that no key was left blocked by the
        // module.
        pilot.Click("UIEventPanel > CloseKey");
        pilot.Click("Garage");
    }

    [Test]
    public void TheFirstLargeOrderStaysInSight()
    {
        var pilot = StartBefore("BigBoy", level: 15);
        // Needs a town whose large order is already open, unlike the test that creates one.
        var town = pilot.World.Cities.First(town => town.Requests is [_, _, { IsNone: false, Length: RequestLength.Large }]);

        pilot.LookAt(town.Position);
        pilot.Play(2);
        var icon = pilot.Locate($"@{town.ID} > Icons[2]");
        // Measured after the view has come to rest and before the click, so the distance below
        // shows what the lesson did to the map.
        var clicked = pilot.PixelOf(town.Position);
        pilot.Click(icon);
        pilot.Sees("Tutorial/LARGE_ORDER");
        pilot.Play(2);

        // A check of the starting place: a town outside this band would make the next assertion
        // say little about the lesson.
        Assert.That(clicked.Y, Is.InRange(250, 500), "between the counters and Mira");
        Assert.That(Vector2.Distance(pilot.PixelOf(town.Position), clicked), Is.LessThan(50), "the map stays");
        new Pupil(pilot).Finish("BigBoy");
    }

    [Test]
    public void ModulesKeepOutOfEachOthersWay()
    {
        // Both checkpoints are missing, BigBoy's through StartBefore and that of Events here, so
        // either module could start.
        var pilot = StartBefore("BigBoy", level: 12, world => world.TutorialCheckpoints.Remove("Events"));
        var pupil = new Pupil(pilot);

        TutorialTrigger.OnLargeRequestTrigger!();
        // Comes while BigBoy is running and must not push it aside, so the place is still BigBoy's
        // step 0.
        TutorialTrigger.ViewShown("EventSoloView");
        pilot.Play(1);
        Assert.That(Pupil.Place, Is.EqualTo(("BigBoy", 0)));

        // The settings work whatever is switched off.
        TutorialDialogManager.Instance.DisableAllDialogs();
        pilot.Click("SettingsKey");
        pilot.Click("SettingsDialogueScript > CloseKey");

        // A switch that is under way doesn't reach the module that takes over.
        TutorialExecutionManager.NextState();
        // Follows NextState with no time played between them, so the step change is still pending.
        // If it leaked into the new module, the place would be step 1 of Events and not step 0.
        TutorialTrigger.ExecuteTutorial(TutorialFileHelper.LoadInfo("Events")!);
        pilot.Play(1);
        Assert.That(Pupil.Place, Is.EqualTo(("Events", 0)));

        pupil.Finish("Events");
        TutorialTrigger.ViewShown("EventSoloView");
        // A module that doesn't exist must be reported and leave no tutorial active. BigBoy was
        // displaced and never finished, so it must not count as done either.
        TutorialTrigger.ExecuteTutorial(new() { Name = "Nowhere", CheckPointSteps = [0] });
        pilot.Expect("Module 'Nowhere' is not Loaded!");
        Assert.That((TutorialTrigger.IsActive, TutorialTrigger.IsModuleDone("BigBoy")), Is.EqualTo((false, false)));
        pilot.Click("Garage");
    }

    [TestCase("MiniJob", 0, true)]
    [TestCase("BigBoy", 0, true)]
    [TestCase("Seaport", 0, true)]
    [TestCase("Alliance", 0, true)]
    [TestCase("Events", 0, true)]
    [TestCase("MiniJob", 1, false)]
    [TestCase("MiniJob", 2, false)]
    [TestCase("BigBoy", 0, false)]
    [TestCase("Seaport", 1, false)]
    [TestCase("Seaport", 2, false)]
    [TestCase("Alliance", 1, false)]
    [TestCase("Alliance", 2, false)]
    [TestCase("Events", 0, false)]
    public void SkippingOrQuittingLeavesNothingSwitchedOff(string module, int step, bool skips)
    {
        var pilot = Begin(module);
        var pupil = new Pupil(pilot);
        pupil.Reach(module, step);

        if (skips) pupil.Skip();
        else pilot.Restart();
        pilot.Play(2);
        // After a restart the module may take up again, and is then played to its end. Where it is
        // no longer active, there is nothing to finish.
        if (TutorialTrigger.IsActive) pupil.Finish(module);
        pilot.ClickThrough();
        // A panel that the module opened may still be on top, and would catch the click on the
        // garage.
        if (BackButtonManager.Instance.Top is not null) pilot.Press("Escape");

        pilot.Click("Garage");
        pilot.Sees("UIGaragePanel");
    }

    /// <summary>
    /// Brings the game to where the module starts: Seaport and Alliance need something built first,
    /// Events starts from its icon, and BigBoy's trigger is raised directly. MiniJob needs nothing
    /// beyond its level.
    /// </summary>
    private Pilot Begin(string module)
    {
        if (module == "Seaport") return OpenSeaport();
        if (module == "Alliance") return BuildOffice();

        var pilot = StartBefore(module, level: module == "MiniJob" ? 3 : 12);
        if (module == "Events") pilot.Click("EventIcon");
        if (module == "BigBoy") TutorialTrigger.OnLargeRequestTrigger!();
        return pilot;
    }

    private Pilot OpenSeaport()
    {
        var pilot = StartBefore("Seaport", level: 15, world => (world.Player!.Coins, world.Player.Notes, world.Player.Tokens) = (100_000, 5000, []));
        // Single throws unless the world has exactly one such container.
        var ruin = pilot.World.EntityContainers.Single();
        pilot.Click(ruin, "UIOverlaySubPriceEntityContainer");
        pilot.Click("NormalButton");
        // Each bubble is a demand of the ruin. It is completed at once and then clicked, and only
        // after the last one is the ruin opened.
        foreach (var bubble in UIOverlayManager.Instance.Canvas.Object.GetBelow<UIOverlaySubRequestEntityContainer>())
        {
            bubble.DoInstantCompletion();
            pilot.Click(bubble);
        }

        pilot.Click(ruin, "Overlays/OPEN");
        return pilot;
    }

    private Pilot BuildOffice()
    {
        var pilot = StartBefore("Alliance", level: 14, world => world.Player!.Coins = 1_000_000);
        pilot.Click("Build");
        pilot.Click("Alliance office");
        var confirm = UIPlacementPanel.Instance.ConfirmButton;
        // Tries the ground at x = 640, 660 and so on up to 740, six places at most, and stops as
        // soon as the office may be confirmed there.
        for (var x = 640; !confirm.Button.Interactable && x < 760; x += 20) pilot.ClickGround(new(x, 0, 850));
        pilot.Click(confirm);
        return pilot;
    }

    private Pilot StartBefore(string module, int level, Action<SandboxData>? arrange = null) => Start(new PilotOptions
    {
        Company = level,
        Arrange = world =>
        {
            // Without its checkpoint the module counts as not done. The test's own arrangement
            // comes afterwards, so it has the last word on the world.
            world.TutorialCheckpoints.Remove(module);
            arrange?.Invoke(world);
        },
    });
}
