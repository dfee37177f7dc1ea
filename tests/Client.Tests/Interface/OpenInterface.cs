/*
 * Brings up the game's screens for a test and offers short ways to click, type and wait. The
 * constructor registers pictures, templates and screens, loads the interface scene frame by frame
 * and marks the game as loaded. Click and Press wait for the dialogs to come to rest, so a test
 * that needs the middle of a movement goes through Host instead. Quillow owns the host, and
 * disposing of this object disposes of it.
 */
using Client.Flows;
using Client.Interface.Dialogs;
using Client.Startup;
using Client.Tests.Country;
using Client.Widgets;
using Engine.Running;
using Engine.Scenes;
using Engine.Typing;

namespace Client.Tests.Interface;

/// <summary>All screens over the start world, without a server and without land.</summary>
internal sealed class OpenInterface : IDisposable
{
    private readonly Quillow _quillow = new();

    public OpenInterface()
    {
        InlinePictures.Register();
        TemplateBook.Register();
        FirstScene.CreateScreens();
        // The scene's parts have to be known under its name before the next line loads it.
        Stage.Register(GameLoader.UISceneName, ScreenBook.Parts);
        // Loading goes on only while frames run, so the loop drives them until it is done.
        for (var load = Stage.Load(GameLoader.UISceneName); !load.IsDone;) Host.Frame();
        // Set by hand, because the scene was loaded here and not by way of GameLoader.
        GameLoader.State = GameLoader.LoadingState.Loaded;
    }

    public TestHost Host => _quillow.Host;

    /// <summary>The kinds of the open screens, from the bottom up.</summary>
    public static string[] Open => [.. BackButtonManager.Instance.Stack.Select(entry => entry[(entry.LastIndexOf('.') + 1)..])];

    /// <summary>
    /// Each call dresses a new T, so a test has to keep the result to speak to the same dialog
    /// again.
    /// </summary>
    public static T Sheet<T>() where T : UIDialog, new() => Frame.Sheet(Canvases.For(ScreenOrder.Dialogs), "Sheet", "Store").Dress(new T());

    /// <summary>Until no dialog moves.</summary>
    public void Settle() => Host.Run(0.4f);

    public void Click(SceneObject key)
    {
        Host.Click(key);
        Settle();
    }

    public void Press(KeyboardKey key)
    {
        Host.Type(key);
        Settle();
    }

    public void Dispose() => _quillow.Dispose();
}
