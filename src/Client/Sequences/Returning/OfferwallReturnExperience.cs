/*
 * Lists the player's completed offers in the notes panel and reports them when he claims.
 */
using Client.Interface.Dialogs;
using Client.Widgets;

namespace Client.Sequences.Returning;

/// <summary>Hands over the notes for offers that the player has completed elsewhere.</summary>
public sealed class OfferwallReturnExperience : DialogExperience
{
    public override bool IsSequenceValid() => Player.OfferwallCompletions.Count > 0;

    protected override UIDialog Open()
    {
        // A copy, so that the sum shown and the amounts sent agree even if more completions arrive
        // meanwhile.
        List<int> amounts = [.. Player.OfferwallCompletions];
        var text = Term.Of("General/OFFER_COMPLETE_DIALOG_PARAM_0", $"<sprite=0> {amounts.Sum()}");
        return NotesPanel.Show("General/OFFER_COMPLETE_TITLE", text, amounts, () => World.SendEvent.OfferwallCompletion(amounts));
    }
}
