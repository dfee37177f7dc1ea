/*
 * Drives buttons, switches, ticks, tabs, scroll views and text links with a simulated mouse and
 * keyboard, and checks how often their callbacks run. Each test builds its controls on the page
 * that ControlBench has opened, hangs listeners on them that fill a counter or a list, sends the
 * input and compares what was heard. The Click helper for a part lets 0.4 seconds pass before it
 * presses, while the calls on Host act at once. A listener has to be added before the input, since
 * nothing is replayed to it later.
 */
using Client.Interface.Controls;
using Client.Spare;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Typing;
using Simulation.Catalog.Designs;

namespace Client.Tests.Interface;

public class ButtonTests : ControlBench
{
    // d: down on it, o: off it, b: back on it, u: up; x: it stops working, w: it works again
    [TestCase("du", 1)]
    [TestCase("dou", 0)]
    [TestCase("dobu", 1)]
    [TestCase("xdu", 0)]
    [TestCase("xbwdu", 1)]
    public void AClickIsAReleaseOverTheButton(string steps, int clicks)
    {
        var button = CustomButton.Wear(AddKey().Button, new CustomButton());
        var heard = 0;
        button.OnClick.Add(() => heard++);
        // In "xbwdu" the pointer arrives while the button does not work, and no move step follows
        // once it works again. The press must count all the same.
        foreach (var step in steps)
        {
            if (step == 'd') Host.Press(button.Object);
            if (step == 'u') Host.Release();
            if (step is 'o' or 'b') Host.MoveTo(step == 'o' ? Nowhere : Host.PointOf(button.Object));
            if (step is 'x' or 'w') button.SetInteractable(step == 'w');
        }

        Assert.That(heard, Is.EqualTo(clicks));
    }

    [Test]
    public void SwitchAndTickTurnOnceForAClickAndOnceForTheKeyboard()
    {
        var (toggle, tick) = (UIToggleSwitch.Create(Page), ToggleUI.Create(Page).At(Alignment.MiddleCenter, 200));
        var heard = new List<string>();
        toggle.OnClick.Add(() => heard.Add("click"));
        toggle.OnValueChange.Add(isOn => heard.Add($"switch {isOn}"));
        tick.OnStateChanged.Add(isOn => heard.Add($"tick {isOn}"));

        Click(toggle);
        Click(tick);
        // Tab reaches the switch first and the tick second. Space turns the switch without a click
        // being heard, so the expected list holds "click" just once.
        Host.Type(KeyboardKey.Tab);
        Host.Type(KeyboardKey.Space);
        Host.Type(KeyboardKey.Tab);
        Host.Type(KeyboardKey.Space);
        // The check mark needs time to fade out before its alpha is read.
        Host.Run(0.3f);

        Assert.That(heard, Is.EqualTo(new[] { "click", "switch True", "tick True", "switch False", "tick False" }));
        Assert.That(tick.checkmarkGroup.Alpha, Is.Zero);
    }

    [Test]
    public void ATabSystemShowsThePageOfTheClickedTab()
    {
        TabDesignTypes[] kinds = [TabDesignTypes.Transport, TabDesignTypes.Facility, TabDesignTypes.Fuel];
        var system = UITabSystem.Create(Page, [.. kinds.Select(static kind => new TabPage(kind, new SceneObject("page")))]).Centered(900, 60);
        Host.Frame(2);
        var (tab, selections) = (system.TabPages[1].Tab!, 0);
        tab.OnSelected = () => selections++;

        Click(tab);
        // The tab is chosen already, so this click must not call OnSelected again and the count
        // stays at 1.
        Click(tab);

        Assert.That(selections, Is.EqualTo(1));
        Assert.That(
            system.TabPages.Select(static page => (page.Content.ActiveSelf, page.Tab!.Look.IsChosen, page.Tab.Get<UiRect>()!.Height)),
            Is.EqualTo(new[] { (false, false, 46f), (true, true, 50f), (false, false, 46f) }));
    }

    [Test]
    public void ATabBarReportsOnlyAnotherTab()
    {
        var tabs = UITabController.Create(TabBar.Create(Page).Centered(600, 48), ("a", ""), ("b", ""));
        var heard = new List<int>();
        tabs.SetListeners(heard.Add);
        // This call adds a listener beside the first one. If it replaced it, heard would stay
        // empty.
        tabs.SetListeners(tabs.ActivateTab);

        // Tab 0 is active from the start, so its first click is silent. Then 1 is reported, 1
        // again is silent, and 0 is reported, which leaves 1, 0.
        foreach (var index in new[] { 0, 1, 1, 0 }) Click(tabs.Bar.Tabs[index]);

        Assert.That(heard, Is.EqualTo(new[] { 1, 0 }));
    }

    [Test]
    public void ADragOfAScrollViewIsNoClick()
    {
        var handler = Part.Add<Touchable>(Page, "ground").Centered(800, 600).Object.Add<ScrollViewClickHandler>();
        // The ground reaches 400 to each side of the middle, so a key at 250 lies over it and
        // takes the click for itself. Of the drag and the two clicks, only the one on the handler
        // counts.
        var (key, heard) = (AddKey(250), 0);
        handler.onClick.Add(() => heard++);

        Host.Drag(handler.Object, new(0, 100));
        Click(handler);
        Click(key);

        Assert.That(heard, Is.EqualTo(1));
    }

    [Test]
    public void ALinkIsHeardWhereItStands()
    {
        var label = TextStyle.Body.Write(Page, "<link=rules>the rules</link> and more words").Centered(600, 30);
        label.TakesHits = true;
        var heard = new List<string>();
        label.Object.Add(new TextClickableData { HighlightOnTap = true }).linkTapped = (index, _) => heard.Add(label.Links[index].Id);

        // The middle of the 600 wide label is not on the link, so this click is not heard. The
        // next one, 15 from the left edge, is.
        Click(label);
        Click(new Vector2(PlaceOf(label).XMin + 15, PlaceOf(label).Center.Y));

        Assert.That(heard, Is.EqualTo(new[] { "rules" }));
    }
}
