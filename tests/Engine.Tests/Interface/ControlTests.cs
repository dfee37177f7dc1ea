/*
 * Drives buttons, sliders, toggles and dropdowns by pointer and by keys, and compares their states
 * and values with what their listeners were told. The listeners write into a string, a list or a
 * counter, so that a missing, doubled or misplaced call shows in one comparison at the end. The
 * canvas presses, moves and releases the pointer, while Host.Type sends keys. Listener stands for
 * something in the scene that reacts to a click anywhere.
 */
using Engine.Interface;
using Engine.Scenes;
using Engine.Typing;

namespace Engine.Tests.Interface;

public class ControlTests
{
    [Test]
    public void AButtonClicksOnlyWhenReleasedOverIt()
    {
        using var canvas = new TestCanvas();
        var button = canvas.Add<Image>("button", Vector2.Zero, new(100, 50)).Object.Add<Button>();
        var clicks = 0;
        button.Clicked.Add(() => clicks++);

        canvas.Press(button);
        Assert.That(button.State, Is.EqualTo(ControlState.Pressed));
        // The pointer leaves while it is still held down, so the release that follows happens
        // beside the button and isn't a click.
        canvas.MoveTo(new(5, 5));
        Assert.That(button.State, Is.EqualTo(ControlState.Rest));
        canvas.Release();
        Assert.That(clicks, Is.Zero);

        canvas.Click(button);
        // The pointer stays where it clicked, so the button ends up as Over and not as Rest.
        Assert.That((clicks, button.State), Is.EqualTo((1, ControlState.Over)));

        button.Interactable = false;
        canvas.Click(button);
        Assert.That((clicks, button.State), Is.EqualTo((1, ControlState.Off)));
    }

    [Test]
    public void ClearingListenersLeavesTheBoundOne()
    {
        using var canvas = new TestCanvas();
        var button = canvas.Add<Button>("button", Vector2.Zero, new(100, 50));
        var calls = "";
        var bound = button.Clicked.Bind(() => calls += "b");
        button.Clicked.Add(() => calls += "r");

        button.Click();
        button.Clicked.Clear();
        button.Click();
        bound.Enabled = false;
        button.Click();

        // The first click calls both, the second comes after Clear and reaches just the bound one,
        // and the third finds that one disabled: "br", "b" and nothing.
        Assert.That(calls, Is.EqualTo("brb"));
    }

    [Test]
    public void ASliderReportsChangesOnceAndStaysBetweenItsLimits()
    {
        using var canvas = new TestCanvas();
        var slider = canvas.Add<Slider>("slider", Vector2.Zero, new(100, 20));
        (slider.Max, slider.Value) = (10, 8);
        var reported = new List<float>();
        slider.ValueChanged.Add(value =>
        {
            reported.Add(value);
            // Setting the value that was just reported must not report it again, or this listener
            // would call itself without end.
            slider.Value = value;
        });

        // The lower limit pulls the value from 8 to 5, which is the first report. 5 and 99 both
        // come out as 5 again and are no change, and 2.4 is rounded to 2, the second report.
        slider.Max = 5;
        slider.Value = 5;
        slider.Value = 99;
        slider.WholeNumbers = true;
        slider.Value = 2.4f;

        Assert.That(reported, Is.EqualTo(new[] { 5f, 2f }));
    }

    [Test]
    public void ASliderFollowsItsHandle()
    {
        using var canvas = new TestCanvas();
        var slider = canvas.Add<Image>("slider", Vector2.Zero, new(200, 20)).Object.Add<Slider>();
        var handle = canvas.Add<Image>("handle", Vector2.Zero, new(20, 20), slider.Object);
        slider.Handle = handle.Rect;
        // The fill has no size of its own, so the width measured at the end comes from its
        // anchors.
        slider.Fill = canvas.Add<UiRect>("fill", Vector2.Zero, Vector2.Zero, slider.Object);
        slider.Fill.AnchorMin = Vector2.Zero;
        var steps = "";
        slider.HandlePressed.Add(() => steps += "p");
        slider.HandleReleased.Add(() => steps += "r");

        // The handle is grabbed 5 units right of its middle and released 5 units right of the
        // middle of the slider, so the handle itself ends up exactly halfway. If it jumped to the
        // pointer, 5 of 200 units would be an error of about 0.025, more than the 0.01 allowed.
        canvas.Press(TestCanvas.PixelOf(handle, 5));
        Assert.That(slider.Value, Is.Zero, "it doesn't jump under the finger");
        canvas.MoveTo(TestCanvas.PixelOf(slider, 5));
        canvas.Release();

        Assert.That(slider.Value, Is.EqualTo(0.5f).Within(0.01));
        Assert.That(slider.Fill.Width, Is.EqualTo(100).Within(1));
        Assert.That(steps, Is.EqualTo("pr"));
    }

    [Test]
    public void AToggleShowsItsMarkAndReportsOnlyChanges()
    {
        using var canvas = new TestCanvas();
        var toggle = canvas.Add<Image>("toggle", Vector2.Zero, new(40, 40)).Object.Add<Toggle>();
        toggle.Mark = new SceneObject("mark", toggle.Object);
        var reports = new List<bool>();
        toggle.Changed.Add(reports.Add);

        // It is unchecked from the start, so this is no change and isn't reported. The click and
        // the assignment after it are the two reports.
        toggle.IsChecked = false;
        canvas.Click(toggle);
        Assert.That(toggle.Mark.ActiveSelf, Is.True);
        toggle.IsChecked = false;

        Assert.That(reports, Is.EqualTo(new[] { true, false }));
    }

    [Test]
    public void ADropdownOffersItsTextsAndClosesWhenOneIsChosen()
    {
        using var canvas = new TestCanvas();
        var dropdown = canvas.Add<Image>("dropdown", Vector2.Zero, new(200, 40)).Object.Add<Dropdown>();
        dropdown.Caption = canvas.Add<Label>("caption", Vector2.Zero, new(200, 40), dropdown.Object);
        dropdown.Caption.TakesHits = false;
        var choice = canvas.Add<ColumnLayout>("choice", new(0, -80), new(200, 100), dropdown.Object);
        dropdown.Choice = choice.Object;
        dropdown.RowTemplate = canvas.Add<Image>("row", Vector2.Zero, new(200, 30), choice.Object).Object.Add<Button>();
        canvas.Add<Label>("text", Vector2.Zero, new(200, 30), dropdown.RowTemplate.Object);
        var values = new List<int>();
        dropdown.ValueChanged.Add(values.Add);
        // The listener is added before this, because setting the options already chooses the first
        // one and reports 0.
        dropdown.SetOptions(["van", "lorry", "bus"]);

        canvas.Click(dropdown);
        // The rows exist once the dropdown is open. The template lies under the same object but
        // doesn't count as a fourth button.
        var rows = choice.Object.GetBelow<Button>().ToList();
        canvas.Click(rows[2]);

        Assert.That((rows.Count, dropdown.Caption.Text, choice.Object.ActiveSelf), Is.EqualTo((3, "bus", false)));
        Assert.That(values, Is.EqualTo(new[] { 0, 2 }));

        canvas.Click(dropdown);
        canvas.Press(new Vector2(5, 5));
        // The list closes in the frame after the press, while the pointer is still down.
        canvas.Frame();
        Assert.That(choice.Object.ActiveSelf, Is.False, "a press elsewhere closes it");
        canvas.Release();
    }

    [Test]
    public void TheKeyboardReachesWhatAPointerCould()
    {
        using var canvas = new TestCanvas();
        var clicks = "";
        foreach (var (name, x) in new[] { ("a", -200), ("b", 0), ("c", 200) })
            canvas.Add<Image>(name, new(x, 0), new(100, 50)).Object.Add<Button>().Clicked.Add(() => clicks += name);
        // This covers b completely, so a pointer couldn't click it and Tab has to pass it over.
        canvas.Add<Image>("lid over b", Vector2.Zero, new(120, 60));

        foreach (var key in new[] { KeyboardKey.Tab, KeyboardKey.Enter, KeyboardKey.Tab, KeyboardKey.Space, KeyboardKey.Tab, KeyboardKey.Enter })
            canvas.Host.Type(key);
        // Tab goes to a, then past b to c, then round to a again, and Enter and Space both click
        // what it has reached.
        Assert.That(clicks, Is.EqualTo("aca"));

        canvas.Click(TestCanvas.PixelOf(canvas.Root.Find("c")!.Get<Button>()!));
        canvas.Host.Type(KeyboardKey.Enter);
        Assert.That(clicks, Is.EqualTo("acac"), "after a click the keyboard isn't there");
    }

    /// <summary>Such as the cards of a celebration, which turn at any click.</summary>
    [Test]
    public void AKeyThatIsPressedDoesOneThing()
    {
        using var canvas = new TestCanvas();
        var heard = "";
        canvas.Add<Image>("key", Vector2.Zero, new(100, 50)).Object.Add<Button>().Clicked.Add(() => heard += "k");
        new SceneObject("celebration").Add(new Listener(() => heard += "c"));
        canvas.Host.Type(KeyboardKey.Tab);
        Press();

        var window = canvas.Add<Image>("window", Vector2.Zero, new(400, 400));
        Press();
        window.Object.SetActive(false);
        Press();

        // With the button in reach both keys click it and nobody else hears them. Under the window
        // it can't be clicked, so the same keys count as a click anywhere. Once the window is gone
        // they go to the button again, which kept the focus.
        Assert.That(heard, Is.EqualTo("kk" + "cc" + "kk"));

        void Press()
        {
            canvas.Host.Type(KeyboardKey.Enter);
            canvas.Host.Type(KeyboardKey.Space);
        }
    }

    private sealed class Listener(Action hear) : Component
    {
        protected override void OnFrame()
        {
            // This asks in every frame, so a key that counted for longer than one frame would add
            // a letter too many.
            if (KeyboardFocus.IsClickAnywhere) hear();
        }
    }
}
