/*
 * Checks that input at awkward moments leaves the interface usable. One test strings random deeds
 * together with short waits, the other reloads the world while something is still moving. Both
 * finish every round with AssertFree, which leaves by Escape, looks for dialogs or graphics still
 * in the way, and then opens and closes a message. Since that ends with the message closed, the
 * next round can start from there.
 */
using Client.Flows;
using Client.Interface.Dialogs;
using Client.PanelKit;
using Client.Rewards.Flights;
using Client.Startup;
using Client.Tests.Connection;
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using Engine.Typing;
using Simulation.Shopping;

namespace Client.Tests.Interface;

/// <summary>Whatever comes at the wrong moment, Escape leads back to the map afterwards and the next dialog opens.</summary>
public class WrongInputTests
{
    [Test]
    public void ClicksAndEscapeAtAnyMomentLockNothing()
    {
        using var game = new OpenInterface();
        var canvas = Canvases.For(ScreenOrder.Dialogs);
        UIDialog wide = Frame.Wide(canvas, "Shop", "Store").Dress(new Wide()), side = Frame.Side(canvas, "Garage", "Store").Dress(new Side());
        Action[] deeds =
        [
            () => BackButtonManager.TransitionToState(() => wide.Show()),
            () => BackButtonManager.TransitionToState(() => side.Show()),
            () => wide.InstantShow(),
            () => side.InstantHide(),
            () => UIManager.GenericDialog.Show("Title", "Text", "Go", () => wide.Show()),
            BackButtonManager.SetDefaultState,
            () => game.Host.Type(KeyboardKey.Escape),
            () => game.Host.Click(new Vector2(5, 5)),
            () => game.Host.Click(wide.Frame.CloseKey!.Object),
            () => DoubleClick(game.Host.PointOf(UIManager.GenericDialog.NormalButton.Object)),
        ];
        // The seed is fixed, so that a failing round can be repeated.
        var dice = new Dice(7);
        for (var round = 0; round < 60; round++)
        {
            for (var deed = 0; deed < 8; deed++)
            {
                deeds[dice.Range(0, deeds.Length)]();
                // The upper bound is exclusive, as its use for the index above shows, so 0 to 13
                // frames pass. The next deed may thus come in the same frame or in the middle of a
                // movement.
                game.Host.Frame(dice.Range(0, 14));
            }
            AssertFree(game.Host, $"round {round}");
        }

        // The place of the message's key is that of the one that quits, too.
        void DoubleClick(Vector2 point)
        {
            if (UIExitDialog.Instance.IsVisible) return;
            // Pressed and released with no frame between, and then clicked once more at the same
            // point.
            Pointer.MouseDown(PointerButton.Primary, point);
            Pointer.MouseUp(PointerButton.Primary, point);
            game.Host.Click(point);
        }
    }

    [Test]
    public void AReloadInTheMiddleOfAMovementLocksNothing()
    {
        using var client = new ClientWithDouble();
        client.Play();
        // Set by the button of the message and by the handler for going back. Both belong to the
        // world before the reload, so neither may run.
        var answered = false;
        (string Name, Action Start)[] movements =
        [
            ("a screen opens", () => OpenInterface.Sheet<Wide>().Show()),
            ("a message opens", () => UIManager.GenericDialog.Show("Title", "Text", "Go", () => answered = true, isCloseable: false)),
            ("somebody speaks", () => QelLibUIManager.Instance.DialogPanel.ShowLeft(new() { Text = "General/OK_TEXT" })),
            ("coins fly", () => ParticleAttractorGlobal.Instance.SpawnShopCard(Canvases.For(ScreenOrder.Hud), CardType.SC, "PileofCoins", 0)),
        ];
        foreach (var (name, start) in movements)
        {
            client.Host.Run(1);
            // The movement starts first, then going back is both blocked and given a handler. The
            // reload has to undo both, since AssertFree depends on Escape.
            start();
            (BackButtonManager.IgnoreBackButton, BackButtonManager.OnBackButton) = (true, () => answered = true);
            client.Host.Frame(2);
            // After so long a pause the world is loaded anew.
            GameLoop.SetPaused(true);
            client.Host.Skip(TimeSpan.FromHours(1));
            GameLoop.SetPaused(false);
            // Waits for the old world to be left before waiting for the new one. The second wait
            // alone could pass at once, while the old world still counts as loaded.
            client.WaitFor(() => GameLoader.State != GameLoader.LoadingState.Loaded);
            client.WaitFor(() => GameLoader.State == GameLoader.LoadingState.Loaded);
            client.Host.Run(1);
            AssertFree(client.Host, name);
        }
        Assert.That(answered, Is.False, "nothing of an old world acts in the new one");
    }

    private static void AssertFree(TestHost host, string after)
    {
        host.Run(0.4f);
        // Stops as soon as nothing is left to go back from. The limit of five keeps a dialog that
        // will not close from looping for ever; the next check then reports it.
        for (var step = 0; step < 5 && BackButtonManager.Instance.Top is not null; step++) Escape();
        Assert.That(Stage.FindAll<UIDialog>().Where(dialog => dialog.IsVisible), Is.Empty, after);
        // A graphic hit in the middle of the screen would swallow clicks meant for the map, even
        // if no dialog counts as visible.
        Assert.That(Pointer.RaycastAll(Screen.Size / 2).Select(hit => hit.Object?.Get<Graphic>()).OfType<Graphic>(), Is.Empty, after);

        UIManager.GenericDialog.Show("Title", "Text");
        host.Run(0.4f);
        Assert.That(UIManager.GenericDialog.NormalButton.IsInteractable, after);
        Escape();
        Assert.That(UIManager.GenericDialog.IsVisible, Is.False, after);

        // Waits after the key, so that the closing movement is over before the state is read
        // again.
        void Escape()
        {
            host.Type(KeyboardKey.Escape);
            host.Run(0.4f);
        }
    }

    /// <summary>
    /// Empty dialogs of separate types, so that the wide and the side frame each carry one of their
    /// own.
    /// </summary>
    private sealed class Wide : UIDialog;

    private sealed class Side : UIDialog;
}
