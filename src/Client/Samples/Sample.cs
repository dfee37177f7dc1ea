using Client.EntityDialogs;
using Client.Hud;
using Client.Interface.Navigation;
using Client.Overlays;
using Client.Startup;
using Client.Views;
using Client.Widgets;
using Engine.Cameras;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Players;

namespace Client.Samples;

/// <summary>Makes all that a preview needs to open one screen alone: no server, no land. Each call makes only what isn't there yet.</summary>
public static partial class Sample
{
    private const int UsualLevel = 20;

    private static Image? _backdrop;
    private static SandboxData? _company;

    static Sample() => Statics.AtEnd(static () =>
    {
        (_company, Subject) = (null, null);
        (SandboxData.Client, PlayerData.Client) = (null, null);
    });

    /// <summary>The screen that the preview is about, among all those that came with it.</summary>
    public static SceneObject? Subject { get; private set; }

    /// <summary>The world of a grown company, in which time stands still. What is sent from it goes nowhere.</summary>
    /// <param name="level">Counts at the first call.</param>
    public static SandboxData Company(int level = UsualLevel)
    {
        if (_company is not null) return _company;

        Backdrop();
        Parameters.Current = Parameters.GetFromJsonAsset();
        Timekeeper.ResetAndStartPhysicsFrom(Timestamp.Now, isClient: true);
        return _company = GrownCompany.Found(level);
    }

    /// <summary>Loads a company and the whole interface, and finds one screen in it: <c>Sample.Screen&lt;UIGaragePanel&gt;().Show()</c>.</summary>
    public static T Screen<T>(int level = UsualLevel) where T : Component
    {
        Interface(level);
        var screen = Stage.FindAll<T>(evenInactive: true).FirstOrDefault() ?? throw new InvalidOperationException($"No screen has a {typeof(T).Name}");
        Subject = screen.Object;
        // without a loaded game nobody else tells the HUD to make way
        if (screen is IBackButtonHandler opened) ResourceUIHandler.Current?.ToShowHUD(opened.GameState.VisibleUI, force: true);
        return screen;
    }

    /// <summary>Opens the dialog of one of the company's things.</summary>
    public static UIDataDialogBase DataDialog(SandboxDataChildEntity thing, UIDataDialogBase.Context context)
    {
        Interface();
        var view = View(thing);
        UIOverlayManager.Instance.ShowDialog(view, context);
        var dialog = UIOverlayManager.Instance.DetermineDialogTemplate(view.GetType())!;
        Subject = dialog.Object;
        return dialog;
    }

    /// <summary>The company's things have no views until one is asked for.</summary>
    public static DataChildComponent View(SandboxDataChildEntity thing)
    {
        if (thing.GetClientScript() is null) thing.CreateClient(createOverlay: false);
        return thing.GetClientScript()!;
    }

    /// <summary>A company and all screens, none of them open.</summary>
    public static void Interface(int level = UsualLevel)
    {
        if (Stage.IsLoaded(GameLoader.UISceneName)) return;

        Company(level);
        var runner = FirstScene.CreateScreens();
        runner.LoadingScreen.SetActive(false);
        Stage.Register(GameLoader.UISceneName, ScreenBook.Parts);
        Stage.Load(GameLoader.UISceneName).Finish();
        runner.StartRoutine(LoadSteps.Run(runner, LoadStep.Routes, LoadStep.Hud));
    }

    /// <summary>Plain grass behind the screens, unless there's a map.</summary>
    public static void Backdrop()
    {
        InlinePictures.Register();
        TemplateBook.Register();
        if (Camera.All.Count > 0 || _backdrop.IsAlive()) return;

        var canvas = new SceneObject("backdrop");
        canvas.Add<UiRect>();
        canvas.Add(new UiCanvas { Order = -1 });
        _backdrop = Part.Panel(canvas, "white").Filling().Tinted(new Color32(0x7D, 0xC1, 0x59));
    }
}
