/*
 * Blocks input and ends at once; the block outlasts the step.
 */
namespace Client.Sequences.Steps;

public sealed class PlayerControlBlock(UIInputBlocker inputBlocker) : SequenceStep
{
    public override void ExecuteActions()
    {
        inputBlocker.BlockInput();
        Complete();
    }
}
