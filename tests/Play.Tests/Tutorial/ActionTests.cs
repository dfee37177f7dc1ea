/*
 * Runs the tutorial's pointers, pulses, hooks and timed actions directly through
 * TutorialExecutionManager, instead of playing the lessons that would call them. Begin has to come
 * first: it starts the module Events and creates the lorry and the order that some actions refer
 * to. The module then ends through Pupil.Skip or through the action under test, and the tests look
 * for what is left behind. For that they count components below the canvases, or click about and
 * see whether a fresh module stays at its step.
 */
using Client.Cameras;
using Client.Flows;
using Client.Overlays;
using Client.Placement.Roads;
using Client.Routes;
using Client.Tutorial;
using Client.Tutorial.Modules;
using Client.Tutorial.Pointers;
using Engine.Interface;
using Engine.Scenes;

namespace Play.Tests.Tutorial;

/// <summary>The actions by themselves, also those that none of the game's modules uses, while a module runs in a grown company.</summary>
public sealed class ActionTests : PlayedTest
{
    /// <summary>
    /// The town is also the one for which Begin creates its order.
    /// </summary>
    private const string Town = "City_1005", Lane = "Road_406", Lorry = "Vehicle_Haicee_0_0";

    private static TutorialExecutionManager Manager => TutorialExecutionManager.Instance!;

    [Test]
    public void PointersAndPulsesFindTheirTargetsAndLeaveNothingBehind()
    {
        (string Action, string? Target)[] pointers =
        [
            ("PointerAllianceHUDBtn", null), ("PointerChatHUDBtn", null), ("PointerEventHUDBtn", null), ("PointerRoadManagerHUDBtn", null),
            ("PointerUIGoalsContractsPanelBtn", "GoalsContractsExit_GoalsContracts"), ("PointerRoad", Lane), ("PointerVehicle", Lorry),
            ("PointerDragRoad_Chicken_Farm", "Marker_Hens"), ("PointerUIElement", Town), ("PointerUIJuicery", null),
        ];
        (string Action, string? Target)[] pulses =
        [
            ("PulseUIElement", Town), ("PulseCityOnFreePhase", "City_1006"), ("PulseRequestCompletedSectionBtn", null),
            ("PulseUIRoadMenuAllBoosterCategory", "AllBooster_RoadBoosterSelector"), ("PulseUIRoadMenuFirstItem", "AllBooster_0_RoadBoosterSelector"),
        ];
        var pilot = Start(company: 20);
        // Counted before the module begins, as the measure for what may be left at the end.
        var canvases = CountAll<UiCanvas>();
        Begin(pilot);

        foreach (var (action, target) in pointers)
        {
            // Without this the hand could still hold the element of the pointer before, and an
            // action that finds nothing would pass.
            TutorialPointerManager.Instance.Hide();
            Indicate(action, target);
            Assert.That(TutorialHand.Instance!.Element, Is.Not.Null, action);
        }
        foreach (var (index, (action, target)) in pulses.Index())
        {
            Indicate(action, target);
            // Pulses are not taken away in between, so each has to add exactly one: 1 after the
            // first, 5 after the last.
            Assert.That(CountAll<PulseUpEffector>(), Is.EqualTo(index + 1), action);
        }
        new Pupil(pilot).Skip();

        Assert.That((CountAll<UiCanvas>(), CountAll<PulseUpEffector>(), CountAll<PointerEffector>()), Is.EqualTo((canvases, 0, 0)));

        void Indicate(string action, string? target)
        {
            // The lookup only returns the action, and the second pair of brackets runs it. The 0.3
            // seconds played next cover its delay of 0.1.
            Manager.IndicatorHandler.GetActionByType(action, new Indicator.IndicatorData { TargetID = target, Delay = 0.1f })();
            pilot.Play(0.3);
        }
    }

    [Test]
    public void NoHookOutlivesItsModule()
    {
        string[] waits =
        [
            "AddAllVehiclesOnRoute", "AlliancePanelOpened", "EventsPanelOpened", "GoalsContractsPanelOpened", "BuildMenuOpened", "SelectFacilityCard",
            "CloseRouteCreator", "NameCreatorCompleted", "RoadAllBooster", "UseRoadBoosterAll", "SelectJuicery",
        ];
        string[] triggers =
        [
            "BackButtonInvoked", "BundleViewClosed", "LevelUpSequenceTrigger", "RoadBooster", "RequestCompletedClicked", "RequestCompletedFinished",
            "IngredientCompletedJuicery", "PointerRoadManagerRouteStatusRemoveBtnClicked", "RouteManagerClicked", "RouteManagerHUDBtnClicked",
            "RoadBuildingFirstClick_Juicery", "RoadBuildingLastClick_Road96", "RoadBuildingAdjustToConfirm", "FacilityPlacementJuicery",
        ];
        var pilot = Start(company: 20);
        Begin(pilot);
        List<Action> hooks = [];
        // CreateCallBack is given the list to gather the hooks in. They take effect only when they
        // are run below.
        foreach (var action in waits) Manager.GameHandler.CreateCallBack(new WaitForAction { ActionID = action }, hooks);
        foreach (var action in triggers) Manager.GameHandler.CreateCallBack(new ActionTrigger { ActionID = action }, hooks);
        hooks.ForEach(hook => hook());

        // Ends the module while its hooks still wait, then begins the same one again, so that a
        // hook left over has a step to end by mistake.
        new Pupil(pilot).Skip();
        Begin(pilot);
        // Whatever the hooks waited for would end this module's only step.
        GameInputManager.DefaultInputState();
        // The dialogs would stand in the way of the clicks that follow, which are there to set off
        // what the hooks waited for.
        TutorialDialogManager.Instance.DisableAllDialogs();
        foreach (var key in (string[])["Build", "ContractIcon", "AllianceIcon", "Routes"])
        {
            pilot.Click(key);
            BackButtonManager.Instance.NavigateBack();
            pilot.Play(1);
        }

        var tool = RoadBuildNodeTappingScript.Instance;
        // Still the first step, so none of the clicks has set off an old hook.
        Assert.That(Pupil.Place, Is.EqualTo(("Events", 0)));
        Assert.That(new Delegate?[] { tool.OnRouteCreate, tool.OnLastTargetSnap, tool.TutorialAction, UIRouteCreatorPanel.OnVehicleAdd }, Is.All.Null);
        Assert.That(UIRouteCreatorPanel.Instance.TabController.Bar.Tabs[1].Object.ActiveSelf);
    }

    [Test]
    public void SomeActionsEndTheirStepByThemselves()
    {
        var pilot = Start(company: 20);

        Begin(pilot);
        // The step has to be active after 1.5 seconds and over within one more, so the move may
        // take between 1.5 and 2.5 seconds.
        Manager.CameraHandler.GetActionByType("MoveTo_NextStage", new Camera.Data { TargetID = "Marker_Hens", MovementTypeValue = 5 })();
        pilot.Play(1.5);
        Assert.That(TutorialTrigger.IsActive, "the move takes two seconds");
        pilot.PlayUntil(() => !TutorialTrigger.IsActive, mostSeconds: 1);
        Assert.That(Vector3.Distance(CameraScript.Instance.Object.Position, new(565.6f, 0, 871.9f)), Is.LessThan(1));

        // The camera's move has ended the step, so the next action needs a new one.
        Begin(pilot);
        Manager.gameStateHandler.CreateRoute_ApplesOrchardToRivers();
        Assert.That(TutorialTrigger.EntityDatabase.GetDbVehicle("Haicee_0")!.Route?.Destination.ID, Is.EqualTo(1005));
        // Waits one second and has to end the step by itself, with half a second to spare.
        Manager.SystemHandler.WaitForSeconds(1);
        pilot.PlayUntil(() => !TutorialTrigger.IsActive, mostSeconds: 1.5);
    }

    /// <summary>
    /// Adds up the components below the canvas of each screen order and the overlay's canvas.
    /// Inactive ones count too, so something that was only hidden is still found.
    /// </summary>
    private static int CountAll<T>() where T : Component =>
        Enum.GetValues<Client.Widgets.ScreenOrder>().Select(Client.Widgets.Canvases.For).Append(UIOverlayManager.Instance.Canvas.Object)
            .Sum(root => root.GetBelow<T>(evenInactive: true).Count);

    /// <summary>A module of one step, with a lorry and an order as the first module has them.</summary>
    private static void Begin(Pilot pilot)
    {
        // The module may have run before in the same test, and without the reset it could go on
        // from where it was left.
        TutorialTrigger.ResetModule("Events");
        TutorialTrigger.ExecuteTutorial(TutorialFileHelper.LoadInfo("Events")!);
        Manager.DatabaseHandler.CreateVehicle(new() { Type = "Haicee", Variant = "", Amount = 1 });
        Manager.DatabaseHandler.CreateRequest(new() { TargetID = Town, Type = "Apples", Count = 8 });
        pilot.Play(1);
    }
}
