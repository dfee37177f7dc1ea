namespace Client.Sequences;

/// <summary>Steps that play one after the other.</summary>
public interface IGameplaySequence
{
    /// <summary>They run once, in the order in which they were added.</summary>
    GameSequenceManager.OnSequenceCompleted? OnSequenceCompleted { get; set; }

    bool IsStarted { get; }
    bool IsCompleted { get; }

    void StartSequence();
    void DoNextStep();
    void SkipCurrentStep(bool skipAllowed, bool forceSkip);
    void CompleteSequence();
    void SkipSequence(bool forceSkip);
    string GetStepName();

    /// <summary>Its world has gone: it stays where it is, and never completes.</summary>
    void Drop();
}
