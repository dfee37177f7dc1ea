/*
 * Adds notes to the player's balance. GiveReward books them on the end that runs it, and
 * GiveRewardAsItem books them and then sends the same amount to the server.
 */
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Shopping;
using Simulation.Sounds;
using IAPType = Simulation.Configuration.Parameters.InAppProduct.IAPType;

namespace Simulation.Rewards;

public class NotesReward : AmountReward
{
    public override string NameOfMany => LocalizedTerms.General.TYPE_NOTES_PLURAL;
    protected override IAPType Resource => IAPType.HC;
    protected override CardType Card => CardType.HC;
    protected override IconNames ClaimIcon => IconNames.NoteStack;

    public override void GiveReward(SandboxData sandbox, bool isPurchase) => sandbox.Player!.Notes += Value;

    /// <summary>
    /// Only for grants that the server doesn't make by itself; where both ends run GiveReward, the
    /// event would count the notes twice.
    /// </summary>
    public override object? GiveRewardAsItem(SandboxData sandbox)
    {
        GiveReward(sandbox, false);
        sandbox.SendEvent.AddNotes(Value);
        return null;
    }

    public override UIAudioTypes GetClip() => UIAudioTypes.GainNotes;
    public override List<object?> GetRewardLog() => ["Reward:", " Type=Notes", " Amount=", Value];

    /// <summary>
    /// The exact type of this selects the overload for notes.
    /// </summary>
    protected override int Scale(RewardModifier modifier, SandboxData sandbox, int value) => modifier.Scale(this, sandbox, value);
    protected override AmountReward CreateEmpty() => new NotesReward();
}
