/*
 * Shows the contract, fills its bar and then sets RequireInput, which lets SkipCurrentStep pass a
 * click on to this step even where AllowSkip is false.
 */
using Client.Contracts;
using Client.Widgets;
using Engine.Tweening;

namespace Client.Sequences.Contracting;

/// <summary>The contract grows in and its bar fills; only then a click ends this.</summary>
public sealed class ContractCompletedShowAnimation(ContractCompletedDialog source) : SequenceStep
{
    public override void ExecuteActions()
    {
        var animation = source.Animation;
        // The time shrinks with the progress, so that the bar fills at the same pace: at 2 seconds
        // for a full bar, half a bar takes 1.
        var fillSeconds = animation.ProgressBarDuration * source.IgContractSlot!.IgContract!.Progress;
        source.Background.SetActive(true);
        source.ContainerCanvasGroup.Alpha = 1;
        var growth = source.ContractAnimationContainer.ScaleTo(animation.ContainerShowScale, animation.ContainerShowDuration);
        Play(Tweens.Sequence()
            .Append(growth.SetEase(animation.ContainerScaleShowEase))
            .AppendCallback(() => source.BigContractElement.SetProgressAnimated(fillSeconds, Ease.Linear))
            .AppendInterval(fillSeconds)
            .AppendCallback(() => RequireInput = true));
    }
}
