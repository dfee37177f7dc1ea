/*
 * Fills the dialog for the given level and lets its shield grow in. PlayerLevelUpSequence sets
 * RequireInput when it creates the step, so a click counts even while the shield is growing,
 * unlike in ContractCompletedShowAnimation.
 */
using Client.Rewards;
using Client.Widgets;
using Engine.Tweening;
using Simulation.Configuration;

namespace Client.Sequences.Levels;

/// <summary>Opens the dialog; the shield stays until the player clicks.</summary>
public sealed class LevelUpShieldBringFront(LevelUpRewardsDialog source, Parameters.PlayerLevelInfo level) : SequenceStep
{
    public override void ExecuteActions()
    {
        var animation = source.Animation;
        source.Init(level);
        source.Background.SetActive(true);
        source.ShieldEffectWhite.SetActive(true);
        source.ShieldCanvasGroup.Alpha = 1;
        Play(source.Shield.Object.ScaleTo(animation.ShieldShowScale, animation.ShieldShowDuration).SetEase(animation.ShieldScaleShowEase));
        source.ShieldEffectWhite.Restart();
    }
}
