/*
 * Asks the player to confirm a promotion, a demotion or a kick, or just tells him that a friend
 * invitation was sent. SetData shows the member and picks one method by mode; that method builds
 * the sentence and passes it with an action to Ask, which sets title, text and key. The actions
 * for the role changes and the kick send their message and close the dialog without waiting for an
 * answer. SetData has to run for each new member or mode, as text and action belong to that one
 * case.
 */
using Client.Widgets;
using Engine.Interface;
using Simulation.Alliances;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Alliances.Members;

/// <summary>Asks before something is done to a member.</summary>
public sealed class UIAlliancesMemberActions : AllianceSheet
{
    public enum Modes { Friend, Promote, Demote, Kick }

    public UICompanyLogoElement MemberLogo = null!;
    public Image MemberBorder = null!;
    public LevelMark MemberLevel = null!;
    public Label DialogText = null!;
    public Key CancelButton = null!;
    public Key ConfirmButton = null!;

    public UIAlliancesMemberActions SetData(AllianceMemberData member, Modes mode)
    {
        var profile = member.Profile;
        MemberLogo.SetLogoData(profile.CompanyLogo);
        (MemberBorder.Sprite, MemberLevel.Level) = (profile.Border.ObjectInfo.Sprite, profile.Level);
        // The invitation is only reported, so there is nothing to cancel.
        CancelButton.SetActive(mode != Modes.Friend);
        switch (mode)
        {
            case Modes.Friend: TellOfInvitation(profile); break;
            case Modes.Promote: AskToPromote(member); break;
            case Modes.Demote: AskToDemote(member); break;
            case Modes.Kick: AskToKick(member); break;
            default: throw new ArgumentOutOfRangeException(nameof(mode));
        }

        return this;
    }

    public static UIAlliancesMemberActions Create(Spot parent)
    {
        var sheet = CreateSheet(parent, new UIAlliancesMemberActions(), "Alliance/PROMOTE_TEXT", "AccountStar", isQuestion: true);
        sheet.MemberBorder = Part.Picture(Part.Box(sheet, "member").High(104), "round").Centered(100, 100);
        sheet.MemberLogo = UICompanyLogoElement.Create(sheet.MemberBorder).Inset(6);
        sheet.MemberLevel = LevelMark.Shield(sheet.MemberBorder, 50).At(Alignment.LowerRight, -22, -10);
        sheet.DialogText = TextStyle.Sentence.WriteLines(sheet, alignment: Alignment.MiddleCenter);
        // The text contains company names, and markup in a name is to appear as typed and not to
        // take effect.
        sheet.DialogText.ReadsTags = false;
        sheet.CancelButton = sheet.AddCancelKey();
        sheet.ConfirmButton = sheet.AddMainKey("General/OK_TEXT");
        return sheet;
    }

    private static void ChangeRole(AllianceMemberData member, AllianceRole role)
    {
        Send.AllianceMemberRoleChange(member, role);
        CloseDialog();
    }

    private void TellOfInvitation(ProfileInfo profile)
    {
        Ask("General/FRIEND_TEXT", $"{Texts.Translate("Alliance/FRIEND_INVITATION_SENT_TEXT")}\n{profile.CompanyName}", Tone.Green, CloseDialog);
        // Has to follow Ask, which writes the title on the key.
        ConfirmButton.Caption.Say("General/OK_TEXT");
    }

    private void AskToPromote(AllianceMemberData member)
    {
        // Fixed when the question is put, so the role that is sent is the one the player read,
        // even if the member's role changes meanwhile.
        var role = member.Role.GetPromoteRole();
        var text = Term.Of("Alliance/PROMOTE_DESC_1_PARAMS_0_1", member.Profile.CompanyName, role.GetName());
        // A promotion to another role takes one click. Handing on the leadership gets a warning, a
        // red key and a further question through AskToConfirm.
        if (role != AllianceRole.CEO)
        {
            Ask("Alliance/PROMOTE_TEXT", text.Text, Tone.Green, () => ChangeRole(member, role));
            return;
        }

        var warning = Term.Of("Alliance/LEADERSHIP_SWITCH_CONFIRM_PARAMS_0", Texts.Translate("Alliance/ROLE_DIRECTOR"));
        Ask("Alliance/PROMOTE_TEXT", $"{text}\n{warning}", Tone.Red, () => AskToConfirm(ConfirmButton, () => ChangeRole(member, role)));
    }

    private void AskToDemote(AllianceMemberData member)
    {
        // Worked out once for both the sentence and the message, as in AskToPromote.
        var role = member.Role.GetDemoteRole();
        var text = Term.Of("Alliance/DEMOTE_DESC_1_PARAMS_0_1", member.Profile.CompanyName, role.GetName());
        Ask("Alliance/DEMOTE_TEXT", text.Text, Tone.Green, () => ChangeRole(member, role));
    }

    private void AskToKick(AllianceMemberData member) =>
        Ask("Alliance/KICK_TEXT", Term.Of("Alliance/KICKING_DESC_1_PARAMS_0", member.Profile.CompanyName).Text, Tone.Red, () =>
        {
            Send.AllianceMemberKick(member);
            CloseDialog();
        });

    private void Ask(Term title, string text, Tone tone, Action confirmed)
    {
        (Title, DialogText.Text) = (title, text);
        // The title doubles as the caption, so the key names the deed it does; only
        // TellOfInvitation overwrites it afterwards.
        ConfirmButton.Caption.Say(title);
        Offer(ConfirmButton, confirmed, tone);
    }
}
