using Client.Connection;
using Client.Dialogs;
using Client.Performance;
using Client.Sequences;
using Client.Tools;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation;
using Simulation.Model;

namespace Client.Startup;

/// <summary>The scene that the program starts with and that stays: services, connection, loader, and the screens that need no world.</summary>
public static class FirstScene
{
    /// <summary>Over everything that a world brings along.</summary>
    private const int CanvasOrder = 100;

    /// <summary>From here on the game runs by itself.</summary>
    public static void Open()
    {
        InlinePictures.Register();
        TemplateBook.Register();
        GameScenes.Register();
        (Presenters.Clock, Presenters.Account, Presenters.Players) = (new ClockPresenter(), new AccountPresenter(), new PlayerPresenter());
        LogWatcher.LineCaptured = UIConsole.LogMessageReceived;
        (MainThreadUtils.CreationStep, MainThreadUtils.StartStep) = (GlobalInitializer.Create, GlobalInitializer.Start);

        var services = new SceneObject("services");
        services.Add<LogWatcher>();
        services.Add<MainThreadUtils>();
        services.Add<PerformanceAdjuster>();
        services.Add<Timekeeper>();
        CreateScreens();
        services.Add<ClientConnectionManager>();
        new SceneObject("loader").Add<GameLoader>();
    }

    internal static UIManagerClientBackend CreateScreens()
    {
        var canvas = new SceneObject("start");
        canvas.Survive();
        canvas.Add<UiRect>();
        canvas.Add<HitReceiver>();
        canvas.Add<UiCanvas>().Order = CanvasOrder;
        var screens = new UIManagerClientBackend
        {
            LoadingScreen = UILoadingScreen.Create(canvas),
            ConnectionIndicator = ConnectionIndicator.Create(canvas),
        };
        canvas.Add(new QelLibUIManager { CharacterPanel = UIDynamicDialog.Create(canvas, 700, "Mira") });
        screens.GenericDialog = UIDynamicDialog.Create(canvas, 640);
        canvas.Add(screens);
        return screens;
    }
}
