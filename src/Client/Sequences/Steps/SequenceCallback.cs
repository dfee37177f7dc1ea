/*
 * Runs a callback as a step of its own and ends at once.
 */
namespace Client.Sequences.Steps;

public sealed class SequenceCallback(Action? callback) : SequenceStep
{
    public Action? Callback { get; } = callback;

    public override void ExecuteActions() => Complete();

    /// <summary>
    /// The call sits here and not in ExecuteActions, so a skip while a listener still waits runs it
    /// too.
    /// </summary>
    public override void Complete()
    {
        Callback?.Invoke();
        base.Complete();
    }
}
