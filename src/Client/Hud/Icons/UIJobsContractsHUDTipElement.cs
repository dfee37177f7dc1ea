/*
 * Shows the first unfinished task of the player's first unfinished job on a plate that slides in
 * and out by its own key. Goal events and Refresh choose the job and task, and Refresh fills the
 * plate only while it is out. Slide moves the plate with a tween and Put without one; both go
 * through Turn, which sets the state, and end in Rest, which fixes the final position and opacity.
 * The player's choice is kept in the preferences and restored at each enabling.
 */
using Client.Interface.Tooltips;
using Client.Jobs;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Goals;
using Simulation.Players;

namespace Client.Hud.Icons;

/// <summary>The next thing to do for a job, on a plate that slides out from behind the jobs' key.</summary>
public sealed class UIJobsContractsHUDTipElement : Component
{
    public const string ShowPrefKey = "ShowJobsHUDTip";

    private const float Width = 400, Height = 76, SlideSeconds = 0.25f;
    private const string HideSign = "ChevronLeft", ShowSign = "ChevronRight";

    /// <summary>
    /// 66 - 400 = -334: of the slide's width of 380, 46 stay to the right of its starting edge,
    /// which keeps the toggle key in reach.
    /// </summary>
    private static readonly Vector2 HiddenOffset = new(66 - Width, 0);

    public UiRect JobElement = null!;
    public Key ToggleButton = null!;

    /// <summary>Leads to the jobs.</summary>
    public Button Plate = null!;
    public Image Picture = null!;
    public UIProgressElement JobsProgressElement = null!;
    public UIJobTaskElement TaskElement = null!;

    /// <summary>All of the plate but its key.</summary>
    public UiGroup Contents = null!;

    private GoalSystem.Goal? _displayedJob;
    private GoalSystem.Task? _displayedTask;
    private bool _isVisible;
    private Tween? _slide;

    /// <summary>Into the place of the key, before that is built.</summary>
    public static UIJobsContractsHUDTipElement Create(Spot place)
    {
        // it ends behind the key, and leaves room for the plate's shadow
        var window = Part.Box(place, "tip").At(Alignment.MiddleLeft, 20, -2, Width + 70, Height + 80);
        // The mask cuts off whatever slides past the window's edge, so the plate seems to go
        // behind the jobs' key.
        window.Object.Add<RectMask>();
        var lane = Part.Box(window, "lane").Filling(left: 30);
        var tip = new UIJobsContractsHUDTipElement { JobElement = Part.Box(lane, "slide").At(Alignment.MiddleLeft, 0, 0, Width - 20, Height) };
        var plate = Part.Plate(tip.JobElement, "speech").Filling(left: -30);
        tip.Plate = plate.Clickable(growth: 0);
        tip.Contents = plate.Object.Add<UiGroup>();
        tip.Picture = Part.Slot(plate).At(Alignment.MiddleLeft, 64, 0, 54, 54);
        tip.TaskElement = UIJobTaskElement.CreateHeadline(plate).Across(Edge.Top, 1, 47, 124, 24);
        tip.JobsProgressElement = UIProgressElement.CreateBar(plate).Across(Edge.Bottom, 7, 21, 124, 32);
        tip.ToggleButton = Key.CreateSquare(tip.JobElement, Tone.Blue, ShowSign).At(Alignment.MiddleRight, -22, 0, 38, 42)
            .WithName("Hud/NEXT_JOB").Calling(tip.Toggle);
        return window.Hidden().Object.Add(tip);
    }

    public void Show() => Slide(isVisible: true);
    public void Hide() => Slide(isVisible: false);
    public void ShowInstantly() => Put(isVisible: true);
    public void HideInstantly() => Put(isVisible: false);

    public void Refresh()
    {
        ToggleButton.Button.Interactable = Plate.Interactable = !TutorialTrigger.IsActive;
        // A missing job or task counts as finished, because null is not equal to false, and so it
        // also starts a new search.
        if (_displayedJob is not { IsComplete: false } || _displayedTask?.IsCompleted() != false) FindAndSetFirstIncompleteGoal();
        // A hidden plate isn't filled. Turn calls Refresh when it comes out, so nothing stale is
        // seen.
        if (!_isVisible || _displayedJob is not { } job || _displayedTask is not { } task) return;

        Picture.Sprite = task.Data?.Task?.GetSprite();
        JobsProgressElement.Set(job.GetCount(), job.GetRequirement(), UIProgressElement.ShortFromThousands);
        TaskElement.Set(task, jobHidden: false, hideProgress: true);
    }

    public void FindAndSetFirstIncompleteGoal()
    {
        var player = PlayerData.Client;
        // Goals above the player's level are passed over: at level 5, those of level 6 don't count
        // yet. Without a match the default entry has a null Value, which leaves job and task null
        // as well.
        var goals = player?.LevelGoals.FirstOrDefault(entry => entry.Key <= player.LevelInfo.Level && !entry.Value.IsComplete).Value;
        _displayedJob = goals?.GoalList.Find(static goal => !goal.IsComplete);
        _displayedTask = _displayedJob?.Tasks.Find(static task => !task.IsCompleted());
        // This only switches the object off. Nothing in this class switches it on again, so its
        // owner has to when there are new jobs.
        if (_displayedJob is null) Object.SetActive(false);
    }

    public void GoalsUpdate()
    {
        FindAndSetFirstIncompleteGoal();
        Refresh();
    }

    public void Progress(GoalSystem.Goals jobs, int level)
    {
        if (_displayedJob is not null && jobs.GoalList.Contains(_displayedJob)) Refresh();
    }

    protected override void OnCreated()
    {
        // The events stay bound until the tip is destroyed, not just while it is enabled, so a tip
        // that is switched off still learns of new goals.
        GoalManager.OnJobProgressEvent += Progress;
        GoalManager.OnGoalsUpdateEvent += GoalsUpdate;
    }

    protected override void OnDestroyed()
    {
        GoalManager.OnJobProgressEvent -= Progress;
        GoalManager.OnGoalsUpdateEvent -= GoalsUpdate;
    }

    /// <summary>
    /// Slide stores its target before it moves, so a slide cut short by disabling comes back here
    /// at its end position.
    /// </summary>
    protected override void OnEnabled() => Put(PrefsHelper.Get(ShowPrefKey, false));
    protected override void OnDisabled() => _slide?.Kill();

    private void Toggle()
    {
        Key.PassOverDoubleClick();
        if (_slide is not { IsActive: true }) Slide(!_isVisible);
    }

    private void Slide(bool isVisible)
    {
        if (isVisible == _isVisible) return;

        // Only a slide stores the choice. ShowInstantly and HideInstantly go through Put, and last
        // until the next enabling.
        PrefsHelper.Set(ShowPrefKey, isVisible);
        Turn(isVisible);
        // Rest leaves a hidden plate at opacity 0, so it must be made visible before it moves. On
        // the way in it stays visible until Rest runs at the end.
        Contents.Alpha = 1;
        _slide = JobElement.AnchorTo(isVisible ? Vector2.Zero : HiddenOffset, SlideSeconds).SetEase(Ease.OutCubic).OnComplete(Rest);
    }

    private void Put(bool isVisible)
    {
        Turn(isVisible);
        Rest();
    }

    private void Turn(bool isVisible)
    {
        _isVisible = isVisible;
        _slide?.Kill();
        ToggleButton.ShowSign(isVisible ? HideSign : ShowSign);
        if (isVisible) Refresh();
    }

    private void Rest() => (JobElement.AnchoredPosition, Contents.Alpha) = _isVisible ? (Vector2.Zero, 1) : (HiddenOffset, 0);
}
