using Client.Rewards;
using Client.Widgets;
using Engine.Tweening;
using Simulation.Sounds;

namespace Client.Sequences.Steps;

/// <summary>Waits until the player has turned every card, and cheers.</summary>
public class CardsPhase(RewardDialogBase source) : SequenceStep
{
    public override void ExecuteActions()
    {
        // Without cards there is no last one to tell that all are turned.
        if (source.Rewards.Count == 0) Complete();
        else source.OnCardsFlipped += SkipOrToggleRequireInput;
    }

    public override void Skip() { }

    public override void Complete()
    {
        source.OnCardsFlipped -= SkipOrToggleRequireInput;
        base.Complete();
    }

    private void SkipOrToggleRequireInput()
    {
        var animation = source.CardAnimation;
        source.SuperGlow.SetActive(true);
        Sound(UIAudioTypes.CompletedSequenceStep3);
        var cheer = Tweens.Sequence()
            .Append(source.SuperGlow.Object.ScaleTo(animation.GlowScaleShow, animation.GlowShowDuration).SetEase(animation.GlowShowEase));
        foreach (var card in source.Rewards)
            cheer.Join(card.CardParent.PunchScale(animation.CardPunchScale, animation.CardPunchDuration, animation.CardPunchVibrato));
        PlayToEnd(cheer);
    }
}
