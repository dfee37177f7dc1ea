/*
 * Checks the panels of the panel kit: character, info, reward, slider and speaker dialogs. The
 * panels belong to the one QelLibUIManager, and SetData gives a panel its content and keys,
 * whether it is open or not. Actions made by Hear write a word into _heard, so a test can tell
 * which key answered and how often. Clicks and key presses go through OpenInterface and take 0.4
 * seconds each, which matters where a countdown or a moving text is running.
 */
using Client.Interface.Tooltips;
using Client.PanelKit;
using Client.Tutorial;
using Client.Tutorial.Modules;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Typing;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Rewards;
using static Client.PanelKit.QelLibUIParamButtons;
using static Simulation.Catalog.Designs.UniversalButtonType;

namespace Client.Tests.Interface;

public class PanelKitTests
{
    private OpenInterface _game = null!;
    private List<string> _heard = null!;

    private static QelLibUIManager Kit => QelLibUIManager.Instance;

    [SetUp] public void SetUp() => (_game, _heard) = (new(), []);
    [TearDown] public void TearDown() => _game.Dispose();

    [Test]
    public void TheLastCallerHasThePanelAndEachKeyAnswersOnce()
    {
        var panel = Kit.CharacterPanel;
        QelLibUIManager.Preset.Show_CharacterPanel_EulaAgreement(Hear("agreed"));
        _game.Press(KeyboardKey.Escape);
        // Escape must not get past the agreement, not even at the second try.
        _game.Press(KeyboardKey.Escape);
        Assert.That(OpenInterface.Open, Is.EqualTo(new[] { nameof(QelLibUICharacterPanel) }));

        // The open panel passes to a new caller, and the keys of the former one go with its data.
        // That is why "agreed" is never heard and two keys are found below.
        panel.SetData(new() { DisableButtonOnClick = true, Buttons = { GetUIButton_OK(Hear("ok"), Green), GetUIButton_Cancel(null, Red) } });
        _game.Settle();
        _game.Click(panel.Buttons[0]);
        // The first click has switched the key off, so this one is not heard. The other key still
        // works.
        _game.Click(panel.Buttons[0]);

        Assert.That(_heard, Is.EqualTo(new[] { "ok" }));
        Assert.That(panel.ButtonsParent.GetBelow<Key>().Select(key => (key.Tone, key.Button.Interactable)),
            Is.EqualTo(new[] { (Tone.Green, false), (Tone.Red, true) }));
    }

    [Test]
    public void EnterPressesTheFirstKeyUnlessItPaysOrDeletes()
    {
        // The keys that delete or cost something come first and must ignore Enter, though each is
        // the first key of its panel. Only the last one may answer.
        QelLibUIParamBase[] keys =
        [
            GetUIButton_Delete(Hear("deleted"), Green), GetUIButtonIAP_Buy(Hear("bought"), 5, Green),
            GetUIButton_TextImage("Buy", "<sprite=0>", Hear("paid"), Green), GetUIButton_Claim(Hear("claimed"), Green),
        ];
        Kit.InfoPanel.InstantShow();
        foreach (var key in keys)
        {
            Kit.InfoPanel.SetData(new() { Buttons = { key } });
            _game.Settle();
            _game.Press(KeyboardKey.Enter);
            // Pressed a second time in case a key only asks at the first press. The last key is
            // left out, as it has already answered.
            if (key != keys[^1]) _game.Press(KeyboardKey.Enter);
        }
        Assert.That(_heard, Is.EqualTo(new[] { "claimed" }));
    }

    [Test]
    public void AnOpenPanelFollowsTheLanguage()
    {
        QelLibUIManager.Preset.Show_CharacterPanel_NetworkError();
        _game.Settle();
        try
        {
            Texts.Language = Texts.GetName("de");
            _game.Settle();
            // The expected text names its language outright, so it does not depend on the setting
            // under test.
            Assert.That(Kit.CharacterPanel.Description.Text, Is.EqualTo(Texts.Translate("General/CONNECTION_PROBLEM_TEXT", Texts.GetName("de"))));
        }
        finally { Texts.Language = Texts.GetName("en"); }
    }

    [Test]
    public void RewardTilesAreUsedAgainAndWhatIsEmbeddedGoesWithItsPanel()
    {
        // Five rewards make five tiles. The two that follow use the first two again, and the other
        // three are switched off but kept.
        foreach (var count in (int[])[5, 2])
            Kit.RewardPanel.SetData(new() { Rewards = [.. Enumerable.Range(1, count).Select(amount => new NotesReward { Value = amount })] });
        Assert.That(Kit.RewardPanel.ImageLabels.Select(label => label.Object.ActiveSelf), Is.EqualTo(new[] { true, true, false, false, false }));

        SceneObject first = new(), second = new();
        Kit.InfoPanel.SetData(new() { EmbeddedObject = first });
        Kit.InfoPanel.InstantShow();
        Kit.InfoPanel.Hide();
        // The panel is still closing when its new content comes. The end of that movement must
        // take the first object with it and leave the second alone.
        Kit.InfoPanel.SetData(new() { EmbeddedObject = second });
        Kit.InfoPanel.Show();
        _game.Settle();
        Assert.That((first.IsDestroyed, second.ActiveInHierarchy), Is.EqualTo((true, true)));
    }

    [Test]
    public void TheSliderWritesSharesAndTakesOneAnswer()
    {
        var panel = Kit.SliderPanel;
        // The slider runs over whole numbers from 1 to 50, and only the display divides by 100: 25
        // becomes 0.25, which P0 writes as 25 %.
        panel.SetData(new()
        {
            SliderMin = 1,
            SliderMax = 50,
            SliderDefValue = 25,
            SliderDisplayDivision = 100,
            SliderValueFormat = "P0",
            SimpleButtonLeft = GetUIButton_OK(() => _heard.Add($"{panel.GetCurrentValue}"), Purple),
            SimpleButtonRight = GetUIButton_Cancel(Hear("cancelled"), Blue),
        });
        panel.Show();
        _game.Settle();
        // The pattern allows one character before each percent sign, as some cultures put a space
        // there.
        Assert.That($"{panel.MinText.Text}{panel.SliderValueText.Text}{panel.MaxText.Text}", Does.Match("^1.?%25.?%50.?%$"));

        // Drags far beyond the end, so the value stops at 50. The action gets this undivided
        // number, while the label shows the same text as the maximum.
        _game.Host.Drag(panel.SliderHandle.Object, new(900, 0));
        _game.Click(panel.ButtonLeft.Object);
        // The left key has given the answer already, so this one must stay silent.
        _game.Click(panel.ButtonRight.Object);
        Assert.That((_heard.Single(), panel.SliderValueText.Text), Is.EqualTo(("50", panel.MaxText.Text)));
    }

    [Test]
    public void AMenuKeyAsksFirstOrOnlyCountsDown()
    {
        var panel = Kit.InfoPanel;
        // The first key has a question to ask before it acts. The second has a time span and shows
        // the time left in place of its text.
        panel.SetData(new()
        {
            Buttons =
            {
                GetUIButton_Context("Remove", Hear("removed"), null, Red, "Really?"),
                GetUIButton_Context("Gift", Hear("given"), null, Blue, timespan: QelTimespan.FromSeconds(3)),
            },
        });
        panel.Show();
        _game.Settle();
        var countdown = panel.Buttons[1].Get<QelLibBtnContext>()!.Text;
        Assert.That(countdown.Text, Is.EqualTo("0:03"));
        _game.Click(panel.Buttons[0]);
        // Closing the question takes back the first click. The next click asks again, and only the
        // one after it removes.
        UITooltipManager.Hide();
        _game.Click(panel.Buttons[0]);
        Assert.That(_heard, Is.Empty, "after a closed question it asks anew");
        _game.Click(panel.Buttons[0]);
        // With the wait and the three clicks before it, well over 3 seconds have passed, so the
        // text is "Gift" again. A click on this key still does not run its action.
        _game.Host.Run(2.2f);
        _game.Click(panel.Buttons[1]);
        Assert.That((_heard.Single(), countdown.Text), Is.EqualTo(("removed", "Gift")));
    }

    [Test]
    public void ASpeakerGoesOnByClicksThatFindHimStill()
    {
        var dialog = Speak(new() { RequireInput = true });
        // The first text is still moving, so this tap only completes it. The Space after it leads
        // on to the second text and its speaker.
        dialog.DialogTap();
        Assert.That(dialog.TutorialTextObject.Text, Is.EqualTo("One"), "that click only ended the movement");
        _game.Press(KeyboardKey.Space);
        Assert.That((dialog.TutorialTextObject.Text, dialog.CharacterParent.GetFirstBelow<Image>()!.Sprite!.Name), Is.EqualTo(("Two", "thing/amy-thinking")));
        // After two seconds without input the hint must appear.
        _game.Host.Run(2);
        Assert.That(dialog.TextHintObject!.ActiveSelf);

        _game.Click(dialog.HiddenFullScreenBtn.Object);
        // The click on the last text has ended the dialog, so ending it once more must not call
        // OnEndDialog again.
        dialog.EndDialogue();
        Assert.That((dialog.Parent.ActiveSelf, _heard.Count), Is.EqualTo((false, 1)));
    }

    [Test]
    public void AnInstructionStaysUntilItsStageIsOver()
    {
        TutorialTrigger.IsActive = true;
        var dialog = Speak(new() { TextAppearDuration = 2 });
        _game.Host.Run(3);
        // Three clicks are more than the two texts need, yet while the guided start is active the
        // last text stays and nothing ends.
        for (var click = 0; click < 3; click++) _game.Click(dialog.BackgroundButton.Object);
        Assert.That((dialog.TutorialTextObject.Text, _heard.Count), Is.EqualTo(("Two", 0)));

        // Only the end of the stage closes the dialog and calls OnEndDialog.
        TutorialTrigger.OnNextStageRemove!();
        _game.Settle();
        TutorialTrigger.IsActive = false;
        Assert.That((dialog.Parent.ActiveSelf, _heard.Count), Is.EqualTo((false, 1)));
    }

    /// <summary>
    /// Returns an action and writes nothing yet. The word is added each time the action runs.
    /// </summary>
    private Action Hear(string what) => () => _heard.Add(what);

    private TutorialDialog Speak(Dialog.DialogSettings settings)
    {
        var dialog = Kit.DialogPanel.LeftDialog;
        dialog.OnEndDialog = Hear("ended");
        // Texts, speakers and poses belong together by their index, so the second text is spoken
        // by Amy in her thinking pose.
        dialog.ShowDialog(["One", "Two"], [Character.Irwin, Character.Amy], [CharacterPose.Basic, CharacterPose.Thinking], settings, new());
        return dialog;
    }
}
