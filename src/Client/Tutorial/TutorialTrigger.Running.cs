using Client.Cameras;
using Client.Companies;
using Client.Flows;
using Client.Options;
using Client.Rewards;
using Client.Services.Ads;
using Client.Services.Analytics;
using Client.Tutorial.Modules;
using Client.Tutorial.Targets;
using Engine.Logs;
using Engine.Scenes;
using Engine.Storage;
using Simulation.Model;
using Simulation.Players;

namespace Client.Tutorial;

// Starting, skipping and leaving a module, and remembering how far it has come.
public static partial class TutorialTrigger
{
    /// <summary>The name of the stored setting that lets the next module start at another step, once.</summary>
    public const string DebugStepKey = "TutorialStepKey";

    private static readonly Dictionary<SceneObject, CanvasRaycastable> Exempted = [];
    private static Action? _onModuleLeft;

    /// <summary>Hears of every state before its actions run.</summary>
    public static Action<ModuleState>? OnCheckpointTrigger { get; set; } = CheckpointTrigger;

    /// <summary>The running module leaves a stage. Unlike those of <see cref="OnNextStageRemove"/>, these listeners stay.</summary>
    public static Action? OnNextStage { get; set; }

    /// <summary>A player who skips now doesn't get what the steps would have given him.</summary>
    public static bool IsSkippableIgnoreRewards { get; set; }

    public static TutorialHandler TutorialHandler => InitTutorialObject().TutorialHandler;

    /// <summary>A module's entry has run, and its exit hasn't.</summary>
    internal static bool IsEntered { get; private set; }

    private static Dictionary<string, int> Checkpoints => SandboxData.Client!.TutorialCheckpoints;

    public static TutorialExecutionManager InitTutorialObject() => TutorialExecutionManager.Instance ?? TutorialExecutionManager.Create();

    /// <summary>In place of any other that runs. One that is done or running already is left alone.</summary>
    public static void ExecuteTutorial(ModuleInfo info)
    {
        if (!IsLevelPassed(info) || IsModuleDone(info.Name) || IsActive && CurrentModuleInfo?.Name == info.Name) return;
        if (info.CheckPointSteps is null)
        {
            Logger.LogError($"Module '{info.Name}' is malformed: it has no CheckPointSteps");
            return;
        }

        (IsIgnoreRequestGenerationStop, IsSkipped, AllowFastForward) = (info.IsIgnoreRequestGeneration, info.IsSkippable, info.AllowFastForward);
        IsSkippableIgnoreRewards = false;
        InvokeModule(info);
    }

    public static void InvokeModule(ModuleInfo info)
    {
        var start = Settings.GetInt(DebugStepKey);
        if (start != 0) Settings.Set(DebugStepKey, 0);
        else start = SandboxData.Client!.GetTutorialCheckpoint(info.Name);

        // A step that the module doesn't have would leave the player with nothing to click.
        if (start < 0 || start > info.LoadData()?.Steps.Count(step => step.Enable)) start = 0;
        CurrentModuleInfo = info;
        TutorialHandler.InitModule(info.Name, start, ForceSpecialStage.Entry);
    }

    public static void Activate()
    {
        IsActive = IsEntered = true;
        Component?[] dialogs = [LevelUpRewardsDialog.Current, UIReceivedItemsDialog.Current, UICompanyInformationDialog.Current, UIAdConsentDialog.Current];
        foreach (var element in IgnoreElements.Concat(dialogs.Select(dialog => dialog?.Object))) Exempt(element);
    }

    public static void Deactivate()
    {
        IsActive = IsEntered = false;
        foreach (var exemption in Exempted.Values) exemption.Remove();
        Exempted.Clear();
    }

    public static bool IsModuleDone(string name) => Checkpoints.GetValueOrDefault(name) == MODULE_DONE;
    public static bool IsFirstModuleRun(string name) => !Checkpoints.ContainsKey(name);

    public static bool IsModuleExecutable(ModuleInfo info)
    {
        Trace(info.IsRunOnce ? $"IsFirstModuleRun: {IsFirstModuleRun(info.Name)}" : $"IsModuleDone: {IsModuleDone(info.Name)}");
        return info.IsRunOnce ? IsFirstModuleRun(info.Name) : !IsModuleDone(info.Name);
    }

    public static void CheckpointTrigger(ModuleState state)
    {
        if (CurrentModuleInfo is not { } info)
        {
            Log.Line("Checkpoint Trigger - _currentModuleInfo is null");
            return;
        }
        if (TutorialHandler.Module is not { Steps: var steps }) return;
        if (!state.IsCheckpoint && !steps[state.StateID].GoTo) return;

        Trace("Tutorial Trigger - checkpoint triggered!");
        var checkpoint = GetCheckpointByStepIndex(state, steps);
        // The server's answer comes too late to keep a listener from starting the module anew.
        if (checkpoint == MODULE_DONE) (IsActive, Checkpoints[info.Name]) = (false, MODULE_DONE);
        TriggerModule(info.Name, checkpoint, info.CheckPointSteps?.Count ?? 0);
    }

    /// <summary>Where the module goes on after this state, should the player leave.</summary>
    public static int GetCheckpointByStepIndex(ModuleState state, Steps steps)
    {
        var at = state.StateID;
        if (at == steps.Count) return MODULE_DONE;
        if (at < 0) return 0;

        return steps[at] is { Enable: true, GoTo: true } ? Math.Max(at, steps.FindIndex(at, step => step is { Enable: true, Checkpoint: true })) : at;
    }

    public static void TriggerModule(string moduleName, int currentCheckPoint, int checkPoints) =>
        SandboxData.Client!.SendEvent.TutorialTriggerCheckpoint(moduleName, currentCheckPoint, checkPoints);

    public static void SetModuleDone(string moduleName)
    {
        Checkpoints[moduleName] = MODULE_DONE;
        SandboxData.Client!.SendEvent.TutorialModuleSetDone(moduleName);
    }

    /// <summary>Lets a module start again at once.</summary>
    public static void ResetModule(string moduleName)
    {
        Checkpoints.Remove(moduleName);
        SandboxData.Client!.SendEvent.TutorialModuleReset(moduleName);
    }

    public static void ResetModuleByType(TutorialModule kind)
    {
        if (GetModuleInfo(kind) is { } info) ResetModule(info.Name);
    }

    /// <summary>The file may hold nothing but the name of the module that stands for it.</summary>
    public static ModuleInfo? LoadModuleInfoJson(string moduleName)
    {
        if (TutorialFileHelper.LoadInfo(moduleName) is { } named) return TutorialFileHelper.LoadInfo(named.Name);

        Logger.LogError($"Module '{moduleName}'INFO is not Loaded!");
        return null;
    }

    public static ModuleInfo? GetModuleInfo(TutorialModule kind) => LoadModuleInfoJson($"{kind}");
    public static ModuleInfo? LoadModuleInfo(TutorialModule kind) => CurrentModuleInfo = GetModuleInfo(kind);

    /// <summary>Asks whether to skip all that can be skipped.</summary>
    public static void SkipBundleTutorial()
    {
        var keys = new TutorialConfirmDialogKeys(
            "General/WARNING_TEXT", "General/TUTORIAL_SKIP_DIALOG_DESC",
            IsSkippableIgnoreRewards ? "General/TUTORIAL_SKIP_DIALOG_NO_REWARDS_WARNING_DESC" : null,
            "General/TUTORIAL_SKIP_DIALOG_CONTINUE_TEXT", "General/TUTORIAL_SKIP_TEXT");
        if (IsActive) TutorialDialogManager.Current?.SetActiveConfirmDialog(true, onConfirm: null, RunSkippableModules, keys);
    }

    public static void RunSkippableModules()
    {
        IsSkipping = true;
        SkipCurrentTutorial();
        foreach (var element in _tutorialBundleData?.Modules ?? [])
        {
            CurrentModuleInfo = element.LoadInfo();
            if (CurrentModuleInfo is not { IsSkippable: true } info || IsModuleDone(info.Name)) continue;

            SkipTutorial(info);
            SetModuleDone(info.Name);
        }

        ConfigStaticVariables();
        InitListeners();
        SandboxData.Client!.SendEvent.SetFasterSimulationState(false);
        FastForwardButton.OnUpdateIcon?.Invoke();
        AnalyticsManager.SetProperty("TutorialSkipper", true);
        CameraScript.Current?.SetZoomSequence(1, 0.1f);
        PlayerData.Client!.TryBeginLevelUpSequence();
    }

    public static void SkipCurrentTutorial()
    {
        // The question may have outlasted its module, whose exit must not run twice.
        if (!IsActive || CurrentModuleInfo is not { } info) return;

        TutorialHandler.RunSkippingCurrentModule();
        SetModuleDone(info.Name);
    }

    public static void SkipTutorial(ModuleInfo info)
    {
        IsActive = false;
        InvokeSkippableModule(info);
    }

    public static void InvokeSkippableModule(ModuleInfo info) => TutorialHandler.SkipModule(info.Name, 0, ForceSpecialStage.Entry);

    public static void AssignCallBackOnNextStage(Action callback) => OnNextStage = OnNextStage - callback + callback;
    public static void AssignCallBackOnNextStageRemove(Action callback) => OnNextStageRemove = OnNextStageRemove - callback + callback;
    public static void InvokeOnNextStage() => OnNextStage?.Invoke();

    public static void InvokeOnNextStageRemove()
    {
        (var listeners, OnNextStageRemove) = (OnNextStageRemove, null);
        listeners?.Invoke();
    }

    /// <summary>
    /// Runs when the module is left, to take back a hook that a step has put into the game:
    /// it must not outlive the module, however that ends.
    /// </summary>
    public static void UndoWithModule(Action undo) => _onModuleLeft += undo;

    public static void Trace(string line)
    {
        if (IsDebugMode) Log.Line(line);
    }

    internal static void CleanUpStage()
    {
        InvokeOnNextStage();
        InvokeOnNextStageRemove();
    }

    internal static void CleanUpModule()
    {
        TutorialExecutionManager.Instance?.CancelSwitches();
        (var undo, _onModuleLeft) = (_onModuleLeft, null);
        undo?.Invoke();
    }

    /// <summary>The settings work in a module, and so does whatever they lead to.</summary>
    internal static void KeepSettingsUsable()
    {
        if (!IsEntered || SettingsDialogueScript.Current is not { IsVisible: true } || BackButtonManager.Current is not { } screens) return;

        foreach (var screen in screens.Handlers.SkipWhile(static screen => screen is not SettingsDialogueScript)) Exempt((screen as Component)?.Object);
    }

    private static void Exempt(SceneObject? element)
    {
        if (element.IsAlive() && !Exempted.ContainsKey(element)) Exempted[element] = CanvasRaycastable.Add(element);
    }
}
