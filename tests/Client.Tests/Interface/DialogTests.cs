/*
 * Checks how dialogs open, close and give way to each other, and what Escape and Enter do to them.
 * OpenInterface brings up the screens before each test. A test then dresses its own small dialogs,
 * Shop, Garage or Broken, shows them, and reads the names on the back button's stack through
 * OpenInterface.Open. Dialogs move for a while after Show and Hide, so a test settles the game
 * before it looks at the outcome, or leaves that out to act in the middle of a movement. The
 * message tests share the one generic dialog of UIManager.
 */
using Client.Cameras;
using Client.Flows;
using Client.Hud;
using Client.Interface.Dialogs;
using Client.Tutorial;
using Client.Widgets;
using Engine.Application;
using Engine.Logs;
using Engine.Typing;

namespace Client.Tests.Interface;

public class DialogTests
{
    private OpenInterface _game = null!;

    private static UIDynamicDialog Message => UIManager.GenericDialog;

    [SetUp] public void SetUp() => _game = new();
    [TearDown] public void TearDown() => _game.Dispose();

    [Test]
    public void OneDialogOpensAtATimeAndNoneWhileItCloses()
    {
        var (shop, garage) = (OpenInterface.Sheet<Shop>(), OpenInterface.Sheet<Garage>());
        var heard = new List<string>();
        // The listener looks at the lock from inside the event, so it must have been released
        // before OnShow is raised.
        shop.OnShow += _ => heard.Add($"shown, others may open: {!UIDialog.IsShowingDialog}");
        shop.OnHide += _ => heard.Add("hidden");
        shop.Show();
        // The shop is still opening, so this call is refused. It is not kept for later either, as
        // only the shop is open after the wait.
        garage.Show();
        _game.Settle();
        Assert.That(OpenInterface.Open, Is.EqualTo(new[] { "Shop" }));

        shop.Hide();
        // The shop is still closing, so it does not open again.
        shop.Show();
        _game.Settle();
        Assert.That(shop.IsVisible, Is.False);

        shop.InstantShow();
        // Closing has changed the look of the frame, so an instant show has to restore its alpha,
        // scale and close key.
        Assert.That((shop.Frame.Group.Alpha, shop.Frame.Mover.Scale, shop.Frame.CloseKey!.Button.IsInteractable), Is.EqualTo((1f, Vector3.One, true)));
        shop.InstantHide();
        // The shop has been shown twice and hidden twice by now, yet each event was heard once.
        Assert.That(heard, Is.EqualTo(new[] { "shown, others may open: True", "hidden" }));
    }

    [Test]
    public void EscapeClosesScreenByScreenAndThenAsksBeforeQuitting()
    {
        var camera = CameraRig.Build(Vector3.Zero);
        // A side frame leaves the camera free to be dragged, unlike the sheet that is opened over
        // it. That is why dragging comes back with the shop gone and the garage still open.
        var garage = Frame.Side(Canvases.For(ScreenOrder.Dialogs), "Garage", "Store").Dress(new Garage());
        garage.InstantShow();
        OpenInterface.Sheet<Shop>().InstantShow();
        Assert.That(camera.DisableDragging);

        _game.Press(KeyboardKey.Escape);
        Assert.That((OpenInterface.Open.Single(), camera.DisableDragging), Is.EqualTo(("Garage", false)));
        _game.Click(garage.Frame.CloseKey!.Object);
        // No screen is left to close, so Escape brings up the question about quitting. A second
        // Escape takes the question away and the game runs on.
        _game.Press(KeyboardKey.Escape);
        Assert.That(UIExitDialog.Instance.IsVisible);
        _game.Press(KeyboardKey.Escape);
        Assert.That((UIExitDialog.Instance.IsVisible, App.IsRunning), Is.EqualTo((false, true)));

        _game.Press(KeyboardKey.Escape);
        // Enter says yes to the question that the Escape before it has opened again.
        _game.Press(KeyboardKey.Enter);
        Assert.That(App.IsRunning, Is.False);
    }

    [TestCase(false)]
    [TestCase(true)]
    public void AStepBackLeadsToTheBookmarkAndAnotherScreenElsewhere(bool goesElsewhere)
    {
        var (garage, shop) = (OpenInterface.Sheet<Garage>(), OpenInterface.Sheet<Shop>());
        garage.InstantShow();
        // The bookmark holds the way back to the garage. The transition then closes the garage and
        // opens the shop, and Escape on the shop runs the bookmarked action.
        BackButtonManager.Bookmark(garage, () => garage.Show());
        BackButtonManager.TransitionToState(() => shop.Show());
        _game.Settle();
        Assert.That(OpenInterface.Open, Is.EqualTo(new[] { "Shop" }));

        // A second transition drops the bookmark, so Escape just closes the exit dialog and
        // nothing is open afterwards.
        if (goesElsewhere) BackButtonManager.TransitionToState(() => UIExitDialog.Instance.Show());
        _game.Settle();
        _game.Press(KeyboardKey.Escape);
        _game.Settle();
        Assert.That(OpenInterface.Open, Is.EqualTo(goesElsewhere ? Array.Empty<string>() : ["Garage"]));
    }

    [TestCase("guided start")]
    [TestCase("ignored")]
    [TestCase("must be answered")]
    [TestCase("typing")]
    public void EscapeNeitherClosesNorAsks(string because)
    {
        var shop = OpenInterface.Sheet<Shop>();
        var field = Field.Create(shop.Frame.Content);
        shop.InstantShow();
        _game.Settle();
        (TutorialTrigger.IsActive, BackButtonManager.IgnoreBackButton, shop.MustStay) =
            (because == "guided start", because == "ignored", because == "must be answered");
        // The click puts the cursor into the field, and Escape then belongs to the field and not
        // to the shop.
        if (because == "typing") _game.Click(field.Object);

        _game.Press(KeyboardKey.Escape);

        // Put back before the assertion, which throws when it fails and would leave the static
        // flag set.
        TutorialTrigger.IsActive = false;
        Assert.That(OpenInterface.Open, Is.EqualTo(new[] { "Shop" }));
    }

    [Test]
    public void AScreenThatMustStayStopsEveryWayToAnother()
    {
        var (shop, garage) = (OpenInterface.Sheet<Shop>(), OpenInterface.Sheet<Garage>());
        shop.InstantShow();
        Assert.That(BackButtonManager.AllowTransitionOrEscape(shop), Is.False, "it is on top already");
        shop.MustStay = true;
        // The transition, the plain change of state and the close key all have to ask
        // AllowBackNavigation, so the garage stays shut and the shop stays open.
        BackButtonManager.TransitionToState(() => garage.Show());
        BackButtonManager.SetState(() => garage.Show());
        _game.Click(shop.Frame.CloseKey!.Object);
        Assert.That(OpenInterface.Open, Is.EqualTo(new[] { "Shop" }));

        shop.MustStay = false;
        BackButtonManager.TransitionToState(() => garage.Show());
        _game.Settle();
        Assert.That(OpenInterface.Open, Is.EqualTo(new[] { "Garage" }));

        shop.Show();
        // Two frames are much shorter than the movement, so the shop is only half open when
        // SetDefaultState has to close it together with the garage.
        _game.Host.Frame(2);
        BackButtonManager.SetDefaultState();
        _game.Settle();
        Assert.That((shop.IsVisible, garage.IsVisible), Is.EqualTo((false, false)), "also the one that was still opening");
    }

    [Test]
    public void ADialogThatFailsLocksNoOther()
    {
        var broken = OpenInterface.Sheet<Broken>();
        broken.Show();
        _game.Settle();
        // The exception from OnShowEnd lands in the log once and does not reach the test.
        Assert.That(_game.Host.TakeLines().Count(line => line.Type == LogType.Exception), Is.EqualTo(1));

        // Escape must still be able to close the broken dialog, and the shop must open after it.
        // Both would fail if the lock on opening were still held.
        _game.Press(KeyboardKey.Escape);
        OpenInterface.Sheet<Shop>().Show();
        _game.Settle();
        Assert.That(OpenInterface.Open, Is.EqualTo(new[] { "Shop" }));
    }

    [Test]
    public void MissingCoinsAreBoughtByTwoClicksAndNeverByEnter()
    {
        var bought = 0;
        // The action adds 1 when the message has gone and 100 when it is still there. A single
        // number thus tells both faults apart: 2 means twice, 100 means too early.
        UIManager.DoMissingSoftCurrency(12_400, 8, () => bought += Message.IsVisible ? 100 : 1);
        _game.Settle();
        // The dot in the pattern stands for any character, so the thousands separator of any
        // culture will do.
        Assert.That(Message.Description.Text, Does.Match("12.400"));
        Assert.That((Message.NormalButton.Object.ActiveSelf, Message.CancelButton.Object.ActiveSelf), Is.EqualTo((false, false)));

        // Buying takes two clicks, so Enter is pressed twice too. One press alone would prove
        // little.
        _game.Press(KeyboardKey.Enter);
        _game.Press(KeyboardKey.Enter);
        _game.Click(Message.IAPElement.Object);
        Assert.That(bought, Is.Zero);
        _game.Click(Message.IAPElement.Object);
        Assert.That(bought, Is.EqualTo(1), "once, and after the message has gone");
    }

    [Test]
    public void AMessageIsAnsweredOnceAndItsAnswerMayBeTheNext()
    {
        var answers = 0;
        // This choice is for one message only. After that message has closed, the value must be
        // back at TopPanel.
        Message.GameState.VisibleUI = HUDFlags.ResourcesWithTokens;
        Message.Show("First", "Text", "Go", () => answers++);
        _game.Settle();
        _game.Press(KeyboardKey.Enter);
        Assert.That(answers, Is.Zero, "its action might delete");
        Message.NormalButton.Click();
        // No time passes between the two clicks, so the second meets a message that is already
        // closing and must not answer again.
        Message.NormalButton.Click();
        _game.Settle();
        Assert.That((answers, Message.GameState.VisibleUI), Is.EqualTo((1, HUDFlags.TopPanel)));

        // Both messages use the same dialog object. The end of the second must not close the
        // third, which its answer has just put there.
        Message.Show("Second", "Text", "Go", () => Message.Show("Third", "Text"));
        _game.Settle();
        _game.Click(Message.NormalButton.Object);
        Assert.That((Message.IsVisible, Message.Title.Text), Is.EqualTo((true, "Third")));
        _game.Host.Click(new Vector2(5, 5));
        _game.Settle();
        Assert.That(Message.IsVisible, Is.False, "a click beside it");
    }

    private sealed class Shop : UIDialog
    {
        public bool MustStay;

        /// <summary>
        /// Read anew at each question, so a test can change MustStay while the shop is open.
        /// </summary>
        public override bool AllowBackNavigation => !MustStay;
    }

    private sealed class Garage : UIDialog;

    /// <summary>
    /// Fails at the end of its opening, when the dialog has already been let in.
    /// </summary>
    private sealed class Broken : UIDialog
    {
        protected override void OnShowEnd() => throw new InvalidOperationException("no data");
    }
}
