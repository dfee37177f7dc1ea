/*
 * Plays a sequence of three steps in the running game, then the cinematic black bars. The single
 * test queues the sequence on GameSequenceManager and checks after its inputs which step is
 * current, until nothing executes any more. It then runs five bar animations from the same
 * manager's CinematicMode in a fixed order, since each slide or fade starts from what the one
 * before it left.
 */
using Client.Rewards;
using Client.Sequences;
using Client.Spare;

namespace Play.Tests.Sequences;

/// <summary>Steps that are there for sequences to come, and nothing in the game uses yet.</summary>
public sealed class SpareStepsTests : PlayedTest
{
    [Test]
    public void EachStepEndsByWhatItWaitsForAndTheBarsComeAndGo()
    {
        var pilot = Start(company: 20);
        var (manager, dialog) = (GameSequenceManager.Instance, LevelUpRewardsDialog.Current!);
        var sequence = new ManualSequence(new CityCelebration(pilot.World.Cities[0]), new LevelUpEndSequence(dialog), new ManualStep());
        manager.StartOrQueueSequence(sequence);
        pilot.Play(0.2);
        pilot.Press("Space");
        Assert.That(sequence.GetStepName(), Is.EqualTo(nameof(LevelUpEndSequence)), "the celebration may be cut short");
        pilot.Press("Space");
        // The second raise comes when this step has already ended, and must not carry over into
        // the ManualStep behind it.
        dialog.FinalOKButton.Clicked.Raise();
        dialog.FinalOKButton.Clicked.Raise();
        Assert.That(sequence.GetStepName(), Is.EqualTo(nameof(ManualStep)), "only OK ends it, and only once");
        pilot.Press("Space");
        Assert.That(GameSequenceManager.IsExecuting, Is.False);

        var bars = manager.CinematicMode;
        Assert.That(After(bars.TEST_INSTANT_ON), Is.EqualTo((true, 1f, 0f)));
        Assert.That(After(bars.TEST_SLIDE_OFF), Is.EqualTo((true, 1f, 130f)));
        Assert.That(After(bars.TEST_FADE_ON), Is.EqualTo((true, 1f, 0f)));
        Assert.That(After(bars.TEST_FADE_OFF), Is.EqualTo((true, 0f, 0f)));
        Assert.That(After(bars.TEST_INSTANT_OFF).IsActive, Is.False);

        (bool IsActive, float Alpha, float Y) After(Action animate)
        {
            // Each animation gets 1.2 seconds to finish before the top bar is read.
            animate();
            pilot.Play(1.2);
            return (bars.TopBlackBar.Object.ActiveSelf, bars.TopBlackBar.Alpha, bars.TopBlackBar.Rect.AnchoredPosition.Y);
        }
    }
}
