using Client.Flows;
using Client.Interface.Dialogs;
using Client.Sequences;
using Client.Startup;
using Client.Tutorial.Modules;
using Client.Tutorial.Modules.Triggers;
using Engine.Running;
using Engine.Storage;
using Simulation.Model;
using Simulation.Players;

namespace Client.Tutorial;

// Which moment of the game starts which module.
public static partial class TutorialTrigger
{
    public const string TutorialBundleName = "TutorialBundleShorted";

    private const string RuinedSeaport = "RuinedSeaport1", ForOldPhones = "ANDROID";

    private static TBundle? _tutorialBundleData;

    private static int Level => PlayerData.Client!.LevelInfo.Level;

    /// <summary>A module that began now would switch off the keys of what is going on.</summary>
    private static bool IsBusy => IsActive || GameSequenceManager.IsExecuting || ReturnExperienceHandler.IsActive;

    public static TutorialBundleAsset? GetTutorialScriptBundle() => ResourceLoadScriptBundle(TutorialBundleName);

    public static TutorialBundleAsset? ResourceLoadScriptBundle(string bundleName)
    {
        if (bundleName.Length == 0) return null;

        var bundle = TutorialFileHelper.Load<TutorialBundleAsset>($"Bundles/{bundleName}");
        if (bundle is null) Logger.LogError($"ScriptBundle {bundleName} doesnt exist!");
        return bundle;
    }

    public static void InitTutorialBundle()
    {
        var bundle = GetTutorialScriptBundle();
        if (bundle is null) Logger.LogError("tutorialScriptBundle is null!");
        _tutorialBundleData = bundle?.TutorialBundle;
        HasNameExperienceOwnership =
            bundle?.TutorialBundleType is TutorialBundleType.Shorted or TutorialBundleType.NoTutorial or TutorialBundleType.MinimalTutorial;
    }

    /// <summary>Lets every module that is still to come wait for its moment.</summary>
    public static void InitListeners()
    {
        InitTutorialBundle();
        OnUIDialogViewShown.Clear();
        OnLastVehicleAssiged.Clear();
        foreach (var element in _tutorialBundleData?.Modules ?? [])
        {
            if (element.LoadInfo() is not { } info) Logger.LogError($"Module '{element.File}'INFO is not Loaded!");
            else if (IsModuleDone(info.Name)) Trace($"Tutorial is Done! -> {info.Name}");
            else if (info.Trigger is not { LevelRange: { } range } trigger) continue;
            else if (!range.IsUnlimited && range.EndLevel >= Level) ListenInRange(element, info, trigger);
            else ListenAtAnyLevel(info, trigger);
        }
    }

    public static bool IsModule(TBundleElement element, TutorialModule kind) => element.Module == kind;
    public static bool IsLevelIgnore(ModuleInfo info) => info.Trigger?.LevelRange is null or { IsUnlimited: true };

    public static bool IsLevelPassed(ModuleInfo info) =>
        IsLevelIgnore(info) || info.Trigger!.LevelRange is var range && range.StartLevel <= Level && Level <= range.EndLevel;

    public static void GameStartedTrigger(ModuleInfo info) => OnFirstGameStarted += Starting(info);
    public static void AreaUnlockTrigger(ModuleInfo info) => OnAreaUnlockCompleted += () => StartWhenMapIsFree(info, static () => true);
    public static void AllianceUnlockedTrigger(ModuleInfo info) => OnAllianceUnlockedTrigger += Starting(info);
    public static void SeaportUnlockTrigger(ModuleInfo info) => OnSeaportUnlockTrigger += Starting(info, static () => OnSeaportUnlockTrigger = null);
    public static void LargeRequestTrigger(ModuleInfo info) => OnLargeRequestTrigger += Starting(info, static () => OnLargeRequestTrigger = null);

    public static void ReviewDialogCompletedTrigger(ModuleInfo info) =>
        OnReviewDialogCompleted += Starting(info, static () => OnReviewDialogCompleted = null);

    /// <param name="info">Starts once the player's level is in its range.</param>
    /// <param name="isWanted">Is asked at that moment.</param>
    public static void LevelUpTrigger(ModuleInfo info, Func<bool> isWanted) => OnLevelUpTrigger += () => StartWhenMapIsFree(info, isWanted);

    /// <summary>The first of two modules for one view has it.</summary>
    public static void UIDialogViewShownTrigger(string key, ModuleInfo info) =>
        OnUIDialogViewShown.TryAdd(key, Starting(info, () => OnUIDialogViewShown.Remove(key)));

    public static void VehicleAssignTrigger(string key, ModuleInfo info) =>
        OnLastVehicleAssiged.TryAdd(key, Starting(info, () => OnLastVehicleAssiged.Remove(key)));

    /// <summary>A level that is due is celebrated with the welcome that follows, unless a module puts it off.</summary>
    [WorldReady(LoadStep.Tutorial)]
    private static void Arm()
    {
        if (Settings.GetText("DisableTutorial", "No") != "No" || !Audience.IsPresent) return;

        InitListeners();
        OnFirstGameStarted?.Invoke();
    }

    private static void ListenInRange(TBundleElement element, ModuleInfo info, Trigger trigger)
    {
        switch (trigger)
        {
            case Modules.Triggers.GameStartedTrigger:
            case AreaUnlockedTrigger or Modules.Triggers.LevelUpTrigger when IsLevelPassed(info): GameStartedTrigger(info); break;
            case AreaUnlockedTrigger: AreaUnlockTrigger(info); break;
            case Modules.Triggers.LevelUpTrigger:
                LevelUpTrigger(info, () => !IsModule(element, TutorialModule.MiniNameCreator) || !PlayerData.Client!.HasGeneratedCompanyName);
                break;
            case RequestCompletedTrigger: ListenForRequest(info, trigger.TargetKey); break;
            case Modules.Triggers.ReviewDialogCompletedTrigger: ReviewDialogCompletedTrigger(info); break;
            case Modules.Triggers.UIDialogViewShownTrigger: UIDialogViewShownTrigger(trigger.TargetKey ?? "", info); break;
            case Modules.Triggers.VehicleAssignTrigger: VehicleAssignTrigger(trigger.TargetKey ?? "", info); break;
        }
    }

    private static void ListenAtAnyLevel(ModuleInfo info, Trigger trigger)
    {
        switch (trigger)
        {
            case Modules.Triggers.SeaportUnlockTrigger when !HasRuinedSeaport():
                // who was interrupted can't rebuild it once more, and hasn't had his reward
                if (!IsFirstModuleRun(info.Name)) GameStartedTrigger(info);
                break;
            case Modules.Triggers.SeaportUnlockTrigger when IsModuleExecutable(info): SeaportUnlockTrigger(info); break;
            case Modules.Triggers.AllianceUnlockedTrigger when IsModuleExecutable(info): AllianceUnlockedTrigger(info); break;
            case SelectLargeRequestTrigger when !info.Name.Contains(ForOldPhones): LargeRequestTrigger(info); break;
        }

        static bool HasRuinedSeaport() => SandboxData.Client!.EntityContainers.Exists(ruin => ruin.TypeInfo.Type == RuinedSeaport);
    }

    private static void ListenForRequest(ModuleInfo info, string? targetKey) => OnRequestCompletedTrigger = request =>
    {
        if (targetKey?.Split(';') is [var place, var cargo, ..] && place == $"{request.Facility.ID}" && cargo == request.TransportableInfo.Type)
            RequestCompletedSequence.Current?.OnHide = Starting(info, static () => OnRequestCompletedTrigger = null);
    };

    /// <summary>A listener. At a bad moment it does nothing, and goes on listening.</summary>
    private static Action Starting(ModuleInfo info, Action? stopListening = null) => () =>
    {
        if (IsBusy) return;

        stopListening?.Invoke();
        ExecuteTutorial(info);
    };

    /// <summary>A celebration may go on with new land or end in an offer; the module begins when the player has seen those.</summary>
    private static void StartWhenMapIsFree(ModuleInfo info, Func<bool> isWanted)
    {
        if (IsActive || !IsLevelPassed(info) || IsModuleDone(info.Name)) return;

        UIManager.Instance.StartRoutine(Await());

        IEnumerator<Wait?> Await()
        {
            while (IsBusy || UIDialog.IsShowingDialog || BackButtonManager.Current?.Top is not null) yield return null;
            if (isWanted()) ExecuteTutorial(info);
        }
    }
}
