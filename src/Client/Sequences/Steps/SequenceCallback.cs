namespace Client.Sequences.Steps;

public sealed class SequenceCallback(Action? callback) : SequenceStep
{
    public override void ExecuteActions() => Complete();

    public override void Complete()
    {
        callback?.Invoke();
        base.Complete();
    }
}
