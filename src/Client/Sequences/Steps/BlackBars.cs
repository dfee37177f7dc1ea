/*
 * Plays the cinematic bars in or out and ends with them.
 */
namespace Client.Sequences.Steps;

public sealed class BlackBars(UICinematicMode cinematicMode, bool state) : SequenceStep
{
    public override void ExecuteActions() => PlayToEnd(cinematicMode.Animate(state));
}
