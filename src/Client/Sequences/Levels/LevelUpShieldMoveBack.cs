/*
 * Moves, scales and fades the shield away together, then switches it off before the cards come.
 */
using Client.Rewards;
using Engine.Interface;
using Engine.Tweening;
using Simulation.Sounds;

namespace Client.Sequences.Levels;

public sealed class LevelUpShieldMoveBack(LevelUpRewardsDialog source) : SequenceStep
{
    private const float Rise = 100;

    public override void ExecuteActions()
    {
        var (shield, animation) = (source.ShieldElementsParent, source.Animation);
        Sound(UIAudioTypes.SequenceHideShield);
        // Rise is a local height to reach, not a distance to add. The longest movement sets the
        // length: with a delay of 0.2, a hide of 0.5 and a fade of 0.8, it is over after 1 second.
        PlayToEnd(Tweens.Sequence()
            .Append(shield.LocalMoveYTo(Rise, animation.ShieldHideDuration).SetEase(animation.ShieldMoveHideEase))
            .Join(shield.ScaleTo(animation.ShieldHideScale, animation.ShieldHideDuration).SetEase(animation.ShieldScaleHideEase))
            .Join(source.ShieldCanvasGroup.FadeTo(0, animation.ShieldFadeDuration).SetEase(Ease.Linear))
            .SetDelay(animation.ShieldFadeDelay));
    }

    public override void Complete()
    {
        source.ShieldElementsParent.SetActive(false);
        base.Complete();
    }
}
