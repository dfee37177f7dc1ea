/*
 * Gives input back and ends at once, undoing an earlier block.
 */
namespace Client.Sequences.Steps;

public sealed class PlayerControlReturn(UIInputBlocker inputBlocker) : SequenceStep
{
    public override void ExecuteActions()
    {
        inputBlocker.AllowInput();
        Complete();
    }
}
