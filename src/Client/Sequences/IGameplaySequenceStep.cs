namespace Client.Sequences;

/// <summary>Starts something, and tells when that is over.</summary>
public interface IGameplaySequenceStep
{
    /// <summary>The step waits for a click.</summary>
    bool RequireInput { get; }

    /// <summary>A click may cut it short.</summary>
    bool AllowSkip { get; }

    GameSequenceManager.OnStepComplete? OnStepComplete { get; set; }

    void Complete();
    void Skip();
    void ExecuteActions();

    /// <summary>Its world has gone: it stops without a word.</summary>
    void Drop();
}
