/*
 * Checks when a tooltip opens and closes, where it stands and what it says. Keys are placed on a
 * page and the simulated mouse clicks, holds or rests on them; the tests then read the open
 * tooltip and its text. Clicking and resting are separate ways in, and the guided start, a blocked
 * hide or a tooltip already open changes what they may do. Those switches are static, so the order
 * in which a test sets them and acts is part of what it checks.
 */
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Tests.Interface;

public class TooltipTests : ControlBench
{
    private const string Coins = "General/TOOLTIP_SOFT_CURRENCY_RESOURCE";

    /// <summary>
    /// The numbers right and up give the direction from the key to its tooltip. The place of the
    /// key outweighs the side asked for: with Left, a key at x 300 gets its tooltip on the left
    /// (-1), but one at -300 gets it on the right (1).
    /// </summary>
    [TestCase(UIPivot.Top, 0, 200, 0, 1, 1920)]
    [TestCase(UIPivot.Top, 0, -200, 0, -1, 1920)]
    [TestCase(UIPivot.Bottom, 0, 200, 0, 1, 1280)]
    [TestCase(UIPivot.Left, 300, 0, -1, 0, 1280)]
    [TestCase(UIPivot.Left, -300, 0, 1, 0, 1920)]
    [TestCase(UIPivot.TopRight, 300, 200, -1, 1, 1280)]
    [TestCase(UIPivot.BottomLeft, 300, -200, -1, -1, 1920)]
    public void ItOpensTowardsTheMiddleAndPointsAtItsTarget(UIPivot side, float x, float y, int right, int up, float screenWidth)
    {
        // Keeps 16:9, so 1920 goes with 1080 and 1280 with 720. It is set before the key is
        // placed.
        Screen.Size = new(screenWidth, screenWidth * 9 / 16);
        var key = AddKey(x, y).WithTooltip(new GenericTextProvider { Text = "Words" }, side);

        Click(key);

        Rect target = PlaceOf(key), tooltip = PlaceOf(OpenTooltip!);
        // Two boxes touch when their centres are half the sum of their sizes apart. A key 64 high
        // and a tooltip 100 high, with up at 1, give a centre 82 above that of the key. With both
        // directions set they meet at a corner.
        var touching = target.Center + (target.Size + tooltip.Size) / 2 * new Vector2(right, up);
        Assert.That(Vector2.Distance(tooltip.Center, touching), Is.LessThan(0.1f));
        var arm = OpenTooltip!.Get<UIPointer>()!.PointerParent.Object;
        // The arm is shown for straight directions and hidden when the tooltip stands at a corner.
        // Its right axis is the way it points.
        Assert.That(arm.ActiveSelf, Is.EqualTo(right == 0 || up == 0));
        if (arm.ActiveSelf) Assert.That(Vector2.Angle(arm.Right, target.Center - (Vector2)arm.Position), Is.LessThan(1));
    }

    [Test]
    public void ALongTextInACornerIsBrokenAndStaysOnTheScreen()
    {
        // 330 characters, too many for one line, on a key close to the upper right corner.
        var key = AddKey().At(Alignment.UpperRight, 24, 20, 64, 64).WithTooltip(string.Concat(Enumerable.Repeat("many words ", 30)));

        Click(key);

        Assert.That(PlaceOf(OpenTooltip!).XMax, Is.EqualTo(Screen.Size.X).Within(0.1));
        Assert.That(OpenTooltip!.Get<UIPointer>()!.PointerParent.Parent!.Width, Is.LessThanOrEqualTo(420));
        // The tooltip is pushed inwards by the edge of the screen, but its pointer must still
        // stand over the middle of the key.
        Assert.That(OpenTooltip.Get<UIPointer>()!.PointerParent.Object.Position.X, Is.EqualTo(PlaceOf(key).Center.X).Within(2));
    }

    [Test]
    public void ItStaysUntilAPressElsewhereUnlessTheGuidedStartHoldsIt()
    {
        var key = AddKey().WithTooltip(Coins);
        Click(key);
        Host.MoveTo(Nowhere);
        Host.Run(1);
        Assert.That((Said, OpenTooltip!.CanvasGroup.Alpha), Is.EqualTo((Texts.Translate(Coins), 1f)));

        // The click is held back while this is set. No second click follows once it is cleared, so
        // the hiding has to catch up by itself in the next frame.
        UITooltipManager.BlockHide = true;
        Click(Nowhere);
        Assert.That(Said, Is.Not.Null);

        UITooltipManager.BlockHide = false;
        Host.Frame();
        Assert.That(Said, Is.Null);

        // In the guided start a click on the key opens nothing. ExternalShow still does, and what
        // it opens outlasts a click elsewhere.
        TutorialTrigger.IsActive = true;
        Click(key);
        Assert.That(Said, Is.Null);
        key.Get<UITooltipTarget>()!.ExternalShow();
        Click(Nowhere);
        Assert.That(Said, Is.Not.Null);
    }

    [TestCase(0.3f, false)]
    [TestCase(0.6f, true)]
    public void ALongPressTakesItsTime(float seconds, bool opens)
    {
        var target = AddKey().WithTooltip(Coins).Get<UITooltipTarget>()!;
        (target.OverrideSettings, target.Settings.ShowTimer) = (true, 0.5f);

        Host.Press(target.Object);
        Host.Run(seconds);
        Host.Release();
        // A further second after the release shows that a press of 0.3 against a timer of 0.5 does
        // not open the tooltip late.
        Host.Run(1);

        Assert.That(Said is not null, Is.EqualTo(opens));
    }

    [Test]
    public void ARestingMouseGetsItAndTakesItAlong()
    {
        var close = Key.CreateSquare(Page, Tone.Red, "CloseThick").Centered(52, 50);
        // Silent after 0.3 seconds and speaking after 0.2 more, so the waiting time has to end
        // between the two. The key was given no tooltip, yet it names itself.
        RestOn(close, 0.3f);
        Assert.That(Said, Is.Null);
        Host.Run(0.2f);
        Assert.That((Said, Selection.Current), Is.EqualTo(("Close", (SceneObject?)null)));

        Host.MoveTo(Nowhere);
        Host.Frame();
        Assert.That(Said, Is.Null);

        RestOn(close);
        Click(close);
        // The mouse still lies on the key after the click, so this second would be long enough for
        // resting to bring the tooltip back.
        Host.Run(1);
        Assert.That(Said, Is.Null, "a press is for the key");
    }

    [Test]
    public void WhatOpensUnderAStillMouseIsExplainedOnlyWhenThatMoves()
    {
        var key = AddKey().WithTooltip("rested");
        Host.Frame();
        // The point is read while the key is active. The mouse then waits there before the key
        // comes back, so the key appears under it without any movement.
        var place = Host.PointOf(key.Object);
        key.Object.SetActive(false);
        Host.MoveTo(place);
        Host.Run(1);

        key.Object.SetActive(true);
        Host.Run(1);
        Assert.That(Said, Is.Null);

        Host.MoveTo(place + new Vector2(5, 0));
        Host.Run(0.5f);
        Assert.That(Said, Is.EqualTo("rested"));
    }

    [TestCase("pressed one")]
    [TestCase("typing")]
    [TestCase("guided start")]
    public void RestingDisturbsNothing(string busy)
    {
        var key = AddKey(-400).WithTooltip("rested");
        if (busy == "pressed one") Click(AddKey(400).WithTooltip("pressed"));
        if (busy == "typing") Click(Field.Create(Page).Centered(300, 46));
        // Assigned in every row, so that it is off in the other two.
        TutorialTrigger.IsActive = busy == "guided start";

        RestOn(key);

        Assert.That(Said, Is.EqualTo(busy == "pressed one" ? "pressed" : null));
    }

    [Test]
    public void ItsTextFollowsTheLanguageAndALiveProvider()
    {
        Click(AddKey(-400).WithTooltip(Coins));
        Texts.Language = Texts.GetName("de");
        Host.Frame();
        Assert.That(Said, Is.EqualTo(Texts.Translate(Coins)));

        var clock = new LiveText();
        var key = AddKey(400).WithTooltip(clock);
        Click(key);
        // The tooltip of the first key was still open, so this also shows that the press closed
        // it, besides opening nothing for an empty text.
        Assert.That(Said, Is.Null, "nothing to say");

        clock.Text = "2";
        Click(key);
        // No click follows this change: the open tooltip has to ask its provider again in the next
        // frame.
        clock.Text = "1";
        Host.Frame();
        Assert.That(Said, Is.EqualTo("1"));

        key.Object.Destroy();
        Host.Frame();
        Assert.That(Said, Is.Null);
    }

    [Test]
    public void ALockedKeyTellsItsLevelInsteadOfItsName()
    {
        var key = Key.CreateSquare(Page, Tone.Teal, "Chat").Centered(64, 64).WithName("Chat");
        var (element, feature) = (UILevelRestrictedElement.Create(key), new Feature());
        element.Set(feature);
        RestOn(key);
        Assert.That(Said, Does.Contain("Alliances").And.Contain("13"));
        Assert.That(key.Tone, Is.EqualTo(Tone.Grey));

        feature.IsRestricted = false;
        // Feature is a plain object that reports no change, so the element has to be told to read
        // it again. The mouse then leaves and returns to get a fresh tooltip.
        element.Refresh();
        Host.MoveTo(Nowhere);
        RestOn(key);
        Assert.That((Said, key.Tone), Is.EqualTo(("Chat", Tone.Teal)));
    }

    private sealed class LiveText : TooltipTextProvider
    {
        public string Text = "";

        /// <summary>
        /// Makes an open tooltip follow the text, which the test changes after the click.
        /// </summary>
        public override bool UpdateText => true;

        public override string ProvideText() => Text;
    }

    private sealed class Feature : IRestrictedUIElement
    {
        public bool IsRestricted { get; set; } = true;
        public int AllowedLevel => 13;
        public string RestrictedName => "Alliances";
    }
}
