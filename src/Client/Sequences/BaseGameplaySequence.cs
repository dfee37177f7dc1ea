using Client.Hud;

namespace Client.Sequences;

/// <summary>A step may end inside its own start, so a run of such steps is passed in one call.</summary>
public abstract class BaseGameplaySequence : IGameplaySequence
{
    /// <summary>The index of the next step to start.</summary>
    public int SequenceIndex { get; private set; }

    public IGameplaySequenceStep[] Steps { get; protected init; } = [];
    public GameSequenceManager.OnSequenceCompleted? OnSequenceCompleted { get; set; }
    public bool IsStarted { get; private set; }
    public bool IsCompleted { get; private set; }

    protected static ResourceUIHandler? Hud => ResourceUIHandler.Current;

    private IGameplaySequenceStep? StepInProgress => Steps.ElementAtOrDefault(SequenceIndex - 1);

    public virtual void StartSequence()
    {
        Logger.Log($"{GetType().Name} : Sequence Started ");
        (IsStarted, IsCompleted, SequenceIndex) = (true, false, 0);
        DoNextStep();
    }

    public void DoNextStep()
    {
        SequenceIndex++;
        if (StepInProgress is not { } step)
        {
            CompleteSequence();
            return;
        }

        step.OnStepComplete = DoNextStep;
        step.ExecuteActions();
    }

    public void SkipCurrentStep(bool skipAllowed, bool forceSkip)
    {
        if (StepInProgress is { } step && (forceSkip || skipAllowed && step.AllowSkip || step.RequireInput)) step.Skip();
    }

    /// <summary>The next sequence may begin in here, before a subclass has tidied up.</summary>
    public virtual void CompleteSequence()
    {
        Logger.Log($"{GetType().Name} : Sequence Completed ");
        (IsStarted, IsCompleted) = (false, true);
        OnSequenceCompleted?.Invoke();
        OnSequenceCompleted = null;
    }

    /// <summary>As far as the steps go along with it.</summary>
    public void SkipSequence(bool forceSkip)
    {
        while (StepInProgress is { } step && (forceSkip || step.AllowSkip))
        {
            step.Skip();
            if (StepInProgress == step) return;
        }
    }

    public string GetStepName() => StepInProgress?.GetType().Name ?? "";

    public void Drop()
    {
        foreach (var step in Steps) step.Drop();
    }

    /// <summary>Only the counters stay, and no key works.</summary>
    protected static void QuietenHud()
    {
        Hud?.ToDeactivateBtnHUD(HUDFlags.All);
        Hud?.ToShowHUD(HUDFlags.TopPanel, force: true);
    }

    protected static void RestoreHud()
    {
        Hud?.ToActivateBtnHUD(HUDFlags.All);
        Hud?.ToShowHUD(HUDFlags.All, force: true);
    }
}
