/*
 * Holds the two speakers, the label and the question of the guided start, and is where callers
 * switch them on and off. Create builds them all under one canvas. GetDialogCharacterBox hands out
 * one speaker after ending the other; the SetActive methods fill a dialog before they show it, so
 * that it doesn't appear with old contents. DisableAllDialogs closes everything without telling
 * the listeners.
 */
using Client.Samples;
using Client.Shopping;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Simulation.Catalog;
using Simulation.Shopping;

namespace Client.Tutorial;

/// <summary>All through which the guided start speaks. It takes clicks whatever a module has switched off.</summary>
public sealed class TutorialDialogManager : SceneSingleton<TutorialDialogManager>
{
    /// <summary>
    /// These are indexes into DialogCharacterBox, so Create has to list the left speaker first.
    /// </summary>
    public const int Left = 0, Right = 1;

    public TutorialDialog[] DialogCharacterBox = [];
    public TutorialConfirmDialog TutorialConfirmDialog = null!;
    public TutorialLabelDialog TutorialLabelDialog = null!;

    /// <summary>
    /// Parent stays active until the way out has ended, so a speaker still counts for about a
    /// quarter of a second after EndDialogue. The label and the question don't count.
    /// </summary>
    public static bool IsAnyoneSpeaking => Current is { } guide && guide.DialogCharacterBox.Any(static box => box.Parent.ActiveSelf);

    [Screen(ScreenOrder.Tutorial)]
    public static TutorialDialogManager Create(Spot parent)
    {
        var all = Part.Box(parent, "guide").Filling().Object;
        all.Add<HitReceiver>();
        all.Add<UiCanvas>();
        all.Add<YieldToSettings>();
        return all.Add(new TutorialDialogManager
        {
            TutorialLabelDialog = TutorialLabelDialog.Create(all),
            DialogCharacterBox = [TutorialDialog.Create(all, isRight: false), TutorialDialog.Create(all, isRight: true)],
            TutorialConfirmDialog = TutorialConfirmDialog.Create(all),
        });
    }

    /// <summary>Whoever else speaks falls silent.</summary>
    public TutorialDialog GetDialogCharacterBox(int id)
    {
        // Ending the other speaker runs its OnEndDialog before this method returns; one that is
        // already silent ignores the call. The speaker asked for isn't interrupted here.
        foreach (var other in DialogCharacterBox.Where((_, index) => index != id)) other.EndDialogue();
        return DialogCharacterBox[id];
    }

    public void SetActiveConfirmDialog(bool isActive, Action? onConfirm, Action? onDecline, TutorialConfirmDialogKeys keys)
    {
        if (!isActive)
        {
            // Hiding drops both stored answers without running them, but OnEndCallback still runs.
            // The other arguments are ignored.
            TutorialConfirmDialog.Hide();
            return;
        }
        TutorialConfirmDialog.SetData(onConfirm, onDecline, keys);
        TutorialConfirmDialog.Show();
    }

    public void SetActiveLabelDialog(bool isActive, string contentKey, bool isTop)
    {
        if (!isActive)
        {
            TutorialLabelDialog.Hide();
            return;
        }
        TutorialLabelDialog.Place(isTop);
        TutorialLabelDialog.SetData(contentKey);
        TutorialLabelDialog.Show();
    }

    /// <summary>Nobody hears that they have ended.</summary>
    public void DisableAllDialogs()
    {
        foreach (var box in DialogCharacterBox)
        {
            // The listener has to go first, since EndDialogue would run it, and it could start the
            // next lines in the middle of the clearing up. The same holds for the question below.
            box.OnEndDialog = null;
            box.EndDialogue();
        }
        TutorialConfirmDialog.OnEndCallback = null;
        TutorialConfirmDialog.Hide();
        TutorialLabelDialog.Hide();
    }

    [Preview("tutorial-words")]
    private static void ShowWords()
    {
        var guide = Sample.Screen<TutorialDialogManager>(level: 1);
        guide.SetActiveLabelDialog(true, "Tutorial/APPLES_SEND", isTop: true);
        guide.GetDialogCharacterBox(Left).ShowQelLibDialog("Tutorial/WELCOME", Character.Amy, CharacterPose.Greeting, new(), new());
    }

    [Preview("tutorial-words-over-window")]
    private static void ShowWordsOverWindow()
    {
        Sample.Screen<UIGameShop>().NavigateTo(CardType.Build);
        var guide = Instance;
        guide.SetActiveLabelDialog(true, "Tutorial/JUICERY_SHELF", isTop: true);
        // RequireInput lets a click anywhere move on, and brings up the hint after two seconds.
        guide.GetDialogCharacterBox(Left).ShowQelLibDialog(
            "Tutorial/EVENTS_HOW", Character.Amy, CharacterPose.Greeting, new() { RequireInput = true }, new());
    }

    [Preview("tutorial-question")]
    private static void ShowQuestion()
    {
        Sample.Screen<TutorialDialogManager>(level: 1);
        TutorialTrigger.IsActive = TutorialTrigger.IsSkippableIgnoreRewards = true;
        TutorialTrigger.SkipBundleTutorial();
    }
}
