using Client.Cameras;
using Client.Flows;
using Client.Hud;
using Client.Interface.Tooltips;
using Client.Overlays;
using Client.Sequences;
using Client.Sequences.Levels;
using Client.Tutorial.Modules.Triggers;
using Simulation.Model;

namespace Client.Tutorial;

/// <summary>Runs the state of a module that it is told to. It never goes on by itself.</summary>
public sealed class ModuleMachine
{
    private readonly List<ModuleState> _regularStates = [], _specialStates = [];
    private bool _beganOverScreen;

    /// <summary>The module was played to its end, and its exit has run.</summary>
    public event Action? LastStateProcessed;

    public static ModuleState? GetStateByID(List<ModuleState> states, int stateID) => states.Find(state => state.StateID == stateID);

    public static void StartState(ModuleState? state)
    {
        if (state is null)
        {
            TutorialTrigger.Trace("DEBUG: State is null");
            return;
        }

        TutorialTrigger.OnCheckpointTrigger?.Invoke(state);
        foreach (var action in state.Actions) Run(action);
    }

    /// <summary>An action that fails must not keep the later ones, which end the step, from running.</summary>
    public static void Run(Action action)
    {
        try { action(); }
        catch (Exception e) { Logger.LogException(e, "An action of", TutorialTrigger.CurrentModuleInfo?.Name, "has failed"); }
    }

    public void Clear()
    {
        _regularStates.Clear();
        _specialStates.Clear();
    }

    public void MapRegularState(ModuleState? state) => Map(state, _regularStates, nameof(_regularStates));
    public void MapSpecialState(ModuleState? state) => Map(state, _specialStates, nameof(_specialStates));

    public void SwitchToState(int stateID, ForceSpecialStage stage)
    {
        var count = _regularStates.Count;
        if (stateID == 0 || stage == ForceSpecialStage.Entry) SpecialStageInvoke(ModuleState.EntryID, isEntry: true);
        RegularStageInvoke(stateID);
        if (stateID == count || stage == ForceSpecialStage.End) SpecialStageInvoke(count, isEntry: false);
        if (stateID != count) return;

        TutorialTrigger.Trace("DEBUG: No more states in machine!");
        LastStateProcessed?.Invoke();
    }

    public void RunSpecialState(ForceSpecialStage specialStage)
    {
        if (specialStage == ForceSpecialStage.End) SpecialStageInvoke(_regularStates.Count, isEntry: false);
    }

    public void RegularStageInvoke(int stateID)
    {
        TutorialTrigger.Trace("DEBUG: regular step invoked!");
        StartState(GetStateByID(_regularStates, stateID));
    }

    public void SpecialStageInvoke(int stateID, bool isEntry)
    {
        TutorialTrigger.Trace(isEntry ? "DEBUG: entry step invoked!" : "DEBUG: exit step invoked!");
        // The keys of the map have worked until now, and on a slow machine that is long enough to open something.
        if (isEntry && TutorialTrigger.CurrentModuleInfo?.Trigger
            is GameStartedTrigger or LevelUpTrigger or SeaportUnlockTrigger or AllianceUnlockedTrigger)
            BackButtonManager.Current?.ClearMap();
        StartState(GetStateByID(_specialStates, stateID));
        if (isEntry) Enter();
        else Leave();
    }

    private static void Map(ModuleState? state, List<ModuleState> states, string name)
    {
        if (state is not null && !states.Contains(state)) states.Add(state);
        TutorialTrigger.Trace(state is null ? "DEBUG: State is null" : $"DEBUG: {name}.Count: {states.Count}");
    }

    private void Enter()
    {
        _beganOverScreen = BackButtonManager.Current?.Top is not null;
        if (!TutorialTrigger.IsIgnoreRequestGenerationStop) SandboxData.Client!.SendEvent.SandboxRequestGenerationState(false);
        TutorialTrigger.Activate();
        GameInputManager.TutorialInputState();
    }

    private void Leave()
    {
        TutorialTrigger.CleanUpModule();
        SandboxData.Client!.SendEvent.SandboxRequestGenerationState(true);
        SandboxData.Client.SendEvent.SetFasterSimulationState(false);
        FastForwardButton.OnUpdateIcon?.Invoke();
        TutorialTrigger.Deactivate();
        GameInputManager.DefaultInputState();
        // A level-up that the exit has released asked for a bare HUD while the module still ruled it.
        if (GameSequenceManager.Current?.CurrentSequence is PlayerLevelUpSequence)
            ResourceUIHandler.Current?.ToShowHUD(HUDFlags.TopPanel, force: true);
        // Nor has the HUD followed a screen that closed meanwhile.
        else if (_beganOverScreen && !GameSequenceManager.IsExecuting && BackButtonManager.Current is { Top: null })
            UIGameState.Move(UIGameState.Default);
        ResourceUIHandler.Current?.Refresh();
        // The empty places for orders were hidden.
        UIOverlayManager.Current?.CheckAndUpdateVisibilityAll();
        CameraScript.Current?.RaycastTargetID = "";
        UITooltipManager.BlockHide = BackButtonManager.IgnoreBackButton = false;
    }
}
