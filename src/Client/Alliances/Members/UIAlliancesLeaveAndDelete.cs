/*
 * Asks for confirmation in one of two forms, leaving or deleting the alliance, and both end in the
 * same AllianceLeave message. SetData shows the logo and hands over to AskToLeave or AskToDelete,
 * which write the title, the text and the confirm key. Because roles can change while the sheet is
 * open, LeaveUnlessHead looks at the role again at the click, and may turn the sheet to its delete
 * form.
 */
using Client.Alliances.Editing;
using Client.Widgets;
using Engine.Interface;
using Simulation.Alliances;
using Simulation.Localization;

namespace Client.Alliances.Members;

/// <summary>Asks before the player leaves. An alliance is closed by its last member leaving it.</summary>
public sealed class UIAlliancesLeaveAndDelete : AllianceSheet
{
    public enum Modes { Leave, Delete }

    public UIAlliancesLogoElement Logo = null!;
    public Label DialogText = null!;
    public Key ConfirmButton = null!;

    public UIAlliancesLeaveAndDelete SetData(Modes mode)
    {
        Logo.SetLogoData(AllianceData.Client?.Logo);
        switch (mode)
        {
            case Modes.Leave: AskToLeave(); break;
            case Modes.Delete: AskToDelete(); break;
            default: throw new ArgumentOutOfRangeException(nameof(mode));
        }

        return this;
    }

    public static UIAlliancesLeaveAndDelete Create(Spot parent)
    {
        var sheet = CreateSheet(parent, new UIAlliancesLeaveAndDelete(), "Alliance/LEAVE_ALLIANCE_DIALOGUE_TITLE", "DoorOpen", isQuestion: true);
        sheet.Logo = UIAlliancesLogoElement.Create(sheet).High(120);
        sheet.DialogText = TextStyle.Sentence.WriteLines(sheet, alignment: Alignment.MiddleCenter);
        sheet.AddCancelKey();
        sheet.ConfirmButton = sheet.AddKey(Tone.Red, "Alliance/LEAVE_TEXT");
        return sheet;
    }

    private static void Leave()
    {
        Send.AllianceLeave();
        Panel.HideWithDialog();
    }

    private void AskToLeave()
    {
        Title = "Alliance/LEAVE_ALLIANCE_DIALOGUE_TITLE";
        Write("Alliance/LEAVE_ALLIANCE_DESC_TEXT_1", "Alliance/LEAVE_ALLIANCE_DESC_TEXT_2", "Alliance/LEAVE_TEXT");
        Offer(ConfirmButton, LeaveUnlessHead, Tone.Red);
    }

    /// <summary>Since he was asked, the others may have made him their head, who can't simply go.</summary>
    private void LeaveUnlessHead()
    {
        if (OwnSeat?.Role != AllianceRole.CEO)
        {
            Leave();
            return;
        }

        // Turns this same sheet to the delete form. With 5 members its key is refused and the
        // tooltip says why; with 1 the key is offered and nothing needs explaining.
        Dialog.Show(SetData(Modes.Delete));
        if (AllianceData.Client!.Members.Count > 1) Explain(ConfirmButton, Texts.Translate("Alliance/CEO_CANT_DELETE_TOOLTIP_TEXT"));
    }

    private void AskToDelete()
    {
        Title = "Alliance/DELETE_ALLIANCE_DIALOGUE_TITLE";
        Write("Alliance/DELETE_ALLIANCE_DESC_1", "Alliance/DELETE_ALLIANCE_DESC_2", "General/INVENTORY_DELETE_BTN");
        // Takes exactly one member, and him as head. Without an alliance the count is null, which
        // isn't 1, so the key is refused.
        var isAlone = AllianceData.Client?.Members.Count == 1 && OwnSeat?.Role == AllianceRole.CEO;
        if (isAlone) Offer(ConfirmButton, () => AskToConfirm(ConfirmButton, Leave), Tone.Red);
        else Refuse(ConfirmButton, "Alliance/CEO_CANT_DELETE_TOOLTIP_TEXT");
    }

    private void Write(Term first, Term second, Term key)
    {
        // Passes a function and not a finished string, so the two terms can be joined when the
        // text is needed.
        DialogText.Say(Term.Of(() => $"{first}\n\n{second}"));
        ConfirmButton.Caption.Say(key);
    }
}
