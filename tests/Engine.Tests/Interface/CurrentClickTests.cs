/*
 * Checks how CurrentClick.PassOverNext, called while a click or a release is handled, keeps the
 * clicks that follow from counting. Time is simulated: the host moves it on with its clicks and
 * with Run, so the gaps between clicks are known. The wait ends after the given seconds or, with
 * untilCalm, once there was no click for so long, and a click elsewhere is heard again before
 * that. Opener starts the wait from the release, which comes before the click itself.
 */
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Typing;

namespace Engine.Tests.Interface;

public class CurrentClickTests
{
    // how often whatever lies there is clicked, so many seconds and pixels apart, at so many pictures a second
    [TestCase(false, 0.3f, 0, 50, 3)]
    [TestCase(false, 0.4f, 0, 50, 5)]
    [TestCase(false, 0.1f, 30, 50, 5)]
    [TestCase(false, 0.34f, 0, 3, 2)]
    [TestCase(true, 0.9f, 20, 50, 1)]
    [TestCase(true, 0.7f, 20, 3, 1)]
    [TestCase(true, 1.1f, 0, 50, 5)]
    public void WhatAClickChangesTakesTheNextOneOnlyAfterAMoment(bool untilCalm, float gap, float drift, int pictures, int counted)
    {
        using var canvas = new TestCanvas();
        var button = canvas.Add<Image>("button", Vector2.Zero, new(600, 50)).Object.Add<Button>();
        var clicks = 0;
        button.Clicked.Add(() =>
        {
            clicks++;
            // With a gap of 0.3 the clicks come at 0, 0.3, 0.6, 0.9 and 1.2, and every other one
            // falls within 0.35 seconds of one that counted, which leaves 3. With untilCalm the
            // ignored clicks prolong the wait too, so that gaps of 0.9 leave just the first.
            CurrentClick.PassOverNext(untilCalm ? 1 : 0.35f, untilCalm);
        });

        canvas.Host.FrameLength = 1f / pictures;
        for (var click = 0; click < 5; click++)
        {
            // The button reaches 150 pixels to each side, so even the fifth click, 4 times 30
            // pixels away, still lies on it.
            canvas.Host.Click(TestCanvas.PixelOf(button) + new Vector2(drift * click, 0));
            // The click has used up one frame of the gap already.
            canvas.Host.Run(gap - canvas.Host.FrameLength);
        }

        Assert.That((clicks, button.State), Is.EqualTo((counted, ControlState.Over)));
    }

    /// <summary>Whoever clicks fast loses nothing as long as it's the same thing, and doesn't click what lay under it.</summary>
    [Test]
    public void TheSecondHalfOfADoubleClickIsOnlyForTheThingThatTookTheFirst()
    {
        using var canvas = new TestCanvas();
        var (below, above) = (AddButton("below"), AddButton("above"));
        var (clicksBelow, clicks) = (0, 0);
        below.Clicked.Add(() => clicksBelow++);
        // The third click hides this button, so the fourth and fifth land on the one below.
        above.Clicked.Add(() => above.Object.SetActive(++clicks < 3));

        for (var click = 0; click < 5; click++) canvas.Host.Click(below.Object);
        // All three clicks on the upper button count although they follow at once. The two that
        // reach the lower one are passed over, as they come too soon after a click that something
        // else took.
        Assert.That((clicks, clicksBelow), Is.EqualTo((3, 0)));
        canvas.Host.Run(0.35f);
        canvas.Host.Click(below.Object);
        Assert.That(clicksBelow, Is.EqualTo(1));

        Button AddButton(string name) => canvas.Add<Image>(name, Vector2.Zero, new(100, 50)).Object.Add<Button>();
    }

    [Test]
    public void TheFieldThatAClickOpensKeepsTheKeyboardWhenTheClickWasADoubleOne()
    {
        using var canvas = new TestCanvas();
        var button = canvas.Add<Image>("write", Vector2.Zero, new(100, 50)).Object.Add<Button>();
        var field = canvas.Add<Image>("line", new(0, 200), new(300, 50)).Object.Add<TextField>();
        field.Label = canvas.Add<Label>("text", Vector2.Zero, new(300, 50), field.Object);
        button.Clicked.Add(field.Edit);
        button.Clicked.Add(static () => CurrentClick.PassOverNext());

        // The second click hits the button beside the field, which would normally end the writing,
        // as the press further down does.
        for (var click = 0; click < 2; click++) canvas.Click(button);
        canvas.Host.Type("Hello");
        Assert.That(field.Text, Is.EqualTo("Hello"));

        canvas.Host.Run(0.4f);
        canvas.Press(button);
        Assert.That(TextField.Edited, Is.Null, "a later press ends the writing");
    }

    [Test]
    public void WhoClicksElsewhereMeanwhileIsHeardAgain()
    {
        using var canvas = new TestCanvas();
        var button = canvas.Add<Image>("button", Vector2.Zero, new(100, 50)).Object.Add<Button>();
        var clicks = 0;
        button.Clicked.Add(() => clicks++);
        button.Clicked.Add(static () => CurrentClick.PassOverNext(1, untilCalm: true));

        canvas.Host.Click(button.Object);
        // 100 pixels to the side is off the button, which reaches 25 pixels from its middle. This
        // click ends the wait, so the third counts although the second of calm isn't over.
        canvas.Host.Click(TestCanvas.PixelOf(button) + new Vector2(100, 0));
        canvas.Host.Click(button.Object);

        Assert.That(clicks, Is.EqualTo(2));
    }

    /// <summary>What answers the release may open something, and its click still belongs to that release.</summary>
    [Test]
    public void AReleaseAndItsClickAreOne()
    {
        using var canvas = new TestCanvas();
        var button = canvas.Add<Image>("button", Vector2.Zero, new(100, 50)).Object.Add<Button>();
        var opener = button.Object.Add<Opener>();
        var clicks = 0;
        button.Clicked.Add(() => clicks++);

        for (var click = 0; click < 2; click++) canvas.Host.Click(button.Object);
        // In the first round the release starts the wait, yet its own click still counts. In the
        // second round neither the release nor the click does.
        Assert.That((opener.Opened, clicks), Is.EqualTo((1, 1)));

        // neither does the key count so early, and what the game does by itself always does
        Selection.Set(null);
        KeyboardFocus.Move();
        canvas.Host.Type(KeyboardKey.Enter);
        button.Click();
        // Enter is passed over and Click called from code counts, hence 2. With no input being
        // handled there is no current click.
        Assert.That((clicks, CurrentClick.Exists), Is.EqualTo((2, false)));

        canvas.Host.Run(1);
        canvas.Host.Type(KeyboardKey.Enter);
        Assert.That(clicks, Is.EqualTo(3));
    }

    private sealed class Opener : Component, IPointerUp
    {
        public int Opened { get; private set; }

        public void OnPointerUp(PointerEvent e)
        {
            // Without this the second release would count as another opening and start the wait
            // anew.
            if (!CurrentClick.Counts) return;
            Opened++;
            CurrentClick.PassOverNext(0.35f);
        }
    }
}
