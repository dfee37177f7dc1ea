/*
 * Listens to the final OK button. A click brings the area's card to the front while the other
 * cards shrink away, or completes the step directly if there is no such card; Complete then
 * finishes the rewards.
 */
using Client.Rewards;
using Client.Widgets;
using Engine.Tweening;

namespace Client.Sequences.Levels;

/// <summary>Waits for OK and closes the dialog. The card of a new area has the stage to itself before.</summary>
public sealed class LevelUpShowAreaCard(LevelUpRewardsDialog source) : SequenceStep
{
    private const float Seconds = 1, FrontScale = 1.5f, JumpPower = 100, JumpSeconds = 0.5f;

    public override void ExecuteActions() => source.FinalOKButton.Clicked.Add(MoveAreaCardFront);

    public override void Complete()
    {
        // The step may complete without a click on OK, and the handler must not outlive it on the
        // button.
        source.FinalOKButton.Clicked.Remove(MoveAreaCardFront);
        source.FinishLevelUpRewards();
        base.Complete();
    }

    private void MoveAreaCardFront()
    {
        // Taken off first, so that a second click can't start the movement again.
        source.FinalOKButton.Clicked.Remove(MoveAreaCardFront);
        source.FinalOKButton.SetActive(false);
        source.AdButton.SetActive(false);
        if (source.GetAreaCard()?.Object is not { } area)
        {
            Complete();
            return;
        }

        area.ToFront();
        var parting = Tweens.Sequence()
            .Append(area.MoveTo(source.UnlockDialog.Position, Seconds).SetEase(Ease.OutQuart))
            .Join(area.ScaleTo(FrontScale, Seconds).SetEase(Ease.InExpo));
        foreach (var other in source.Rewards.Select(card => card.Object).Where(card => card != area))
            parting.Join(other.ScaleTo(0, Seconds)).Join(other.JumpTo(source.Object.Position, JumpPower, 1, JumpSeconds));
        // The movements share the first second, and the area's card then stands for another: 2
        // seconds in all.
        PlayToEnd(parting.AppendInterval(Seconds));
    }
}
