/*
 * Does nothing but log when it runs; RequireInput marks it as needing the player's input.
 */
using Client.Sequences;
using Engine.Logs;

namespace Client.Spare;

/// <summary>Waits for a click.</summary>
public sealed class ManualStep : SequenceStep
{
    public ManualStep() => RequireInput = true;

    public override void ExecuteActions() => Log.Line("WaitForInput.ExecuteActions()");
}
