using System.Runtime.CompilerServices;
using Client.Diagnostics.Checks;
using Client.Flows;
using Client.Services.Ads;
using Client.Tutorial;
using Engine.Application;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using Engine.Typing;

namespace Player.Piloting;

/// <summary>Clicks, drags, types and presses at random on what is there, and rather on what it hasn't tried yet.</summary>
public sealed class Monkey(Pilot pilot, int seed)
{
    private const int DeedsOfAnOuting = 50, MostStepsHome = 40, SecondsOfARewardsWay = 3, SecondsOfTheLongestLesson = 300;

    /// <summary>The share of the lesson's deeds among his own in the guided start, and of answers that skip it when he has asked to.</summary>
    private const float ShareOfObedience = 0.5f, ShareOfSkips = 0.03f;

    private static readonly string[] Keys = ["Escape", "Escape", "Escape", "Enter", "Tab", "Space", "Backspace", "Left", "Up", "Control+A"];
    private static readonly string[] Words = ["Quillow", "7", " ", "-1", "<b>bold</b>", "{0}", "Größe", "トラック", new('W', 80)];

    private readonly Dice _dice = new(Seeds.Spread(seed));
    private readonly Dictionary<string, int> _clicks = [];
    private readonly ConditionalWeakTable<SceneObject, string> _names = [];
    private readonly Pupil _pupil = new(pilot);
    private ((string Module, int Step)? Place, double Since) _lesson;

    /// <summary>Meddles with link and server between two deeds.</summary>
    public Saboteur? Saboteur { get; init; }

    /// <summary>He sees no more of the guided start than somebody else leads him to.</summary>
    public bool IsLed { get; init; }

    /// <summary>The screens that were open at some time.</summary>
    public SortedSet<string> Screens { get; } = [];

    public int Deeds { get; private set; }

    /// <summary>A module of the guided start holds the player on purpose.</summary>
    private static bool IsFree => Match.HasWorld && !TutorialTrigger.IsActive;

    private bool IsToldAStory => pilot.CanClick("HiddenFullScreenBtn");

    private Vector2 AnyPixel => new(_dice.Range(1, Screen.Size.X - 1), _dice.Range(1, Screen.Size.Y - 1));

    /// <param name="time">The length in the game's own time.</param>
    public void Play(TimeSpan time)
    {
        for (var end = pilot.SecondsPlayed + time.TotalSeconds; pilot.SecondsPlayed < end; Deeds++)
        {
            var look = new Lookout();
            Screens.UnionWith(look.ListScreens());
            if (WantsToLearn()) Learn();
            else Act(look);
            if (!App.IsRunning) ComeBack();
            Saboteur?.Act();
            if (Deeds % DeedsOfAnOuting == DeedsOfAnOuting - 1) GoHome();
        }
        Saboteur?.Relent();
    }

    /// <summary>He may have ended the game while a reward was still being counted, which the server has paid already.</summary>
    private void ComeBack()
    {
        pilot.Quit();
        pilot.Restart();
    }

    private bool WantsToLearn() =>
        !IsLed && Match.HasWorld && TutorialTrigger.IsActive && (Pupil.IsAskedToStay ? _dice.Value > ShareOfSkips : _dice.Value < ShareOfObedience);

    /// <summary>Whatever he has done in between, the guided start must go on when he does as he is told.</summary>
    private void Learn()
    {
        if (Pupil.Place is null || Pupil.Place != _lesson.Place) _lesson = (Pupil.Place, pilot.SecondsPlayed);
        if (pilot.SecondsPlayed > _lesson.Since + SecondsOfTheLongestLesson) throw pilot.Fail($"The guided start is stuck at {Pupil.Place}");

        pilot.Note($"the lesson {Pupil.Place}");
        pilot.Play(1);
        if (TutorialTrigger.IsActive) _pupil.Act();
    }

    /// <summary>Wherever it has got to, there must be a way back to the map and its keys, and the ends must agree there.</summary>
    private void GoHome()
    {
        for (var steps = 0; IsFree && (pilot.IsCelebrating || IsToldAStory || BackButtonManager.Instance.Top is not null); steps++)
        {
            if (steps == MostStepsHome) throw pilot.Fail($"There is no way out of {BackButtonManager.Instance.Top}");
            if (pilot.IsCelebrating) pilot.ClickThrough();
            else if (IsToldAStory) pilot.Click(Screen.Size / 2);
            else if (BackButtonManager.Instance.Top is UIAdConsentDialog) pilot.Click(_dice.Range(0, 2) == 0 ? "AgreeButton" : "DisagreeButton");
            else pilot.Press(BackButtonManager.Instance.CanNavigateBack() ? "Escape" : "Space");
        }

        pilot.Play(SecondsOfARewardsWay);
        if (IsFree) pilot.ClickThrough();
        pilot.PlayUntil(() => !IsFree || BackButtonManager.Instance.Top is not null || IsToldAStory || pilot.CanClick("GarageIcon"), SecondsOfARewardsWay * 2);
        pilot.CompareEnds();
        // Flaws of screens wait for the end, so that one run finds them all.
        if (pilot.HasGoneAstray) throw pilot.Fail("The game has not gone well");
    }

    private void Act(Lookout look)
    {
        if (Selection.Current?.Get<ITextInput>() is not null && _dice.Range(0, 2) == 0)
        {
            pilot.Type(Pick(Words));
            return;
        }
        switch (_dice.Range(0, 100))
        {
            case < 48: pilot.Click(PickControl(look)); break;
            case < 54: pilot.DoubleClick(PickControl(look)); break;
            case < 60: Interrupt(look); break;
            case < 72: pilot.Click(PickThingOnMap()); break;
            case < 77: pilot.Click(AnyPixel); break;
            case < 81: pilot.Drag(AnyPixel, AnyPixel); break;
            case < 85: pilot.Drag(PickControl(look), AnyPixel); break;
            case < 88: pilot.Wheel(_dice.Range(-4, 5)); break;
            case < 97: pilot.Press(Pick(Keys)); break;
            default: pilot.Play(_dice.Range(1, 8)); break;
        }
    }

    /// <summary>Something else, while what a click has begun is still under way.</summary>
    private void Interrupt(Lookout look)
    {
        pilot.Tap(PickControl(look));
        pilot.Play(_dice.Range(0, 0.25f));
        if (_dice.Range(0, 2) == 0) pilot.Press("Escape");
        else pilot.Click(PickControl(new()));
    }

    private Vector2 PickControl(Lookout look)
    {
        var controls = look.ListTakers().Select(target => (Name: _names.GetValue(target.Thing, PartNames.PathOf), Target: target)).ToList();
        while (controls.Count > 0)
        {
            var at = _dice.Weighted(controls.ConvertAll(control => 1f / (1 + 3 * _clicks.GetValueOrDefault(control.Name))));
            var (name, target) = controls[at];
            controls.RemoveAt(at);
            if (target.FindPixel() is not { } pixel) continue;

            _clicks[name] = _clicks.GetValueOrDefault(name) + 1;
            pilot.Note($"aiming at {name}");
            return Lookout.Flip(pixel);
        }
        return AnyPixel;
    }

    private Vector2 PickThingOnMap() =>
        Match.HasWorld && pilot.ListThingsInView().ToList() is { Count: > 0 } things ? pilot.PixelOf(Pick(things).Place) : AnyPixel;

    private T Pick<T>(IReadOnlyList<T> choice) => choice[_dice.Range(0, choice.Count)];
}
