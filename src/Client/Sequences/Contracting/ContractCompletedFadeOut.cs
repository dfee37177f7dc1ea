/*
 * Raises, scales and fades the finished contract together, then switches its container off before
 * the reward cards move.
 */
using Client.Contracts;
using Engine.Interface;
using Engine.Tweening;
using Simulation.Sounds;

namespace Client.Sequences.Contracting;

public sealed class ContractCompletedFadeOut(ContractCompletedDialog source) : SequenceStep
{
    private const float Rise = 200;

    public override void ExecuteActions()
    {
        var (contract, animation) = (source.ContractAnimationContainer, source.Animation);
        Sound(UIAudioTypes.SequenceHideShield);
        // The delay holds back all three movements, but not the sound. The rise counts from the
        // present height: from 50 it leads to 250.
        PlayToEnd(Tweens.Sequence()
            .Append(contract.ScaleTo(animation.ContainerHideScale, animation.ContainerHideDuration).SetEase(animation.ContainerScaleHideEase))
            .Join(contract.LocalMoveYTo(contract.LocalPosition.Y + Rise, animation.ContainerHideDuration).SetEase(animation.ContainerScaleHideEase))
            .Join(source.ContainerCanvasGroup.FadeTo(0, animation.ContainerFadeDuration).SetEase(Ease.Linear))
            .SetDelay(animation.ContainerFadeDelay));
    }

    /// <summary>
    /// Not even a forced skip cuts this short; SkipSequence then finds the same step in progress
    /// and returns.
    /// </summary>
    public override void Skip() { }

    public override void Complete()
    {
        source.ContractAnimationContainer.SetActive(false);
        base.Complete();
    }
}
