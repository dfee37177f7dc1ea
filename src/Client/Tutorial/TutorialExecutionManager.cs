using Client.Options;
using Client.Services.Analytics;
using Client.Tutorial.Handlers;
using Client.Tutorial.Modules;
using Engine.Running;
using Engine.Scenes;

namespace Client.Tutorial;

/// <summary>Leads through a module of the guided start, step by step.</summary>
public sealed partial class TutorialExecutionManager : Component
{
    public TutorialHandler TutorialHandler = null!;
    public CameraActions CameraHandler = null!;
    public DialogActions DialogHandler = null!;
    public SystemActions SystemHandler = null!;
    public IndicatorActions IndicatorHandler = null!;
    public GameActions GameHandler = null!;
    public GameStateActions gameStateHandler = null!;
    public DatabaseActions DatabaseHandler = null!;

    /// <summary>How a target swells and shrinks in one pulse.</summary>
    public AnimationCurve SmallToBigCurve = new(new(0, 0, 0, 0), new(0.4f, 1, 0, 0), new(1, 0, 0, 0));

    private readonly ModuleMachine _machine = new();
    private readonly List<ModuleState> _regularStates = [], _specialStates = [];

    /// <summary>Goes up whenever a module's run is over.</summary>
    private int _run;

    static TutorialExecutionManager() => Statics.AtReload(static () => (StateID, ForceSpecialStage) = (0, ForceSpecialStage.None));

    public static TutorialExecutionManager? Instance { get => field.IsAlive() ? field : null; private set; }

    /// <summary>The step that the next switch runs. While a step's actions run, it is still that step's own.</summary>
    public static int StateID { get; set; }

    /// <summary>Holds for the next switch alone.</summary>
    public static ForceSpecialStage ForceSpecialStage { get; set; }

    /// <summary>With its handlers, in the scene of the world.</summary>
    public static TutorialExecutionManager Create()
    {
        var thing = new SceneObject("guided start");
        var manager = new TutorialExecutionManager
        {
            CameraHandler = thing.Add<CameraActions>(),
            DialogHandler = thing.Add<DialogActions>(),
            SystemHandler = thing.Add<SystemActions>(),
            IndicatorHandler = thing.Add<IndicatorActions>(),
            GameHandler = thing.Add<GameActions>(),
            gameStateHandler = thing.Add<GameStateActions>(),
            DatabaseHandler = thing.Add<DatabaseActions>(),
            TutorialHandler = thing.Add<TutorialHandler>(),
        };
        manager._machine.LastStateProcessed += manager.OnTutorialFinished;
        return Instance = thing.Add(manager);
    }

    /// <summary>Ends the running step at the end of the frame. The next one begins a frame later.</summary>
    public static void NextState() => Instance?.StartRoutine(Instance.EndStep());

    public void OnNextState()
    {
        if (!TutorialTrigger.IsActive) return;

        if (TutorialTrigger.IsDebugMode) Logger.Log("DEBUG: NextStage()");
        StartRoutine(NextStage());
    }

    /// <summary>A switch or a wait that is under way belongs to a module that is over, and must not move the next one.</summary>
    public void CancelSwitches()
    {
        _run++;
        foreach (var component in Object.GetAll<Component>()) component.StopRoutines();
    }

    public void InitStates()
    {
        _regularStates.Clear();
        _specialStates.Clear();
    }

    /// <param name="step">Its actions are prepared in the order in which they run.</param>
    /// <param name="stepID">The number of the next regular step.</param>
    /// <param name="module">To which the step belongs.</param>
    public void AddModuleState(StepContainer step, ref int stepID, ModuleData module)
    {
        List<Action> actions = [];
        DatabaseHandler.CreateCallBack(step.DatabaseComponent.Get<Database>(), actions);
        DialogHandler.CreateCallBack(step.DialogComponent.Get<Dialog>(), actions);
        IndicatorHandler.CreateCallBack(step.IndicatorComponent.Get<Indicator>(), actions);
        CameraHandler.CreateCallBack(step.CameraComponent.Get<Camera>(), actions);
        gameStateHandler.CreateCallBack(step.StateComponent.Get<State>(), actions);
        actions.Add(() => Report(step.Analytics, module));
        GameHandler.CreateCallBack(step.Step, actions);

        if (step == module.Entry) CreateSpecialActions(actions, ModuleState.EntryID);
        else if (step == module.Exit) CreateSpecialActions(actions, _regularStates.Count);
        else CreateRegularActions(actions, stepID++, step.Checkpoint);
    }

    public void CreateRegularActions(List<Action> actions, int position, bool isCheckpoint) =>
        _regularStates.Add(new() { Actions = actions, StateID = position, IsCheckpoint = isCheckpoint });

    public void CreateSpecialActions(List<Action> actions, int position) =>
        _specialStates.Add(new() { Actions = actions, StateID = position, IsCheckpoint = true });

    public void InitMapStates()
    {
        _machine.Clear();
        _regularStates.ForEach(_machine.MapRegularState);
        _specialStates.ForEach(_machine.MapSpecialState);
    }

    /// <summary>Leaves behind the changes of a step, without anything that it says or shows.</summary>
    public void SkipTutorialStates(StepContainer step)
    {
        if (!TutorialTrigger.IsSkippableIgnoreRewards) DatabaseHandler.InvokeCallBack(step.DatabaseComponent.Get<Database>());
        gameStateHandler.InvokeCallBack(step.StateComponent.Get<State>());
    }

    public void SkipSpecialState(ForceSpecialStage stage) => _machine.RunSpecialState(stage);

    protected override void OnFrame() => TutorialTrigger.KeepSettingsUsable();

    private static void Report(Analytics step, ModuleData module)
    {
        var isSkipped = TutorialTrigger.IsSkipping;
        if (isSkipped && step.Type == Analytics.EventType.Step) return;

        AnalyticsManager.TutorialModule(step, module, isSkipped);
        Logger.Log(step.GetAnalytics(module, isSkipped));
        if (TutorialTrigger.IsDebugMode) Logger.Log("Analytic Send");
    }

    private IEnumerator<Wait?> EndStep()
    {
        yield return Wait.EndOfFrame;
        OnNextState();
    }

    private IEnumerator<Wait?> NextStage()
    {
        TutorialTrigger.CleanUpStage();
        // Under the settings a step would close them in place of its own screen, or lose what it opens when they close.
        do yield return Wait.EndOfFrame;
        while (SettingsDialogueScript.Current is { IsVisible: true });

        var run = _run;
        _machine.SwitchToState(StateID, ForceSpecialStage);
        // The exit may have led straight into another module.
        if (run != _run && TutorialTrigger.IsActive) yield break;

        ForceSpecialStage = ForceSpecialStage.None;
        if (TutorialTrigger.IsDebugMode) Logger.Log($"DEBUG: StageID: {StateID}");
        StateID++;
    }
}
