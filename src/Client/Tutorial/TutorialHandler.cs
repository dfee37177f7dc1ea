using Client.Overlays;
using Client.Services.Analytics;
using Client.Tutorial.Modules;
using Engine.Scenes;

namespace Client.Tutorial;

/// <summary>Turns a module's file into states, and starts or skips them.</summary>
public sealed class TutorialHandler : Component
{
    /// <summary>The one that is run or skipped.</summary>
    public ModuleData? Module { get; private set; }

    private TutorialExecutionManager Manager => Get<TutorialExecutionManager>()!;

    /// <summary>At the state that the manager was told. A module that is running gives way.</summary>
    public void InitTutorial(string moduleName)
    {
        var isReplacing = TutorialTrigger.IsEntered;
        TutorialTrigger.CleanUpStage();
        TutorialTrigger.CleanUpModule();
        TutorialDialogManager.Current?.DisableAllDialogs();
        LoadModuleJson(moduleName);
        if (Module is null)
        {
            if (isReplacing) GameInputManager.DefaultInputState();
            return;
        }

        if (TutorialTrigger.CurrentModuleInfo?.Name != moduleName) TutorialTrigger.CurrentModuleInfo = Module.LoadInfo();
        TutorialTrigger.IsActive = true;
        GenerateTutorial();
        UIOverlayManager.Current?.ClearSelection();
        TutorialExecutionManager.NextState();
    }

    public void InitModule(string moduleName, int onStageID, ForceSpecialStage specialStage)
    {
        SetStart(onStageID, specialStage);
        InitTutorial(moduleName);
    }

    public void InitCustomModule(string moduleName) => InitModule(moduleName, 0, ForceSpecialStage.None);

    // These only load: InitModule with the module's name starts it.
    public void InitModule_1(int stateID, ForceSpecialStage stage) => Prepare(TutorialModule.Module1, stateID, stage);
    public void InitModule_2(int stateID, ForceSpecialStage stage) => Prepare(TutorialModule.Module2, stateID, stage);
    public void InitModule_BigBoy_ANDROID(int stateID, ForceSpecialStage stage) => Prepare(TutorialModule.BigBoy_OLD_ANDROID, stateID, stage);
    public void InitModule_BigBoy_IOS(int stateID, ForceSpecialStage stage) => Prepare(TutorialModule.BigBoy, stateID, stage);
    public void InitModule_MiniJob(int stateID, ForceSpecialStage stage) => Prepare(TutorialModule.MiniJob, stateID, stage);
    public void InitModule_NameCreator(int stateID, ForceSpecialStage stage) => Prepare(TutorialModule.MiniNameCreator, stateID, stage);

    public void LoadModuleJson(string moduleName)
    {
        Module = TutorialFileHelper.LoadData(moduleName);
        if (Module is not null) return;

        TutorialTrigger.Deactivate();
        Logger.LogError($"Module '{moduleName}' is not Loaded!");
    }

    /// <summary>There is no <see cref="Module"/> afterwards when the game offers none of the kind.</summary>
    public void GetBundleLoadModuleJson(TutorialModule kind)
    {
        var offered = TutorialTrigger.GetTutorialScriptBundle()?.TutorialBundle.Modules ?? [];
        Module = Array.Find(offered, element => TutorialTrigger.IsModule(element, kind))?.LoadInfo()?.LoadData();
    }

    public void GenerateTutorial()
    {
        if (Module is not { } module) return;

        var totalStepID = 0;
        Manager.InitStates();
        foreach (var step in module.Steps.Where(step => step.Enable).Prepend(module.Entry).Append(module.Exit))
            Manager.AddModuleState(step, ref totalStepID, module);
        Manager.InitMapStates();
    }

    public void SkipModule(string moduleName, int onStageID, ForceSpecialStage specialStage)
    {
        SetStart(onStageID, specialStage);
        RunSkippingOfModule(moduleName);
    }

    public void RunSkippingOfModule(string moduleName)
    {
        LoadModuleJson(moduleName);
        if (Module is null) return;

        GenerateTutorial();
        SkipSteps(Module.Steps);
    }

    public void RunSkippingCurrentModule()
    {
        if (Module is null) return;

        var stepIndex = TutorialExecutionManager.StateID;
        AnalyticsManager.TutorialSkipModule(Module, stepIndex);
        TutorialTrigger.Trace($"Tutorial Skip Analytic Send - TutorialStep: {stepIndex} | TutorialModule: {Module.Name}");
        SkipSteps(Module.Steps.Skip(stepIndex));
    }

    private static void SetStart(int stateID, ForceSpecialStage stage) =>
        (TutorialExecutionManager.StateID, TutorialExecutionManager.ForceSpecialStage) = (stateID, stage);

    private void Prepare(TutorialModule kind, int stateID, ForceSpecialStage stage)
    {
        SetStart(stateID, stage);
        GetBundleLoadModuleJson(kind);
    }

    private void SkipSteps(IEnumerable<StepContainer> steps)
    {
        foreach (var step in steps.Where(step => step.Enable)) Manager.SkipTutorialStates(step);
        Manager.SkipSpecialState(ForceSpecialStage.End);
        TutorialTrigger.CleanUpStage();
        TutorialDialogManager.Current?.DisableAllDialogs();
        GameInputManager.DefaultStatesOnTutorialSkip();
    }
}
