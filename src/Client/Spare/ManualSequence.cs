using Client.Sequences;

namespace Client.Spare;

/// <summary>Any steps, with nothing around them.</summary>
public sealed class ManualSequence : BaseGameplaySequence
{
    public ManualSequence(params IGameplaySequenceStep[] steps) => Steps = steps;
}
