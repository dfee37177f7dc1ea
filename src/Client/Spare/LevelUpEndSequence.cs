using Client.Rewards;
using Client.Sequences;

namespace Client.Spare;

/// <summary>Waits for OK, and leaves the dialog as it is.</summary>
public sealed class LevelUpEndSequence(LevelUpRewardsDialog source) : SequenceStep
{
    public override void ExecuteActions() => source.FinalOKButton.Clicked.Add(Complete);

    public override void Complete()
    {
        source.FinalOKButton.Clicked.Remove(Complete);
        base.Complete();
    }
}
