/*
 * Checks the loading screen: its step texts, its place among the other canvases, when it lets the
 * world appear, and how its picture fills the window. Each test starts a client with a test
 * server, creates or loads the screens, and advances the host by frames or seconds before reading
 * the result.
 */
using Client.Startup;
using Client.Tests.Connection;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;

namespace Client.Tests.Startup;

public sealed class LoadingScreenTests
{
    [Test]
    public void StepsThatFollowTooQuicklyGoByWithoutAWord()
    {
        using var client = new ClientWithDouble();
        FirstScene.CreateScreens();
        var screen = ClientWithDouble.Screens.LoadingScreen;
        screen.Show();
        client.Host.Run(1);

        // The second text comes at once and is dropped, so the first is fully visible after 0.6
        // seconds.
        screen.UpdateDescription("Brewing coffee");
        screen.UpdateDescription("Opening the gates");
        client.Host.Run(0.6f);
        Assert.That((screen.ProgressDescText.Text, screen.ProgressDescText.Alpha), Is.EqualTo(("Brewing coffee", 1f)));

        // Null does not clear the text, and a step that follows it immediately is skipped as well.
        screen.UpdateDescription(null);
        screen.UpdateDescription("Unfolding the map");
        client.Host.Run(0.6f);
        Assert.That(screen.ProgressDescText.Text, Is.EqualTo("Brewing coffee"));
    }

    [Test]
    public void MessagesLieOverTheLoadingScreenButLaterUnderTooltips()
    {
        using var client = new ClientWithDouble();
        FirstScene.CreateScreens();
        var screens = ClientWithDouble.Screens;
        UiCanvas messages = screens.GenericDialog.Object.GetAbove<UiCanvas>()!, loading = screens.LoadingScreen.Object.GetAbove<UiCanvas>()!;
        screens.LoadingScreen.Show();
        client.Host.Frame(2);
        Assert.That(messages.Order, Is.GreaterThan(loading.Order));

        screens.LoadingScreen.Hide();
        client.Host.Run(1);
        Assert.That(messages.Order, Is.LessThan(Canvases.OrderOf(ScreenOrder.Tooltips)));
    }

    [TestCase(true)]
    [TestCase(false)]
    public void TheWorldComesOutWhenItsPicturesAreThereOrTheyTakeTooLong(bool picturesArrive)
    {
        using var client = new ClientWithDouble();
        Display.IsIncomplete = true;
        client.Start();
        // A full progress bar means that only the pictures are still awaited.
        client.WaitFor(() => ClientWithDouble.Screens.LoadingScreen.Progressbar.LevelSlider.Value == 1);
        client.Host.Frame(2);

        // a stall that is logged as an error would fail the test
        client.Host.LongFrame(2.5f);
        // After the long frame and another half second, the game must still be waiting.
        client.Host.Run(0.5f);
        Assert.That((GameLoader.State, Display.IsCovered), Is.EqualTo((GameLoader.LoadingState.LoadingData, false)));

        Display.IsIncomplete = !picturesArrive;
        // Arriving pictures finish the loading within half a second. Without them, three more
        // seconds must be enough for the game to give up waiting.
        client.Host.Run(picturesArrive ? 0.5f : 3);
        Assert.That(GameLoader.State, Is.EqualTo(GameLoader.LoadingState.Loaded));
    }

    /// <summary>
    /// The expected sizes keep 16:9 and are in canvas units. For 1280x1080 they fit a canvas 1920
    /// wide and 1620 high, where covering the height needs a width of 1620 * 16 / 9 = 2880.
    /// </summary>
    [TestCase(1920, 1080, 1920, 1080)]
    [TestCase(1280, 1080, 2880, 1620)]
    [TestCase(2560, 1080, 2560, 1440)]
    public void ThePictureCoversEveryWindow(int width, int height, float coveredWidth, float coveredHeight)
    {
        using var client = new ClientWithDouble();
        Screen.Size = new(width, height);
        FirstScene.CreateScreens();
        var screen = ClientWithDouble.Screens.LoadingScreen;
        screen.Show();
        client.Host.Frame(2);
        Assert.That(screen.BackgroundImage.Rect.Size, Is.EqualTo(new Vector2(coveredWidth, coveredHeight)));
    }
}
