using Client.Contracts;
using Client.Rewards;
using Client.Sequences.Areas;
using Client.Sequences.Contracting;
using Client.Sequences.Levels;
using Client.Sequences.Steps;
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Running;
using Engine.Time;
using Engine.Tweening;
using Simulation.Model;

namespace Client.Sequences;

/// <summary>Plays the scenes that tell the player about something great, one at a time and in the order in which they came.</summary>
public sealed class GameSequenceManager : SceneSingleton<GameSequenceManager>
{
    public UICinematicMode CinematicMode = null!;
    public UIInputBlocker InputBlocker = null!;
    public bool AllowSkipping = true;

    /// <summary>Metres a second. The areas lie hundreds apart.</summary>
    public float MovementSpeed = 120;

    public Ease MovementEase = Ease.InOutSine;
    public float ZoomingTime = 1;
    public Ease ZoomingEase = Ease.InOutSine;

    private long _startFrame;

    public delegate void OnSequenceCompleted();
    public delegate void OnStepComplete();

    public static bool IsExecuting => Current?.CurrentSequence is not null;

    public IGameplaySequence? CurrentSequence { get; private set; }
    public Queue<IGameplaySequence> Sequences { get; } = new();

    /// <summary>A level-up has ended, and what follows on it hasn't begun yet.</summary>
    public bool IsBetweenSequences { get; internal set; }

    public CameraAnimation.AnimationParams DefaultParams => new(Vector3.Zero, MovementEase, MovementSpeed, ToZoom: 1, ZoomingEase, ZoomingTime);

    [Screen(ScreenOrder.Tooltips, Rank = 1)]
    public static GameSequenceManager Create(Spot parent)
    {
        var all = Part.Box(parent, "sequences").Filling();
        return all.Object.Add(new GameSequenceManager { CinematicMode = UICinematicMode.Create(all), InputBlocker = UIInputBlocker.Create(all) });
    }

    public void StartOrQueueSequence(IGameplaySequence sequence)
    {
        sequence.OnSequenceCompleted += HandleSequenceCompleted;
        Sequences.Enqueue(sequence);
        if (CurrentSequence is null) StartQueued();
    }

    /// <summary>Only on an empty stage. Unless it has come through the queue, it keeps the stage even when it has ended.</summary>
    public void StartSequence(IGameplaySequence sequence)
    {
        if (CurrentSequence is not null) return;

        (CurrentSequence, _startFrame) = (sequence, Clock.FrameCount);
        sequence.StartSequence();
    }

    public void TriggerAreaUnlocked(SandboxAreaData area)
    {
        // An area stays locked until its sequence has begun, so the end of another level may ask for it again.
        if (Sequences.Prepend(CurrentSequence).Any(other => other is AreaUnlockSequence opening && opening.Area == area)) return;
        StartOrQueueSequence(new AreaUnlockSequence(area, DefaultParams, CinematicMode, InputBlocker));
    }

    public void TriggerLevelUpSequence() => StartOrQueueSequence(new PlayerLevelUpSequence(LevelUpRewardsDialog.Current!));
    public void TriggerContractCompletedSequence(ContractCompletedDialog source) => StartOrQueueSequence(new ContractCompletedSequence(source));

    public void SkipStep(bool forceSkip) => CurrentSequence?.SkipCurrentStep(AllowSkipping, forceSkip);

    public void SkipSequence()
    {
        if (CurrentSequence is null) return;

        Logger.Log("GameSequenceManager: SkipSequence");
        CurrentSequence.SkipSequence(forceSkip: true);
    }

    /// <summary>The button itself is read, so that no blocker or dialog hides the click.</summary>
    protected override void OnFrame()
    {
        // The click that has brought a sequence about is not meant for it.
        if (Clock.FrameCount == _startFrame) return;
        if (Pointer.IsPressed(PointerButton.Primary) || KeyboardFocus.IsClickAnywhere) SkipStep(forceSkip: false);
    }

    protected override void OnDisabled()
    {
        CurrentSequence?.Drop();
        foreach (var waiting in Sequences) waiting.Drop();
    }

    private void HandleSequenceCompleted()
    {
        CurrentSequence = null;
        StartQueued();
    }

    private void StartQueued()
    {
        if (Sequences.TryDequeue(out var next)) StartSequence(next);
    }
}
