/*
 * Sets up what lasts as long as the program. Open first registers pictures, templates, scenes and
 * presenters, then adds the services, builds the lasting screens, and ends with the connection and
 * the loader. That order matters, since the later ones use what the earlier ones have put in
 * place. CreateScreens can also be called by itself and returns the screens it made.
 */
using Client.Connection;
using Client.Diagnostics;
using Client.Flows;
using Client.Interface.Dialogs;
using Client.PanelKit;
using Client.Performance;
using Client.Services.Pages;
using Client.Services.Platform;
using Client.Widgets;
using Engine.Logs;
using Engine.Scenes;
using Simulation.Model;

namespace Client.Startup;

/// <summary>The scene that the program starts with and that stays: services, connection, loader, and the screens that need no world.</summary>
public static class FirstScene
{
    /// <summary>From here on the game runs by itself.</summary>
    public static void Open()
    {
        InlinePictures.Register();
        TemplateBook.Register();
        GameScenes.Register();
        ClientPresenters.Install(GameScenes.HasLand);
        // Set before the LogWatcher is added, so that its first lines already have somewhere to
        // go.
        LogWatcher.LineCaptured = PassOn;
        (MainThreadUtils.CreationStep, MainThreadUtils.StartStep) = (GlobalInitializer.Create, GlobalInitializer.Start);

        var services = new SceneObject("services");
        services.Add<LogWatcher>();
        services.Add<MainThreadUtils>();
        services.Add<PerformanceAdjuster>();
        services.Add<Timekeeper>();
        // The loader turns to UIManagerClientBackend as soon as it is created, so the screens must
        // exist by then.
        CreateScreens();
        services.Add<ClientConnectionManager>();
        new SceneObject("loader").Add<GameLoader>();
    }

    private static void PassOn(string line, string stackTrace, LogType type)
    {
        UIConsole.LogMessageReceived(line, stackTrace, type);
        // Only an exception takes its stack trace along to the crash reporter; the console gets
        // the trace with every line.
        FirebaseManager.LogToCrashReporter(type == LogType.Exception ? $"{line}\n{stackTrace}" : line);
    }

    internal static UIManagerClientBackend CreateScreens()
    {
        var canvas = Canvases.Lasting(ScreenOrder.Messages);
        var screens = new UIManagerClientBackend
        {
            LoadingScreen = UILoadingScreen.Create(Canvases.Lasting(ScreenOrder.LoadingScreen)),
            ConnectionIndicator = ConnectionIndicator.Create(canvas),
            Console = UIConsole.Create(Canvases.Lasting(ScreenOrder.Celebrations)),
        };
        canvas.Add<BackButtonManager>();
        QelLibUIManager.Create(canvas);
        screens.GenericDialog = UIDynamicDialog.Create(canvas);
        UIExitDialog.Create(canvas);
        ReaderDialog.Create(canvas);
        // Added last, so that its dialog, loading screen, console and indicator are set when it
        // joins the scene.
        canvas.Add(screens);
        return screens;
    }
}
