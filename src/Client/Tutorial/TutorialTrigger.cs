using Client.Startup;
using Client.Tutorial.Modules;
using Client.Tutorial.Targets;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Places;

namespace Client.Tutorial;

/// <summary>The state of the guided start for the game, and the moments that the game tells it. All of it lasts as long as one loaded world.</summary>
public static partial class TutorialTrigger
{
    /// <summary>The checkpoint of a finished module.</summary>
    public const int MODULE_DONE = -99;

    static TutorialTrigger() => Statics.AtReload(Reset);

    /// <summary>A module is running.</summary>
    public static bool IsActive { get; set; }

    public static ModuleInfo? CurrentModuleInfo { get; set; }

    /// <summary>The running module may be skipped.</summary>
    public static bool IsSkipped { get; set; }

    public static bool IsSkipping { get; set; }
    public static bool AllowFastForward { get; set; }

    /// <summary>Things on the map may pulse although a module runs.</summary>
    public static bool IsOverrideTutorialPulse { get; set; }

    /// <summary>Towns go on ordering although a module runs.</summary>
    public static bool IsIgnoreRequestGenerationStop { get; set; }

    /// <summary>A module asks for the company's name, so nobody else does.</summary>
    public static bool HasNameExperienceOwnership { get; set; }

    public static bool IsDebugMode { get; set; }
    public static TutorialEntityDatabase EntityDatabase { get; private set; } = new();

    /// <summary>The receivers of all canvases that take clicks. A module switches them off.</summary>
    public static List<HitReceiver> Raycasters { get; } = [];

    /// <summary>Things that can be used whatever a module forbids.</summary>
    public static List<SceneObject> IgnoreElements { get; } = [];

    public static Action? OnFirstGameStarted { get; set; }
    public static Action? OnAreaUnlockCompleted { get; set; }
    public static Action? OnLevelUpTrigger { get; set; }
    public static Action? OnReviewDialogCompleted { get; set; }
    public static Action? OnSeaportUnlockTrigger { get; set; }
    public static Action? OnAllianceUnlockedTrigger { get; set; }
    public static Action? OnLargeRequestTrigger { get; set; }
    public static Action<TransportableRequest>? OnRequestCompletedTrigger { get; set; }

    /// <summary>The answers by the name of the view; see <see cref="ViewShown"/>.</summary>
    public static Dictionary<string, Action> OnUIDialogViewShown { get; } = [];

    public static Dictionary<string, Action> OnLastVehicleAssiged { get; } = [];

    /// <summary>The running module leaves a stage: what was shown for it goes.</summary>
    public static Action? OnNextStageRemove { get; set; }

    /// <summary>Starts the module that waits for this view, if one does.</summary>
    public static void ViewShown(string view) => OnUIDialogViewShown.GetValueOrDefault(view)?.Invoke();

    /// <summary>The world is gone, and with it every target and listener.</summary>
    private static void Reset()
    {
        ConfigStaticVariables();
        HasNameExperienceOwnership = IsSkippableIgnoreRewards = IsEntered = false;
        OnNextStage = OnNextStageRemove = _onModuleLeft = null;
        (CurrentModuleInfo, _tutorialBundleData) = (null, null);
        Exempted.Clear();
        EntityDatabase = new();
        OnUIDialogViewShown.Clear();
        OnLastVehicleAssiged.Clear();
        Raycasters.RemoveAll(receiver => !receiver.IsAlive());
        IgnoreElements.RemoveAll(element => !element.IsAlive());
    }

    private static void ConfigStaticVariables()
    {
        IsActive = IsSkipped = IsSkipping = AllowFastForward = IsOverrideTutorialPulse = IsIgnoreRequestGenerationStop = false;
        OnFirstGameStarted = OnAreaUnlockCompleted = OnLevelUpTrigger = OnReviewDialogCompleted = null;
        OnSeaportUnlockTrigger = OnAllianceUnlockedTrigger = OnLargeRequestTrigger = null;
        OnRequestCompletedTrigger = null;
        OnCheckpointTrigger = CheckpointTrigger;
    }

    /// <summary>Some canvases are made only when they are needed.</summary>
    [WorldReady(LoadStep.Overlays)]
    internal static void UpdateRaycasters()
    {
        Raycasters.RemoveAll(receiver => !receiver.IsAlive());
        Raycasters.AddRange(Canvases.Receivers.Except(Raycasters).ToList());
    }
}
