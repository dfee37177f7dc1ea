/*
 * Lets a dialog set its cards, then moves them to their places in one sequence and ends with it.
 */
using Client.Rewards;
using Engine.Tweening;
using Simulation.Sounds;

namespace Client.Sequences.Steps;

/// <summary>Deals a dialog's cards.</summary>
public class CardsMove(RewardDialogBase source) : SequenceStep
{
    public override void ExecuteActions()
    {
        source.SetCards();
        var dealing = Tweens.Sequence();
        // Inserted at 0, the tweens run side by side instead of one after another.
        foreach (var card in source.Rewards) dealing.Insert(0, Deal(card, source.CardAnimation));
        PlayToEnd(dealing);
    }

    /// <summary>
    /// Only on arrival is a card marked as in place and made to take hits.
    /// </summary>
    private static Tween Deal(PlayerLevelUnlockItem card, CardAnimationSettings animation) =>
        card.CardParent.LocalMoveTo(Vector3.Zero, animation.CardMove).SetDelay(animation.CardStepDelay).SetEase(animation.CardMoveEase)
            .OnStart(static () => Sound(UIAudioTypes.SequenceDealCard))
            .OnComplete(() => card.Touchable.TakesHits = card.OnPlace = true);
}
