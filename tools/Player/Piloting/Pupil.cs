using Client.Companies;
using Client.Flows;
using Client.Interface.Dialogs;
using Client.Options;
using Client.Services.Ads;
using Client.Tutorial;
using Client.Tutorial.Pointers;
using Client.Widgets;
using Engine.Running;

namespace Player.Piloting;

/// <summary>Knows nothing of the game: he reads what Mira says, clicks where the game points, and otherwise waits.</summary>
public sealed class Pupil(Pilot pilot)
{
    private const double LongestLesson = 600, Settling = 1.1, Haste = 0.05;

    /// <summary>The step that runs; none between modules.</summary>
    public static (string Module, int Step)? Place => TutorialTrigger.IsActive && TutorialExecutionManager.ForceSpecialStage == ForceSpecialStage.None
        ? (TutorialTrigger.CurrentModuleInfo!.Name, TutorialExecutionManager.StateID - 1)
        : null;

    public static bool IsSpokenTo => TutorialDialogManager.Current?.DialogCharacterBox[0].Parent.ActiveSelf == true;

    /// <summary>The question after the key that skips.</summary>
    public static bool IsAskedToStay => TutorialDialogManager.Current?.TutorialConfirmDialog is { Parent.ActiveSelf: true };

    /// <summary>Hears of each step once, when all that it shows has come to rest.</summary>
    public Action<string, int>? AtStep { get; set; }

    /// <summary>He clicks several times a second, also while things are still sliding in, and sends a lorry by its key.</summary>
    public bool IsHasty { get; init; }

    private HashSet<(string, int)> Seen { get; } = [];

    /// <summary>Agrees to the terms, and waits for the first words.</summary>
    public Pupil Begin()
    {
        pilot.Click("UI/USER_AGREEMENT_ACCEPT_AND_PLAY_TEXT");
        pilot.PlayUntil(() => IsSpokenTo);
        return this;
    }

    public void Finish(string module) => LearnUntil(() => TutorialTrigger.IsModuleDone(module));
    public void Reach(string module, int step) => LearnUntil(() => Place == (module, step));

    public void LearnUntil(Func<bool> isDone)
    {
        for (var end = pilot.SecondsPlayed + LongestLesson; !isDone();)
        {
            if (pilot.SecondsPlayed > end) throw pilot.Fail($"The guided start is stuck at {Place}");

            pilot.Play(IsHasty ? Haste : Settling);
            if (isDone()) return;
            if (Place is { } place && Seen.Add(place) && AtStep is not null) AtStep(place.Module, place.Step);
            else Act();
        }
    }

    /// <summary>When Mira has asked for the company's.</summary>
    public void GiveName(string name)
    {
        pilot.Click("NameInputField");
        pilot.Press("Control+A");
        pilot.Type(name);
        pilot.Press("Enter");
        pilot.Click(UICompanyInformationDialog.Instance.ConfirmButton);
    }

    public void Skip()
    {
        pilot.Click("SkippableButton");
        pilot.Click("ButtonDecline");
    }

    /// <summary>One deed, if the game asks for any.</summary>
    public void Act()
    {
        if (IsAskedToStay) pilot.Click(TutorialDialogManager.Current!.TutorialConfirmDialog.ButtonConfirm);
        else if (UIAdConsentDialog.Current is { IsVisible: true }) pilot.Click("Services/CONSENT_AGREE");
        else if (SettingsDialogueScript.Current is { IsVisible: true }) CloseTopScreen();
        else if (IsSpokenTo) Click(Screen.Size / 2);
        else if (pilot.IsCelebrating) pilot.ClickThrough();
        else if ((TutorialHand.Instance!.Element ?? TutorialArrow.Instance!.Element) is { Rect: var target }) Follow(new(target.X, Screen.Size.Y - target.Y));
    }

    /// <summary>Escape does nothing in a module.</summary>
    private void CloseTopScreen()
    {
        var frame = ((UIDialog)BackButtonManager.Instance.Top!).Frame;
        pilot.Click(frame.CloseKey is { Object.ActiveInHierarchy: true } close ? close : frame.Foot.Object.GetBelow<Key>()[0]);
    }

    private void Click(Vector2 pixel)
    {
        if (IsHasty) pilot.Tap(pixel);
        else pilot.Click(pixel);
    }

    private void Follow(Vector2 pixel)
    {
        if (TutorialHand.Instance!.DragWay is not { } way) Click(pixel);
        else if (IsHasty) pilot.Tap(pilot.Locate("Send"));
        else pilot.Drag(pixel, pixel + new Vector2(way.X, -way.Y) * TutorialHand.Instance.ImageRect.Canvas!.ScaleFactor);
    }
}
