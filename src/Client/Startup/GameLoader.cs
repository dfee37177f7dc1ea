using Client.Country;
using Client.Flows;
using Client.PanelKit;
using Client.Services.Analytics;
using Client.Sounds;
using Engine.Application;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Model;
using Simulation.Players;

namespace Client.Startup;

/// <summary>
/// Brings the player from the loading screen into the world, and back when another world is due. It runs beside the
/// connection and waits for what that brings.
/// </summary>
public sealed partial class GameLoader : Component
{
    public const string UISceneName = "UI";

    private static bool _tweensInitialized, _firstLoadPassed;
    private static StateTarget _stateTarget;

    public enum LoadingState { NotLoaded, LoadingScenes, WaitingData, LoadingData, Loaded, Unloading, Unloaded }

    private enum StateTarget { GamePlay, Reload, Unload }

    public static LoadingState State { get; internal set; }

    /// <summary>The player goes on elsewhere, until he asks for his world here.</summary>
    public static bool IsUnloadRequested => _stateTarget == StateTarget.Unload;

    /// <summary>How far the bar has ever come since the program started; above 100 once the player has been in the world.</summary>
    public static int MaxAttainedProgress { get; set => field = Math.Max(field, value); }

    /// <summary>The world that is loaded now won't stay.</summary>
    public static bool IsReloadRequested => _stateTarget == StateTarget.Reload;

    /// <summary>Where the message that opened the game wants to lead the player.</summary>
    public static string? DeepLink { get; set; }

    /// <summary>The player sees the world.</summary>
    public static event Action? OnLoadEnd;

    static GameLoader() => Statics.AtEnd(static () => (OnLoadEnd, DeepLink, State, _firstLoadPassed) = (null, null, LoadingState.NotLoaded, false));

    /// <summary>As soon as the present load is over. One that only waits for its data will get the new ones anyway.</summary>
    public static void Reload() => _stateTarget = State == LoadingState.WaitingData ? StateTarget.GamePlay : StateTarget.Reload;

    /// <summary>Nothing is loaded afterwards until somebody asks for it.</summary>
    public static void Unload() => _stateTarget = StateTarget.Unload;

    protected override void OnCreated()
    {
        // The work of an earlier loader is over.
        (State, _stateTarget) = (LoadingState.NotLoaded, StateTarget.GamePlay);
        App.TargetFrameRate = 60;
        UIManagerClientBackend.Initialize();
        UIManagerClientBackend.CheckOrShowAgreement(() => StartRoutine(LoadRoutine()));
    }

    protected override void OnDestroyed() => State = LoadingState.NotLoaded;

    private static void SetProgress(int progress, string? text = null) => UIManagerClientBackend.Instance.SetLoadingProgress(progress, text);

    private Routine Run(LoadStep step) => Run(step, step);
    private Routine Run(LoadStep first, LoadStep last) => StartRoutine(LoadSteps.Run(this, first, last));

    private IEnumerator<Wait?> LoadRoutine()
    {
        while (true)
        {
            State = LoadingState.LoadingScenes;
            yield return StartRoutine(LoadScenes());
            State = LoadingState.WaitingData;
            if (_stateTarget == StateTarget.Reload) _stateTarget = StateTarget.GamePlay;
            yield return StartRoutine(WaitForWorld());
            State = LoadingState.LoadingData;
            yield return StartRoutine(BuildWorld());
            yield return StartRoutine(PrepareInterface());
            yield return StartRoutine(EnterWorld());
            State = LoadingState.Loaded;

            yield return Wait.While(() => _stateTarget == StateTarget.GamePlay);
            State = LoadingState.Unloading;
            yield return StartRoutine(LeaveWorld());
            State = LoadingState.Unloaded;
            yield return Wait.Until(() => _stateTarget == StateTarget.Reload);
        }
    }

    private static void PrepareTweens()
    {
        if (_tweensInitialized) Tweens.KillAll();
        else Tweens.Reserve(500, 20);
        _tweensInitialized = true;
    }

    private static IEnumerator<Wait?> LeaveWorld()
    {
        // A field that is being written in tells its screen of the end, and that needs the player.
        Selection.Clear();
        (SandboxData.Client, PlayerData.Client) = (null, null);
        if (_stateTarget == StateTarget.Unload) UIManagerClientBackend.Instance.LoadingScreen.Show();
        Stage.Unload(SandboxData.SandboxSceneName);
        Stage.Unload(UISceneName);
        yield return null;
        BackButtonManager.Current?.Cleanup();
        AudioManager.Cleanup();
        QelLibUIManager.Current?.LeaveWorld();
        UIManagerClientBackend.Instance.LeaveWorld();
        Statics.ResetForReload();
    }

    private IEnumerator<Wait?> EnterWorld()
    {
        // Before the country shows through, or an evening would begin with a flash of daylight.
        LightController.Instance?.Init();
        UIManagerClientBackend.Instance.EndLoadingProgress();
        yield return Run(LoadStep.Cheats);
        if (!_firstLoadPassed)
        {
            yield return Run(LoadStep.Session);
            AnalyticsManager.Technical("TimeToEndOfLoadingScreen", (float)Engine.Time.Clock.Realtime);
            AnalyticsManager.GamePlayStart();
            yield return Run(LoadStep.Identifiers);
            SandboxData.Client!.SendEvent.GamePlayStart();
            _firstLoadPassed = true;
        }
        yield return Run(LoadStep.Notifications);
        OnLoadEnd?.Invoke();
        if (MaxAttainedProgress <= 100) MaxAttainedProgress = 101;
        yield return Run(LoadStep.Tutorial);
        StartRoutine(UIGameState.ReturnExperience());
        yield return null;
        yield return null;
        Timekeeper.ResetFPSAverage();
    }
}
