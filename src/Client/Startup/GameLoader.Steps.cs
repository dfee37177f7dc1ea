using Client.Cameras;
using Client.Connection;
using Client.Country;
using Client.PanelKit;
using Client.Services.Analytics;
using Client.Sounds;
using Client.Views.Roads;
using Engine.Application;
using Engine.Running;
using Engine.Scenes;
using Engine.Time;
using Simulation;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Players;

namespace Client.Startup;

/// <summary>The steps while the bar moves. Nearly every one takes a frame of its own, so that the loading screen stays alive.</summary>
public sealed partial class GameLoader
{
    private const float PatienceSeconds = 20;
    private const float LongestWaitForPictures = 5; // seconds; only a first start, which has to make them all, needs that long

    private IEnumerator<Wait?> LoadScenes()
    {
        var screens = UIManagerClientBackend.Instance;
        var preparation = GameScenes.Prepare();
        PrepareTweens();
        screens.ShowLoadingProgress();
        screens.StartLoadingProgress();
        SetProgress(1, LocalizedTerms.General.LOADING_SCREEN_PROGRESS_DESC_1);
        yield return null;
        SetProgress(2);
        yield return null;
        SetProgress(3);
        yield return null;
        if (!_firstLoadPassed) yield return Run(LoadStep.PlatformServices);
        SetProgress(6);
        SetProgress(7, LocalizedTerms.General.LOADING_SCREEN_PROGRESS_DESC_2);
        yield return null;
        SetProgress(9);
        yield return null;
        SetProgress(10, LocalizedTerms.General.LOADING_SCREEN_PROGRESS_DESC_3);

        yield return StartRoutine(LoadScene(UISceneName));
        SetProgress(20, LocalizedTerms.General.LOADING_SCREEN_PROGRESS_DESC_4);
        // The rules take a moment to read. Now nobody minds: the land is being worked out anyway.
        _ = Parameters.Current;
        yield return preparation;
        yield return StartRoutine(LoadScene(SandboxData.SandboxSceneName));
        SetProgress(30);
        yield return null;
        Stage.SetActive(SandboxData.SandboxSceneName);
        SetProgress(31, LocalizedTerms.General.LOADING_SCREEN_PROGRESS_DESC_5);
        yield return null;
    }

    /// <summary>The bar moves up to ten steps with it.</summary>
    private static IEnumerator<Wait?> LoadScene(string name)
    {
        if (Stage.IsLoaded(name)) yield break;

        var load = Stage.Load(name);
        for (var shown = 0; !load.IsDone;)
        {
            var reached = (int)(load.Progress * 10);
            UIManagerClientBackend.Instance.IncrementLoadingProgress(reached - shown);
            shown = reached;
            yield return null;
        }
    }

    private IEnumerator<Wait?> WaitForWorld()
    {
        SetProgress(40);
        var impatience = StartRoutine(DialogRoutine());
        yield return Wait.Until(() => ClientConnectionManager.DidConnectWithinSessionToSepionHub || SimulatorClientProtocol.Instance is not null);
        SetProgress(41);
        yield return Wait.Until(() => SimulatorClientProtocol.Instance is not null);
        SetProgress(42);
        yield return Wait.Until(() => SimulatorClientProtocol.Instance is { State: > ConnectionState.InitSent });
        SetProgress(43);
        impatience.Stop();
        QelLibUIManager.Preset.Hide_CharacterPanel_NetworkError();
        yield return Wait.Until(() => SimulatorClientProtocol.Instance is { State: > ConnectionState.InitReceived });
        SetProgress(44, LocalizedTerms.General.LOADING_SCREEN_PROGRESS_DESC_6);
        yield return Wait.Until(() => PlayerData.Client is not null);
        SetProgress(45);
        yield return null;
    }

    /// <summary>Without a word from the server for so long, the player hears why nothing happens.</summary>
    private static IEnumerator<Wait?> DialogRoutine()
    {
        do yield return Wait.RealSeconds(PatienceSeconds);
        while (ClientConnectionManager.Instance is { HasExplained: true });
        AnalyticsManager.LoadingErrorDialog();
        QelLibUIManager.Preset.Show_CharacterPanel_NetworkError();
    }

    private IEnumerator<Wait?> BuildWorld()
    {
        SetProgress(49);
        yield return null;
        yield return Run(LoadStep.LiveEventRequest, LoadStep.PlayerServices);
        SetProgress(50);
        yield return Run(LoadStep.Achievements);
        SetProgress(51);
        yield return null;
        SetProgress(52);
        yield return Run(LoadStep.Placement);
        SetProgress(53);
        yield return null;
        SetProgress(60);
        yield return StartRoutine(CreateSandboxWorldObjects(SandboxData.Client!));
        SetProgress(70, LocalizedTerms.General.LOADING_SCREEN_PROGRESS_DESC_7);
        yield return null;
        FoliageHandler.Instance?.Init();
        SetProgress(71);
        yield return null;
        RoadPropManager.Update();
        SetProgress(72);
        yield return null;
        SetProgress(80);
        yield return null;
        yield return Run(LoadStep.Overlays);
        SetProgress(90, LocalizedTerms.General.LOADING_SCREEN_PROGRESS_DESC_8);
        yield return null;
    }

    /// <summary>The views of all things of one kind in each frame.</summary>
    private static IEnumerator<Wait?> CreateSandboxWorldObjects(SandboxData sandbox)
    {
        LevelMarkersContainer.Init();
        yield return null;
        IEnumerable<SandboxDataChildEntity>[] kinds =
        [
            sandbox.Roads, sandbox.Junctions, sandbox.Cities, sandbox.Markers, sandbox.FacilityList, sandbox.BusStops, sandbox.GasStations,
            sandbox.Warehouses, sandbox.PlaceableBuildingList, sandbox.Seaports, sandbox.ShipList, sandbox.EntityContainers, sandbox.VehicleList,
        ];
        foreach (var kind in kinds)
        {
            foreach (var entity in kind.ToArray()) CreateClient(entity);
            yield return null;
        }
    }

    /// <summary>A thing that can't be shown must not keep the player out of the world.</summary>
    private static void CreateClient(SandboxDataChildEntity entity)
    {
        try { Presenters.Entities.Created(entity, withOverlay: false); }
        catch (Exception e) { Logger.LogException(e, nameof(GameLoader), "has no view for", entity); }
    }

    private IEnumerator<Wait?> PrepareInterface()
    {
        for (var step = LoadStep.OverlayOrder; step <= LoadStep.Jobs; step++)
        {
            yield return Run(step);
            SetProgress(91 + (step - LoadStep.OverlayOrder), step == LoadStep.Jobs ? LocalizedTerms.General.LOADING_SCREEN_PROGRESS_DESC_9 : null);
            yield return null;
        }
        yield return Run(LoadStep.OtherScreens);
        CameraScript.Current?.Init();
        AudioManager.Current?.Init();
        yield return Run(LoadStep.Prompts, LoadStep.DailyRewards);
        // The guided start may have ended in the middle of a time-lapse.
        SandboxData.Client!.SendEvent.SetFasterSimulationState(false);
        yield return Run(LoadStep.Ads);
        SetProgress(100);
        yield return null;
        var end = Clock.Realtime + LongestWaitForPictures;
        // The world is drawn behind the loading screen by now. It shall not come out with blank bubbles and bare plots.
        while (Display.IsIncomplete && Clock.Realtime < end) yield return null;
    }
}
